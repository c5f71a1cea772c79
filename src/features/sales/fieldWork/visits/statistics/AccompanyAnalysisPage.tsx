/*
 * Lists managers by how often they came along to visits, for a period chosen in the tabs, with the
 * totals above the rows. The chosen tab lives in the list as its choice, an index into the date
 * types, and there is no second copy in the page. Each load first waits for the date types, turns
 * the index into an id and then asks for one page of rows. The totals travel with the rows as the
 * list's rest.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { QuotaFlexWrapTab } from '#/ui/sales/dataCards/figures';
import { Header } from '#/ui/sales/dataCards/Header';
import { visitOperations } from '../operations';
import type { AccompanyFigures, NamedFigure } from '../records';
import { DateTypeTabs, loadDateTypes } from './dateTypes';
import { VisitAnalysisItem } from './VisitAnalysisItem';

const { getNewAccompanyList } = callsOf(visitOperations);

/**
 * By place from 0: index 2 gets the third icon, while index 3 finds none and shows the number 4
 * instead.
 */
const placeIcons = ['icon_top_one', 'icon_top_two', 'icon_top_three'];

/**
 * The type of one row, taken from the answer's optional array, so it follows any change to
 * AccompanyFigures.
 */
type Manager = NonNullable<AccompanyFigures['accompany_visit_list']>[number];

/** How often the managers of an organisation came along to visits. */
export default class AccompanyAnalysisPage extends PageBase {
  /**
   * Shared by the tabs, which read the value at hand, and by load, which waits for it.
   */
  private readonly dateTypes = new Answer(loadDateTypes);

  private readonly list = new PagedList<Manager, number, NamedFigure[]>({
    choice: 0,
    load: async ({ offset, pageSize: limit }, activeTab) => {
      // Choice 0 takes the id of the first date type. An index with no entry gives undefined, and
      // then no request is sent and the list gets no rows.
      const date_type = (await this.dateTypes.known())[activeTab]?.date_type_id;
      if (date_type === undefined) return [];
      const answer = await getNewAccompanyList({ date_type, offset, limit });
      return { rows: answer.accompany_visit_list, rest: answer.base_data };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private readonly chooseTab = (activeTab: number) => {
    // The report names the period that is left.
    const { title } = this.dateTypes.value?.[this.list.choice] ?? {};
    // Must come before show, which changes the choice: going from tab 0 to tab 2 reports the title
    // of tab 0. While the date types are unknown the title is undefined.
    this.clickTrace(salesClickIds.Mine.companyAnalysisTab, { time_control: title });
    this.list.show(activeTab);
  };

  /**
   * The manager's position id is handed on under the name that the next page reads,
   * mock_position_id.
   */
  private open({ manager_position_id: mock_position_id = '' }: Manager) {
    this.clickTrace(salesClickIds.Mine.companyAnalysisPerson);
    this.goPage('NewAccompanyList', { mock_position_id });
  }

  private renderTotals() {
    // Missing totals count as an empty array, so the header block is left out instead of showing a
    // title without figures.
    const { rest: totals = [] } = this.list;
    if (totals.length === 0) return null;
    return (
      <View style={styles.totals}>
        <Header icon="icon/mine_visit" title="总陪访数据" radius="top" />
        <QuotaFlexWrapTab data={totals} titleKey="quota_item_name" valueKey="quota_item_value" />
        <Text style={styles.note}>当前组织陪访人</Text>
      </View>
    );
  }

  override render() {
    return (
      <SalesPage title="陪访分析" white>
        <DateTypeTabs
          dateTypes={this.dateTypes.value}
          activeTab={this.list.choice}
          onChange={this.chooseTab}
        />
        <SalesList
          list={this.list}
          ListHeaderComponent={this.renderTotals()}
          renderItem={({ item, index }) => (
            <VisitAnalysisItem
              icon={placeIcons[index] ?? <Text style={styles.place}>{index + 1}</Text>}
              title={item.manager_bd_name}
              tag={item.role_name}
              data={item.accompany_visit_quota_data}
              titleKey="quota_item_name"
              valueKey="quota_item_value"
              onPress={() => this.open(item)}
            />
          )}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  totals: { paddingHorizontal: 12, paddingTop: 12 },
  note: { paddingVertical: 10, fontSize: 12, color: colors.grey },
  place: { width: 27, fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: colors.grey },
});
