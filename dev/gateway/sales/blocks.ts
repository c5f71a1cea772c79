import type { FilterMenuRecord } from '#/features/sales/blocks/merchantFilter/menus';
import { blockOperations, type MapCompany } from '#/features/sales/blocks/operations';
import { distanceText, distanceTo, type SampleCompany } from '#dev/samples/companies';
import { goodsCategories } from '#dev/samples/goods';
import { orderFigures } from '#dev/samples/orders';
import { isOwn } from '#dev/samples/performance';
import { type Handlers, type RequestBody, type SampleRun, salesAnswersTo } from '../sample';
import { companyCard, inPool } from './companyCards';
import { userInfoOf } from './earnings/growth';
import { sellersFor } from './whose';

/** The options of a filter that a list can be narrowed down with. */
export const options = (...names: string[]) =>
  names.map((filter_name, index) => ({ filter_name, id: index + 1, is_default: 0 }));

/** A menu by the values of its choices, of which 0 is chosen at first. */
export const menu = (names: Record<number, string>) =>
  Object.entries(names).map(([value, name]) => ({
    name,
    value: Number(value),
    is_default: Number(value) === 0 ? 1 : 0,
  }));

export const filterMenu = (compType: number): FilterMenuRecord => ({
  config: { select_one: [[11, 12]] },
  base_filter: {
    data: [
      [
        {
          key: 'nes_status',
          filter_name: '下单情况',
          block_id: 11,
          menu: options('今日已下单', '今日未下单'),
        },
        {
          key: 'un_visit_status',
          filter_name: '未下单天数',
          block_id: 12,
          menu: options('3天以上', '10天以上'),
        },
      ],
    ],
  },
  ...(compType === 1 && {
    task_filter: {
      data: [
        { key: 'task_status', filter_name: '任务状态', menu: options('未完成', '已完成') },
        {
          key: 'task_types',
          filter_name: '任务类型',
          menu: [
            { filter_name: '全部' },
            {
              filter_name: '类型',
              menu: [
                { value: [1], name: '门店拜访', need_query: 1 },
                { value: [9], name: '菜单收集', need_query: 0 },
              ],
            },
          ],
        },
      ],
    },
  }),
  common_use_filter: {
    data: [
      { key: 'certify_status', filter_name: '认证状态', menu: options('已认证', '未认证') },
      {
        key: 'company_main_type',
        filter_name: '商户类型',
        menu: options('川菜', '烧烤', '火锅', '面食', '饺子', '早餐'),
      },
    ],
  },
  sort: {
    field: [
      {
        value: 7,
        sort_name: '距离',
        menu: [
          { value: 1, name: '从近到远' },
          { value: 2, name: '从远到近' },
        ],
      },
      {
        value: 2,
        sort_name: '今日下单额',
        menu: [
          { value: 1, name: '从低到高' },
          { value: 2, name: '从高到低' },
        ],
      },
    ],
    default_value: 7,
    default_direction: 1,
  },
});

/** The tests behind the sample menu's options; several options of a group let through what any of them does. */
const tests: Record<string, ((company: SampleCompany, id: number) => boolean) | undefined> = {
  nes_status: ({ todayAmount }, id) => (id === 1 ? todayAmount > 0 : todayAmount === 0),
  un_visit_status: ({ idleDays }, id) => idleDays > (id === 1 ? 3 : 10),
  certify_status: ({ isCertified }, id) => isCertified === (id === 1),
  company_main_type: ({ mainType }, id) => mainType === 10800 + id,
};

export function passes(company: SampleCompany, blocks: Record<string, number[]> = {}) {
  return Object.entries(blocks).every(
    ([key, ids]) => ids.length === 0 || !tests[key] || ids.some(id => tests[key]?.(company, id)),
  );
}

/** The merchants that the request's filters leave, in its order. */
export function filtered(companies: SampleCompany[], { block_ids, sort, point }: RequestBody) {
  const measure = (company: SampleCompany) =>
    sort?.sort_id === 2 ? company.todayAmount : distanceTo(company, point);
  const way = sort?.sort_type === 2 ? -1 : 1;
  return companies
    .filter(company => passes(company, block_ids))
    .sort((one, other) => (measure(one) - measure(other)) * way);
}

const inBox = ({ lat, lon }: SampleCompany, { box_point }: RequestBody) =>
  !box_point ||
  (lat <= box_point.top_left.lat &&
    lat >= box_point.bottom_right.lat &&
    lon >= box_point.top_left.lon &&
    lon <= box_point.bottom_right.lon);

/** What maps and the older lists tell of a merchant. */
const whoAndWhere = (company: SampleCompany) => ({
  comp_name: company.name,
  address: company.address,
  person_name: company.person,
  phone: company.phone,
  location: { lat: company.lat, lon: company.lon },
});

