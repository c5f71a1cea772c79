import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { salesPhone } from '#dev/salesApp';
import { communities } from '#dev/samples/communities';
import { salespeople } from '#dev/samples/salespeople';

test('a community salesperson deletes a clue of the kind that he looks at, but none under review', async () => {
  const { phone, open, sent } = await salesPhone({ person: salespeople[3] });
  open('ViewCClientPage', {}, 'C-CRM-SALER');
  await expect.element(phone.getByText(/当前社群数/)).toBeVisible();
  await phone.getByRole('tab', { name: '线索' }).click();
  await expect.element(phone.getByText('审核中').first()).toBeVisible();
  await phone.getByRole('tab', { name: '团长线索' }).click();
  await expect.element(phone.getByText('李阿姨').first()).toBeVisible();
  (phone.getByLabelText('删除').first().element() as HTMLElement).click();
  await phone.getByText('确定').click();
  await expect.poll(() => sent('deleteClue')).toEqual([expect.objectContaining({ kp_id: 8100 })]);
  expect(sent('deleteClue')[0]).not.toHaveProperty('poi_id');
});

test('a community salesperson sees his large communities, the newest first', async () => {
  const large = communities.filter(
    ({ seller, users }) => seller.sales_id === salespeople[3].sales_id && users >= 100,
  );
  const { phone, open, sent } = await salesPhone({ person: salespeople[3] });
  open('ViewCClientPage', {}, 'C-CRM-SALER');
  await phone.getByRole('tab', { name: '不限' }).click();
  await page.getByText('100人以上').click();
  await page.getByText('确定').click();
  await expect.element(phone.getByText(`当前社群数：${large.length}`)).toBeVisible();
  await phone.getByRole('tab', { name: '按距离从近到远' }).click();
  await page.getByText('创建时间').click();
  await page.getByText('从晚到早').click();
  await page.getByText('确定').click();
  const order = { size: [2], sort_id: 2, sort_type: 2 };
  await expect.poll(() => sent('communitySearch').at(-1)).toMatchObject({ filter: order });
  await phone.getByRole('tab', { name: '100人以上' }).click();
  await page.getByText('重置').click();
  await expect.element(phone.getByRole('tab', { name: '不限' })).toBeVisible();
  await expect.poll(() => sent('communitySearch').at(-1)).toMatchObject({ filter: { size: [], sort_id: 2 } });
});

test('a manager narrows down the communities of a salesperson, and goes back to all', async () => {
  const { phone, open, sent } = await salesPhone({ person: salespeople[3] });
  open('CSaleDetail', { saleId: '60104', saleName: '周婷', positionId: 7105 }, 'C-CRM-MANAGER');
  const narrow = async (name: string) => {
    await phone.getByRole('tab').first().click();
    await page.getByRole('checkbox', { name }).click();
    await page.getByText('确定').click();
  };
  await narrow('100人以上');
  await expect.poll(() => sent('communitySearch').at(-1)).toMatchObject({ filter: { size: [2] } });
  await narrow('不限');
  await expect.poll(() => sent('communitySearch').at(-1)).toMatchObject({ filter: { size: [] } });
});

test('a visit that is refused leads back to the community, and not out of the app', async () => {
  const { gateway, phone, open } = await salesPhone({ person: salespeople[3] });
  // The service for visits doesn't know it.
  const community = { community_id: 1, poi_name: '阳光社群' };
  gateway.next({ path: 'getCommunityDetail', answer: { ret: 1, data: community }, times: 9 });
  open('AssociationDetail', { community_id: 1 }, 'C-CRM-SALER');
  await expect.element(phone.getByText('阳光社群').first()).toBeVisible();
  await phone.getByLabelText('更多').click();
  await page.getByText('去拜访').click();
  await expect.element(page.getByText('您无该门店访问权限！')).toBeVisible();
  await page.getByText('确定').click();
  await expect.element(phone.getByText('阳光社群').first()).toBeVisible();
});
