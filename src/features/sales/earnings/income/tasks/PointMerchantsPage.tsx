import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { FigureTile } from '#/features/sales/blocks/FigureTile';
import { isEmpty } from '#/platform/functions';
import { PagedList } from '#/shell/common/PagedList';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';
import { InnovationStore, type InnovationStoreData } from '#/ui/sales/cards/InnovationStore';
import { Filter, type SalesFilterData, type SalesFilterResult } from '#/ui/sales/Filter';
import { incomeOperations } from '../operations';
import type { PointMerchants } from '../records';

const { getProfitEnum, getScoreCompanyList } = callsOf(incomeOperations);

interface State {
  menus?: SalesFilterData;
  sum: PointMerchants;
}

/** New merchants, with the points that each of them can still bring. */
export default class PointMerchantsPage extends PageBase<object, State> {
  override state: State = { sum: {} };

  private readonly merchants = new PagedList<InnovationStoreData, SalesFilterResult['handledSelect']>({
    pageSize: 15,
    idOf: ({ company_id }) => company_id,
    load: async ({ pageNum, pageSize }, filter) => {
      const sum = await getScoreCompanyList({ page_num: pageNum, page_size: pageSize, filter });
      return { rows: sum.list, apply: () => this.setState({ sum }) };
    },
  });

  override componentDidMount() {
    getProfitEnum({ query_type: 'arpu_company_filter' })
      .then(answered => {
        const menus = answered as SalesFilterData;
        this.setState({ menus });
        this.merchants.show(Filter.getDefaultActive(menus).handledSelect);
      })
      .catch(reportFault);
  }

  private readonly openHistory = () => this.goPage('ViewProfitPointHistory');

  override render() {
    const { menus, sum } = this.state;
    return (
      <SalesPage title="拓新收益">
        <View style={styles.sum}>
          <View style={styles.row}>
            <FigureTile
              nameFirst
              name="当前积分"
              value={sum.total_score ?? '-'}
              beside={<CommonIcon name="ic_arrow_right" size={14} color={colors.grey} />}
              style={styles.half}
              valueStyle={styles.figure}
              onPress={this.openHistory}
            />
            <FigureTile
              nameFirst
              name="预估拓新收益(元)"
              value={sum.salary_money ?? '-'}
              style={styles.half}
              valueStyle={styles.figure}
            />
          </View>
          {!isEmpty(sum.message) && <Text style={styles.message}>{sum.message}</Text>}
        </View>
        <Filter
          data={menus}
          modalMode="drop"
          onSelect={({ handledSelect }) => this.merchants.show(handledSelect)}
        />
        {menus && (
          <SalesList
            list={this.merchants}
            emptyText="列表数据为空"
            loadAllText="已加载到底"
            renderItem={({ item }) => (
              <TouchableOpacity
                accessibilityRole="button"
                onPress={() => this.goPage('ViewProfitCompanyTaskDetail', { companyId: item.company_id })}
              >
                <InnovationStore data={item} />
              </TouchableOpacity>
            )}
          />
        )}
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  sum: { gap: 12, alignItems: 'center', paddingVertical: 16, backgroundColor: colors.white },
  row: { alignSelf: 'stretch', flexDirection: 'row' },
  half: { flex: 1, paddingHorizontal: 8 },
  figure: { fontSize: 24 },
  message: {
    marginHorizontal: 16,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 12,
    overflow: 'hidden',
    fontSize: 12,
    color: colors.orange,
    backgroundColor: '#FF960026',
  },
});
