import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { pressBack } from '#dev/testing';

test('a salesperson has the merchant pay for what was bought for him', async () => {
  const { phone, gateway, sent, open } = await salesPhone();
  open('ViewReplenishRecord', { companyId: 800100, orderId: '800100995' });
  await phone.getByText('查看详情').first().click();
  await expect.element(phone.getByText('尽快联系商户，支付补货款')).toBeVisible();
  await expect.element(phone.getByText('￥9.80')).toBeVisible();
  await phone.getByText('去收款').click();
  await expect.element(phone.getByTitle(/h5/)).toBeVisible();
  gateway.paidBills.add('80010000');
  await page.frameLocator(phone.getByTitle(/h5/)).getByText('商户已付款').click();
  await expect.element(phone.getByText('已收款')).toBeVisible();
  expect(sent('getReplenishCashierScan')).toMatchObject([
    { replenish_order_id: 80010000, company_id: 800100, pay_amount: '1.80', order_amount: '1.80' },
  ]);
  await pressBack();
  await expect.element(phone.getByText('补货详情')).not.toBeInTheDocument();
  await expect.element(phone.getByText('补货记录')).toBeVisible();
});

test('the records of an order are found on whatever page they are', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewReplenishRecord', { companyId: 800100, orderId: 1 });
  await expect.element(phone.getByText('暂无补货信息')).toBeVisible();
  expect(sent('fetchReplenishDetailList').map(({ page: number }) => number)).toEqual([1, 2, 3]);
});

test('a salesperson claims once what he has bought for an order, and then sees whether it was paid', async () => {
  const { phone, sent, open, gateway, answered } = await salesPhone();
  gateway.next({ path: 'isHasBankCardInfo', answer: { ret: 1, data: { flag: 1 } } });
  open('ViewReplenishGoodsPickList', { companyId: 800100, orderId: 800100995 });
  await phone.getByRole('checkbox', { name: '冷冻鸡翅中' }).click();
  await expect.element(phone.getByText('该商品为赠品，不能进行补货')).toBeVisible();
  await phone.getByRole('checkbox', { name: '新鲜胡萝卜' }).click();
  const weight = phone.getByLabelText('补货量：').first();
  await weight.fill('16');
  await expect.element(weight).toHaveValue('');
  await weight.fill('1.2345');
  await phone.getByText('应收总计金额￥2.21，去补货').click();

  await phone.getByLabelText('购买单价：').fill('3.456');
  await phone.getByPlaceholder('请输入8-100个字的内容').fill(' 司机漏送中午等着用 ');
  hostSimulator.nextPhoto('票据');
  await phone.getByLabelText('添加照片').click();
  await expect.element(phone.getByLabelText('删除照片')).toBeVisible();
  await phone.getByText('报销总计￥12.24，提交报销单').dblClick();
  await expect.element(phone.getByTitle(/h5/)).toBeVisible();
  await answered('fetchReplenishDetail');
  gateway.paidBills.add('80010008');
  await pressBack();
  await expect.element(phone.getByText('补货详情')).toBeVisible();
  await expect.element(phone.getByText('已收款')).toBeVisible();
  expect(phone.getByText('填写补货信息').elements()).toHaveLength(0);
  expect(sent('submitReplenishApply')).toMatchObject([
    {
      order_id: 800100995,
      remark: '司机漏送中午等着用',
      order_item_list: [{ oi_id: 8001000, omc_order_item_id: 8001000, weight: 1.23, saler_price: 3.45 }],
    },
  ]);
});
