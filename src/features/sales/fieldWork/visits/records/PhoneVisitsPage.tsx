import { merchantOf } from '#/features/sales/merchants/merchantDetail/shared/merchants';
import { PageBase } from '#/shell/sales/PageBase';
import { RecordListView } from './RecordListView';

/** The calls to a merchant. */
export default class PhoneVisitsPage extends PageBase {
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
        onBack={this.goBack}
        onOpen={({ id, date_key }) =>
          this.goPage('PhoneVisitDetail', { visitId: id, companyId: this.companyId, date: date_key })
        }
      />
    );
  }
}
