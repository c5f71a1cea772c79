import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { runJump } from '#/features/sales/blocks/home/runJump';
import { type PressCard, TemplateCards } from '#/features/sales/blocks/home/TemplateCards';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { addPageTracer } from '#/telemetry/pageNames';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { dayKey } from '#/ui/common/calendar/dates';
import { Navigator } from '#/ui/common/tabs/Navigator';
import { colors } from '#/ui/common/theme/colors';
import { dataTypeOf, units } from '#/ui/sales/calendar/period';
import type { ChosenOptions, OptionGroup } from '#/ui/sales/filterPanel/types';
import { Separate } from '#/ui/sales/Separate';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { clickDistrict, reportedManager } from '../../districtHome/shared/clickDistrict';
import { districtAnalysisOperations } from '../operations';
import { isDrawable, renderers, type Unfolding } from './cards';
import { FilterLayer } from './FilterLayer';
import { dayRange, type Range, rangeOf, rangeText } from './range';
import type { CardGroup } from './records';

const { getSaleFilter, getDashboardDetail } = callsOf(districtAnalysisOperations);
const clicks = salesClickIds.ViewSalesVolume;

interface Params {
  /** As "20261224"; today, if it is missing. */
  date?: string;
  /** The section to begin with. */
  tabIndex?: number | string;
}

interface State {
  range: Range;
  chosen: ChosenOptions;
  isFilterOpen?: boolean;
  showsAll: boolean;
}

interface Question {
  range: Range;
  filter: Record<string, unknown[]>;
}

/** The values chosen in each group of the filter. */
const valuesOf = (groups: readonly OptionGroup[], chosen: ChosenOptions) =>
  Object.fromEntries(
    groups.map(({ key, menu }) => [key, (chosen[key] ?? []).map(place => menu?.[place]?.value)]),
  );

/** The figures of a district in a day, a week or a month. */
export default class SalesVolumePage extends PageBase<Params, State> {
  override state: State = {
    range: dayRange(String(this.getParam('date') || dayKey())),
    chosen: {},
    showsAll: false,
  };

  private readonly firstTab = Number(this.getParam('tabIndex')) || 0;
  private readonly filter = new Answer(() => getSaleFilter(), true);
  private readonly dashboard = new Answer(async ({ range: { start, end, type }, filter }: Question) => {
    const answer = await getDashboardDetail({ date_start: start, date_end: end, date_type: type, ...filter });
    return answer.card_list ?? [];
  });

  override componentDidMount() {
    this.whenShown(this.report);
    this.filter.refresh();
    this.load();
  }

  private get filterValues() {
    return valuesOf(this.filter.value ?? [], this.state.chosen);
  }

  private readonly report = () => {
    const { end, type } = this.state.range;
    addPageTracer(this, {
      ...reportedManager(),
      datekey: end,
      date_type: units.indexOf(type),
      filter_conditions: this.filterValues,
    });
  };

  private readonly load = () =>
    void this.dashboard.show({ range: this.state.range, filter: this.filterValues });

  private readonly askRange = async () => {
    clickDistrict(clicks.date);
    const { end: date, type } = this.state.range;
    const period = await this.askPage('ViewCalendar', { date, dataType: dataTypeOf(type) });
    if (period) this.setState({ range: rangeOf(period), isFilterOpen: false }, this.load);
  };

  private readonly toggleFilter = () => {
    clickDistrict(clicks.filt);
    this.setState(({ isFilterOpen }) => ({ isFilterOpen: !isFilterOpen }));
  };

  private readonly press: PressCard = card => runJump(this.props.navigation, card);

  private renderHead() {
    const { range, isFilterOpen } = this.state;
    return (
      <View style={styles.head}>
        <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={this.askRange}>
          <Text style={styles.text}>{rangeText(range)}</Text>
          <View style={styles.triangle} />
        </TouchableOpacity>
        <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={this.toggleFilter}>
          <Text style={[styles.text, isFilterOpen && styles.open]}>筛选</Text>
          <StaticIcon
            icon={isFilterOpen ? 'icon/filter_open_status' : 'icon/filter_close_status'}
            size={12}
          />
        </TouchableOpacity>
      </View>
    );
  }

  private renderGroups(groups: readonly CardGroup[], showsAll: boolean) {
    const unfolding: Unfolding = {
      showsAll,
      showAll: () => this.setState({ showsAll: true }),
    };
    const sections = groups
      .filter(({ template }) => template === 'CardGroup')
      .map(({ title, data = [] }) => ({ title, cards: data.filter(isDrawable) }))
      .filter(({ cards }) => cards.length > 0);
    if (sections.length === 0) return null;
    const isLong = sections.length > 4;
    return (
      <Navigator
        initialTab={this.firstTab}
        tabProps={{ autoWidth: isLong, scrollEnable: isLong, visibleTabsCount: sections.length }}
        onChange={({ label }) => clickDistrict(clicks.tab, { tab_name: label })}
      >
        {sections.map(({ title, cards }, index) => (
          <Navigator.Item key={title ?? index} label={title} style={styles.section}>
            <Text style={styles.title}>{title}</Text>
            <TemplateCards
              cards={cards.map(card => ({ ...card, ...unfolding }))}
              renderers={renderers}
              onPress={this.press}
            />
          </Navigator.Item>
        ))}
      </Navigator>
    );
  }

  override render() {
    const { chosen, isFilterOpen, showsAll } = this.state;
    return (
      <SalesPage title="核心数据分析">
        {this.renderHead()}
        <Separate />
        <View style={styles.page}>
          <AnswerView answer={this.dashboard}>{groups => this.renderGroups(groups, showsAll)}</AnswerView>
          {isFilterOpen && (
            <FilterLayer
              groups={this.filter}
              chosen={chosen}
              onConfirm={next => this.setState({ chosen: next, isFilterOpen: false }, this.load)}
              onClose={() => this.setState({ isFilterOpen: false })}
            />
          )}
        </View>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    backgroundColor: colors.white,
  },
  // Both fit beside a whole week on narrow phones.
  button: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 6 },
  text: { fontSize: 14, color: colors.ink },
  open: { color: colors.blue },
  triangle: {
    borderTopWidth: 5,
    borderLeftWidth: 4,
    borderRightWidth: 4,
    borderTopColor: colors.grey,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  page: { flex: 1 },
  section: { paddingBottom: 12 },
  title: { paddingTop: 16, paddingHorizontal: 16, fontSize: 16, fontWeight: 'bold', color: colors.ink },
});
