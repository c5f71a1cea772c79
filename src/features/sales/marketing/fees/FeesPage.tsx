import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';
import { PickerForCrmBase } from '#/ui/sales/formRows/PickerForCrmBase';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { Tabs } from '#/ui/sales/Tabs';
import { ExpenseRow } from './ExpenseRow';
import { FundCard } from './FundCard';
import { feeOperations } from './operations';
import type { Expense, FeeFilter, FeeKind, KindConfig } from './records';

const { getExpensesConfig, getExpensesList } = callsOf(feeOperations);
const clicks = salesClickIds.ViewMyFundUse;

const kinds: readonly { kind: FeeKind; label: string; months: number }[] = [
  { kind: 'adjust', label: '商品调价', months: 6 },
  { kind: 'coupon', label: '优惠券', months: 1 },
];

/** The tab of the coupons page that lists coupons, and the two lists on it. */
const COUPONS = 1;
const UNUSED = 1;
const USED = 2;

interface Query {
  kind: FeeKind;
  /** As "2026-12-24". */
  day: string;
  filter: string;
  isDescending: boolean;
}

interface State {
  /** Nothing until the user chooses: then the first kind that he has. */
  kind?: FeeKind;
  day: string;
  filter?: FeeFilter;
  isDescending: boolean;
}

const atFirst = (): State => ({ day: dayjs().format('YYYY-MM-DD'), filter: undefined, isDescending: true });

const filtersOf = (config: readonly KindConfig[], kind: FeeKind) =>
  config.findLast(({ second_html }) => second_html === kind)?.second_filter_itmes ?? [];

/** What the salesperson's marketing money was spent on. */
export default class FeesPage extends PageBase<object, State> {
  override state: State = atFirst();

  private readonly config = new Answer(async () => getExpensesConfig(), true);
  private readonly expenses = new PagedList<Expense, Query>({
    load: ({ pageNum, pageSize }, { kind, day, filter, isDescending }) =>
      getExpensesList({
        date_key: day.replaceAll('-', ''),
        expenses_type: kind,
        filter,
        money_order: isDescending ? 'desc' : 'asc',
        page_size: pageSize,
        curr_page: pageNum,
      }),
  });

  override componentDidMount() {
    this.config.refresh().then(this.load);
  }

  private get offered() {
    const config = this.config.value ?? [];
    return kinds.filter(({ kind }) => config.some(({ second_html }) => second_html === kind));
  }

  private get shown() {
    return this.offered.find(({ kind }) => kind === this.state.kind) ?? this.offered.at(0);
  }

  private get filters() {
    return this.shown ? filtersOf(this.config.value ?? [], this.shown.kind) : [];
  }

  private readonly load = () => {
    const { day, isDescending, filter = this.filters.at(0) } = this.state;
    if (this.shown && filter)
      this.expenses.show({ kind: this.shown.kind, day, filter: filter.key, isDescending });
  };

  private report(click: number, fields: object = {}) {
    this.clickTrace(click, { sale_id: sessionInfo.app.sales_id, ...fields });
  }

  private readonly changeKind = ({ kind, label }: (typeof kinds)[number]) => {
    this.report(clicks.tab1, { select_bar_type: label });
    this.setState({ ...atFirst(), kind }, this.load);
  };

  private readonly askDay = async () => {
    this.report(clicks.time);
    const day = await this.askPage('ViewDateChoseForStoresRelationship', {
      date: this.state.day,
      monthBefore: this.shown?.months,
    });
    if (day) this.setState({ day }, this.load);
  };

  private readonly changeFilter = (filter: FeeFilter | undefined) => {
    if (!filter || filter.key === (this.state.filter ?? this.filters[0]).key) return;
    this.report(clicks.type, { basic_filter: filter.desc });
    this.setState({ filter }, this.load);
  };

  private readonly turnOrder = () => {
    const { isDescending } = this.state;
    this.report(clicks.sort, { basic_filter: isDescending ? '价格降序' : '价格升序' });
    this.setState({ isDescending: !isDescending }, this.load);
  };

  private readonly open = ({ company_id }: Expense) => {
    this.report(clicks.company, { comp_id: company_id });
    if (this.shown?.kind === 'adjust') this.goPage('ViewCapitalPoolAndHistory', { company_id });
    else {
      const isUsed = (this.state.filter ?? this.filters.at(0))?.key === 'used';
      this.goPage('ViewActivityList', {
        companyId: company_id,
        couponIndex: isUsed ? USED : UNUSED,
        index: COUPONS,
      });
    }
  };

  private renderChoices() {
    const { day, isDescending, filter = this.filters[0] } = this.state;
    return (
      <View style={styles.choices}>
        <TouchableOpacity accessibilityRole="button" onPress={this.askDay}>
          <Choice name={day} />
        </TouchableOpacity>
        <PickerForCrmBase
          data={this.filters.map(({ key, desc = '' }) => ({ value: key, label: desc }))}
          cols={1}
          value={filter.key}
          onOk={([key]) => this.changeFilter(this.filters.find(other => other.key === key))}
        >
          <Choice isChosen name={filter.desc ?? ''} />
        </PickerForCrmBase>
        <TouchableOpacity accessibilityRole="button" onPress={this.turnOrder}>
          <Choice name="金额排序">
            <StaticIcon
              icon={isDescending ? 'icon/sort_desc' : 'icon/sort_asc'}
              size={8}
              accessibilityLabel={isDescending ? '降序' : '升序'}
            />
          </Choice>
        </TouchableOpacity>
      </View>
    );
  }

  private renderKinds() {
    const { offered, shown } = this;
    if (!shown) return null;
    const card = (
      <FundCard
        key={shown.kind}
        kind={shown.kind}
        onPressChart={name => this.report(clicks.tab2, { select_bar_type: name })}
      />
    );
    return (
      <>
        <Tabs
          tabs={offered}
          activeTab={offered.indexOf(shown)}
          visibleTabsCount={2}
          onChange={this.changeKind}
        />
        {this.filters.length > 0 ? (
          <SalesList
            list={this.expenses}
            emptyText="暂无数据"
            loadAllText="已加载到底"
            ItemSeparatorComponent={null}
            ListHeaderComponent={
              <>
                {card}
                {this.renderChoices()}
              </>
            }
            renderItem={({ item }) => <ExpenseRow expense={item} onPress={() => this.open(item)} />}
          />
        ) : (
          card
        )}
      </>
    );
  }

  override render() {
    return (
      <SalesPage title="营销费用使用">
        {this.config.isKnown ? (
          this.renderKinds()
        ) : (
          <AnswerView answer={this.config}>{() => null}</AnswerView>
        )}
      </SalesPage>
    );
  }
}

interface ChoiceProps {
  name: string;
  isChosen?: boolean;
  /** Takes the place of the small arrow. */
  children?: ReactNode;
}

const Choice = ({ name, isChosen, children }: ChoiceProps) => (
  <View style={styles.choice}>
    <Text style={[styles.text, isChosen && styles.chosen]}>{name}</Text>
    {children ?? <CommonIcon name="ic_spread" size={6} color={isChosen ? colors.blue : colors.ink} />}
  </View>
);

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', gap: 8, padding: 12 },
  choice: {
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: colors.white,
  },
  text: { fontSize: 12, color: colors.ink },
  chosen: { color: colors.blue },
});
