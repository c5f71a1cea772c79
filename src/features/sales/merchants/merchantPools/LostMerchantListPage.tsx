import { StyleSheet, Text } from 'react-native';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';
import { StoreCardItem } from '#/ui/sales/cards/StoreCardItem/StoreCardItem';
import { MerchantListView } from '../../blocks/MerchantListView';
import { FilteredList } from '../../blocks/merchantFilter/FilteredList';
import { filters } from '../../blocks/merchantFilter/filterTrace';
import type { MerchantFilter } from '../../blocks/merchantFilter/MerchantFilter';
import { FILTER_TYPES, type ListMenu } from '../../blocks/merchantFilter/MerchantFilterBar';
import type { MenuKey } from '../../blocks/merchantFilter/menus';
import { merchantPoolsOperations } from './operations';

const { getLostFilterList, getLostCompanyList } = callsOf(merchantPoolsOperations);
const clicks = salesClickIds.ViewStoreLost;

const menus: ListMenu[] = [
  { key: 'base_filter', name: '流失筛选', filter: false, type: 'multiModuleFilter' },
  FILTER_TYPES.sort,
];

interface Params {
  title?: string;
}

/** The merchants whom the salesperson is about to lose: they order less and less, or no more. */
export default class LostMerchantListPage extends PageBase<Params> {
  private readonly source = new FilteredList<StoreCardData>({
    worksWithoutPosition: true,
    idOf: ({ base_info }) => base_info?.assist_info?.company_id,
    loadMenu: () => getLostFilterList(),
    load: async ({ offset, pageSize, params, point }) => {
      const { companies, total } = await getLostCompanyList({ ...params, offset, limit: pageSize, point });
      return { rows: companies, total };
    },
    report: (filter, menu) => this.report(filter, menu),
  });

  override componentDidMount() {
    this.source.open();
  }

  private report(filter: MerchantFilter, menu: MenuKey) {
    const chosen = filters(filter).map(({ params }) => params);
    if (menu === 'sort') {
      this.clickTrace(
        clicks.sort,
        chosen.find(params => 'sort_name' in params),
      );
      return;
    }
    const names = chosen.flatMap(({ button_name }) => button_name ?? []);
    this.clickTrace(clicks.filter, { filter_conditions: names.join(',') });
  }

  private readonly openMerchant = ({ base_info }: StoreCardData) => {
    this.clickTrace(clicks.store);
    this.goPage('ViewNewStoreDetail', { companyId: base_info?.assist_info?.company_id });
  };

  override render() {
    return (
      <SalesPage title={this.params?.title || '商户流失'}>
        <MerchantListView
          source={this.source}
          menus={menus}
          top={44}
          renderItem={({ item }) => <StoreCardItem data={item} onPress={() => this.openMerchant(item)} />}
          ListHeaderComponent={
            <Text style={styles.count}>当前商户数：{this.source.counts.total ?? '-'}</Text>
          }
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  count: { height: 36, paddingHorizontal: 16, lineHeight: 36, fontSize: 12, color: colors.grey },
});