/** What he orders, in the figures of their cards. */
function cardFigures(company: SampleCompany) {
  const { averageOrder, monthOrders } = orderFigures(company);
  return {
    today_order_money: company.todayAmount,
    normal_cycle_order_avg: averageOrder,
    month_frequency: monthOrders,
    last_order_days: company.idleDays,
  };
}

const mapCompany = (company: SampleCompany, { comp_type, point }: RequestBody): MapCompany => ({
  ...(company.isClue
    ? { poi_id: company.id }
    : { company_id: company.id, comp_id: company.id, ...cardFigures(company) }),
  ...whoAndWhere(company),
  comp_type: Number(comp_type) || undefined,
  company_main_type: [{ code: company.mainType }],
  distance: distanceText(distanceTo(company, point)),
});

/** A customer account with the figures of its shops. */
export function enterprise(companies: SampleCompany[], corp_id: number) {
  const shops = companies.filter(({ corpId }) => corpId === corp_id);
  return {
    corp_id,
    name: `${shops[0].name.split('（')[0]}连锁`,
    pay_way_name: '账期',
    today_amount: shops.reduce((sum, { todayAmount }) => sum + todayAmount, 0),
    today_active: shops.filter(({ todayAmount }) => todayAmount > 0).length,
    company_count: shops.length,
  };
}

/** A merchant as the older lists get him. */
export const merchantRecord = (company: SampleCompany) => ({
  id: company.id,
  comp_id: company.id,
  position_id: company.positionId,
  ...whoAndWhere(company),
  ...cardFigures(company),
});

/** What every list of merchants asks for. */
export default ({ companies, tasks }: SampleRun): Handlers =>
  salesAnswersTo(blockOperations, {
    getHomePageHeader: () => ({ encourage: '又是新的一天，再接再厉', color_degree: 1 }),
    getCityDate: () => menu({ 0: '今日', 2: '昨日', 1: '本周', 3: '本月', 4: '上月' }),
    getVipMenun: () => menu({ 0: '全部商户', 1: '普通商户', 3: '核心商户' }),
    getDateTypeList: () =>
      ['今日', '本周', '昨日', '本月', '上月'].map((date_type_name, date_type_id) => ({
        date_type_id,
        date_type_name,
        title: date_type_name,
      })),
    getUserInfo: (_, person) => userInfoOf(companies, person),
    getRecommondTopMenu: () => goodsCategories,
    getFilterListNew: ({ comp_type }) => filterMenu(comp_type),
    getTaksMenu: ({ object_type }) => ({
      rows: Number(object_type) === 1 ? [{ object_id: 31, task_name: '周年庆拜访' }] : [],
    }),
    getCompanyListNew(body, person) {
      const own = inPool(companies, 1, body.mock_bd_id ?? person.sales_id);
      const pool =
        body.comp_type === 1 ? own : inPool(companies, body.comp_type, body.mock_bd_id ?? person.sales_id);
      const found = filtered(pool, body);
      return {
        companies: found
          .slice(body.offset, body.offset + body.limit)
          .map(company => companyCard(company, body.tpl_type, body.point)),
        total: found.length,
        privateSeaNum: own.length,
      };
    },
    getCompanyList(body, { sales_id }) {
      const { filter, offset, limit, mock_bd_id } = body;
      const { corp_id, certify_status, home_task_type } = filter;
      let found = inPool(companies, 1, mock_bd_id ?? sales_id);
      if (corp_id) found = companies.filter(({ corpId }) => corpId === Number(corp_id));
      else if (body.comp_type === 3) {
        const sort = { sort_id: body.sort_name, sort_type: body.sort_type };
        found = filtered(inPool(companies, 3, sales_id), { block_ids: filter, sort });
      } else if (certify_status) found = found.filter(({ isCertified }) => !isCertified);
      else if (home_task_type)
        found = found.filter(({ id }) =>
          tasks
            .of(id)
            .some(({ object_type, status }) => object_type === Number(home_task_type) && status === '0'),
        );
      return { total: found.length, companies: found.slice(offset, offset + limit).map(merchantRecord) };
    },
    getCorpList: ({ offset, limit, ...body }, person) => {
      const own = companies.filter(isOwn(sellersFor(body, person)));
      const ids = [...new Set(own.flatMap(({ corpId }) => corpId ?? []))];
      return { list: ids.slice(offset, offset + limit).map(id => enterprise(companies, id)) };
    },
    getMapCompanyList: (body, person) => ({
      companies: inPool(companies, body.comp_type ?? 1, person.sales_id)
        .filter(company => inBox(company, body))
        .map(company => mapCompany(company, body)),
    }),
    getPoiList: body => ({
      companies: companies
        .filter(company => company.isClue && inBox(company, body))
        .map(company => mapCompany(company, body)),
    }),
  });
