import { expect, test, vi } from 'vitest';
import { driverPhone } from '#dev/driverApp';

test('a road master lets a driver in, and stops one when he means it', async () => {
  const { phone, gateway, sent, open } = await driverPhone();
  open('ViewRoadMasterManager');
  await phone.getByText('司机管理').click();
  const approve = phone.getByText('审核通过');
  await expect.element(approve).toBeVisible();

  gateway.next({ path: 'updateStatusDriverOfRoadMaster', answer: { ret: 0, message: '资料不全' } });
  await approve.click();
  await expect.element(phone.getByText('资料不全')).toBeVisible();
  await approve.click();
  await expect.element(approve).not.toBeInTheDocument();
  const change = { userOrgId: 7000, spMapId: 9000, status: 1 };
  expect(sent('updateStatusDriverOfRoadMaster')).toMatchObject([change, change]);

  await phone.getByText('禁用Ta').first().click();
  await expect.element(phone.getByText(/^确定禁用.+？$/)).toBeVisible();
  await phone.getByText('取消', { exact: true }).click();
  await phone.getByText('解除绑定').first().click();
  expect(sent('updateStatusDriverOfRoadMaster')).toHaveLength(2);
  await phone.getByText('确定', { exact: true }).click();
  await vi.waitFor(() => expect(sent('updateStatusDriverOfRoadMaster')[2]).toMatchObject({ status: 3 }));

  await phone.getByLabelText('邀请新司机').click();
  await expect.element(phone.getByText('扫一扫上面的二维码图案邀请成为司机')).toBeVisible();
});

test('the road master follows the deliveries in his district', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewDelivery');
  await phone.getByText('张建军').click();
  await expect.element(phone.getByText('未完成(2)')).toBeVisible();
  expect(sent('getDriverTaskbillInfo')).toMatchObject([{ stationRegionId: 301 }]);
});
