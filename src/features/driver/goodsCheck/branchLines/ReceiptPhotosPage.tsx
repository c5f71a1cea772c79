/*
 * Loads the photo tasks of a branch node's receipts and commits them once filled in; the inherited
 * page does the rest.
 */
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PhotoTaskPage } from '#/shell/driver/photos/PhotoTaskPage';
import { type PhotoTask, photoEntry } from '#/shell/driver/photos/photoTask';
import { branchCheckOperations } from './operations';

const { commitBranchPhotoList, getBranchPhotoReceiptList } = callsOf(branchCheckOperations);

/** Asks for photos of the receipts of a branch node. */
export default class ReceiptPhotosPage extends PhotoTaskPage {
  protected override readonly title = '上传';

  protected load() {
    return getBranchPhotoReceiptList(this.params);
  }

  protected complaint(place: number, least: number) {
    return `第${place}个上传图片的数量不能小于${least}`;
  }

  protected async send(tasks: PhotoTask[]) {
    // Toast and closing come after the commit, so a rejected commit leaves the page open with its
    // photos.
    await commitBranchPhotoList({ ...this.params, commitPhotoList: tasks.map(photoEntry) });
    await nativeBridge.showToast('提交成功');
    this.finishPage();
  }
}
