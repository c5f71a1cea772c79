import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { on } from '#/platform/events';
import { navigatorRegistry } from '#/shell/sales/navigatorRegistry';
import { salesPhone } from '#dev/salesApp';
import { pressBack } from '#dev/testing';

const company_id = 800100;

test('goods are chosen, changed for others and get another price for a merchant', async () => {
  const { phone, open, sent } = await salesPhone();
  const changed = vi.fn();
  const stop = on('adjustPriceSuccess', changed);
  open('ViewCapitalPoolAndHistory', { company_id });
  const toPrices = phone.getByRole('button', { name: '去调价' });
  await toPrices.click();
  await toPrices.nth(2).click();
  const price = phone.getByPlaceholder('请输入调整后的商品价格');
  await price.fill('200');
  await userEvent.tab();
  await expect.element(phone.getByText('￥200.00/桶')).toBeVisible();

  await phone.getByText('更换').click();
  await expect.element(phone.getByRole('button', { name: '批量调高' })).not.toBeInTheDocument();
  await toPrices.first().click();
  await expect.element(phone.getByText('新鲜胡萝卜 10斤').last()).toBeVisible();
  await expect.element(price).toHaveValue('');
  // Should the phone end the app now, the page comes back for these goods.
  expect(navigatorRegistry.visibleRoute()?.params).toMatchObject({ item: { ssu_id: 700010 } });

  await price.fill('1.5');
  await userEvent.tab();
  const submit = phone.getByRole('button', { name: '调价至¥1.50，提交申请' });
  await expect.element(phone.getByText('￥3.00/10斤')).toBeVisible();
  await phone.getByText('其他原因').click();
  await phone.getByPlaceholder('请填写其他原因信息').fill('便宜');
  await phone.getByPlaceholder('请输入凭证金额').fill('1.4');
  await expect.element(submit).toBeDisabled();
  await phone.getByPlaceholder('请填写其他原因信息').fill('市场更便宜');
  await submit.dblClick();
  await expect.element(phone.getByText('已提交，待审核')).toBeVisible();
  // The fund pool shows the request that was made from it.
  await expect.element(submit).not.toBeInTheDocument();
  await pressBack();
  await expect.element(phone.getByText('¥1.50/斤')).toBeVisible();
  expect(sent('adjustPrice')).toMatchObject([
    { company_id, ssu_id: 700010, apply_price: '1.50', market_price: '1.40', reason: '市场更便宜' },
  ]);
  expect(changed.mock.calls).toEqual([[{ company_id, sku_id: 7000, ssu_id: 700010 }]]);
  stop();
});

test('many prices are raised at once, none beyond its limit and no goods twice', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewBatchTurnUp', { company_id });
  const submit = phone.getByRole('button', { name: '提交申请' });
  const raiseAll = async (percent: string) => {
    await phone.getByText('全部上调%').click();
    await phone.getByLabelText('上调比例').fill(percent);
    await phone.getByText('确定').click();
  };
  await phone.getByText('添加商品').click();
  const keyword = phone.getByPlaceholder('请输入想要搜索的商品');
  await keyword.fill('胡萝卜');
  await userEvent.keyboard('{Enter}');
  const found = phone.getByRole('checkbox');
  await found.first().click();
  await found.last().click();
  await phone.getByRole('button', { name: '添加商品' }).click();
  await expect.element(phone.getByText('不允许重复添加相同商品：新鲜胡萝卜 10斤')).toBeVisible();

  await raiseAll('30');
  await expect.element(phone.getByText('超出最高单价 ¥2.16/斤，请修改金额').first()).toBeVisible();
  await expect.element(submit).toBeDisabled();
  await raiseAll('10');
  await phone.getByLabelText('新鲜胡萝卜 10斤单价').fill('1.9999');
  await submit.dblClick();
  await expect.element(phone.getByText('已调高6个商品的价格')).toBeVisible();
  const [{ s_id, ...others }, ...further] = sent('batchAdjust');
  expect([others.company_id, further]).toEqual([company_id, []]);
  expect(s_id.map(({ ssu_id, apply_price }: Record<string, unknown>) => [ssu_id, apply_price])).toEqual([
    [700050, '1.98'],
    [700010, '2.00'],
    [700110, '184.80'],
    [700210, '291.50'],
    [700310, '231.00'],
    [700410, '25.08'],
  ]);
});

test('raised prices are there again after the phone has ended the app', async () => {
  const { phone, open } = await salesPhone();
  const prices = phone.getByRole('textbox');
  open('ViewBatchTurnUp', { company_id });
  await expect.element(prices.first()).toHaveValue('1.8');
  const count = prices.elements().length;
  await phone.getByText('添加商品').click();
  await phone.getByPlaceholder('请输入想要搜索的商品').fill('胡萝卜');
  await userEvent.keyboard('{Enter}');
  await phone.getByRole('checkbox').last().click();
  await phone.getByRole('button', { name: '添加商品' }).click();
  await phone.getByLabelText('新鲜胡萝卜 50斤单价').fill('2');
  await userEvent.tab();

  // An ended app closes no page: the first one stays as it is.
  open('ViewBatchTurnUp', { company_id });
  await expect.poll(() => prices.elements().length).toBe(2 * (count + 1));
  await expect.element(prices.nth(count + 1)).toHaveValue('2.00');
  await expect.element(prices.nth(count + 2)).toHaveValue('1.8');
});
