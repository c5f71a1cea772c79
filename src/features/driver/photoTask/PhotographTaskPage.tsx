import type { PageParams } from '#/platform/navigation';
import { submitAdditionalTask } from '#/shell/driver/additionalTask/submitAdditionalTask';
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PhotoTaskPage } from '#/shell/driver/photos/PhotoTaskPage';
import { type PhotoTask, photoEntry } from '#/shell/driver/photos/photoTask';
import { operations } from './operations';

const { submitPhotographList, getPhotographList } = callsOf(operations);

interface Params extends PageParams {
  executePoint?: string;
}

/** A task that takes no remark has none. */
function entryOf(task: PhotoTask) {
  const { remarkContent, ...entry } = photoEntry(task);
  return { ...entry, imageTips: task.imageTips ?? [], ...(task.remark && { remarkContent }) };
}

/** Asks for photos before the driver may go on. */
export default class PhotographTaskPage extends PhotoTaskPage<Params> {
  protected load() {
    return getPhotographList(this.params);
  }

  protected complaint(place: number, least: number) {
    return `第${place}个拍照任务要求上传图片的数量不能小于${least}张`;
  }

  protected send(tasks: PhotoTask[]) {
    return submitAdditionalTask({
      params: this.params,
      form: tasks.map(entryOf),
      position: 'context',
      send: submitPhotographList,
      page: this.props.navigation,
      onDone: () => nativeBridge.callNativeAddition(this.getParam('executePoint') ?? ''),
    });
  }
}
