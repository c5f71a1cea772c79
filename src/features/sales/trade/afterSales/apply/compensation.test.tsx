import { expect, test, vi } from 'vitest';
import { navigatorRegistry } from '#/shell/sales/navigatorRegistry';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';

type App = Awaited<ReturnType<typeof salesPhone>>;

const goodContent = {
  order_id: 800100995,
  company_id: 800100,
  oi_id: 7,
  sku_name: '胡萝卜',
  real_goods_num: 5,
  price_unit: '箱',
};

/** Fills in what all applications ask for. */
async function describe({ phone }: App) {
  await phone.getByText('请选择原因').click();
  await phone.getByText('质量问题').click();
  await phone.getByText('变质腐烂').click();
  await phone.getByText('确定', { exact: true }).click();
  await phone.getByText('上传图片').click();
  hostSimulator.nextPhoto('商品');
  await phone.getByText('从相册选择').click();
  await expect.element(phone.getByLabelText('删除')).toBeVisible();
  await phone.getByPlaceholder('请描述申请售后的原因').fill('整箱都发黑了不能用');
}

test('a compensation is kept to what may be asked for, and a coupon to whole yuan', async () => {
  const app = await salesPhone();
  const { phone, open, sent } = app;
  open('ViewApplyType', { goodContent });
  await phone.getByText('赔偿', { exact: true }).click();
  await phone.getByPlaceholder('请输入，最大赔偿量为13').fill('20');
  await expect.element(phone.getByText('最大赔偿量为13')).toBeVisible();
  await phone.getByPlaceholder('请输入', { exact: true }).fill('12.5');
  await phone.getByText('优惠券', { exact: true }).click();
  await describe(app);
  const submit = phone.getByRole('button', { name: '提交' });
  await submit.click();
  await expect.element(phone.getByText('退款方式为优惠券，只支持正整数')).toBeVisible();
  await phone.getByPlaceholder('请输入', { exact: true }).fill('12');
  await submit.dblClick();
  await vi.waitFor(() => expect(navigatorRegistry.visibleRoute()?.routeName).toBe('ViewCompensateDetail'));
  expect(sent('compensateSubmitV2')).toMatchObject([
    {
      order_id: 800100995,
      company_id: 800100,
      oi_id: 7,
      compensate_method: 1,
      compensate_amount: '12',
      compensate_count: 13,
      channel: 2,
      return_reason_class2_id: 101,
    },
  ]);
});

test('what was promised can be sent only with the amount that belongs to the latest terms', async () => {
  const app = await salesPhone();
  const { phone, gateway, open, sent } = app;
  open('ViewPromiseCompensateApply', { item: { ...goodContent, business_type: 4 } });
  await phone.getByText('请选择', { exact: true }).click();
  await phone.getByText('完成', { exact: true }).click();
  await describe(app);
  const [quantity, ratio] = [0, 1].map(place => phone.getByPlaceholder('请输入', { exact: true }).nth(place));
  await quantity.fill('2');
  await ratio.fill('3');
  gateway.next({
    path: 'calculateRefundAmount',
    answer: { ret: 1, data: { compensate_amount: 999 } },
    delay: 500,
  });
  await phone.getByText('优惠券', { exact: true }).click();
  await vi.waitFor(() => expect(sent('calculateRefundAmount')).toHaveLength(1));
  await phone.getByText('原路退回').click();
  await expect.element(phone.getByText('¥10.80')).toBeVisible();
  await phone.getByRole('button', { name: '提交' }).click();
  await vi.waitFor(() => expect(navigatorRegistry.visibleRoute()?.routeName).toBe('ViewCompensateDetail'));
  expect(sent('promiseCompensateSubmit')).toMatchObject([
    {
      order_item_id: 7,
      oi_id: 7,
      return_num: '2',
      compensate_ratio: '3',
      refund_type: 3,
      return_amount: '10.80',
    },
  ]);
});
