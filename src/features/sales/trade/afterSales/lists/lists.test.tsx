import { expect, test, vi } from 'vitest';
import { navigatorRegistry } from '#/shell/sales/navigatorRegistry';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';
import { pressBack } from '#dev/testing';

const visibleRoute = () => navigatorRegistry.visibleRoute()?.routeName;

test('cases are listed by their kind, narrowed down, looked at and cancelled', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewServiceList');
  await expect.element(phone.getByText('退货数量：').first()).toBeVisible();
  await phone.getByText('全部状态').click();
  await phone.getByText('处理中').click();
  await vi.waitFor(() => expect(sent('getAfsList')).toHaveLength(2));

  await phone.getByText('换货', { exact: true }).first().click();
  await expect.element(phone.getByText('报销金额：').first()).toBeVisible();
  const query = { page: 1, pageSize: 10, nearDay: '30' };
  expect(sent('getAfsList')).toMatchObject([
    { ...query, businessType: 2, searchStatus: '' },
    { page: 1, pageSize: 10, businessType: 2, searchStatus: 1 },
    { ...query, businessType: 5, searchStatus: '' },
  ]);

  await phone.getByText('取消换货').first().click();
  await phone.getByText('再问问').click();
  await phone.getByText('取消换货').first().click();
  await phone.getByText('确定', { exact: true }).click();
  await expect.element(phone.getByText('取消成功')).toBeVisible();
  await expect.element(phone.getByText('已取消')).toBeVisible();
  expect(sent('cancelRo')).toHaveLength(1);
});

test('a manager opens his own complaints, and looks at those of his people', async () => {
  const { phone, sent, open } = await salesPhone({ person: salespeople[1] });
  open('ViewManagerTaskList');
  await phone.getByText('800100').click();
  await expect.element(phone.getByText('去报销')).toBeVisible();
  expect(sent('goodsReturnInfoNew')).toMatchObject([{ return_id: 6800100 }]);
  await pressBack();
  await phone.getByText('团队任务').click();
  await phone
    .getByText(/^完成\d\/4$/)
    .first()
    .click();
  await expect.element(phone.getByText('申请时间').first()).toBeVisible();
  await phone.getByText('申请时间').first().click();
  expect(visibleRoute()).toBe('ViewManagerTaskList');
  expect(phone.getByText('立即处理').elements()).toHaveLength(0);
});
