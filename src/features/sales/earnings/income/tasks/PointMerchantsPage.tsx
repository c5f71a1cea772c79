/*
 * Lists merchants page by page under a filter, with a total score and an estimated amount above
 * them. One request feeds both: its `list` becomes the rows, and the whole answer is kept as the
 * list's `rest`, from which the figures and the message are read. The request needs a filter, so
 * the first load waits for the menus and takes their default. A choice in the menus goes to the
 * same list through `show`, and a press on a row opens the detail page of that merchant.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { FigureTile } from '#/features/sales/blocks/FigureTile';
import { isEmpty } from '#/platform/functions';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';
import { InnovationStore, type InnovationStoreData } from '#/ui/sales/cards/InnovationStore';
import { Filter, type SalesFilterResult } from '#/ui/sales/Filter';
import { loadMenus } from '../loadMenus';
import { incomeOperations } from '../operations';
import type { PointMerchants } from '../records';

const { getScoreCompanyList } = callsOf(incomeOperations);

type Choice = SalesFilterResult['handledSelect'];

/** New merchants, with the points that each of them can still bring. */
export default class PointMerchantsPage extends PageBase {
  private readonly menus = new Answer(() => loadMenus('arpu_company_filter'));
  /** Until something is chosen in the menus, what they begin with counts. */
  private readonly merchants = new PagedList<InnovationStoreData, Choice | undefined, PointMerchants>({
    pageSize: 15,
    // The merchant's id tells the rows apart; the detail page is opened with the same id.
    idOf: ({ company_id }) => company_id,
    load: async ({ pageNum, pageSize }, chosen) => {
      // Without a choice the default can only be worked out from the menu data, so the menus are
      // awaited here. Once something has been chosen, `??` skips that wait, and even a choice with
      // nothing in it is sent as it is.
      const filter = chosen ?? Filter.getDefaultActive(await this.menus.known()).handledSelect;
      const sum = await getScoreCompanyList({ page_num: pageNum, page_size: pageSize, filter });
      // The sums stand beside `list` in the answer, so all of it is handed on as `rest`.
      return { rows: sum.list, rest: sum };
    },
  });

  /**
   * No choice is passed, which makes the first load start from the menus' defaults.
   */
  override componentDidMount() {
    this.merchants.refresh();
  }

  private readonly openHistory = () => this.goPage('ViewProfitPointHistory');

  private readonly renderMerchant = ({ item }: { item: InnovationStoreData }) => (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => this.goPage('ViewProfitCompanyTaskDetail', { companyId: item.company_id })}
    >
      <InnovationStore data={item} />
    </TouchableOpacity>
  );

  override render() {
    // The empty object keeps the reads below from throwing while there is no answer. Both figures
    // then show "-", whereas a sum of 0 stays 0, since `??` replaces only null and undefined.
    const { rest: sum = {} } = this.merchants;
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
          data={this.menus.value}
          modalMode="drop"
          onSelect={({ handledSelect }) => this.merchants.show(handledSelect)}
        />
        <SalesList
          list={this.merchants}
          emptyText="列表数据为空"
          loadAllText="已加载到底"
          renderItem={this.renderMerchant}
        />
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
