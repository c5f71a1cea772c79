import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { known } from '#/shell/common/text';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { colors } from '#/ui/common/theme/colors';
import { PickerForCrmBase } from '#/ui/sales/formRows/PickerForCrmBase';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { NavigationBarFrame } from '#/ui/sales/titleBars/NavigationBarFrame';
import { personalPkOperations } from './operations';
import { PkPage, pkListStyles } from './PkPage';
import type { PkCounts, PkRecord } from './records';

const { getUserClosePkAmount, getUserClosePkList } = callsOf(personalPkOperations);

const FIRST_YEAR = 2020;
const YEARS = 11;
const months = Array.from({ length: 12 }, (_, index) => ({ label: `${index + 1}`, value: index + 1 }));
const years = Array.from({ length: YEARS }, (_, index) => ({
  label: `${FIRST_YEAR + index}`,
  value: FIRST_YEAR + index,
  children: months,
}));

/** Which battles show, by the status that the service knows them by. */
function tabs(counts?: PkCounts) {
  if (!counts) return ['全部', '胜', '败', '平'];
  const { win = 0, lose = 0, draw = 0 } = counts;
  return ['全部', `胜${win}场`, `负${lose}场`, `平${draw}场`];
}

const badges: Record<string, string | undefined> = { 1: 'icon/pk_wintext', 3: 'icon/pk_dogfalltext' };

interface State {
  year: number;
  month: number;
  status: number;
}

/** How the battles of a month ended. */
export default class SettledPksPage extends PageBase<object, State> {
  override state: State = {
    year: new Date().getFullYear(),
    month: new Date().getMonth() + 1,
    status: 0,
  };

  private readonly counts = new Answer((month: string) => getUserClosePkAmount({ month }));
  private readonly list = new PagedList<PkRecord, { month: string; status: number }>({
    end: 'first answer',
    load: (_, choice) => getUserClosePkList(choice),
  });

  override componentDidMount() {
    this.keepFresh(this.counts);
    this.loadMonth();
  }

  private get month() {
    return `${this.state.year}-${this.state.month}`;
  }

  private readonly loadList = () => this.list.show({ month: this.month, status: this.state.status });

  private readonly loadMonth = () => {
    this.loadList();
    this.counts.show(this.month);
  };

  override render() {
    const { year, month, status } = this.state;
    const { value: counts } = this.counts;
    return (
      <PkPage
        bar={
          <NavigationBarFrame>
            <PickerForCrmBase
              data={years}
              cols={2}
              value={[year, month]}
              onOk={([chosenYear = year, chosenMonth = month]) =>
                this.setState({ year: chosenYear, month: chosenMonth, status: 0 }, this.loadMonth)
              }
            >
              <View style={styles.month}>
                <Text style={styles.title}>{`${year}年${month}月`}</Text>
                <StaticIcon icon="icon/pk_arrow_down_little" size={12} />
              </View>
            </PickerForCrmBase>
          </NavigationBarFrame>
        }
      >
        <View style={styles.total}>
          <StaticIcon icon="icon/pk_circle" size={120} style={styles.ring} />
          <Text style={styles.count}>{counts?.total ?? '-'}</Text>
          <Text style={styles.white}>总场次</Text>
        </View>
        <View style={styles.tabs}>
          {tabs(counts).map((label, index) => (
            <TouchableOpacity
              // biome-ignore lint/suspicious/noArrayIndexKey: a tab is its place
              key={index}
              accessibilityRole="tab"
              aria-selected={index === status}
              style={[styles.tab, index === status && styles.activeTab]}
              onPress={() => this.setState({ status: index }, this.loadList)}
            >
              <Text numberOfLines={1} style={index === status ? styles.dark : styles.white}>
                {label}
              </Text>
            </TouchableOpacity>
          ))}
        </View>
        <SalesList
          list={this.list}
          emptyText="暂无记录"
          styles={pkListStyles}
          ItemSeparatorComponent={null}
          renderItem={({ item }) => (
            <TouchableOpacity
              accessibilityRole="button"
              style={styles.row}
              onPress={() => this.goPage('ViewPkResult', { type: 1, id: item.id, result: item.result })}
            >
              <View style={styles.texts}>
                <Text numberOfLines={1} style={styles.rule}>
                  {item.rule_name}
                </Text>
                <Text
                  numberOfLines={1}
                  style={styles.players}
                >{known`${item.promoter_name} vs ${item.receiver_name}`}</Text>
              </View>
              <StaticIcon icon={badges[String(item.result)] ?? 'icon/pk_defeattext'} size={24} />
              <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_large" />
            </TouchableOpacity>
          )}
        />
      </PkPage>
    );
  }
}

const styles = StyleSheet.create({
  month: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 8 },
  title: { fontSize: 18, color: colors.white },
  total: { height: 120, alignItems: 'center', justifyContent: 'center', marginVertical: 12 },
  ring: { position: 'absolute' },
  count: { minHeight: 36, fontSize: 28, fontWeight: 'bold', color: colors.white },
  white: { fontSize: 14, color: colors.white },
  dark: { fontSize: 14, color: colors.ink },
  tabs: { flexDirection: 'row', gap: 8, paddingHorizontal: 12, paddingVertical: 12 },
  tab: {
    flex: 1,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: '#7B5CC4',
  },
  activeTab: { backgroundColor: colors.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 12,
    padding: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, gap: 4 },
  rule: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  players: { fontSize: 12, color: colors.darkGrey },
});
