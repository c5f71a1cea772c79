import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';

test('feedback about goods is sent once its figures are figures', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewGoodFeedBack', { companyId: 800102, skuId: 3000, source: 2 });
  const submit = phone.getByRole('button', { name: '提交' });
  const price = phone.getByPlaceholder('请填写商户的进货单价');
  const count = phone.getByPlaceholder('请填写数量');
  await price.fill('12.');
  await count.fill('3.5');
  await expect.element(submit).toBeDisabled();
  await phone.getByText('商品质量').click();
  await submit.click();
  await expect.element(phone.getByText('购买单价必须是数字')).toBeVisible();
  await price.fill('12，5');
  await submit.click();
  await expect.element(phone.getByText('购买数量必须是整数')).toBeVisible();
  await count.fill('3.0');
  await submit.dblClick();
  await vi.waitFor(() =>
    expect(sent('skuFeedback')).toMatchObject([
      {
        companyId: 800102,
        skuId: 3000,
        feedbackSource: 2,
        feedbackType: 2,
        purchaseChannel: '',
        purchasePrice: '12.5',
        purchaseCount: '3.0',
      },
    ]),
  );
  await expect.element(price).not.toBeInTheDocument();
});
