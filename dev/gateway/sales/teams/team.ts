/*
 * Builds the team page: its filters, the path of an organisation, and a table of people or
 * organisations with the figures of the chosen tab. getTeamList picks the groups of sellers, and
 * rowOf turns each group into a row by measuring its work in the period and in the one before. The
 * rows carry a raw number for sorting, which is removed before they are sent. The `tabs` table
 * drives both the filter and the figures, so a new figure needs only an entry there.
 */
import dayjs from 'dayjs';
import { teamOperations } from '#/features/sales/teams/team/operations';
import type { TeamRow } from '#/features/sales/teams/team/records';
import { monday } from '#dev/samples/dates';
import { organisationsBelow, pathTo } from '#dev/samples/organisations';
import { performanceOf } from '#dev/samples/performance';
import { nameFields, type Seller, sellersIn } from '#dev/samples/sellers';
import { type Handlers, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';

const PEOPLE = 1;

type Work = ReturnType<typeof performanceOf>;
/**
 * The function reads the figure from the work of a group, so that the same entry can measure the
 * current and the earlier period.
 */
type FigureRow = [field: string, name: string, value: (work: Work) => number];

/** The figures of each tab. */
const tabs: { key: number; name: string; figures: FigureRow[] }[] = [
  {
    key: 10,
    name: '经营',
    figures: [
      ['amount', '订单额', ({ amount }) => amount],
      ['company_active', '活跃商户', ({ active }) => active.length],
      ['price', '客单价', ({ averageOrder }) => averageOrder],
      ['orders', '订单数', ({ orders }) => orders.length],
      ['new_company', '新开商户', ({ opened }) => opened.length],
      ['back_company', '复活商户', ({ back }) => back.length],
    ],
  },
  {
    key: 11,
    name: '商户',
    figures: [
      ['private', '私海商户', ({ companies }) => companies.length],
      ['lost', '流失商户', ({ lost }) => lost.length],
    ],
  },
  {
    key: 19,
    name: '拜访',
    figures: [
      ['visit', '有效拜访', ({ valid }) => valid.length],
      ['phone', '电话拜访', ({ calls }) => calls.length],
    ],
  },
];

/** The days that a request means: one, or the week or month that ends with it. */
function periodOf({ date, date_type }: RequestBody) {
  // Both starts are computed and the type picks one; another type, or none, falls back to the
  // single day. With Wednesday the 15th as the date, type 2 starts on Monday the 13th and type 3
  // on the 1st.
  const last = dayjs(date);
  return { last, first: { 2: monday(last), 3: last.startOf('month') }[Number(date_type)] ?? last };
}

const directions = [
  { name: '从高到低', value: 2 },
  { name: '从低到高', value: 1 },
];

/** Those whose row is red: less than half of their merchants have ordered. */
const isWarning = ({ active, companies }: Work) => active.length * 2 < companies.length;

export default (run: SampleRun): Handlers => {
  const rowOf = (sellers: Seller[], body: RequestBody) => {
    const { first, last } = periodOf(body);
    // Both ends count, hence the 1. From the 13th to the 15th the length is 3, and the period to
    // compare with is the 10th to the 12th.
    const length = last.diff(first, 'day') + 1;
    const now = performanceOf(run, sellers, first, last);
    const before = performanceOf(run, sellers, first.subtract(length, 'day'), first.subtract(1, 'day'));
    // An unknown tab falls back to the first one.
    const { key, figures } = tabs.find(tab => tab.key === Number(body.tab_menu_type)) ?? tabs[0];
    // Only tab 10 compares periods. An earlier figure of 0 leaves the comparison blank, which also
    // avoids dividing by it; 120 after 100 gives "20%".
    const fields = figures.map(([field, field_desc, measure]) => ({
      field,
      field_desc,
      field_value: measure(now).toLocaleString('en'),
      field_dr_desc: key === 10 && measure(before) ? '环比' : '',
      field_dr_value:
        key === 10 && measure(before)
          ? `${Math.round((100 * (measure(now) - measure(before))) / measure(before))}%`
          : '',
      is_warning: field === 'company_active' && isWarning(now) ? 1 : 0,
      field_click_url: key === 19 ? 'V-IRE/ViewVisitRecordAll' : '',
    }));
    // Fills the last line of four with -1: six figures need two gaps, eight would need none. The
    // outer remainder turns a gap of 4 into 0.
    const gaps = Array.from({ length: (4 - (fields.length % 4)) % 4 }, () => -1 as const);
    // A sort key that isn't a figure of this tab falls back to the tab's first figure. The number
    // is kept apart because field_value is text with thousands separators, which wouldn't sort by
    // size.
    const sorted = figures.find(([field]) => field === body.filter.key) ?? figures[0];
    return { fields: [...fields, ...gaps] satisfies TeamRow['fields'], value: sorted[2](now) };
  };

  return salesAnswersTo(teamOperations, {
    getTeamFilter: () => ({
      header_type: 1,
      tab_arr: tabs.map(({ key, name }) => ({ key, name })),
      select_list: [
        { key: 'amount', name: '订单额', menu: directions },
        { key: 'company_active', name: '活跃商户', menu: directions },
      ],
      org_user_list: [
        { title: '按销售', value: PEOPLE, is_default: 1 },
        { title: '按组织', value: 2 },
      ],
    }),
    // An organisation with nothing below it gets an empty object instead of a path.
    getOrgTreeNamesNew: ({ org_id }) =>
      organisationsBelow(Number(org_id)).length > 0
        ? pathTo(Number(org_id)).map(({ org_id, org_name }) => ({ org_id, org_name }))
        : {},
    getTeamList(body) {
      const { org_id, org_user, filter, page, limit } = body;
      const id = Number(org_id);
      // bd_count uses these members in both views, so it counts people even when the rows are
      // organisations.
      const members = sellersIn(id);
      const rows =
        org_user === PEOPLE
          ? members.map(seller => ({
              ...nameFields(seller),
              org_id: seller.org_id,
              org_name: seller.org_name,
              ...rowOf([seller], body),
            }))
          : organisationsBelow(id).map(({ org_id, org_name }) => ({
              org_id,
              org_name,
              ...rowOf(sellersIn(org_id), body),
            }));
      // Only the number 1 sorts upwards; a missing value sorts downwards.
      const sign = filter.value === 1 ? 1 : -1;
      // Sorting comes before cutting, so the order holds across pages. Pages start at 1: page 2
      // with a limit of 20 takes rows 20 to 39, counted from 0.
      return {
        bd_count: members.length,
        list: rows
          .toSorted((one, other) => sign * (one.value - other.value))
          .slice((page - 1) * limit, page * limit)
          .map(({ value: _, ...row }) => row),
      };
    },
    getNounDescription: () => ({
      title: '指标说明',
      desc: ['订单额：所选日期内商户下单的金额', '活跃商户：所选日期内下过单的商户'],
    }),
    // Reads the first position of the person who asks, so there has to be at least one.
    getOrgDetail: (_, { positions: [{ org_path_name }] }) => ({
      org_path_name,
      saler_manage_model: '私海模式',
      drop_rule: '连续30天未下单的商户掉入公海',
      drop_rule_detail: [
        { title: '新开商户', content: '首单后15天内未再次下单即掉落' },
        { title: '普通商户', content: '连续30天未下单即掉落' },
      ],
      private_sea_rule: '每名销售最多持有商户数',
      private_sea_count: 200,
      business_line_name: '餐饮',
      org_type_name: '直营',
    }),
  });
};
