import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';

const item = { company_id: 800100, order_id: 920001, oi_id: 930001, return_id: 940000, business_type: 5 };

test('an exchange that is cancelled shows at once that there is nothing left to do', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewReplenishDetail', { item });
  await expect.element(phone.getByText('退回差额：')).toBeInTheDocument();
  await expect.element(phone.getByText('¥1.8', { exact: true })).toBeInTheDocument();
  await phone.getByRole('button', { name: '取消换货' }).click();
  await phone.getByText('确定', { exact: true }).click();
  await expect.element(phone.getByText('已取消')).toBeVisible();
  expect(phone.getByText('去报销').elements()).toHaveLength(0);
  expect(sent('cancelRo')).toMatchObject([{ replenish_task_no: 'HH940000' }]);
});

test('a rejected claim is changed from its bill and sent again with what it held', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewBillDetail', { task_id: 980001, company_id: item.company_id });
  await expect.element(phone.getByText('换货款报销驳回')).toBeVisible();
  await phone.getByText('修改申请信息').click();
  const submit = phone.getByRole('button', { name: '提交申请' });
  await phone.getByText('请选择原因').click();
  await phone.getByText('质量问题').click();
  await phone.getByText('包装破损').click();
  await phone.getByText('确定', { exact: true }).click();
  await submit.dblClick();
  await expect.element(phone.getByText('修改申请换货信息')).not.toBeInTheDocument();
  expect(sent('reSubmitReimbursementOrder')).toMatchObject([
    {
      reimbursement_id: 970000,
      return_id: 940000,
      apply_reason: '包装破损',
      apply_reason_key2: 103,
      script_remark: '商户发现变质后当天在附近菜场补买',
    },
  ]);
});
