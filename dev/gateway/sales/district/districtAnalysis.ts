import dayjs from 'dayjs';
import { districtAnalysisOperations } from '#/features/sales/district/districtAnalysis/operations';
import { type Handlers, salesAnswersTo } from '../../sample';

const categories = [
  ['叶菜类', '128.6万', 3204, 0.92, 0.88],
  ['根茎类', '96.2万', 2871, 0.69, 0.79],
  ['猪肉', '88.4万', 1460, 0.63, 0.4],
  ['米面粮油', '61.0万', 1622, 0.44, 0.45],
  ['调味品', '37.9万', 1985, 0.27, 0.55],
  ['冷冻水产', '22.3万', 530, 0.16, 0.15],
  ['一次性餐具', '8.7万', 412, 0.06, 0.11],
].map(([class1_name, sales_sum_amount, order_success, all_amount_perce, order_success_perce]) => ({
  class1_name,
  sales_sum_amount,
  order_success,
  all_amount_perce,
  order_success_perce,
}));

export const sampleParams = {
  ViewTopCategory: { list: categories },
  ViewOrgTask: { id: 5, title: '新客寻宝' },
};

/** The organisations by their paths; the last ones have salespeople. */
const organisations: Record<string, string[]> = {
  北京: ['朝阳区', '海淀区'],
  '北京/朝阳区': ['望京组', '国贸组'],
};

const organisation = (path: string) => ({
  org_id: path,
  org_name: path.split('/').at(-1),
  org_path: path,
  org_path_name: path,
});

const receivers = ['赵敏', '陈立', '吴倩'].map((bd_name, index) => ({
  bd_name,
  role_name: '销售',
  sale_code: `XS6010${index + 1}`,
  position_id: 7101 + index,
  complete_count: 12 - index * 4,
  item_count: 20,
  reward_value: 360 - index * 120,
}));

const figuresOf = (figures: Record<string, string>) =>
  Object.entries(figures).map(([name, format]) => ({ name, format }));

const monitor = [
  {
    template: 'BranockMonitorOverview',
    data: [
      { name: '总收集完成率', format: '87.65%', value: 87.65 },
      { name: '应收集商户', value: 3210 },
      { name: '已收集商户', value: 2813 },
      { name: '今日新增', value: 96 },
    ],
  },
  {
    template: 'DataDisplay',
    title: '商户信息',
    data: figuresOf({
      门头照片: '98%',
      营业时间: '91%',
      菜系: '86%',
      餐位数: '72%',
      联系人: '95%',
      收货地址: '99%',
      营业执照: '83%',
      厨房面积: '41%',
      日均客流: '38%',
    }),
  },
  {
    template: 'DataDisplay',
    title: '采购信息',
    data: figuresOf({ 月采购额: '64%', 主要品类: '77%', 现有供应商: '52%', 账期: '49%' }),
  },
];

const filters = [
  ['class1', '一级品类', ['叶菜类', '根茎类', '猪肉', '米面粮油']],
  ['comp_type', '商户类型', ['正餐', '快餐', '火锅']],
  ['user_type', '用户类型', ['新客', '老客']],
].map(([key, filter_name, names]) => ({
  key: key as string,
  filter_name: filter_name as string,
  menu: (names as string[]).map((name, index) => ({ filter_name: name, value: index + 1 })),
}));

/** A single day shows together with those before it. */
const FEWEST_DAYS = 7;

/** The days up to the last one of the dashboard, the oldest first, with an amount that changes from day to day. */
const trendTo = (end: string, days: number, base: number) =>
  Array.from({ length: days }, (_, place) => {
    const day = dayjs(end).subtract(days - 1 - place, 'day');
    return {
      date_key: day.format('YYYYMMDD'),
      sales_sum_amount: base + ((day.date() * 7919) % 31) * 2400,
      operating_profit_rate: 0.11 + ((day.date() * 7) % 11) / 200,
    };
  });

interface Dashboard {
  date_start: string;
  date_end: string;
  class1?: number[];
}

/** The fewer categories are chosen, the smaller the figures. */
function dashboardOf({ date_start: start, date_end: end, class1 = [] }: Dashboard) {
  const part = class1.length > 0 ? class1.length / 4 : 1;
  const asked = dayjs(end).diff(start, 'day') + 1;
  const days = Math.max(asked, FEWEST_DAYS);
  const sales = trendTo(end, days, 90_000 * part);
  const amount = sales.slice(-asked).reduce((sum, day) => sum + day.sales_sum_amount, 0);
  const data = ['下单额', '下单量', '毛利额', '复购额', '新客下单额', '补贴额', '运费', '退货额', '投诉数'];
  return [
    {
      title: '销售',
      data: [
        {
          template: 'DataDisplay',
          title: '销售概况',
          jump_type: 'page',
          jump_content: 'DISTRICT/ViewItemVolume',
          data: data.map((name, place) => ({
            name,
            title: name,
            format: Math.round(amount / (place + 1)).toLocaleString(),
            jump_type: 'alert',
            jump_content: `${name}：所选时间内的合计`,
          })),
        },
        {
          template: 'trend',
          title: '销售额走势',
          data: {
            list: {
              this: sales,
              last: trendTo(end, days, 70_000 * part),
            },
          },
        },
      ],
    },
    { title: '品类', data: [{ template: 'CategoryTopAmount', title: '品类排行', data: categories }] },
    {
      title: '毛利',
      data: [{ template: 'trend', title: '毛利率走势', data: { list: trendTo(end, days, 0) } }],
    },
    {
      title: '商户',
      data: [
        {
          template: 'circle',
          title: '商户构成',
          data: {
            list: [
              { nums: 420, field_toast: '正餐' },
              { nums: 310, field_toast: '快餐' },
              { nums: 95, field_toast: '火锅' },
            ],
          },
        },
      ],
    },
  ].map(group => ({ ...group, template: 'CardGroup' }));
}

export default (): Handlers =>
  salesAnswersTo(districtAnalysisOperations, {
    getBrannockMonitor: () => ({ card_list: monitor }),
    getSaleFilter: () => filters,
    getDashboardDetail: asked => ({ card_list: dashboardOf(asked as Dashboard) }),
    orgList({ org_path }) {
      const path: string = org_path ?? '北京';
      return {
        ...organisation(path),
        org_list: (organisations[path] ?? []).map(name => organisation(`${path}/${name}`)),
        total_reward_value: '2,880',
        total_complete_count: 96,
        total_item_count: 240,
      };
    },
    receiverList: () => ({
      receiver_list: receivers,
      total_reward_value: 720,
      total_complete_count: 24,
      total_item_count: 60,
    }),
  });
