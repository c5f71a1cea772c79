import { StyleSheet, View } from 'react-native';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { FilterTab } from '../../blocks/FilterTab';
import { AbsenceRow } from './AbsenceRow';
import { absenceOperations } from './operations';
import type { Absence } from './records';

const { getReportConfig, getReportList } = callsOf(absenceOperations);

/** Codes of the configuration; the empty text stands for all. */
interface Choice {
  reason: string;
  check_status: string;
}

const optionsOf = (names: Record<string, string> = {}) => [
  { label: '全部', key: '' },
  ...Object.entries(names).map(([key, label]) => ({ key, label })),
];

/** The absences that the salesperson has filed, and how far they are. */
export default class AbsenceListPage extends PageBase {
  private readonly config = new Answer(() => getReportConfig(), true);
  private readonly list = new PagedList<Absence, Choice>({
    choice: { reason: '', check_status: '' },
    load: ({ pageNum, pageSize }, { reason, check_status }) =>
      getReportList({
        reason: reason || undefined,
        check_status: check_status || undefined,
        mode: 1,
        page: pageNum,
        size: pageSize,
      }),
  });

  override componentDidMount() {
    this.keepFresh(this.config);
    this.config.refresh();
    this.list.refresh();
  }

  private readonly choose = (change: Partial<Choice>) => this.list.show({ ...this.list.choice, ...change });

  private readonly open = ({ title, detail_url }: Absence) => {
    if (detail_url) this.goPage('RNWebView', { title, webUrl: detail_url, needsToken: true });
  };

  private readonly renderAbsence = ({ item }: { item: Absence }) => (
    <AbsenceRow absence={item} onPress={() => this.open(item)} />
  );

  override render() {
    const { choice } = this.list;
    const { reasons = {}, check_statuses = {} } = this.config.value ?? {};
    return (
      <SalesPage title="我的报备">
        <View style={styles.bar}>
          <FilterTab
            name={reasons[choice.reason] ?? '报备类型'}
            options={optionsOf(reasons)}
            value={choice.reason}
            onChoose={reason => this.choose({ reason })}
          />
          <FilterTab
            name={check_statuses[choice.check_status] ?? '审批状态'}
            options={optionsOf(check_statuses)}
            value={choice.check_status}
            onChoose={check_status => this.choose({ check_status })}
          />
        </View>
        <SalesList
          list={this.list}
          emptyText=""
          ItemSeparatorComponent={null}
          renderItem={this.renderAbsence}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 44, backgroundColor: colors.white },
});
