import { StyleSheet, Text, View } from 'react-native';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { visitOperations } from '../operations';
import type { StoreListRecord } from '../shared/merchantCard/records';
import { StoreDataCard } from '../shared/merchantCard/StoreDataCard';

const { getVisitPlanList } = callsOf(visitOperations);

interface Params {
  visit_plan_type?: string | number;
}

/** The merchants whom a salesperson is going to visit today or tomorrow. */
export default class PlanListPage extends PageBase<Params> {
  private readonly isToday = Number(this.getParam('visit_plan_type')) === 1;
  private readonly list = new PagedList<StoreListRecord>({
    idOf: ({ company_info }) => company_info?.company_id,
    load: async ({ offset, pageSize }) => {
      const { company_list: rows, total } = await getVisitPlanList({
        visit_plan_type: this.isToday ? 1 : 2,
        limit: pageSize,
        offset,
      });
      return { rows, total };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    return (
      <SalesPage title={this.isToday ? '今日拜访' : '明日计划'} style={styles.header}>
        <View style={styles.count}>
          <Text style={styles.text}>
            {this.isToday ? '计划拜访' : '当前商户'}
            <Text style={styles.number}>{this.list.total ?? (this.list.isEmpty ? 0 : '-')}</Text>家
          </Text>
        </View>
        <SalesList
          list={this.list}
          emptyText="当前列表无数据"
          ItemSeparatorComponent={null}
          renderItem={({ item }) => <StoreDataCard info={item} style={styles.card} />}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  header: { borderBottomWidth: 0, backgroundColor: colors.ground },
  count: {
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#E5E5E5',
  },
  text: { fontSize: 14, color: colors.darkGrey },
  number: { fontWeight: 'bold', color: colors.ink },
  card: { marginTop: 12, marginHorizontal: 12 },
});
