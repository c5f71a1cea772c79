import { expect, test } from 'vitest';
import { callsOf } from '#/shell/sales/feature';
import { isLogin } from '#/shell/sales/session';
import { salesPhone } from '#dev/salesApp';
import { replenishRecordOperations } from '../../replenishRecords/operations';
import { afterSalesOperations } from '../operations';
import { GoodsReturn } from './GoodsReturn';

const order = { order_id: 800100995, company_id: 800100 };

test('a form for returned goods keeps what it shows and what it sends apart, and sends it once', async () => {
  const { phone, sent } = await salesPhone();
  await isLogin();
  const form = new GoodsReturn();
  for (const id of ['a', 'b', 'c']) {
    form.show(`file:${id}`);
    form.store(id);
  }
  form.show('file:lost');
  form.takeBack();
  form.remove(1);
  expect(form.shownImages).toEqual(['file:a', 'file:c']);
  const line = { oi_id: 8001000, return_num: '2', remark: '变质', imgs: [...form.storedImages] };
  await form.submit({ ...order, payment_type: 3, return_amount: 3.6, items: [line] });
  await expect.element(phone.getByText('退货申请已提交')).toBeVisible();
  expect(sent('goodsReturnSubmit')).toMatchObject([{ items: [{ imgs: ['a', 'c'] }] }]);
});

test('services tell what can be asked for about an order, and how its missing goods are sent after', async () => {
  await salesPhone();
  await isLogin();
  const { checkIOCanAfterSale, hasPowerAfterSale } = callsOf(afterSalesOperations);
  const { getOrderItemsReplenishInfo } = callsOf(replenishRecordOperations);
  const answers = await Promise.all([
    checkIOCanAfterSale({ ...order, oi_id: 8001000 }),
    hasPowerAfterSale({ company_id: order.company_id, business_type: 5 }),
    getOrderItemsReplenishInfo({ company_id: 800101, order_id: 800101998 }),
  ]);
  expect(answers).toMatchObject([{ row: { is_return: 1 } }, { is_driver_saler: 0 }, [{ status: 120 }]]);
});
