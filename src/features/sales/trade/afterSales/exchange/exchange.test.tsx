/*
 * Follows an exchange through the simulated app, from the application through the claim to the
 * merchant's payment. The tests steer the service with delays and prepared answers, the host with
 * simulated photos, and the payment through paidBills. They check both what is shown and what was
 * sent, above all that double presses and slow answers lead to one request and one page.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { salesPhone } from '#dev/salesApp';
import { calls } from '#dev/simulator/calls';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { pressBack } from '#dev/testing';

const item = {
  order_id: 800100995,
  company_id: 800100,
  oi_id: 8001000,
  business_type: 5,
  sku_name: '胡萝卜',
  real_goods_num: 5,
};

type Phone = Awaited<ReturnType<typeof salesPhone>>['phone'];

/**
 * The photo is set before the album is opened, since it is what the simulated host hands over
 * next. Waiting for the delete button makes sure the picture has reached the form before a test
 * goes on.
 */
async function addPhoto(phone: Phone) {
  await phone.getByText('上传图片').click();
  hostSimulator.nextPhoto('商品');
  await phone.getByText('从相册选择').click();
  await expect.element(phone.getByLabelText('删除')).toBeVisible();
}

/** The rules can be confirmed once they had time to be read. */
const readNotice = (phone: Phone) => phone.getByRole('button', { name: '确定' }).click();

test('an exchange says whether the old goods are picked up, and leads to its reimbursement', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewReplenishGoods', { item });
  await readNotice(phone);
  await phone.getByText('请选择原因').click();
  await phone.getByText('质量问题').click();
  await phone.getByText('变质腐烂').click();
  await phone.getByText('确定', { exact: true }).click();
  const quantity = phone.getByPlaceholder('请填写，最多可换13');
  await quantity.fill('3');
  await phone.getByPlaceholder('请描述申请售后的原因').fill('整箱都发黑了不能用');
  await expect.element(phone.getByText('司机将上门取回原商品')).toBeVisible();
  await phone.getByRole('button', { name: '注意事项' }).click();
  await expect.element(phone.getByRole('button', { name: '5s' })).toBeVisible();
  // Closes the notice that was opened for a second time; the form beneath keeps its answers.
  await pressBack();
  await phone.getByText('不取货').click();
  await phone.getByText('优惠券').click();
  await addPhoto(phone);
  // Two presses, yet afsCreate is expected once at the end.
  await phone.getByRole('button', { name: '去换货' }).dblClick();
  await expect.element(phone.getByText('正在创建换货任务单')).toBeVisible();
  // Should the app end now, it would begin with this page, and not with a form to send again.
  await expect.element(phone.getByText('申请换货')).not.toBeInTheDocument();
  await phone.getByRole('button', { name: '去报销' }).click();
  await expect.element(phone.getByText('填写报销单')).toBeVisible();
  expect(sent('afsCreate')).toMatchObject([
    {
      business_type: 5,
      order_item_id: 8001000,
      take_type: 1,
      items: [{ apply_num: '3', apply_reason: 101 }],
    },
  ]);
});

test('a claim is sent once, and the merchant can pay later what he owes', async () => {
  const { phone, gateway, open, sent } = await salesPhone();
  // An empty task makes the page ask whether to retry. The answer is queued once, so the next
  // request, which WaitForTask sends seven seconds after the retry is chosen, finds the task.
  gateway.next({ path: 'getRepInfoCrmByReturnId', answer: { ret: 1, data: {} } });
  // The phone may have shown the usual notice before, and shows each once.
  const notice = { version: String(Date.now()), contents: '请当面核对' };
  gateway.next({ path: 'getAfterSaleRule', answer: { ret: 1, data: notice } });
  open('ViewReplenishInfo', { item: { ...item, return_id: 5800100, oi_id: 8001002 } });
  await readNotice(phone);
  await phone.getByRole('button', { name: '刷新重试' }).click();
  const quantity = phone.getByPlaceholder('请输入');
  await quantity.fill('3');
  const amount = phone.getByPlaceholder('0');
  // The slow answer leaves time to type the amount while the sum due is still being fetched.
  gateway.next({ path: 'getShouldPayAmount', delay: 1000 });
  const waits = calls('dialogs.showLoading').length;
  // Moving to this field takes the focus from the quantity, which is what sets off the request.
  await amount.fill('6');
  await expect.element(phone.getByText('应收金额：')).toBeVisible();
  // The indicator would have taken the keyboard away.
  expect(calls('dialogs.showLoading')).toHaveLength(waits);
  // An emptied field shows again what counts.
  await quantity.fill('');
  // Filling the amount again blurs the emptied quantity, so that its last accepted value, 3,
  // returns.
  await amount.fill('6.5');
  await expect.element(quantity).toHaveValue('3');
  await phone.getByText('本人').click();
  await addPhoto(phone);
  await phone.getByRole('button', { name: '去收款' }).click();
  // Slowing the check down opens a span in which the loading indicator must be up and finishCommit
  // must not have been sent.
  gateway.next({ path: 'checkPremiumStrategy', delay: 1000 });
  await phone.getByText('确定', { exact: true }).click();
  // Nobody can give up meanwhile what is sent after it.
  await vi.waitFor(() => expect(hostSimulator.state().loading).not.toBeNull());
  expect(sent('finishCommit')).toEqual([]);
  await expect.element(phone.getByTitle(/h5/)).toBeVisible();
  // Back from the cashier leads to the case and not to the form, because the case was opened
  // before the payment was begun.
  await pressBack();
  await expect.element(phone.getByText('待收款')).toBeVisible();
  // A web page can say that he has paid before the service knows of it.
  const pay = () => page.frameLocator(phone.getByTitle(/h5/)).getByText('商户已付款').click();
  await phone.getByText('去收款').click();
  // The web page reports a payment, but the bill is not yet in paidBills, so the case goes on
  // asking for the money.
  await pay();
  await expect.element(phone.getByText('待收款')).toBeVisible();
  expect(phone.getByText('收款成功').elements()).toHaveLength(0);
  await phone.getByText('去收款').click();
  // From here on the service knows of the payment too, and the same press leads to the success
  // page.
  gateway.paidBills.add('HH5800100');
  await pay();
  await expect.element(phone.getByText('收款成功')).toBeVisible();
  await phone.getByRole('button', { name: '完成' }).click();
  await expect.element(phone.getByText('报销审核中')).toBeVisible();
  expect(phone.getByText('去收款').elements()).toHaveLength(0);
  // One entry for the whole test: paying later must not send the claim again. The amount is what
  // the merchant owes, 265.00, beside the 6.5 that was spent.
  expect(sent('finishCommit')).toMatchObject([
    { replenish_task_no: 'HH5800100', purchase_weight: '3', reimbursement_amount: '6.5', amount: '265.00' },
  ]);
});

test('a second press while the service is slow leads to one page, not two', async () => {
  const { phone, gateway, open, sent } = await salesPhone();
  open('ViewApplyType', { goodContent: item });
  // The delay makes the second press fall while the first is still waiting for its answer.
  gateway.next({ path: 'isHasBankCardInfo', delay: 300 });
  await phone.getByText('换货', { exact: true }).dblClick();
  await expect.element(phone.getByText('添加银行卡')).toBeVisible();
  expect(sent('isHasBankCardInfo')).toHaveLength(1);
});
