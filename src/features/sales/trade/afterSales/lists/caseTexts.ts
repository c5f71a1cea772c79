import { money } from '#/platform/numbers';
import type { AfterSaleEntry, AfterSaleListRow } from '../shared/historyRecords';
import { caseKinds, compensationStarters } from '../shared/records';

const { returnGoods, goodsCompensation, orderCompensation } = caseKinds;

const kindNames: Record<number, string | undefined> = {
  [returnGoods]: '退货',
  [goodsCompensation]: '赔偿',
  [orderCompensation]: '整单赔偿',
};

/** Who has started a return. */
const returnStarters: Record<number, string | undefined> = {
  1: '商户',
  2: '客服',
  3: '司机',
  4: '销售',
  5: '客服代发',
  6: '仓库',
};

/** Who has asked for what. */
export function describeCase(entry: AfterSaleEntry, isWholeOrder: boolean) {
  const kind = Number(entry.business_type);
  const isReturn = !isWholeOrder && kind === returnGoods;
  const starter = isReturn
    ? returnStarters[Number(entry.user_role)]
    : compensationStarters[Number(entry.comp_from)];
  return {
    text: `${entry.c_t_str ?? ''} ${starter ?? ''}发起`,
    kind: isWholeOrder ? '赔偿' : kindNames[kind],
  };
}

/** How much of the goods was bought, and for how much. */
export function quantityOf({ num = '', format = '', unit_ssu_price }: AfterSaleListRow) {
  const amount = (Number(unit_ssu_price) || 0) * (Number(num) || 0);
  return `${num}${format} / ¥${money(amount)}`;
}
