import { StyleSheet } from 'react-native';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import type { MerchantListInfo } from '#/ui/sales/cards/StoreListCard/records';
import { StoreListCard } from '#/ui/sales/cards/StoreListCard/StoreListCard';
import { DayHistory, type DayParams } from '../../blocks/dayHistory/DayHistory';
import { DayHistoryPage } from '../../blocks/dayHistory/DayHistoryPage';
import { merchantPoolsOperations } from './operations';

const { getStoreHistory } = callsOf(merchantPoolsOperations);

interface Params extends DayParams {
  dataType?: string | number;
}

/** The merchants behind a salesperson's figure of one day: those who are new, who are back or who ordered. */
export default class StoreHistoryPage extends PageBase<Params> {
  private readonly history = new DayHistory<MerchantListInfo>(this.params, {
    pageSize: 20,
    closesForPool: true,
    idOf: ({ comp_id }) => comp_id,
    load: async ({ offset, pageSize }, { activeDay, poolType }) => {
      const day = activeDay.replaceAll('-', '');
      const { list = [], total } = await getStoreHistory({
        offset,
        limit: pageSize,
        start_date: day,
        end_date: day,
        pool_type: poolType,
        data_type: this.params?.dataType,
      });
      const rows = list.map(merchant => ({
        ...merchant,
        comp_id: merchant.company_id,
        comp_name: merchant.company_name,
        today_order_money: merchant.show_order_amount,
      }));
      return { rows, total };
    },
  });

  override render() {
    return (
      <DayHistoryPage
        history={this.history}
        countName="门店数"
        emptyText="当前状态下没有门店"
        renderItem={({ item }) => (
          <StoreListCard
            info={item}
            cards={['order']}
            style={styles.card}
            goDetail={companyId => this.goPage('StoreDetail', { companyId })}
          />
        )}
      />
    );
  }
}

const styles = StyleSheet.create({ card: { marginHorizontal: 10 } });
