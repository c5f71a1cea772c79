/*
 * Shows the blocks for choosing days and periods, and a paged list of records by day. The list is
 * served from sample companies that a small calculation spreads over days and pools, so changing
 * either one changes the rows. The period controls share one search value, printed as JSON below
 * them, which makes visible what they report. The single-day popup keeps its open flag and its
 * chosen days apart.
 */
import { useState } from 'react';
import { DotLegend } from '#/features/sales/blocks/DotLegend';
import { DayHistory } from '#/features/sales/blocks/dayHistory/DayHistory';
import { DayHistoryPage } from '#/features/sales/blocks/dayHistory/DayHistoryPage';
import { DateRangePopup } from '#/features/sales/fieldWork/visits/shared/periods/DateRangePopup';
import { PeriodMenu } from '#/features/sales/fieldWork/visits/shared/periods/PeriodMenu';
import type { PeriodSearch } from '#/features/sales/fieldWork/visits/shared/periods/periods';
import { VisitPeriodBar } from '#/features/sales/fieldWork/visits/shared/periods/VisitPeriodBar';
import { Text, View } from '#/ui/common/primitives';
import { Menu } from '#/ui/sales/Menu';
import { sampleCompanies } from '#dev/samples/companies';
import { PageSample, type SamplePageProps } from './PageSample';
import { Sample } from './Sample';

/**
 * Built once for the module, so successive pages of the list are cut from the same companies in
 * the same order.
 */
const companies = sampleCompanies();
/**
 * These values are compared with a remainder of 4 in load, so a pool added here needs a value from
 * 0 to 3, or its list will stay empty.
 */
const pools = [
  { value: 1, title: '私海商户' },
  { value: 3, title: '公海商户' },
];

function History({ service }: SamplePageProps) {
  // The initializer function makes one DayHistory per mount, and the setter is left out because
  // the object is never replaced. Building it directly in the body would hand the page a different
  // history on each render.
  const [history] = useState(
    () =>
      new DayHistory<(typeof companies)[number]>(
        { dateType: 2, poolType: 1, vipMenuList: JSON.stringify(pools) },
        {
          // Filtering comes before slicing, so total counts all matches of the day and not just
          // the page returned. service is given the filled answer and an empty one of the same
          // shape.
          load({ offset, pageSize }, { activeDay, poolType }) {
            // Needs a day written as YYYY-MM-DD, whose last two digits start at position 8. For
            // 2026-12-07 that gives 7, so id 2 yields (2 + 7) % 4 = 1 and belongs to pool 1, while
            // id 4 yields 3 and belongs to pool 3. Remainders 0 and 2 match neither pool, so some
            // companies are absent on a given day.
            const rows = companies.filter(({ id }) => (id + Number(activeDay.slice(8))) % 4 === poolType);
            return service(
              { rows: rows.slice(offset, offset + pageSize), total: rows.length },
              { rows: [], total: 0 },
            );
          },
        },
      ),
  );
  return (
    <DayHistoryPage
      history={history}
      countName="门店数"
      renderItem={({ item }) => <Text style={{ padding: 16, color: '#333333' }}>{item.name}</Text>}
    />
  );
}

/**
 * Wrapped once outside the components. Calling Menu during a render would create a new component
 * type each time, and React would remount it and lose its state.
 */
const MenuOfPeriods = Menu(PeriodMenu);

/**
 * All three controls write to the same state, so the text shows the latest report from whichever
 * was used. Before the first one search is undefined, JSON.stringify returns undefined as well,
 * and the text stays empty.
 */
function Periods() {
  const [search, setSearch] = useState<PeriodSearch>();
  return (
    <>
      <View style={{ marginHorizontal: -12 }}>
        <VisitPeriodBar onSearch={setSearch} />
        <VisitPeriodBar compact onSearch={setSearch} />
      </View>
      <View style={{ flexDirection: 'row', justifyContent: 'flex-end' }}>
        <MenuOfPeriods onSearch={setSearch} />
      </View>
      <Text style={{ color: '#999999' }}>{JSON.stringify(search)}</Text>
    </>
  );
}

/**
 * An empty array joins to an empty string, which is falsy, so the prompt 选择日期 appears until a day
 * is confirmed. Confirming just stores the days here; the flag goes back to false through onClose.
 */
function OneDay() {
  const [isOpen, setOpen] = useState(false);
  const [days, setDays] = useState<string[]>([]);
  return (
    <>
      <Text style={{ color: '#3072F6' }} onPress={() => setOpen(true)}>
        {days.join() || '选择日期'}
      </Text>
      <DateRangePopup single visible={isOpen} onClose={() => setOpen(false)} onConfirm={setDays} />
    </>
  );
}

/** Days and periods to choose. */
export default function BlocksDays() {
  // Each mark of the legend is a pair with the colour first and its label second.
  return (
    <>
      <PageSample loads name="DayHistory, DayHistoryPage" page={History} />
      <Sample name="VisitPeriodBar, PeriodMenu">
        <Periods />
      </Sample>
      <Sample name="DateRangePopup">
        <OneDay />
      </Sample>
      <Sample name="DotLegend">
        <DotLegend
          marks={[
            ['#3072F6', '普通下单'],
            ['#FF9600', '核心下单'],
          ]}
        />
      </Sample>
    </>
  );
}
