/*
 * Shows the past recommendations to one merchant as a paged list, one entry for each, below a
 * header that sums them up. The header is drawn from the rows loaded so far, so it appears with
 * the first of them and its last look can change as more pages arrive.
 */
import { StyleSheet } from 'react-native';
import { momentText } from '#/features/sales/blocks/facts/momentText';
import { merchantOf } from '#/features/sales/merchants/merchantDetail/shared/merchants';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { goodsRecommendOperations } from './operations';
import { HistoryItem, TimeLineHeader } from './RecommendHistory';
import type { Recommendation } from './records';

const { getRecommondHistory } = callsOf(goodsRecommendOperations);

interface Params {
  companyId: Id;
}

/** What was recommended to a merchant, the latest first, and whether he has looked at it. */
export default class HistoryPage extends PageBase<Params> {
  private readonly companyId = this.getParam('companyId');
  private readonly merchant = merchantOf(this, this.companyId);
  /**
   * The server's answer goes to the list as it is, whereas `Favourites` has to reshape its own
   * into rows and total.
   */
  private readonly list = new PagedList<Recommendation>({
    idOf: ({ id }) => id,
    load: ({ offset, pageSize: limit }) => getRecommondHistory({ company_id: this.companyId, limit, offset }),
  });

  override componentDidMount() {
    this.checkParams(['companyId'], () => {
      this.keepFresh(this.merchant.about);
      this.merchant.fetchInfoOnce();
      this.list.refresh();
    });
  }

  private renderHeader() {
    const { rows } = this.list;
    // Without rows there is no first one to take the time of recommendation from.
    if (rows.length === 0) return null;
    // Drops entries he hasn't looked at: times of 5, 0, undefined and 9 leave 5 and 9, and the
    // header shows 9. If none are left, `Math.max` would give -Infinity, so undefined is passed
    // and the header shows its '-'.
    const seen = rows.flatMap(({ look_time }) => look_time || []);
    return (
      <TimeLineHeader
        name={this.merchant.info.comp_name}
        recommendedAt={momentText(rows[0].recommond_time)}
        seenAt={seen.length > 0 ? momentText(Math.max(...seen)) : undefined}
      />
    );
  }

  override render() {
    return (
      <SalesPage title="推荐历史">
        {this.renderHeader()}
        <SalesList
          list={this.list}
          emptyText="暂无推荐历史"
          contentContainerStyle={styles.list}
          renderItem={renderDay}
        />
      </SalesPage>
    );
  }
}

/**
 * Needs nothing of the page, so it stands outside and stays the same function on each render.
 * Without a look time the entry gets no handler and hence no button.
 */
const renderDay = ({ item: { recommond_time, look_time, sku_list = [] } }: { item: Recommendation }) => (
  <HistoryItem
    date={momentText(recommond_time)}
    pictures={sku_list.map(({ sku_img }) => sku_img)}
    onLook={look_time ? () => nativeBridge.showToast(`商家查看时间：${momentText(look_time)}`) : undefined}
  />
);

const styles = StyleSheet.create({ list: { paddingVertical: 12 } });
