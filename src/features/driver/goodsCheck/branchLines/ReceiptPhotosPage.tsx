import type { PageParams } from '#/platform/navigation';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PageBase } from '#/shell/driver/PageBase';
import { PhotoTaskList } from '#/shell/driver/photos/PhotoTaskList';
import { type PhotoTask, photoEntry } from '#/shell/driver/photos/photoTask';
import { branchCheckOperations } from './operations';

const { commitBranchPhotoList, getBranchPhotoReceiptList } = callsOf(branchCheckOperations);

/** Asks for photos of the receipts of a branch node. */
export default class ReceiptPhotosPage extends PageBase<PageParams, { title: string }> {
  override state = { title: '上传' };

  private readonly submit = async (tasks: PhotoTask[]) => {
    await commitBranchPhotoList({ ...this.params, commitPhotoList: tasks.map(photoEntry) });
    await nativeBridge.showToast('提交成功');
    this.finishPage();
  };

  override render() {
    return (
      <DriverPage title={this.state.title} safe>
        <PhotoTaskList
          load={() => getBranchPhotoReceiptList(this.params)}
          onTitle={title => this.setState({ title })}
          complaint={(place, least) => `第${place}个上传图片的数量不能小于${least}`}
          submit={this.submit}
          onButtonPress={this.serverJumpTo}
        />
      </DriverPage>
    );
  }
}
