import { type Figure, withPoint } from '#/platform/numbers';
import { fixedPrice, isSafeNumber } from '#/shell/common/text';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import type { ReplenishOrderLine } from './operations';

/** Goods that a salesperson buys for a merchant, with the quantity that he has typed. */
export interface ClaimedLine extends ReplenishOrderLine {
  weight: string;
}

/** What the salesperson gets for the errand, in yuan. */
export const ERRAND_FEE = 8;

/** A quantity times its price, rounded to two decimals: 0.5 times 0.67 is 0.34. */
export const costOf = (quantity = '', price: Figure = 0) =>
  Math.round(Number((Number(quantity) * Number(price) * 100).toPrecision(12))) / 100;

export const sumOf = (amounts: readonly number[]) => amounts.reduce((sum, amount) => sum + amount, 0);

/** A typed figure to two decimals; nothing, with a word why, if it is none. */
export function typedFigure(text: string) {
  if (text && !isSafeNumber(withPoint(text))) {
    nativeBridge.showToast('请输入有效数字');
    return '';
  }
  return fixedPrice(text);
}
