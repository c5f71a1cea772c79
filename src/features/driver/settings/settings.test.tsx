import { expect, test } from 'vitest';
import { driverPhone } from '#dev/driverApp';

test('a driver who has moved has nothing more to send until he changes something', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewChangeCityPage');
  await phone.getByPlaceholder('请输入更换城市原因').fill('搬家');
  await phone.getByText('目的城市').click();
  await phone.getByText('成都市').click();
  const submit = phone.getByText('提交', { exact: true });
  await submit.click();
  await expect.element(phone.getByText('变更城市成功')).toBeVisible();
  await expect.element(submit).not.toBeInTheDocument();
  await phone.getByPlaceholder('请输入更换城市原因').fill('又搬家');
  await expect.element(submit).toBeVisible();
  expect(sent('changeCityService/submit')).toMatchObject([{ destCityName: '成都市' }]);
});

test('a request for another city is there again after the phone has ended the app, until it is sent', async () => {
  const { phone, open } = await driverPhone();
  const reasons = phone.getByPlaceholder('请输入更换城市原因');
  open('ViewChangeCityPage');
  await reasons.fill('搬家');

  // An ended app closes no page: the first one stays as it is.
  open('ViewChangeCityPage');
  await expect.poll(() => reasons.elements().length).toBe(2);
  await expect.element(reasons.last()).toHaveValue('搬家');
  await phone.getByText('目的城市').last().click();
  await phone.getByText('成都市').click();
  await phone.getByText('提交', { exact: true }).last().click();
  await expect.element(phone.getByText('变更城市成功')).toBeVisible();

  open('ViewChangeCityPage');
  await expect.poll(() => reasons.elements().length).toBe(3);
  await new Promise(resolve => setTimeout(resolve, 300));
  await expect.element(reasons.last()).toHaveValue('');
});
