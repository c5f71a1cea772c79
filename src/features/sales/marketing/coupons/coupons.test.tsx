/*
 * Drives the coupon and recharge pages in a simulated phone, with a gateway whose next answers can
 * be set and a host that shows dialogs and scans codes. Each test opens a page by its route name,
 * works it through visible texts and labels, and mostly ends by comparing the requests that were
 * sent. An answer set with `gateway.next` has to be in place before the press that causes the
 * request. Dialogs of the host are read from its state and have to be answered there, as they
 * aren't part of the page.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { on } from '#/platform/events';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { guardOpen } from '#dev/testing';

const companyId = 800100;

// Goes through the whole life of a coupon: refused once, made, listed, then made again from the
// recent forms. The second half depends on the first, which leaves the form stored on the phone.
test('a coupon is made for classes of goods, shows in the list, and can be made again for another merchant', async () => {
  const { phone, gateway, open, sent } = await salesPhone();
  open('ViewActivityList', { companyId, index: 1, couponIndex: 2 });
  await phone.getByRole('button', { name: '新增' }).click();
  const submit = phone.getByRole('button', { name: '提交' });
  // Each choice of a class closes the chooser, so it is opened anew for the second one. Both are
  // of the second level and add up to the ids 200 and 201.
  for (const name of ['大米', '面粉']) {
    await phone.getByText('选择商品').click();
    await phone.getByText('粮油', { exact: true }).click();
    await phone.getByText(name, { exact: true }).click();
  }
  await expect.element(phone.getByText('粮油-面粉')).toBeVisible();
  await phone.getByLabelText('优惠券面额').click();
  // Only whole yuan get through: the letter and the fraction are dropped, and the request further
  // down has "15".
  await userEvent.keyboard('a15.5');
  // The threshold is still empty here, so the form isn't complete.
  await expect.element(submit).toBeDisabled();
  await phone.getByLabelText('满可用条件').fill('100');
  await phone.getByText('代下单').click();

  // The call itself succeeds; the refusal is the inner code, which isn't 1. The form has to show
  // the message and stay open for another try.
  gateway.next({ path: 'createCoupon', answer: { ret: 1, data: { code: 2, msg: '预算不足' } } });
  await submit.click();
  await phone.getByText('确定', { exact: true }).click();
  await vi.waitFor(() => expect(hostSimulator.state().dialogs[0]?.msgDict?.msg).toBe('预算不足'));
  hostSimulator.answerDialog('confirm');
  // A double press must not make two coupons. With the refused attempt before it, exactly two
  // requests are expected below.
  await submit.dblClick();
  await phone.getByText('确定', { exact: true }).click();
  await expect.element(phone.getByText('Fenmarl品类优惠券')).toBeVisible();
  await expect.element(submit).not.toBeInTheDocument();
  const coupon = {
    value: '15',
    thresholdMoney: '100',
    terminalType: [2],
    sale_class_ids: [200, 201],
    sale_class_type: 'sale_class2',
    description: '仅可购买粮油-大米,粮油-面粉',
  };
  expect(sent('createCoupon')).toMatchObject([
    { ...coupon, companyId },
    { ...coupon, companyId },
  ]);

  // Another merchant, so the form starts empty and is filled by a press on the recent coupon.
  open('ViewTaskComplete', { companyId: 800104, taskId: 8001040 });
  await phone.getByText('发优惠券').click();
  await phone.getByText('仅可购买粮油-大米,粮油-面粉').click();
  await submit.click();
  await expect.element(phone.getByText('检查无误，确定发放？')).toBeVisible();
  await guardOpen();
  // The task hears of it also from a form that was left while it was being sent.
  onTestFinished(on('SENDING', () => hostSimulator.back()));
  // Holds the answer back for a second, so that the form can be left before it arrives.
  gateway.next({ path: 'createCoupon', delay: 1000 });
  await phone.getByText('确定', { exact: true }).last().click();
  await expect.element(phone.getByText('已发放')).toBeVisible();
  // The third request. The stored form still carries the merchant 800100, and submitting has to
  // put 800104 in its place.
  expect(sent('createCoupon')[2]).toMatchObject({ ...coupon, companyId: 800104 });
});

// `is_preferential` picks the wording: "0" as a string refuses even where `company_risk` is also
// set, while 1 leaves the refusal to `company_risk`, which has a text of its own.
test.each([
  {
    rights: { is_preferential: '0', company_risk: true },
    refusal: '该商户为风险商户，不支持发放优惠券！！！',
  },
  { rights: { is_preferential: 1, company_risk: true }, refusal: '该商户为风控商户，不支持发放优惠券！！！' },
])('no coupon is made for a merchant with risks: $refusal', async ({ rights, refusal }) => {
  const { phone, gateway, open } = await salesPhone();
  gateway.next({ path: 'checkCouponAuth', answer: { ret: 1, data: { is_coupon_user: 1, ...rights } } });
  open('ViewCouponList', { companyId });
  await phone.getByRole('button', { name: '新建' }).click();
  await vi.waitFor(() => expect(hostSimulator.state().dialogs[0]?.msgDict?.msg).toBe(refusal));
  hostSimulator.answerDialog('confirm');
});

// Opens the form directly, without the button of the list that would have asked before. The
// refusal must then come from the submit itself.
test('a form that a task has opened refuses a merchant with risks, too', async () => {
  const { phone, gateway, open, sent } = await salesPhone();
  // Given several times over, so that the refusal still stands when the submit asks for the
  // rights.
  gateway.next({ path: 'checkCouponAuth', times: 9, answer: { ret: 1, data: { is_preferential: 0 } } });
  open('ViewCouponSend', { companyId });
  await phone.getByText('选择商品').click();
  await phone.getByText('粮油', { exact: true }).click();
  await phone.getByText('大米', { exact: true }).click();
  await phone.getByLabelText('优惠券面额').fill('5');
  await phone.getByLabelText('满可用条件').fill('100');
  await phone.getByRole('button', { name: '提交' }).click();
  await vi.waitFor(() => expect(hostSimulator.state().dialogs[0]?.msgDict?.msg).toMatch('该商户为风险商户'));
  hostSimulator.answerDialog('confirm');
  // The refusal comes before the confirmation and the request, so nothing may have been sent.
  expect(sent('createCoupon')).toEqual([]);
});

test('recharges are claimed one after the other', async () => {
  const { phone, open, sent } = await salesPhone();
  open('RechargeReport');
  await phone.getByRole('button', { name: '扫描条码' }).click();
  // Repeated until the simulator takes the code, as the scanner may not be ready right after the
  // press.
  await vi.waitFor(() => expect(hostSimulator.scan('20261224001')).toBe(true));
  await phone.getByText('继续扫描').click();
  // The first result has to be gone before the next code is scanned, or its button could be
  // mistaken for that of the second.
  await expect.element(phone.getByText('继续扫描')).not.toBeInTheDocument();
  await vi.waitFor(() => expect(hostSimulator.scan('20261224002')).toBe(true));
  await phone.getByText('关联成功', { exact: true }).click();
  // Counted from 0, so this is the second payment: both claims are listed.
  await expect.element(phone.getByText('支付金额：¥5000').nth(1)).toBeVisible();
  expect(sent('getPayInfoByRechargeId')).toMatchObject([
    { pay_order_no: '20261224001' },
    { pay_order_no: '20261224002' },
  ]);
});

// A lost answer leaves it open whether the claim went through. The doubt belongs to that one code:
// 20261224004 goes out without a question, while 20261224003 asks before it is sent again.
test('a recharge whose answer got lost is asked about, the next one is not', async () => {
  const { phone, gateway, open, sent } = await salesPhone();
  open('RechargeReport');
  const scan = async (code: string) => {
    await phone.getByRole('button', { name: '扫描条码' }).click();
    await vi.waitFor(() => expect(hostSimulator.scan(code)).toBe(true));
  };
  gateway.next({ path: 'getPayInfoByRechargeId', lost: true });
  await scan('20261224003');
  await vi.waitFor(() => expect(hostSimulator.state().dialogs[0]?.msgDict?.msg).toMatch('可能已提交成功'));
  hostSimulator.answerDialog('confirm');
  await scan('20261224004');
  await phone.getByText('关联成功', { exact: true }).click();
  await scan('20261224003');
  await expect.element(phone.getByText('确定要再次提交吗', { exact: false })).toBeVisible();
  await phone.getByText('取消', { exact: true }).click();
  // The code 20261224003 is there once only, since its repetition was cancelled.
  expect(sent('getPayInfoByRechargeId').map(({ pay_order_no }) => pay_order_no)).toEqual([
    '20261224003',
    '20261224004',
  ]);
});
