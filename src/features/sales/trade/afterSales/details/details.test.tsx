import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { pressBack } from '#dev/testing';

const item = { company_id: 800100, return_id: 2800100, oi_id: 8001000, order_id: 800100999 };

test('a return tells its steps and what the driver has changed', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewReturnGoodsDetail', { companyId: item.company_id, item: { ...item, business_type: '3' } });
  await expect.element(phone.getByText('退款详情')).toBeVisible();
  await expect.element(phone.getByText('箱底的商品已经发软，无法使用')).toBeVisible();
  expect(sent('getReturnInfo')).toMatchObject([item]);

  await phone.getByText('待取件').click();
  await expect.element(phone.getByText('审核通过')).toBeVisible();
  await pressBack();
  open('ViewReturnGoodsDetail', { companyId: 800108, item: { company_id: 800108, return_id: 2800108 } });
  await phone.getByText('司机改单').click();
  await expect.element(phone.getByText('0.9斤')).toBeVisible();
});

test('compensations are asked for by their kind, and tell money from goods', async () => {
  const { phone, gateway, sent, open } = await salesPhone();
  gateway.next({
    path: 'getCompensateInfo',
    answer: {
      ret: 1,
      data: {
        rows: [
          { type: 3, type_name: '补货', item: { real_compensate_num: 2, sku_price_unit: '箱', amount: 40 } },
          {
            type: '1',
            type_name: '原路退回',
            item: { real_compensate_num: 5, sku_price_unit: '袋', amount: 30 },
          },
        ],
      },
    },
  });
  const { company_id: companyId, ...keys } = item;
  open('ViewCompensateDetail', { companyId, item: { ...keys, business_type: 11 } });
  await expect.element(phone.getByText('2箱')).toBeVisible();
  await expect.element(phone.getByText('30.00元')).toBeInTheDocument();
  expect(phone.getByText(/40.00元|5袋/).elements()).toHaveLength(0);
  expect(sent('getCompensateInfo')).toMatchObject([{ ...item, after_sale_type: 11 }]);
});
