import { merchantOf } from '#/features/sales/merchants/merchantDetail/shared/merchants';
import type { Id } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';
import { RecordListView } from './RecordListView';

interface Params {
  companyId: Id;
}

/** The calls to a merchant. */
export default class PhoneVisitsPage extends PageBase<Params> {
  private readonly companyId = this.getParam('companyId');
  private readonly list = merchantOf(this, this.companyId).telVisitList;

  override componentDidMount() {
    this.checkParams(['companyId'], this.list.refresh);
  }

  override render() {
    return (
      <RecordListView
        isTelVisit
        title="电话拜访记录"
        emptyText="暂无电话拜访"
        list={this.list}
        onOpen={({ id }) => this.goPage('PhoneVisitDetail', { visitId: id, companyId: this.companyId })}
      />
    );
  }
}
