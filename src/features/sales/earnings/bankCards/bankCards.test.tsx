/*
 * Runs the bank card pages in a simulated sales app against a simulated service. The tests follow
 * a card from the empty form to the tile and back into editing, watch when suggestions close,
 * reach the form from a replenishment, and leave it while it is being sent. They share fillIn,
 * which needs the add form to be open already.
 */
import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';

type Run = Awaited<ReturnType<typeof salesPhone>>;

/**
 * Bank and branch are typed in part and then picked from the suggestions, because the card rules
 * want the codes that only a pick brings. The bank goes first, since the lookup of branches takes
 * a bank name too.
 */
async function fillIn({ phone }: Run) {
  const type = (hint: string, text: string) => phone.getByPlaceholder(hint).fill(text);
  await type('请输入您的姓名', '赵敏');
  await type('请输入您的身份证号', '11010119900307123X');
  await type('请输入您的银行卡号', '6214 8301 2345 6612');
  await type('请输入您的银行名称', '招商');
  await phone.getByRole('button', { name: '招商银行' }).click();
  await type('请输入您的开户行信息', '望京');
  await phone.getByRole('button', { name: '招商银行望京支行' }).click();
}

test('a salesperson adds his bank card, with bank and branch as the service suggests them', async () => {
  const run = await salesPhone();
  const { phone, open, sent } = run;
  open('ViewMyBankCard');
  await phone.getByLabelText('添加银行卡').click();
  // Saving the untouched form shows the message of the first rule that fails, the one for the
  // name.
  await phone.getByText('保存').click();
  await expect.element(phone.getByText('请输入姓名')).toBeVisible();
  await fillIn(run);
  await phone.getByText('保存').click();

  await expect.element(phone.getByText('6612')).toBeVisible();
  // The number typed as '6214 8301 2345 6612' is sent without its spaces. The mobile number is
  // sent too, though fillIn never types it.
  expect(sent('addBankCard')).toEqual([
    expect.objectContaining({
      name: '赵敏',
      accountNumber: '6214830123456612',
      depositBankCode: 'CMB',
      cityId: '1',
      mobile: '13900060101',
    }),
  ]);
  await phone.getByText('招商银行').click();
  await phone.getByRole('button', { name: '编辑' }).click();
  await expect.element(phone.getByPlaceholder('请输入您的姓名')).toHaveValue('赵敏');
});

test('suggested banks stay when the keyboard goes, until another field is typed into', async () => {
  const { phone, open } = await salesPhone();
  open('ViewBankCardAdd');
  const field = phone.getByPlaceholder('请输入您的银行名称');
  await field.fill('招商');
  const bank = phone.getByRole('button', { name: '招商银行' });
  await expect.element(bank).toBeVisible();
  (field.element() as HTMLElement).blur();
  // The check below doesn't wait by itself, so this pause gives a list that closes on blur the
  // time to vanish and fail the test.
  await new Promise(resolve => setTimeout(resolve, 100));
  expect(bank.elements()).toHaveLength(1);
  // A click into the name field is enough to close the list; no text has to be typed.
  await phone.getByPlaceholder('请输入您的姓名').click();
  await expect.element(bank).not.toBeInTheDocument();
});

test('who has no card adds one before he replenishes an order, and comes back to his goods', async () => {
  const run = await salesPhone();
  const { phone, open } = run;
  open('ViewReplenishGoodsPickList', { companyId: 800100, orderId: 88_000 });
  await phone.getByRole('checkbox').first().click();
  await phone.getByRole('textbox').first().fill('1');
  await phone.getByText(/去补货/).click();
  await fillIn(run);
  await phone.getByText('保存').click();
  await expect.element(phone.getByText('招商银行储蓄卡(6612)')).toBeVisible();
});

test('who leaves the form while it is being sent is asked: it may be refused', async () => {
  const run = await salesPhone();
  const { phone, gateway, open, sent } = run;
  open('ViewBankCardAdd');
  await fillIn(run);
  // The delay keeps the answer outstanding, so that going back falls into the time of sending. The
  // refusal then still has to be shown.
  gateway.next({ path: 'addBankCard', delay: 1000, answer: { ret: 0, error: { msg: '户名不符' } } });
  await phone.getByText('保存').click();
  await vi.waitFor(() => expect(sent('addBankCard')).toHaveLength(1));
  hostSimulator.back();
  await expect.element(phone.getByText('离开后目前填写的内容将不被保留')).toBeVisible();
  await expect.element(phone.getByText('户名不符')).toBeVisible();
});
