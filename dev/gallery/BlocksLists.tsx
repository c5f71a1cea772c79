/*
 * Mounts sales lists and answer-filled pages as gallery samples, fed partly by sample data and
 * partly by the app's own list factories. Merchants, Points and Answered get their data through
 * the service prop and are the pages registered with loads; OwnPool and Enterprises call
 * merchantPool and enterpriseList directly. In the four list pages the source is created once in
 * state, and an effect after the first render starts its loading. The source then goes to the view
 * and, in the merchant pages, also to CountLine, so rows and count come from one object.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { CountLine } from '#/features/sales/blocks/CountLine';
import { EnterpriseRow } from '#/features/sales/blocks/EnterpriseRow';
import { enterpriseList } from '#/features/sales/blocks/enterpriseList';
import { MerchantListView } from '#/features/sales/blocks/MerchantListView';
import { MonthRecords } from '#/features/sales/blocks/MonthRecords';
import { FilteredList } from '#/features/sales/blocks/merchantFilter/FilteredList';
import { FILTER_TYPES } from '#/features/sales/blocks/merchantFilter/MerchantFilterBar';
import { merchantPool, Pool } from '#/features/sales/blocks/merchantPool';
import { RecordRow } from '#/features/sales/blocks/RecordRow';
import { AnswerView } from '#/shell/common/AnswerView';
import { PagedList } from '#/shell/common/PagedList';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { Text } from '#/ui/common/primitives';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';
import { StoreCardItem } from '#/ui/sales/cards/StoreCardItem/StoreCardItem';
import { filtered, filterMenu } from '#dev/gateway/sales/blocks';
import { companyCard } from '#dev/gateway/sales/companyCards';
import { sampleCompanies } from '#dev/samples/companies';
import { PageSample, type SamplePageProps } from './PageSample';

/**
 * Given to MerchantListView as top together with menus; OwnPool leaves out both.
 */
const HEADER_HEIGHT = 44;
const { base_filter, task_filter, common_use_filter, sort } = FILTER_TYPES;
const menus = [base_filter, task_filter, common_use_filter, sort];
/**
 * Built once when the module loads, so filtering and paging work on the same array however often
 * the page is opened.
 */
const companies = sampleCompanies();

/**
 * Filters and pages in memory: load narrows the sample companies, cuts out the requested page and
 * turns only those rows into cards.
 */
function Merchants({ service }: SamplePageProps) {
  const [source] = useState(
    () =>
      new FilteredList<StoreCardData>({
        // Both levels are optional, so a card without base_info or assist_info yields undefined
        // instead of throwing.
        idOf: ({ base_info }) => base_info?.assist_info?.company_id,
        loadMenu: async () => filterMenu(Pool.private),
        load({ offset, pageSize, params, point }) {
          // point is spread in last and therefore wins over a point that params might carry.
          const found = filtered(companies, { ...params, point });
          // Slicing comes after filtering, so offsets count matching companies. With offset 20 and
          // pageSize 20 it takes matches 20 to 39; an offset past the end gives an empty page.
          const rows = found
            .slice(offset, offset + pageSize)
            .map(company => companyCard(company, 'A', point));
          // total is the length before slicing, so it stays the same from page to page. The second
          // argument is the empty answer and has the same shape as the first.
          return service({ rows, total: found.length }, { rows: [], total: 0 });
        },
      }),
  );
  // void drops what open returns, because React would take a returned value for the effect's
  // cleanup function.
  useEffect(() => void source.open(), [source]);
  return (
    <SalesPage title="商户">
      <MerchantListView
        source={source}
        menus={menus}
        top={HEADER_HEIGHT}
        renderItem={({ item }) => <StoreCardItem data={item} />}
        ListHeaderComponent={<CountLine source={source} />}
      />
    </SalesPage>
  );
}

function OwnPool() {
  // The initializer is a function, so the pool is made on mount and not again on later renders.
  const [source] = useState(() => merchantPool(Pool.private, { worksWithoutPosition: true }));
  useEffect(() => void source.open(), [source]);
  return (
    <SalesPage title="私海商户">
      <MerchantListView
        source={source}
        renderItem={({ item }) => <StoreCardItem data={item} />}
        ListHeaderComponent={<CountLine source={source} poolName="私海数" />}
      />
    </SalesPage>
  );
}

function Enterprises() {
  // enterpriseList is passed uncalled; React calls it to get the first state.
  const [list] = useState(enterpriseList);
  useEffect(() => void list.refresh(), [list]);
  return (
    <SalesPage title="企业">
      <SalesList list={list} renderItem={({ item }) => <EnterpriseRow info={item} onPress={console.log} />} />
    </SalesPage>
  );
}

/**
 * These strings are both the tab texts and the values the list is asked for; the first one is the
 * starting choice.
 */
const months = ['2026年11月', '2026年10月', '2026年9月'];

/**
 * Wrapped in observer because it reads choice, rows and rest from the list while rendering, and
 * has to render again when those observable values change.
 */
const Points = observer(function Points({ service }: SamplePageProps) {
  const [list] = useState(
    () =>
      new PagedList<string, string, number>({
        choice: months[0],
        end: 'first answer',
        // The arguments are ignored, so another month brings the same two rows. rest travels
        // beside the rows and is shown as the total, which is why the page can say 2 rows and a
        // total of 20.
        load: () => service({ rows: ['首次拜访', '新开蔬菜'], rest: 20 }, { rows: [], rest: 0 }),
      }),
  );
  useEffect(() => void list.refresh(), [list]);
  return (
    <SalesPage title="积分明细">
      <MonthRecords
        list={list}
        tabs={[{ label: '全部' }, { label: '奖励' }]}
        months={months}
        month={list.choice}
        onMonth={list.show}
        count={`共 ${list.rows.length} 条`}
        total={list.rest}
        renderItem={({ item }) => <RecordRow name={item} note={list.choice} amount="+10" />}
      />
    </SalesPage>
  );
});

/**
 * No state is needed here: AnswerView calls load and hands the resulting text to the child
 * function, which draws it.
 */
const Answered = ({ service }: SamplePageProps) => (
  <SalesPage title="拜访详情">
    <AnswerView load={() => service('今日已拜访 3 家商户', '今日还没有拜访')}>
      {text => <Text style={{ padding: 16, color: '#333333' }}>{text}</Text>}
    </AnswerView>
  </SalesPage>
);

/** Lists that many sales pages share, and parts that one answer fills. */
export default function BlocksLists() {
  return (
    <>
      <PageSample loads name="MerchantListView, FilteredList, CountLine" page={Merchants} />
      <PageSample name="merchantPool, without menus" page={OwnPool} />
      <PageSample name="enterpriseList, EnterpriseRow" page={Enterprises} />
      <PageSample loads name="MonthRecords" page={Points} />
      <PageSample loads name="AnswerView" page={Answered} />
    </>
  );
}
