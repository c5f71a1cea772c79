import { expect, onTestFinished, test, vi } from 'vitest';
import { emit, RELOAD_INFO } from '#/platform/events';
import { getRecord, setRecord } from '#/platform/storage';
import { driverPhone } from '#dev/driverApp';
import { drivers } from '#dev/samples/people';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { signIn } from '#dev/simulator/services/storage';
import { loginInfo, sessionInfo } from './session';

test('what is sent right after a new sign-in carries the new records', async () => {
  await loginInfo();
  for (const key of ['userInfo', 'deviceInfo']) {
    const stored = await getRecord<object>(key);
    onTestFinished(() => setRecord(key, stored));
    await setRecord(key, { ...stored, clientId: 'new', fingerPrintToken: 'new' });
  }
  emit('CRM_BIRDGE_EVENT', { name: RELOAD_INFO });
  expect(await loginInfo()).toMatchObject({ clientId: 'new' });
  expect(sessionInfo.deviceInfo).toMatchObject({ fingerPrintToken: 'new' });
});

test('a page that was refused shows what it should after the login', async () => {
  const { phone, gateway, open } = await driverPhone();
  gateway.next({ path: 'getPickUpTaskbillList', answer: { ret: 0, errorCode: 2001, message: '请重新登录' } });
  open('ViewPickUpTaskList');
  await phone.getByText(drivers[0].userName).click();
  await expect.element(phone.getByText('去取件').first()).toBeVisible();
});

test('a page that failed gets another try after the login', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const { phone, gateway, open } = await driverPhone();
  const taskList = [{ header: { taskName: { not: 'a text' } } }];
  gateway.next({ path: 'getPickUpTaskbillList', answer: { ret: 1, data: { taskList } } });
  open('ViewPickUpTaskList');
  await expect.element(phone.getByText('页面发生了错误，点击返回')).toBeVisible();
  signIn(drivers[0]);
  emit('CRM_BIRDGE_EVENT', { name: RELOAD_INFO });
  await expect.element(phone.getByText('去取件').first()).toBeVisible();
});

test('a list that could not be renewed once is renewed the next time the phone shows it', async () => {
  const { phone, gateway, open, sent } = await driverPhone();
  open('ViewPickUpTaskList');
  await expect.element(phone.getByText('去取件').first()).toBeVisible();
  const showAgain = () =>
    emit('NATIVE_CONTAINER_APPEAR', { rootTag: hostSimulator.state().containers.at(-1)?.id ?? 0 });
  gateway.next({ path: 'getPickUpTaskbillList', status: 502 });
  showAgain();
  await vi.waitFor(() => expect(hostSimulator.state().toast?.msg).toBe('网络错误, 请稍候再试'));
  const asked = sent('getPickUpTaskbillList').length;
  showAgain();
  await vi.waitFor(() => expect(sent('getPickUpTaskbillList')).toHaveLength(asked + 1));
});
