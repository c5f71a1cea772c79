import dayjs from 'dayjs';
import { expect, onTestFinished, test, vi } from 'vitest';
import type { Locator } from 'vitest/browser';
import { driverPhone } from '#dev/driverApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { drag, pressBack } from '#dev/testing';

test('a pick-up goes from the merchant over the truck to the warehouse', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewPickUpList');
  const merchant = phone.getByText(/金鼎轩/);
  await expect.element(merchant).toBeVisible();
  expect(sent('getNewCustomerPickUps')).toHaveLength(1);

  await phone.getByLabelText('实取').nth(3).fill('2');
  await phone.getByText('确认取件').nth(2).click();
  await expect.element(phone.getByText('是否确认取件？')).toBeVisible();
  await phone.getByText('确定').click();

  await expect.element(phone.getByText('取件成功')).toBeVisible();
  await expect.element(merchant).not.toBeInTheDocument();
  const [{ taskbillNo, pickUps }] = sent('confirmPickUp');
  expect(taskbillNo).toMatch(/^RW/);
  expect(pickUps[0].pickUpDetails[0].returnNum).toBe('2');

  await phone.getByText('返仓交货').click();
  const taken = phone.getByText('2斤', { exact: true });
  await expect.element(taken).toBeVisible();
  expect(sent('getNewCustomerPickUps').at(-1)).toMatchObject({ sourceType: 2, lng: expect.any(Number) });
  await phone.getByText('交货', { exact: true }).first().click();
  await expect.element(taken).not.toBeInTheDocument();
  expect(sent('driverDelivery')).toMatchObject([{ warehouseId: 1001, location: 'A-03' }]);

  // The next goods he hands in elsewhere.
  await phone.getByText('取件任务').click();
  hostSimulator.setPosition({ longitude: 116.5, latitude: 39.95 });
  await phone.getByText('返仓交货').click();
  await vi.waitFor(() => expect(sent('getNewCustomerPickUps').at(-1)).toMatchObject({ lng: 116.5 }));
});

const quantitiesOf = (value: string, phone: Locator) =>
  phone
    .getByLabelText('实取')
    .elements()
    .filter(field => (field as HTMLInputElement).value === value);

test('a typed quantity outlives a look at the details and at the other tab, and the end of the app', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewPickUpList');
  const quantity = phone.getByLabelText('实取').first();
  const lookAtDetails = async () => {
    const asked = sent('getNewCustomerPickUps').length;
    await phone.getByText('老张川菜馆').first().click();
    await expect.element(phone.getByText('取件单号:')).toBeVisible();
    await pressBack();
    await vi.waitFor(() => expect(sent('getNewCustomerPickUps')).toHaveLength(asked + 1));
    await expect.element(phone.getByText('取件单号:')).not.toBeInTheDocument();
    await expect.element(quantity).toHaveValue('0');
  };
  await quantity.fill('0');
  await lookAtDetails();

  // The other tab waits for the position, and gets its answer when the driver has gone back.
  hostSimulator.set('positionDelay', 1);
  await phone.getByText('返仓交货').click();
  await expect.element(quantity).not.toBeInTheDocument();
  await phone.getByText('取件任务').click();
  await expect.element(quantity).toHaveValue('0');
  await vi.waitFor(() => expect(sent('getNewCustomerPickUps')).toHaveLength(4));
  await lookAtDetails();

  // An ended app closes no page: the first one stays as it is.
  open('ViewPickUpList');
  await expect.poll(() => quantitiesOf('0', phone)).toHaveLength(2);
  await pressBack();
  await expect.element(phone.getByText('离开后目前填写的内容将不被保留')).toBeVisible();
});

test('what is typed into one card is also there after the end of the app when another one was confirmed', async () => {
  const { phone, open } = await driverPhone();
  open('ViewPickUpList');
  const quantity = phone.getByLabelText('实取').nth(3);
  await quantity.fill('2.5');
  const field = quantity.element();
  await phone.getByText('确认取件').first().click();
  await phone.getByText('确定').click();
  await expect.element(phone.getByText('老张川菜馆')).not.toBeInTheDocument();
  // Whoever is still typing goes on with the same merchant.
  expect(quantitiesOf('2.5', phone)).toEqual([field]);

  // An ended app closes no page: the first one stays as it is.
  open('ViewPickUpList');
  await expect.poll(() => quantitiesOf('2.5', phone)).toHaveLength(2);
});

test('the list loads again when the driver comes back from a page of the host', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewPickUpList');
  await expect.element(phone.getByText('确认取件').first()).toBeVisible();
  await phone.getByLabelText('转交任务').click();
  await expect.element(phone.getByText('原生页面')).toBeVisible();
  await pressBack();
  await vi.waitFor(() => expect(sent('getNewCustomerPickUps')).toHaveLength(2));
});

