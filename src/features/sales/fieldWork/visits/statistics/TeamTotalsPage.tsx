import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { SwitchTabs } from '#/features/sales/blocks/SwitchTabs';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { RoleTag } from '#/ui/sales/cards/storeFields/RoleTag';
import { NoDataText } from '#/ui/sales/placeholders/NoDataText';
import { visitOperations } from '../operations';
import type { SalespersonVisits, TeamVisits } from '../records';
import { periods } from '../shared/periods/periods';
import { VisitKindTabs } from '../shared/VisitKindTabs';
import { TotalRing } from './TotalRing';

const { getSaleAll, getTeleVisitUserDataList } = callsOf(visitOperations);

const periodTabs = periods
  .filter(({ value }) => value !== 'CUSTOM')
  .map(({ key, text }) => ({ key, title: text }));

const ROW_LENGTH = 4;

const inRows = (people: SalespersonVisits[] = []) =>
  Array.from({ length: Math.ceil(people.length / ROW_LENGTH) }, (_, row) =>
    people.slice(row * ROW_LENGTH, (row + 1) * ROW_LENGTH),
  );

interface Choice {
  isTelVisit: boolean;
  periodKey: number;
}

interface Totals {
  total?: Id;
  circle?: TeamVisits['circle'];
}

/** How many visits and calls the salespeople of a manager made. */
export default class TeamTotalsPage extends PageBase {
  /** Each row holds some salespeople. */
  private readonly list = new PagedList<SalespersonVisits[], Choice, Totals>({
    choice: { isTelVisit: false, periodKey: periods[0].key },
    from: 'last page',
    load: async ({ pageNum: page }, { isTelVisit, periodKey }) => {
      if (isTelVisit) {
        const query = { offset: 20 * (page - 1), limit: 20, date_type: periodKey };
        const { list, count_quota } = await getTeleVisitUserDataList(query);
        return { rows: inRows(list), rest: { total: count_quota?.value } };
      }
      const { saleVisitInfos, circle, all_num: total } = await getSaleAll({ data_type: periodKey, page });
      return { rows: inRows(saleVisitInfos), rest: { circle, total } };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private choose(change: Partial<Choice>) {
    this.list.show({ ...this.list.choice, ...change });
  }

  private open(person: SalespersonVisits) {
    this.goPage('SaleVisitList', {
      saleId: person.bd_id,
      saleName: person.bd_name,
      periodKey: this.list.choice.periodKey,
      positionId: person.position_id,
      roleName: person.role_name,
    });
  }

  private readonly renderRow = ({ item: people }: { item: SalespersonVisits[] }) => (
    <View style={styles.row}>
      {people.map(person => (
        <TouchableOpacity
          key={person.bd_id}
          accessibilityRole="button"
          style={styles.person}
          onPress={() => this.open(person)}
        >
          <Text style={styles.count}>
            {(this.list.choice.isTelVisit ? person.call_num : person.count) ?? 0}
          </Text>
          <Text numberOfLines={1} style={styles.name}>
            {person.bd_name}
          </Text>
          <RoleTag roleCode={person.role_code} />
        </TouchableOpacity>
      ))}
    </View>
  );

  override render() {
    const { choice, rest } = this.list;
    const { isTelVisit, periodKey } = choice;
    return (
      <SalesPage title="销售拜访" white>
        <VisitKindTabs isTelVisit={isTelVisit} onChange={chosen => this.choose({ isTelVisit: chosen })} />
        <SwitchTabs
          tabs={periodTabs}
          activeKey={periodKey}
          style={styles.periods}
          switchStyle={styles.period}
          activeSwitchStyle={[styles.period, styles.activePeriod]}
          onClick={key => this.choose({ periodKey: key })}
        />
        <SalesList
          list={this.list}
          emptyText={<NoDataText text="无数据" />}
          loadAllText="没有更多数据"
          ListHeaderComponent={
            <TotalRing
              name={isTelVisit ? '电话拨打数' : '拜访记录共'}
              total={rest?.total}
              shares={rest?.circle}
            />
          }
          renderItem={this.renderRow}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  periods: { margin: 12 },
  period: { flexGrow: 1 },
  activePeriod: { backgroundColor: colors.blue },
  row: { flexDirection: 'row', paddingVertical: 12, backgroundColor: colors.white },
  person: { width: '25%', alignItems: 'center', gap: 4, paddingHorizontal: 4 },
  count: { fontSize: 18, fontWeight: 'bold', color: colors.ink },
  name: { fontSize: 12, color: colors.grey },
});
