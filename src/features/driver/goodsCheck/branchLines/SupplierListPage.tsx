import { ReceivingListPage } from '#/features/driver/branchReceiving/shared/ReceivingListPage';
import { inject } from '#/platform/stores';
import { announce } from '#/shell/driver/announce';
import type { CheckActions } from '../feature';

/** The suppliers of a branch line. */
class SupplierListPage extends ReceivingListPage<CheckActions> {
  get calls() {
    const { getCheckContainerList, getFilter, deliverOver } = this.props.supplierCheckAction;
    return { list: getCheckContainerList, filter: getFilter, deliverOver };
  }

  async check(codeStr: string, content: object) {
    try {
      const request = { ...(await this.request(content)), codeStr };
      const answer = await this.props.supplierCheckAction.receiveCheckByScanCode(request);
      this.result.current?.show(answer);
      announce(answer);
      this.reloadAll();
    } catch (failure) {
      announce();
      throw failure;
    }
  }
}

export default inject<CheckActions>('supplierCheckAction')(SupplierListPage);
