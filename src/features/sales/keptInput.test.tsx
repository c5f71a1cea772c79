import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { isLogin } from '#/shell/sales/session';
import { sampleParams } from '#dev/gateway/sampleParams';
import { salesPhone } from '#dev/salesApp';

interface Form {
  page: string;
  placeholder: string;
  texts: string[];
  /** Something to choose. */
  choice?: string;
  /** What follows from the input. */
  result?: string;
  /** Of the page for another record. */
  other?: object;
}

const forms: Form[] = [
  { page: 'ViewAddClues', placeholder: '未输入', texts: ['60', '2层', '王新', '13812345678'] },
  {
    page: 'ViewPromiseCompensateApply',
    placeholder: '请输入',
    texts: ['2', '3'],
    choice: '原路退回',
    result: '¥10.80',
    other: { item: { order_id: 800100995, company_id: 800100, oi_id: 9, business_type: 4 } },
  },
  {
    page: 'ViewPriceAdjustEdit',
    placeholder: '请输入调整后的商品价格',
    texts: ['1.00'],
    result: '￥10.00/10斤',
    other: { company_id: 800101 },
  },
  {
    page: 'ViewGroupEdit',
    placeholder: '请输入不超过15字符',
    texts: ['冲冲冲'],
    other: { event_name_en: 'another league' },
  },
];

test.each(forms)(
  '$page brings back what was typed before the phone ended the app, until the user gives it up',
  async ({ page, placeholder, texts, choice, result, other }) => {
    const { phone, open } = await salesPhone();
    await isLogin();
    const params = await sampleParams('V-IRE', page);
    const fields = phone.getByPlaceholder(placeholder, { exact: true });
    const onTop = texts.map((_, place) => fields.nth(place - texts.length));
    const areOpen = (pages: number) => expect.poll(() => fields.elements().length).toBe(pages * texts.length);
    const show = async (pages: number, changed?: object) => {
      open(page, { ...params, ...changed });
      await areOpen(pages);
    };
    const holds = async (values: string[]) => {
      for (const [place, value] of values.entries()) await expect.element(onTop[place]).toHaveValue(value);
    };
    const nothing = texts.map(() => '');

    await show(1);
    for (const [place, text] of texts.entries()) await onTop[place].fill(text);
    await userEvent.tab();
    if (choice) await phone.getByText(choice).click();
    if (result) await expect.element(phone.getByText(result)).toBeVisible();

    // An ended app closes no page: the first one stays as it is.
    await show(2);
    await holds(texts);
    if (result) await expect.poll(() => phone.getByText(result).elements().length).toBe(2);
    if (other) {
      await show(3, other);
      await holds(nothing);
      await phone.getByLabelText('返回').last().click();
      await areOpen(2);
    }

    await phone.getByLabelText('返回').last().click();
    await phone.getByText('确定', { exact: true }).last().click();
    await areOpen(1);
    await show(2);
    await holds(nothing);
  },
);
