import type { Id } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { ReplenishRecordList } from './shared/ReplenishRecordList';

interface Params {
  companyId: Id;
  orderId?: Id;
}

/** What salespeople have bought for a merchant, or only for one order of his. */
export default class RecordListPage extends PageBase<Params> {
  private readonly isKnown = this.checkParams(['companyId']);
  // A record that leads back here brings parameters of its own.
  private readonly companyId = this.getParam('companyId');
  private readonly orderId = this.getParam('orderId');

  override render() {
    return (
      <SalesPage title="补货记录">
        {this.isKnown && <ReplenishRecordList companyId={this.companyId} orderId={this.orderId} />}
      </SalesPage>
    );
  }
}
