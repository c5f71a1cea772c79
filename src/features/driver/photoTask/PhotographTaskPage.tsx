import type { PageParams } from '#/platform/navigation';
import { submitAdditionalTask } from '#/shell/driver/additionalTask/submitAdditionalTask';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PageBase } from '#/shell/driver/PageBase';
import { PhotoTaskList } from '#/shell/driver/photos/PhotoTaskList';
import { type PhotoTask, photoEntry } from '#/shell/driver/photos/photoTask';
import { operations } from './operations';

const { submitPhotographList, getPhotographList } = callsOf(operations);

interface Params extends PageParams {
  executePoint?: string;
}

interface State {
  title: string;
}

/** A task that takes no remark has none. */
function entryOf(task: PhotoTask) {
  const { remarkContent, ...entry } = photoEntry(task);
  return { ...entry, imageTips: task.imageTips ?? [], ...(task.remark && { remarkContent }) };
}

/** Asks for photos before the driver may go on. */
export default class PhotographTaskPage extends PageBase<Params, State> {
  override state: State = { title: '' };

  private readonly submit = (tasks: PhotoTask[]) =>
    submitAdditionalTask({
      params: this.params,
      form: tasks.map(entryOf),
      position: 'context',
      send: submitPhotographList,
      leave: () => {
        this.leaveModule();
        nativeBridge.callNativeAddition(this.getParam('executePoint') ?? '');
      },
    });

  override render() {
    return (
      <DriverPage title={this.state.title} onBack={this.leaveModule} safe>
        <PhotoTaskList
          load={() => getPhotographList(this.params)}
          onTitle={title => this.setState({ title })}
          complaint={(place, least) => `第${place}个拍照任务要求上传图片的数量不能小于${least}张`}
          submit={this.submit}
          onButtonPress={this.serverJumpTo}
        />
      </DriverPage>
    );
  }
}
