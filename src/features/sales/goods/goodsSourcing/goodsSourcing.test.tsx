import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';

test('a salesperson finds goods that a place needs, and takes out what it does not', async () => {
  const { phone, open, sent } = await salesPhone();
  open('OpenStore', { poi_id: 800185 });
  await phone.getByLabelText('更多').click();
  await phone.getByText('需求商品').click();
  await phone.getByRole('button', { name: '删除' }).first().click();
  await expect.element(phone.getByText('删除成功')).toBeVisible();
  await expect.element(phone.getByText('新鲜胡萝卜')).not.toBeInTheDocument();
  await phone.getByPlaceholder('搜索要添加的商品').fill('鲈鱼');
  await userEvent.keyboard('{Enter}');
  await phone.getByRole('button', { name: '添加' }).click();
  await expect.element(phone.getByText('添加成功')).toBeVisible();
  await expect.element(phone.getByRole('button', { name: '删除' })).toBeVisible();
  expect(sent('addDemandSku')).toMatchObject([{ poi_id: 800185, sku_ids: [9004] }]);

  // Whoever adds several needn't wait for each.
  await phone.getByPlaceholder('搜索要添加的商品').fill('鲜');
  await userEvent.keyboard('{Enter}');
  const add = phone.getByRole('button', { name: '添加' });
  await expect.element(add.nth(1)).toBeVisible();
  const [first, second] = add.elements() as HTMLElement[];
  first.click();
  second.click();
  await vi.waitFor(() => expect(sent('addDemandSku')).toHaveLength(3));
});

test('wanted goods are sent once with all that is known of them, and stand in the list that the form was opened from', async () => {
  const { phone, open, sent } = await salesPhone();
  open('DemandCommodityList', { companyId: 800102 });
  await expect.element(phone.getByText('有机番茄').first()).toBeVisible();
  await phone.getByRole('button', { name: '新增' }).click();
  const submit = phone.getByRole('button', { name: '提交' });
  await phone.getByPlaceholder('请输入').first().fill('野生菌');
  await phone.getByPlaceholder('请输入').nth(1).fill('  ');
  await phone.getByPlaceholder('例：每箱').fill('每箱10斤');
  await phone.getByText('商品分类').click();
  await phone.getByText('完成').click();
  await expect.element(submit).toBeDisabled();
  await phone.getByPlaceholder('请输入').nth(1).fill('云山');

  await phone.getByLabelText('扫描条形码').click();
  await vi.waitFor(() => expect(hostSimulator.scan('6901234567892')).toBe(true));
  await expect.element(phone.getByPlaceholder('请输入或扫描条形码')).toHaveValue('6901234567892');
  await submit.dblClick();
  await phone.getByText('知道了').click();
  await expect.element(phone.getByText('野生菌')).toBeVisible();
  await expect.element(submit).not.toBeInTheDocument();
  expect(sent('addNewnGood')).toMatchObject([
    {
      claimer_id: 800102,
      items: [
        {
          commodity_type: 1,
          commodity_name: '野生菌',
          brand: '云山',
          // The first class is chosen when the wheel isn't turned; its id is as good as any other.
          pms_class1_id: 0,
          graphic_code: '6901234567892',
        },
      ],
    },
  ]);
});
