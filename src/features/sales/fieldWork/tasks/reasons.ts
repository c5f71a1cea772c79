import type { Reasons } from './records';

/** What can be said about tasks, until the service tells its own reasons, and how it is asked and told. */
export const reasonKinds = {
  sku: {
    intent_type: 'sku',
    answer: 'sku_reason',
    sent: 'submit_reason',
    toAsk: '反馈',
    thanks: '提报成功',
    reasons: {
      201: '质量问题',
      202: '时常晚点',
      203: '价格过高',
      204: '购买不到',
      205: '送货缺货',
      206: '购买正常',
      207: '其他',
    } as Reasons,
  },
  marketing: {
    intent_type: 'coupon',
    answer: 'user_intent',
    sent: 'user_intent',
    toAsk: '商户意向',
    thanks: '操作成功',
    reasons: { 30: '大概率参加', 31: '可能参加', 32: '不确定参加', 33: '不感兴趣' } as Reasons,
  },
} as const;

export type ReasonKind = keyof typeof reasonKinds;

/** As a picker offers them. Records list numbers in rising order, whatever order they came in. */
export const reasonOptions = (reasons: Reasons) =>
  Object.entries(reasons).map(([value, label]) => ({ value, label }));
