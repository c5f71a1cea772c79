import type { Id } from '#/platform/navigation';
import { wholeNumber } from '#/platform/numbers';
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
  const value = wholeNumber(text);
  return /\D/.test(text) ? { value, message: '只能输入正整数' } : { value };
}

const rules: Record<string, (text: string) => Checked> = { 1: decimal, 2: whole };

/** The value of a form item in the form of its kind. */
const cleanValue = ({ keyboardType, value }: OiFormItem) =>
  rules[keyboardType ?? '']?.(String(value ?? '')).value ?? value;

/** Takes a typed text; one that is too large leaves the old value. One that is too small may be the begin of another. */
export function typeValue(item: OiFormItem, text: string): Checked {
  const rule = rules[item.keyboardType ?? ''];
  if (!rule) return { value: text };
  const checked = rule(text);
  if (!(Number(checked.value) > Number(item.maxNum))) return checked;
  return { value: String(item.value ?? ''), message: `最大值不能超过${item.maxNum}` };
}

/** What to tell a driver who confirms a card with a quantity that is too small, or that he has emptied. */
export function complaint({ oiList = [] }: PickUpCardData) {
  const quantities = oiList.flatMap(({ oiName, form = [] }) => form.map(item => ({ oiName, ...item })));
  const small = quantities.find(({ isTyped, value, minNum }) => isTyped && Number(value) < Number(minNum));
  if (small) return `${small.oiName}的${small.name}不能小于${small.minNum}`;
  const emptied = quantities.find(
    ({ isTyped, value, keyboardType }) => isTyped && value === '' && rules[keyboardType ?? ''],
  );
  return emptied && `请输入${emptied.oiName}的${emptied.name}`;
}

/** What the driver has typed into a card. */
export interface TypedCard {
  oiList?: Pick<PickUpOiData, 'id' | 'form'>[];
}

export const typedPart = ({ oiList }: PickUpCardData): TypedCard => ({
  oiList: oiList?.map(({ id, form }) => ({ id, form: form?.filter(({ isTyped }) => isTyped) })),
});

/** A line of an answer, with its values in the form of their kinds. What the driver typed into it before stays. */
export function receiveLine(line: PickUpOiData, held?: Pick<PickUpOiData, 'form'>): PickUpOiData {
  const typed = held?.form?.filter(({ isTyped }) => isTyped);
  return {
    ...line,
    form: line.form?.map(item => {
      const { isTyped, value } = typed?.find(({ key }) => key === item.key) ?? item;
      return { ...item, isTyped, value: cleanValue({ ...item, value }) };
    }),
  };
}

/** A card of an answer, with what the driver typed into it before. */
export function receiveCard(card: PickUpCardData, held?: TypedCard): PickUpCardData {
  // Lines without an id can only be told by their places.
  const heldLine = (id: Id | undefined, place: number) =>
    held?.oiList?.find((line, heldPlace) => line.id === id && (id !== undefined || heldPlace === place));
  return { ...card, oiList: card.oiList?.map((line, place) => receiveLine(line, heldLine(line.id, place))) };
}
