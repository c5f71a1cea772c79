import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { guardOpen, pressBack } from '#dev/testing';

const COMPANY = 800104;

test('a salesperson proves with a photo that a new store is real, and closes one that it doubles', async () => {
  const { phone, gateway, sent, open } = await salesPhone();
  open('StoreReview', { companyId: COMPANY, objectType: 13 });
  await phone.getByLabelText('关闭门店').click();
  await phone.getByText('确认', { exact: true }).click();
  await expect.element(phone.getByText('请选择一个原因')).toBeVisible();
  hostSimulator.answerDialog('confirm');
  await phone.getByRole('textbox').fill('同一个老板');
  await phone.getByText('重复注册').click();
  // What he has written isn't lost with the back key.
  await pressBack();
  await phone.getByText('取消', { exact: true }).last().click();
  await phone.getByText('确认', { exact: true }).click();
  await expect.element(phone.getByText('门店已关闭')).toBeVisible();
  expect(sent('closeRiskStore')).toMatchObject([{ close_type: '1', op_desc: '同一个老板' }]);

  await phone.getByText('真实，去拍照').click();
  hostSimulator.nextPhoto('门脸');
  await phone.getByLabelText('拍照').click();
  await expect.element(phone.getByText('重拍')).toBeVisible();
  await expect.element(phone.getByText('重新定位')).toBeVisible();
  gateway.next({ path: 'submitReview', answer: { ret: 0 } });
  await phone.getByText('上传', { exact: true }).click();
  await phone.getByText('确定', { exact: true }).click();
  // The photo is still there.
  await phone.getByText('真实门店', { exact: true }).click();
  await expect.element(phone.getByText('提交成功')).toBeVisible();
  // Nobody reads so fast that the photo's page has only just closed.
  await guardOpen();
  hostSimulator.answerDialog('confirm');
  await expect.element(phone.getByText('此门店是否为真实门店？')).not.toBeInTheDocument();
  expect(sent('submitReview').slice(1)).toEqual([
    expect.objectContaining({
      status: 1,
      verify_source: 1,
      object_type: 13,
      op_facade: expect.any(String),
      shot_lat: expect.anything(),
    }),
  ]);
});

test('a change is refused only with a reason in words', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewStoreReview', { companyId: COMPANY, objectType: 14 });
  await phone.getByText('查看地图').click();
  await expect.element(phone.getByText('新地址', { exact: true })).toBeVisible();
  await phone.getByLabelText('返回').last().click();
  await phone.getByText('否', { exact: true }).click();
  await phone.getByText('找不到门店').click();
  await phone.getByText('提交').click();
  await expect.element(phone.getByText('请填写原因')).toBeVisible();
  hostSimulator.answerDialog('confirm');
  await phone.getByRole('textbox').fill('新地址是仓库');
  await phone.getByText('提交').dblClick();
  await expect.element(phone.getByText('提交成功')).toBeVisible();
  await expect.element(phone.getByText('确认商户信息变更')).not.toBeInTheDocument();
  expect(sent('submitReview')).toMatchObject([{ status: 2, close_type: '2', op_desc: '新地址是仓库' }]);
});
