import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { pressBack } from '#dev/testing';

const order = { order_id: 800100995, company_id: 800100 };

/** Opens the form for some goods and fills in all but the quantity. */
async function form(item: object) {
  const app = await salesPhone();
  const { phone, open } = app;
  open('ViewReturnApplay', { item, formData: order });
  await phone.getByText('请选择原因').click();
  await phone.getByText('质量问题').click();
  await phone.getByText('变质腐烂').click();
  await phone.getByText('确定', { exact: true }).click();
  await phone.getByText('优惠券').click();
  await phone.getByText('上传图片').click();
  hostSimulator.nextPhoto('商品');
  await phone.getByText('从相册选择').click();
  await expect.element(phone.getByLabelText('删除')).toBeVisible();
  await phone.getByPlaceholder('请描述申请售后的原因').fill('整箱都发黑了不能用');
  return {
    ...app,
    quantity: phone.getByPlaceholder('请输入'),
    submit: phone.getByRole('button', { name: '提交' }),
  };
}

test('no more than has come can be returned, and the amount follows from the price', async () => {
  const item = { oi_id: 7, sku_name: '胡萝卜', real_goods_num: 2, price_unit: '箱', ssu: [{ price: 10 }] };
  const { phone, quantity, submit, sent } = await form(item);
  await expect.element(submit).toBeDisabled();
  await quantity.fill('3');
  await submit.click();
  await expect.element(phone.getByText('您输入的退货量大于当前最大值')).toBeVisible();
  await phone.getByText('确定').click();
  await quantity.fill('0');
  await submit.click();
  await expect.element(phone.getByText('退货量必须大于0')).toBeVisible();
  await quantity.fill('1.5');
  await submit.dblClick();
  await vi.waitFor(() =>
    expect(sent('returnSubmit')).toMatchObject([
      {
        ...order,
        payment_type: 1,
        return_amount: 15,
        return_reason_class2_id: 101,
        items: [{ oi_id: 7, return_num: '1.5', remark: '整箱都发黑了不能用', imgs: [expect.any(String)] }],
      },
    ]),
  );
  await expect.element(phone.getByText('退货详情')).toBeVisible();
  await pressBack();
  await expect.element(phone.getByText('退货详情')).not.toBeInTheDocument();
  expect(phone.getByText('退货申请').elements()).toHaveLength(0);
});

test('a case that had to be changed is sent again under its number', async () => {
  const item = { return_id: 2800100, business_type: 2, name: '胡萝卜', format: '2箱 / ¥20' };
  const { quantity, submit, sent } = await form(item);
  await quantity.fill('2.');
  await submit.click();
  await vi.waitFor(() =>
    expect(sent('afsEdit')).toMatchObject([
      { company_id: 800100, return_id: 2800100, business_type: 2, apply_reason: 101, return_num: '2.' },
    ]),
  );
});
