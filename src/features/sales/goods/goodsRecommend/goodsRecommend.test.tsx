import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { drag, pressBack, scroll } from '#dev/testing';
import { Favourites } from './Favourites';

const companyId = 800100;

test('a salesperson marks recommended goods, shares them, and finds them marked wherever they show', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewGoodRecommend', { companyId });
  await phone.getByRole('tab', { name: '粮油米面' }).click();
  await phone.getByRole('tab', { name: '大包装' }).click();
  await phone.getByText('收藏', { exact: true }).first().click();
  await expect.element(phone.getByText('收藏成功')).toBeVisible();
  expect(sent('addSkuRecommond')).toMatchObject([{ sku_id: 9012, source: '粮油米面-大包装' }]);
  await expect.element(phone.getByText('13', { exact: true })).toBeVisible();

  await phone.getByText('冷冻鸡翅中 2号').click();
  await phone.getByRole('button', { name: '分享' }).last().click();
  await phone.getByText('微信好友').click();
  await expect
    .poll(() => hostSimulator.calls('share.shareWeChat')[0]?.args[0])
    .toMatchObject({ title: '冷冻鸡翅中 2号', path: 'pages/goods/detail/index?id=90121&ssu_id=90121' });
  await phone.getByRole('button', { name: '收藏', exact: true }).click();
  await expect.poll(() => sent('removeSkuRecommond')).toMatchObject([{ sku_ids: [9012] }]);
  await pressBack();
  await expect.element(phone.getByText('12', { exact: true })).toBeVisible();
});

test('the campaign of a category can be reached before it has goods', async () => {
  const { phone, open } = await salesPhone();
  open('ViewGoodRecommend', { companyId });
  await phone.getByRole('tab', { name: '调味干货' }).click();
  await expect.element(phone.getByText('没有商品推荐数据')).toBeVisible();
  await phone.getByRole('button', { name: '活动' }).click();
  await expect.element(phone.getByRole('button', { name: '关闭' })).toBeVisible();
});

test('the favourites that a salesperson ticks are taken out together', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewRecommendSubmit', { companyId });
  await phone.getByText('编辑').click();
  // One of the next page stays ticked when the list is pulled down, and begins anew without it.
  const rows = phone.getByRole('checkbox');
  await scroll(rows.first(), 1100);
  await expect.poll(() => rows.elements().length).toBe(12);
  await rows.last().click();
  await scroll(rows.first(), 0);
  await drag(rows.first(), { x: 150, y: 250 });
  await expect.poll(() => rows.elements().length).toBe(10);
  await phone.getByRole('checkbox', { name: '鲜鸡蛋' }).click();
  await phone.getByRole('button', { name: '取消收藏' }).click();
  await expect.element(phone.getByText('鲜鸡蛋')).not.toBeInTheDocument();
  expect(sent('removeSkuRecommond')).toMatchObject([{ sku_ids: [9011, 9003] }]);

  await phone.getByText('完成').click();
  await phone.getByText('推荐历史').click();
  await phone.getByText('商家已查看').first().click();
  await expect.element(phone.getByText(/^商家查看时间/)).toBeVisible();
});

test('a single sale unit can be a favourite', async () => {
  const { phone, open } = await salesPhone();
  open('ViewRecommendSubmit', { companyId });
  await expect.element(phone.getByText('鲜鸡蛋')).toBeVisible();
  const favourites = new Favourites(companyId);
  await favourites.addUnit(90142);
  await expect.element(phone.getByText('收藏成功')).toBeVisible();
  await expect.poll(() => favourites.list.total).toBe(13);
  await favourites.removeUnits([90142]);
  await expect.poll(() => favourites.list.total).toBe(12);
});

test('the sale units that a salesperson has chosen in several searches are reported, the latest first', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewLockPrice', { companyId });
  await phone.getByText('新增提报').click();
  const field = phone.getByPlaceholder('请输入想搜索的关键字');
  await field.fill('鸡蛋');
  await userEvent.keyboard('{Enter}');
  await phone.getByText('选择').nth(1).click();
  await field.fill('');
  await field.fill('大米');
  await userEvent.keyboard('{Enter}');
  await expect.element(phone.getByText('东北长粒香大米').first()).toBeVisible();
  await phone.getByText('选择').first().click();
  await phone.getByText('提交2个商品申请').click();
  await phone.getByText('确定').click();
  await expect.element(phone.getByText('提交成功')).toBeVisible();
  const [{ data_list }] = sent('lockPriceReport');
  expect(data_list.map(({ ssu_id }: { ssu_id: number }) => ssu_id)).toEqual([90082, 90032]);
  await expect.element(phone.getByText('保价购提报')).toBeVisible();
});
