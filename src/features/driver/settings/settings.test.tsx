import { expect, test, vi } from 'vitest';
import { driverPhone } from '#dev/driverApp';

test('a driver who has moved isn’t moved on to the first city by another press, however late', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewChangeCityPage');
  await phone.getByPlaceholder('请输入更换城市原因').fill('搬家');
  await phone.getByText('目的城市').click();
  await phone.getByText('成都市').click();
  const submit = phone.getByText('提交', { exact: true });
  await submit.click();
  await expect.element(phone.getByText('变更城市成功')).toBeVisible();
  await vi.waitFor(async () => {
    await submit.click();
    await expect.element(phone.getByText('请检查填写信息')).toBeVisible();
  }, 4000);
  expect(sent('changeCityService/submit')).toMatchObject([{ destCityName: '成都市' }]);
});
