import { cleanDecimal, fixedPrice } from '#/shell/common/text';
import type { OiFormItem, PickUpCardData, PickUpOiData } from './records';

/** What a typed text becomes, and what to tell the driver about it. */
interface Checked {
  value: string;
  message?: string;
}

function decimal(text: string): Checked {
  const value = fixedPrice(text);
  return value === cleanDecimal(text) ? { value } : { value, message: '只能保留小数点后俩位' };
}

function whole(text: string): Checked {
  const value = text.replace(/\D/g, '');
  return value === text ? { value } : { value, message: '只能输入正整数' };
}

const rules: Record<string, (text: string) => Checked> = { 1: decimal, 2: whole };

/** The value of a form item in the form of its kind. */
export function cleanValue({ keyboardType, value }: OiFormItem) {
  const text = String(value ?? '');
  return rules[keyboardType ?? '']?.(text).value ?? text;
}

const exceeds = (value: number, { minNum, maxNum }: OiFormItem) =>
  value > Number(maxNum) || value < Number(minNum);

/** Takes a typed text; one outside the bounds leaves the old value. */
export function typeValue(item: OiFormItem, text: string): Checked {
  const rule = rules[item.keyboardType ?? ''];
  if (!rule) return { value: text };
  const checked = rule(text);
  if (!exceeds(Number(checked.value), item)) return checked;
  return { value: cleanValue(item), message: `最大值不能超过${item.maxNum}` };
}

/** A line of an answer, with its values in the form of their kinds. What the driver typed into it before stays. */
export function receiveLine(line: PickUpOiData, held?: PickUpOiData): PickUpOiData {
  const typed = held?.id === line.id ? held?.form?.filter(({ isTyped }) => isTyped) : [];
  return {
    ...line,
    form: line.form?.map(item => {
      const { isTyped, value } = typed?.find(({ key }) => key === item.key) ?? item;
      return { ...item, isTyped, value: cleanValue({ ...item, value }) };
    }),
  };
}

/** A card of an answer, with what the driver typed into it before. */
export function receiveCard(card: PickUpCardData, held?: PickUpCardData): PickUpCardData {
  return { ...card, oiList: card.oiList?.map((line, index) => receiveLine(line, held?.oiList?.[index])) };
}