test('who works through midnight keeps his list, and sees the new day in the morning', async () => {
  const evening = dayjs('2026-03-31 23:50');
  vi.useFakeTimers({ toFake: ['Date'], now: evening.toDate() });
  onTestFinished(() => void vi.useRealTimers());
  const { phone, sent, open } = await driverPhone();
  open('ViewPickUpList');
  await expect.element(phone.getByText('确认取件').first()).toBeVisible();
  const days = () => sent('getNewCustomerPickUps').map(({ deliveryTime }) => dayjs.unix(deliveryTime).date());
  const seen = [31];
  for (const [hours, day] of [
    [0.5, 31],
    [8, 1],
  ]) {
    vi.setSystemTime(evening.add(hours, 'hour').toDate());
    await phone.getByLabelText('转交任务').click();
    await expect.element(phone.getByText('原生页面')).toBeVisible();
    await pressBack();
    seen.push(day);
    await expect.poll(days).toEqual(seen);
  }
});

test('a refused confirmation leaves the card; presses while it runs send nothing more', async () => {
  const { phone, gateway, sent, open } = await driverPhone();
  open('ViewPickUpList');
  const button = phone.getByText('确认取件').first();
  await expect.element(button).toBeVisible();
  gateway.next({ path: 'confirmPickUp', delay: 300, answer: { ret: 0, message: '已被他人取走' } });

  await button.click();
  const yes = phone.getByText('确定').element() as HTMLElement;
  for (const pressed of [yes, yes, button.element() as HTMLElement]) pressed.click();

  await expect.element(phone.getByText('已被他人取走')).toBeVisible();
  await expect.element(button).toBeVisible();
  expect(sent('confirmPickUp')).toHaveLength(1);
});

test('a confirmation whose answer gets lost shows as done, and is neither sent again nor taken for input', async () => {
  const { phone, gateway, sent, open } = await driverPhone();
  open('ViewPickUpList');
  const merchant = phone.getByText(/金鼎轩/);
  await expect.element(merchant).toBeVisible();
  await phone.getByLabelText('实取').nth(3).fill('2');
  gateway.next({ path: 'confirmPickUp', lost: true });
  await phone.getByText('确认取件').nth(2).click();
  await phone.getByText('确定').click();

  await expect.element(phone.getByText('网络不稳定，可能已提交成功，请先查看记录')).toBeVisible();
  await expect.element(merchant).not.toBeInTheDocument();
  expect(sent('confirmPickUp')).toHaveLength(1);
  hostSimulator.answerDialog('');
  await pressBack();
  await expect.element(phone.getByText('取件任务')).not.toBeInTheDocument();
});

test.each([
  ['ViewPickUpTaskList', 'getPickUpTaskbillList', '去取件'],
  ['ViewPickUpDetails', 'getPickUpDetailForNew', '取件单号:'],
])('%s comes back when it is pulled down after a failure', async (page, path, text) => {
  const { phone, gateway, open } = await driverPhone();
  gateway.next({ path, status: 502 });
  open(page, { pickUpNo: `QJ${dayjs().format('YYYYMMDD')}01` });
  await expect.element(phone.getByText('网络错误, 请稍候再试')).toBeVisible();
  const failed = phone.getByText('加载失败，请检查网络后重试');
  await drag(failed, { y: 300 }, 'finger');
  await expect.element(phone.getByText(text)).toBeVisible();
});

test.each([
  [1, 'success'],
  ['1', 'failure'],
])('a parcel that is answered with success %o vibrates %s', async (success, vibration) => {
  const { phone, gateway, sent, open } = await driverPhone();
  open('ViewPickUpScan');
  gateway.next({ path: 'pickupDriverScan', answer: { ret: 1, data: { success } } });
  await expect.element(phone.getByText('对准条码')).toBeVisible();
  const before = hostSimulator.calls('vibrate').length;
  for (const code of ['RO-1', 'RO-2']) hostSimulator.scan(code);
  await vi.waitFor(() =>
    expect(hostSimulator.calls('vibrate').slice(before)).toMatchObject([{ args: [vibration] }]),
  );
  expect(sent('pickupDriverScan')).toMatchObject([{ roIdStr: 'RO-1' }]);
});

test('a parcel whose answer got lost is only asked about once it has been taken away from the camera', async () => {
  const { phone, gateway, sent, open } = await driverPhone();
  open('ViewPickUpScan');
  const question = phone.getByText(/^上次提交可能已成功/);
  gateway.next({ path: 'pickupDriverScan', lost: true });
  await expect.element(phone.getByText('对准条码')).toBeVisible();
  const camera = setInterval(() => hostSimulator.scan('RO-3'), 100);
  onTestFinished(() => clearInterval(camera));
  await vi.waitFor(() => expect(hostSimulator.state().dialogs).toHaveLength(1));
  hostSimulator.answerDialog('');
  // The camera tells of a parcel every two seconds.
  await new Promise(resolve => setTimeout(resolve, 2500));
  expect(question.query()).toBeNull();
  clearInterval(camera);
  await new Promise(resolve => setTimeout(resolve, 3000));
  hostSimulator.scan('RO-3');
  await expect.element(question).toBeVisible();
  expect(sent('pickupDriverScan')).toHaveLength(1);
});
