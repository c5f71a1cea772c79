import { merchantOf } from '#/features/sales/merchants/merchantDetail/shared/merchants';
import type { Id } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { NoDataText } from '#/ui/sales/placeholders/NoDataText';
import { VisitListCard } from '../shared/cards/VisitListCard';
import { VisitKindTabs } from '../shared/VisitKindTabs';

const empty = <NoDataText text="暂无拜访记录" />;

interface Params {
  companyId: Id;
}

interface State {
  isTelVisit: boolean;
}

/** How a merchant was visited, on site and by phone. */
export default class MerchantVisitsPage extends PageBase<Params, State> {
  override state: State = { isTelVisit: false };

  private readonly companyId = this.getParam('companyId');
  private readonly merchant = merchantOf(this, this.companyId);

  override componentDidMount() {
    this.checkParams(['companyId'], this.merchant.visitList.refresh);
  }

  private readonly chooseKind = (isTelVisit: boolean) => {
    this.setState({ isTelVisit });
    const { telVisitList, visitList } = this.merchant;
    if (isTelVisit) telVisitList.refresh();
    else visitList.refresh();
  };

  private open(visitId?: Id, companyId?: Id) {
    const { isTelVisit } = this.state;
    this.goPage('ViewNewVisitDetail', { visitId, companyId, type: 'STORE', isTelVisit });
  }

  override render() {
    const { isTelVisit } = this.state;
    const { telVisitList, visitList } = this.merchant;
    return (
      <SalesPage
        title="拜访记录"
        right={isTelVisit ? undefined : '未到店操作'}
        onPressRight={() => this.goPage('ViewToolVisitList', { companyId: this.companyId, type: 'STORE' })}
      >
        <VisitKindTabs isTelVisit={isTelVisit} onChange={this.chooseKind} />
        {isTelVisit ? (
          <SalesList
            key="phone"
            list={telVisitList}
            emptyText={empty}
            ItemSeparatorComponent={null}
            renderItem={({ item }) => (
              <VisitListCard
                isTel
                title={`销售：${item.bd_name ?? ''}`}
                status={item.status}
                time={item.format_time}
                isUnusual={item.isUnusual}
                onPress={() => this.open(item.id, item.company_id)}
              />
            )}
          />
        ) : (
          <SalesList
            key="on site"
            list={visitList}
            emptyText={empty}
            ItemSeparatorComponent={null}
            renderItem={({ item }) => (
              <VisitListCard
                title={`销售：${item.bd_name ?? ''}`}
                images={item.comp_images}
                time={item.date_key}
                isUnusual={item.isUnusual}
                onPress={() => this.open(item.id, item.comp_id)}
              />
            )}
          />
        )}
      </SalesPage>
    );
  }
}
