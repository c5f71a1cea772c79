import type { Figure } from '#/platform/numbers';
import { fixedPrice } from '#/shell/common/text';
import { nativeBridge } from '#/shell/sales/nativeBridge';

/** Whether it is a number above 0 with at most two decimals; the salesperson is told when it isn't. */
export function checkDecimal(title: string, text: string) {
  const isDecimal = /^\d+(\.\d{0,2})?$/.test(text);
  const isValid = isDecimal && Number(text) > 0;
  if (!isValid) nativeBridge.showToast(isDecimal ? `${title}必须大于0` : '只能输入整数或保留小数点后两位');
  return isValid;
}

/** Keeps a typed quantity to what the service allows, which the salesperson is told. Without a maximum, all is allowed. */
export function atMost(maximum: Figure | undefined, text: string) {
  const isTooMuch = Number(maximum) > 0 && Number.parseFloat(text) > Number(maximum);
  if (isTooMuch) nativeBridge.showToast(`最大赔偿量为${maximum}`);
  return isTooMuch ? String(maximum) : fixedPrice(text);
}

/** Whether the description has the length that is asked for; the salesperson is told when it hasn't. */
export function checkRemark({ length }: string) {
  const fits = length >= 8 && length <= 200;
  if (!fits) nativeBridge.alert({ msg: '问题描述必须填写8至200字以内' });
  return fits;
}
