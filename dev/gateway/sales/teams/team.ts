import dayjs from 'dayjs';
import { teamOperations } from '#/features/sales/teams/team/operations';
import type { TeamRow } from '#/features/sales/teams/team/records';
import { type Handlers, type RequestBody, salesAnswersTo } from '../../sample';

const PEOPLE = 1;

const organisations = [
  { org_id: 300, org_name: '北京', above: 0 },
  { org_id: 310, org_name: '朝阳区', above: 300 },
  { org_id: 320, org_name: '海淀区', above: 300 },
  { org_id: 311, org_name: '望京组', above: 310 },
  { org_id: 312, org_name: '国贸组', above: 310 },
  { org_id: 313, org_name: '三里屯组', above: 310 },
  { org_id: 321, org_name: '中关村组', above: 320 },
  { org_id: 322, org_name: '五道口组', above: 320 },
];
const below = (id: number) => organisations.filter(({ above }) => above === id);
const groups = organisations.filter(({ org_id }) => below(org_id).length === 0);

/** From the top down to it. */
function pathTo(id: number): typeof organisations {
  const found = organisations.find(({ org_id }) => org_id === id);
  return found ? [...pathTo(found.above), found] : [];
}

const names = '赵敏 王芳 李强 张伟 刘洋 陈静 杨帆 黄磊 周海燕 吴昊 徐丽 孙鹏 马超 朱琳 胡军 郭涛'.split(' ');
const people = names.map((bd_name, index) => ({
  bd_name,
  bd_id: 60101 + index * 100,
  position_id: 7101 + index * 100,
  role_code: 112,
  org_id: groups[index % groups.length].org_id,
  org_name: groups[index % groups.length].org_name,
  strength: 40 + ((index * 37) % 60),
}));
const peopleOf = (id: number) =>
  people.filter(person => pathTo(person.org_id).some(org => org.org_id === id));

/** The figures of each tab, and how much of them there is for each point of strength. */
const tabs: { key: number; name: string; figures: [field: string, name: string, share: number][] }[] = [
  {
    key: 10,
    name: '经营',
    figures: [
      ['amount', '订单额', 430],
      ['company_active', '活跃商户', 0.4],
      ['price', '客单价', 9],
      ['sku', '客均品类', 0.1],
      ['new_company', '新开商户', 0.05],
      ['return_rate', '售后单', 0.02],
    ],
  },
  {
    key: 11,
    name: '商户',
    figures: [
      ['private', '私海商户', 1.2],
      ['lost', '流失商户', 0.06],
    ],
  },
  {
    key: 19,
    name: '拜访',
    figures: [
      ['visit', '有效拜访', 0.15],
      ['phone', '电话拜访', 0.1],
    ],
  },
  { key: 16, name: '目标', figures: [['target', '月目标完成率(%)', 1]] },
  { key: 17, name: '任务', figures: [['task', '已完成任务', 0.08]] },
];

function fieldsOf(strength: number, { tab_menu_type, date }: RequestBody): TeamRow['fields'] {
  const { key, figures } = tabs.find(tab => tab.key === Number(tab_menu_type)) ?? tabs[0];
  // Each day has figures of its own.
  const day = 1 + dayjs(date).date() / 100;
  const cells = figures.map(([field, field_desc, share]) => ({
    field,
    field_desc,
    field_value: Math.round(strength * share * day).toLocaleString('en'),
    field_dr_desc: key === 10 ? '日环比' : '',
    field_dr_value: key === 10 ? `${(strength % 9) - 4}%` : '',
    is_warning: key === 10 && strength % 9 === 0 ? 1 : 0,
    field_click_url: key === 19 ? 'V-IRE/ViewVisitRecordAll' : '',
  }));
  const gaps = Array.from({ length: (4 - (cells.length % 4)) % 4 }, () => -1 as const);
  return [...cells, ...gaps];
}

const directions = [
  { name: '从高到低', value: 2 },
  { name: '从低到高', value: 1 },
];

export default (): Handlers =>
  salesAnswersTo(teamOperations, {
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
    getOrgTreeNamesNew: ({ org_id }) =>
      below(Number(org_id)).length > 0
        ? pathTo(Number(org_id)).map(({ org_id, org_name }) => ({ org_id, org_name }))
        : {},
    getTeamList({ org_id, org_user, filter, page, limit, ...asked }) {
      const id = Number(org_id);
      const rows =
        org_user === PEOPLE
          ? peopleOf(id)
          : below(id).map(({ org_id, org_name }) => ({
              org_id,
              org_name,
              strength: peopleOf(org_id).reduce((sum, { strength }) => sum + strength, 0),
            }));
      const sign = filter.value === 1 ? 1 : -1;
      return {
        bd_count: peopleOf(id).length,
        list: rows
          .toSorted((one, other) => sign * (one.strength - other.strength))
          .slice((page - 1) * limit, page * limit)
          .map(({ strength, ...row }) => ({ ...row, fields: fieldsOf(strength, asked) })),
      };
    },
    getNounDescription: () => ({
      title: '指标说明',
      desc: ['订单额：所选日期内商户下单的金额', '活跃商户：所选日期内下过单的商户'],
    }),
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
