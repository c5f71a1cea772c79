/*
 * Answers requests about pools of merchants: their filters, the salespeople who can receive them,
 * their history, the search by tag and the lost ones. Most lists start from the merchants of the
 * sellers that sellersFor finds for the sender, are narrowed by the request and are cut by page
 * last. What the tag search needs to know travels inside the tag ids, so no state is kept between
 * its two requests.
 */
import dayjs from 'dayjs';
import { merchantPoolsOperations } from '#/features/sales/merchants/merchantPools/operations';
import { isLost, ofKind } from '#dev/samples/companies';
import { isOwn, performanceOf, sumOf } from '#dev/samples/performance';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { type Handlers, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';
import { filtered, filterMenu, merchantRecord } from '../blocks';
import { receiversFor, salespersonRecord } from '../blocks/salespeople';
import { companyCard } from '../companyCards';
import { sellersFor } from '../whose';

const pools = [
  { value: 0, title: '全部商户', is_default: 1 },
  { value: 1, title: '普通商户' },
  { value: 3, title: '核心商户' },
];

export const sampleParams = {
  StoreHistory: { dataType: 3, poolType: 0, vipMenuList: JSON.stringify(pools) },
  TaskMerchantList: { objectType: 13 },
  ViewConditionMerchantList: { es_condition: 10801, title: '同类商户' },
};

/**
 * An offset past the end gives an empty page, not an error.
 */
const page = <Item>(items: Item[], { offset, limit }: RequestBody) => items.slice(offset, offset + limit);

/**
 * The first choice, 不限, has an empty value and so names no restriction. The others count from 1:
 * 已认证 is [1] and 未认证 is [2].
 */
const seaGroup = (key: string, filter_name: string, ...names: string[]) => ({
  key,
  filter_name,
  menu: ['不限', ...names].map((name, index) => ({ name, value: index ? [index] : [] })),
});

/** The tags of a condition are the lowest amounts of what merchants have ordered today. */
const amounts = [0, 1, 2000];

export default (run: SampleRun): Handlers => {
  const { companies } = run;
  const own = (body: RequestBody, person: SampleSalesperson) =>
    companies.filter(isOwn(sellersFor(body, person)));
  return salesAnswersTo(merchantPoolsOperations, {
    getFilterMenuBySeaType: () => ({
      base_filter: { data: [seaGroup('certify_status', '认证状态', '已认证', '未认证')] },
      common_use_filter: { data: [seaGroup('company_main_type', '商户类型', '川菜', '烧烤', '火锅')] },
      sort: filterMenu(3).sort,
    }),
    // Each receiver's merchants are counted for him alone, hence the list of one seller given to
    // isOwn.
    getBdListForAssign: (body, person) => ({
      maxNum: 200,
      list: receiversFor(body, person).map(seller => ({
        ...salespersonRecord(run, seller),
        private_count: companies.filter(isOwn([seller])).length,
        max_private_count: 200,
      })),
    }),
    getStoreHistory(body, person) {
      // A copy of the run with fewer companies makes performanceOf look at this pool only, and
      // leaves the shared run as it is.
      const ofPool = { ...run, companies: companies.filter(ofKind(body.pool_type)) };
      const [from, to] = [dayjs(body.start_date), dayjs(body.end_date)];
      const { opened, back, active, orders } = performanceOf(ofPool, sellersFor(body, person), from, to);
      // 1 asks for the opened merchants and 2 for those who came back; any other type, such as the
      // 3 of the sample parameters, gets the active ones.
      const found = { 1: opened, 2: back }[Number(body.data_type)] ?? active;
      return {
        total: found.length,
        list: page(found, body).map(company => {
          // This list calls the id and the name company_id and company_name, so both are taken out
          // of the common record and put back under those names.
          const { comp_id, comp_name, ...rest } = merchantRecord(company);
          return {
            ...rest,
            company_id: comp_id,
            company_name: comp_name,
            show_order_amount: sumOf(orders.filter(order => order.company === company)),
          };
        }),
      };
    },
    // An id packs the item and the lowest amount into one number: item 10801 with 2000 becomes
    // 108012000. Amounts must stay below 10,000, or they would run into the item's digits.
    searchGetTags: ({ es_item_id }) =>
      amounts.map(amount => ({
        id: Number(es_item_id) * 10_000 + amount,
        filter_name: amount ? `满${amount}元` : '全部',
      })),
    searchGetCompanyList(body, person) {
      const tag = Number(body.block_ids[0]);
      // Undoes the packing of searchGetTags: 108012000 gives the type 10801 and the amount 2000.
      // An amount of 0 lets through merchants who have ordered nothing today.
      const [mainType, amount] = [Math.floor(tag / 10_000), tag % 10_000];
      const found = own(body, person).filter(
        company => company.mainType === mainType && company.todayAmount >= amount,
      );
      return { companies: page(found, body).map(merchantRecord) };
    },
    getLostFilterList() {
      const { base_filter, sort } = filterMenu(1);
      return { base_filter, sort };
    },
    getLostCompanyList(body, person) {
      const lost = own(body, person).filter(isLost);
      // Filtered before paging, so that total covers more than the page shown.
      const found = filtered(lost, body);
      return {
        total: found.length,
        companies: page(found, body).map(company => companyCard(company, 'A', body.point)),
      };
    },
  });
};
