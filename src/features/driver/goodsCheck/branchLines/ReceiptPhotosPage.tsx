import type { PageParams } from '#/platform/navigation';
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PageBase } from '#/shell/driver/PageBase';
import { PhotoTaskForm } from '#/shell/driver/photos/PhotoTaskForm';
import { type PhotoTask, photoEntry } from '#/shell/driver/photos/photoTask';
import { branchCheckOperations } from './operations';

const { commitBranchPhotoList, getBranchPhotoReceiptList } = callsOf(branchCheckOperations);

/** Asks for photos of the receipts of a branch node. */
export default class ReceiptPhotosPage extends PageBase<PageParams> {
  private readonly submit = async (tasks: PhotoTask[]) => {
    await commitBranchPhotoList({ ...this.params, commitPhotoList: tasks.map(photoEntry) });
    await nativeBridge.showToast('提交成功');
    this.finishPage();
  };

  override render() {
    return (
      <PhotoTaskForm
        title="上传"
        load={() => getBranchPhotoReceiptList(this.params)}
        complaint={(place, least) => `第${place}个上传图片的数量不能小于${least}`}
        submit={this.submit}
      />
    );
  }
}
