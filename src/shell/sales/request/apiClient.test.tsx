import { expect, test, vi } from 'vitest';
import { router } from '#/platform/router';
import { shared } from '#/platform/shared';
import { Answer } from '#/shell/common/Answer';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { nativeBridge } from '../nativeBridge';
import { isLogin } from '../session';
import { syncConfig } from '../userConfig';
import { apiClient } from './apiClient';
import { updateMockBdIdIfNeeded } from './mockIds';

const ask = (options = {}) => apiClient.getUserConfig({ field: 1, positionId: undefined }, options);
const dialogText = () => hostSimulator.state().dialogs.at(-1)?.msgDict?.msg;

async function signedIn(options?: Parameters<typeof salesPhone>[0]) {
  const run = await salesPhone(options);
  await isLogin();
  return run;
}

test('every request tells who sends it; one with a salt is signed', async () => {
  const { sent } = await signedIn();
  await ask();
  await syncConfig();
  const [plain, signed] = sent('getUserConfig');
  expect(plain).toMatchObject({
    field: 1,
    sales_id: 60101,
    bd_id: 60101,
    positionId: 7101,
    app_name: 'new_crm',
  });
  expect(plain).not.toHaveProperty('sign');
  expect(signed.sign).toMatch(new RegExp(`^[0-9a-f]{32},${signed.salt_index},\\d{13}$`));
});

test.each([
  [
    'a refusal',
    { ret: 0, error: { code: 7, msg: '门店已停业' } },
    '门店已停业',
    { code: 7, msg: '门店已停业' },
  ],
  ['a refusal without words', { ret: '0' }, '数据错误，请稍候再试', {}],
  ['an answer without data', { ret: 1, data: null }, '服务错误，请稍候再试', '服务端未返回正常数据'],
  ['no envelope', '<html>', '服务错误，请稍候再试', '服务端未返回正常数据'],
])('%s is shown once and rejects the call', async (_, answer, text, failure) => {
  const { gateway } = await signedIn();
  gateway.next({ path: 'getUserConfig', answer });
  await expect(ask()).rejects.toEqual(typeof failure === 'string' ? failure : { ...failure, logged: true });
  expect(dialogText()).toBe(text);
  expect(shared.showLoading).toBe(false);
});

test('who comes back to what was refused isn’t told why again, but who asks for it is', async () => {
  const { gateway } = await signedIn();
  gateway.next({ path: 'getUserConfig', answer: { ret: 0, error: { msg: '商户不存在' } }, times: 3 });
  const answer = new Answer(() => ask());
  await answer.refresh();
  await vi.waitFor(() => expect(dialogText()).toBe('商户不存在'));
  hostSimulator.answerDialog('confirm');
  await vi.waitFor(() => expect(shared.showAlert).toBe(false));
  answer.renew();
  await answer.ended;
  expect(hostSimulator.state().dialogs).toEqual([]);
  await answer.refresh();
  await vi.waitFor(() => expect(dialogText()).toBe('商户不存在'));
});

test('codes that the caller shows himself raise no alert', async () => {
  const { gateway } = await signedIn();
  gateway.next({ path: 'getUserConfig', answer: { ret: 0, error: { code: '2001', msg: '已锁定' } } });
  await expect(ask({ ignoreErrorCode: [2001] })).rejects.toMatchObject({ code: '2001' });
  expect(hostSimulator.state().dialogs).toEqual([]);
});

test('a lost session signs out and leaves the login', async () => {
  const { gateway, open, phone } = await signedIn();
  open('Tools');
  await expect.element(phone.getByText('工具箱')).toBeVisible();
  gateway.next({ path: 'getUserConfig', answer: { ret: 0, error: { code: 1024, msg: '登录失效' } } });
  await expect(ask()).rejects.toMatchObject({ msg: '登录失效' });
  await expect.element(phone.getByText('欢迎使用FenmarlCRM')).toBeVisible();
  expect(await isLogin()).toBe(false);
});

test('a manager asks in the name of the salesperson whose page is on top', async () => {
  const { sent } = await signedIn({ person: salespeople[1] });
  const leaveFirst = updateMockBdIdIfNeeded(1, 11);
  const leaveSecond = updateMockBdIdIfNeeded(2, 22);
  await ask();
  leaveSecond();
  await ask();
  leaveFirst();
  await ask();
  expect(sent('getUserConfig').map(({ mock_bd_id }) => mock_bd_id)).toEqual([2, 1, undefined]);
});

test('what is opened above a salesperson’s page is the manager’s own business', async () => {
  const { sent, open, phone } = await signedIn({ person: salespeople[1] });
  open('ViewGoodFeedBack', { companyId: 800100, skuId: 3000 });
  await expect.element(phone.getByText('购买渠道')).toBeVisible();
  const leave = updateMockBdIdIfNeeded(1, 11);
  nativeBridge.jumpToModule('V-IRE', 'ViewSettings');
  await expect.element(phone.getByText('问题反馈')).toBeVisible();
  await ask();
  router.back();
  await ask();
  leave();
  const asked = sent('getUserConfig').filter(({ field }) => field === 1);
  expect(asked.map(({ mock_bd_id }) => mock_bd_id)).toEqual([undefined, 1]);
});

test('requests that want a face wait for it together', async () => {
  const { gateway, sent } = await signedIn();
  const refusal = { ret: 0, error: { code: 1026, msg: '请进行人脸识别' } };
  gateway.next({ path: 'getUserConfig', answer: refusal, times: 3 });
  const calls = [ask(), ask(), ask()];
  const [dialog] = await vi.waitFor(() => {
    const { dialogs } = hostSimulator.state();
    expect(dialogs).toHaveLength(1);
    expect(sent('getUserConfig')).toHaveLength(3);
    return dialogs;
  });
  dialog.answer('success');
  for (const answer of await Promise.all(calls)) expect(answer).toHaveProperty('manage_model');
  const photos = sent('getUserConfig').filter(body => body.crm_face_photo);
  expect(photos).toHaveLength(1);
});

test('whoever is refused several times is asked once to try again, and whatever is refused meanwhile waits', async () => {
  const { phone, gateway, sent, answered } = await signedIn();
  const refuse = (code: number, msg: string) =>
    gateway.next({ path: 'getUserConfig', answer: { ret: 0, error: { code, msg, remain_times: 2 } } });
  refuse(1010, '光线太暗');
  refuse(1011, '请正对镜头');
  const calls = [ask(), ask()];
  await expect.element(phone.getByText(/，您还有2次机会$/)).toBeVisible();
  hostSimulator.answerDialog('confirm');
  await expect.element(phone.getByText('识别成功')).toBeVisible();
  refuse(1026, '请进行人脸识别');
  calls.push(ask());
  await vi.waitFor(() => expect(sent('getUserConfig')).toHaveLength(3));
  await answered('getUserConfig');
  expect(hostSimulator.state().dialogs).toHaveLength(1);
  hostSimulator.answerDialog('success');
  for (const answer of await Promise.all(calls)) expect(answer).toHaveProperty('manage_model');
  expect(hostSimulator.state().dialogs).toEqual([]);
});
