/** What merchants are promised to get on top when something goes wrong. */
export const promises = [
  {
    title: '晚点情况',
    text: '晚点0.5小时以内，额外赔付0.2倍优惠券；0.5(含)-1小时，额外赔付0.5倍优惠券；1小时以上（含1小时，包含延迟一天及以上），额外赔付1倍优惠券。 ',
  },
  { title: '品质问题', text: '蔬菜品类，额外赔付5倍优惠券；其他品类，额外赔付1倍优惠券。' },
  { title: '缺货问题', text: '蔬菜品类，额外赔付5倍优惠券；其他品类，额外赔付1倍优惠券。' },
  { title: '缺斤短两', text: '全品类赔付差量金额10倍的优惠券。' },
  {
    title: '食品问题',
    text: '严重的食品问题，例如：假货、食品过期、食品安全等。经核实后额外赔付10倍金额优惠券。',
  },
];
