import dayjs from 'dayjs';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { PagedList } from '#/shell/common/PagedList';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { SalesList } from '#/shell/sales/SalesList';
import { sessionInfo } from '#/shell/sales/session';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { dayKey, dayText } from '#/ui/common/calendar/dates';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';
import { PickerForCrmBase } from '#/ui/sales/formRows/PickerForCrmBase';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { ExpenseRow } from './ExpenseRow';
import { FundCard } from './FundCard';
import { feeOperations } from './operations';
import type { Expense, FeeFilter, FeeKind } from './records';

const { getExpensesList } = callsOf(feeOperations);
const clicks = salesClickIds.ViewMyFundUse;

/** How many months back a day can be chosen. */
const monthsBefore = { adjust: 6, coupon: 1 };

/** The tab of the coupons page that lists coupons, and the two lists on it. */
const COUPONS = 1;
const UNUSED = 1;
const USED = 2;

interface Query {
  kind: FeeKind;
  /** As "20261224". */
  day: string;
  filter: string;
  isDescending: boolean;
}

const expenseList = () =>
  new PagedList<Expense, Query>({
    load: ({ pageNum, pageSize }, { kind, day, filter, isDescending }) =>
      getExpensesList({
        date_key: day,
        expenses_type: kind,
        filter,
        money_order: isDescending ? 'desc' : 'asc',
        page_size: pageSize,
        curr_page: pageNum,
      }),
  });

interface Props {
  kind: FeeKind;
  /** Without any there is no list of merchants. */
  filters: readonly FeeFilter[];
}

/** How a kind of fees is used: month by month, and merchant by merchant on a day. */
export function KindFees({ kind, filters }: Props) {
  const { goPage, askPage, clickTrace } = usePageMoves();
  const [expenses] = useState(expenseList);
  const [today] = useState(() => dayjs());
  const [chosenDay, chooseDay] = useState<string>();
  const [filter, chooseFilter] = useState(filters.at(0));
  const [isDescending, setDescending] = useState(true);
  const day = dayjs(chosenDay ?? today);
  const date_key = dayKey(day);

  useEffect(() => {
    if (filter) expenses.show({ kind, day: date_key, filter: filter.key, isDescending });
  }, [expenses, kind, date_key, filter, isDescending]);

  const report = (click: number, fields: object = {}) =>
    clickTrace(click, { sale_id: sessionInfo.app.sales_id, ...fields });
  const askDay = async () => {
    report(clicks.time);
    const answer = await askPage('ViewDateChoseForStoresRelationship', {
      date: dayText(day),
      monthBefore: monthsBefore[kind],
    });
    if (answer) chooseDay(answer);
  };
  const changeFilter = (next: FeeFilter | undefined) => {
    if (!next || next.key === filter?.key) return;
    report(clicks.type, { basic_filter: next.desc });
    chooseFilter(next);
  };
  const turnOrder = () => {
    report(clicks.sort, { basic_filter: isDescending ? '价格降序' : '价格升序' });
    setDescending(!isDescending);
  };
  const open = ({ company_id }: Expense) => {
    report(clicks.company, { comp_id: company_id });
    if (kind === 'adjust') goPage('ViewCapitalPoolAndHistory', { company_id });
    else {
      const couponIndex = filter?.key === 'used' ? USED : UNUSED;
      goPage('ViewActivityList', { companyId: company_id, couponIndex, index: COUPONS });
    }
  };

  const card = <FundCard kind={kind} onPressChart={name => report(clicks.tab2, { select_bar_type: name })} />;
  if (!filter) return <PageScroll>{card}</PageScroll>;
  return (
    <SalesList
      list={expenses}
      emptyText="暂无数据"
      loadAllText="已加载到底"
      ItemSeparatorComponent={null}
      ListHeaderComponent={
        <>
          {card}
          <View style={styles.choices}>
            <TouchableOpacity accessibilityRole="button" hitSlop={8} onPress={askDay}>
              <Choice name={day.format(chosenDay ? 'YYYY年MM月DD日' : 'YYYY-MM-DD')} />
            </TouchableOpacity>
            <PickerForCrmBase
              data={filters.map(({ key, desc = '' }) => ({ value: key, label: desc }))}
              cols={1}
              value={filter.key}
              onOk={([key]) => changeFilter(filters.find(other => other.key === key))}
            >
              <Choice isChosen name={filter.desc ?? ''} />
            </PickerForCrmBase>
            <TouchableOpacity accessibilityRole="button" hitSlop={8} onPress={turnOrder}>
              <Choice name="金额排序">
                <StaticIcon
                  icon={isDescending ? 'icon/sort_desc' : 'icon/sort_asc'}
                  size={8}
                  accessibilityLabel={isDescending ? '降序' : '升序'}
                />
              </Choice>
            </TouchableOpacity>
          </View>
        </>
      }
      renderItem={({ item }) => <ExpenseRow expense={item} onPress={() => open(item)} />}
    />
  );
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
