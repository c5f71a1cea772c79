import { handleFloat } from '#/platform/numbers';

const money = (amount: unknown) => handleFloat(amount, 2, true);
const asSent = (value: unknown) => value as string | number;

/** The figures of a salesperson in their order. */
const achievementList = [
  { key: 'day_live', title: '日活', write: handleFloat },
  { key: 'all_money', title: '订单总额', write: money },
  { key: 'total_sku_avg', title: '均SKU', write: handleFloat },
  { key: 'day_price', title: '客单价', write: money },
  { key: 'new_sum', title: '新开', write: handleFloat },
  { key: 'relive_sum', title: '复活', write: handleFloat },
  { key: 'need_class_alive_num', title: '品类价值日活', write: handleFloat },
  { key: 'visit_sum', title: '拜访', write: handleFloat },
  { key: 'value_visit_num', title: '价值拜访', write: handleFloat },
  { key: 'value_visit_dis_num', title: '价值拜访（去重）', write: handleFloat },
  { key: 'day_live_rel', title: '有效日活', write: handleFloat },
  { key: 'collect_company_formula', title: 'Brannock收集情况（b端）', write: asSent },
  { key: 'no_collect_company_nums', title: '信息不全商户数（b端）', write: asSent },
  { key: 'insured_price_nums', title: '保价购商户数', write: handleFloat },
] as const;

export type FigureKey = (typeof achievementList)[number]['key'];
export type Performance = { [Key in FigureKey]?: number | string };

/** Those figures that the service has sent. */
export const figuresOf = (sent: Performance) =>
  achievementList
    .filter(({ key }) => sent[key] !== undefined)
    .map(({ key, title, write }) => ({ key, title, value: write(sent[key]) }));
