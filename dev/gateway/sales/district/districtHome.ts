import dayjs from 'dayjs';
import type { TemplateCard } from '#/features/sales/blocks/home/TemplateCards';
import { districtHomeOperations } from '#/features/sales/district/districtHome/operations';
import config from '#config';
import { type Handlers, salesAnswersTo } from '../../sample';

const image = (name: string) => `${config.IMG_PREFIX}/${name}.png`;

/** The figures change from day to day. */
const figuresOf = (day: string): TemplateCard => {
  const orders = 86 + dayjs(day).day() * 7;
  return {
    template: 'IndexTopCard',
    title: '下单额',
    data: [
      { name: '下单额', format: `${orders}.5万` },
      { name: '日环比', format: '3.2%', trend: 1 },
      { name: '周同比', format: '-1.8%', trend: -1 },
      { name: '下单商户', format: String(orders * 3) },
      { name: '新开商户', format: '-' },
      { name: '客单价', format: '3,240' },
      { name: '有效拜访', format: '412' },
    ],
  };
};

const figures: [name: string, format: string][] = [
  ['本月下单额', '2,318万'],
  ['完成率', '71%'],
  ['活跃商户', '3,082'],
  ['流失商户', '96'],
  ['客均品类', '4.1'],
  ['售后率', '0.8%'],
  ['毛利率', '12.6%'],
  ['回款率', '98%'],
  ['人均拜访', '9.4'],
];

const week = dayjs().startOf('week');

const pk = {
  season_name: '第八赛季',
  event_name: '第三轮',
  scene_name: '品类挑战 ',
  challenge_date: [week, week.add(6, 'day')].map(day => day.format('M月D日')).join('-'),
  self_name: '北京',
  other_name: '上海',
  self_rate: 64,
  other_rate: 0,
  challenge_status: 6,
};

const dashboard: TemplateCard[] = [
  {
    template: 'CardSlide',
    data: [
      {
        template: 'PkChallenge',
        img: image('pk_combat'),
        data: pk,
        jump_type: 'page',
        jump_content: 'V-IRE/ViewPKLeagueMsgDisplay',
        jump_params: { event_name_en: 'spring_league' },
      },
      {
        template: 'Banner',
        title: '周年庆',
        img: image('campaign'),
        jump_type: 'web',
        jump_content: `${config.CRM_MOBILE}/knowledges/723`,
      },
    ],
  },
  {
    template: 'IndexTms',
    title: '今日配送',
    data: [
      { name: '总单数', value: 320 },
      { name: '待送达', value: 90 },
      { name: '已送达', value: 218 },
      { name: '配送异常', value: 12 },
    ],
  },
  {
    template: 'DataDisplay',
    title: '经营数据',
    jump_type: 'page',
    jump_content: 'DISTRICT/ViewItemVolume',
    data: figures.map(([name, format]) => ({ name, format })),
  },
  {
    template: 'TargetInfo',
    jump_content: 'DISTRICT/ViewSalesVolume',
    data: [
      {
        target_name: '下单额',
        quota_name: '本月下单额',
        target_value_format: '3,260',
        current_value_format: '2,318',
        complete_percent: 71,
        unit_name: '万',
        time_format: `本月剩余${dayjs().daysInMonth() - dayjs().date()}天`,
        jump_type: 'page',
        jump_content: 'DISTRICT/ViewSalesVolume',
      },
    ],
  },
];

export default (): Handlers =>
  salesAnswersTo(districtHomeOperations, {
    getCoreData: ({ date_start }) => ({ card_list: [figuresOf(date_start)] }),
    getDashboard: () => ({ card_list: dashboard }),
  });
