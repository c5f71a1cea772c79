import { beforeEach, expect, test, vi } from 'vitest';
import { driverOperations } from '#/apps/driver/features';
import { emit, RELOAD_INFO } from '#/platform/events';
import { shared } from '#/platform/shared';
import { loading } from '#/shell/common/loading';
import { errorCatcher } from '#/shell/common/requestReports';
import { routeState } from '#/shell/common/routeState';
import config from '#config';
import { mountGateway } from '#dev/gateway/testing';
import { drivers } from '#dev/samples/people';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { signIn } from '#dev/simulator/services/storage';
import { apiClient, installOperations } from './apiClient';
import { aesDecryptV4, encryptV4 } from './token';

installOperations(() => driverOperations);

const newCalls = () => {
  const before = hostSimulator.calls().length;
  return () => hostSimulator.calls().slice(before);
};
let since: ReturnType<typeof newCalls>;
beforeEach(() => {
  since = newCalls();
  shared.showToast = false;
});
const named = (name: string) => since().filter(call => call.name === name);
const logged = () => named('log').map(({ args }) => String(args[0]));
const toasts = () => named('dialogs.toast').map(({ args }) => JSON.parse(args[0] as string).msg);

test('signs a plain operation and wraps a V4 one, both with the common fields under the caller’s', async () => {
  const gateway = mountGateway();
  const data = { tip: null, buttons: [null, { name: '出发' }], counts: [1, null, 3], taken: [null] };
  gateway.next({ path: 'startDistribute', answer: { ret: '1', data } });

  const { pickUpList } = await apiClient.getPickUpList({ sourceType: 1, deliveryTime: 0, cityId: 7 });
  const started = await apiClient.startDeliver({ taskbillNo: 'T1' });

  expect(pickUpList).toBeInstanceOf(Array);
  // What a service lacks is undefined, so that defaults apply, and no record of a list.
  expect(started).toEqual({
    tip: undefined,
    buttons: [{ name: '出发' }],
    counts: [1, undefined, 3],
    taken: [],
  });
  const [signed, wrapped] = gateway.log;
  expect(signed.headers).toMatchObject({ 'city-id': String(drivers[0].cityId) });
  expect(signed.plain).toMatchObject({ driverNo: drivers[0].userNo, cityId: 7, sourceType: 1 });
  expect(Object.keys(JSON.parse(wrapped.body))).toEqual(['body']);
  expect(wrapped.plain).toMatchObject({ driverNo: drivers[0].userNo, taskbillNo: 'T1' });
});

test.each([
  [2001, 'showLogin'],
  ['8001', 'openUpdate'],
])('error code %s calls the host’s %s and shows the message', async (errorCode, hostCall) => {
  const refusal = { ret: 0, errorCode, message: `refused ${errorCode}` };
  mountGateway().next({ path: driverOperations.getFilter.path, answer: refusal });

  await expect(apiClient.getFilter()).rejects.toEqual(refusal);

  expect(named(hostCall)).toHaveLength(1);
  await vi.waitFor(() => expect(toasts()).toEqual([refusal.message]));
});

test('a refusal that comes after a new sign-in asks for no other one', async () => {
  const refusal = { ret: 0, errorCode: 2001, message: 'expired' };
  const gateway = mountGateway();
  gateway.next({ path: driverOperations.getFilter.path, delay: 50, answer: refusal });
  const late = expect(apiClient.getFilter()).rejects.toEqual(refusal);
  await vi.waitFor(() => expect(gateway.log).toHaveLength(1));
  signIn(drivers[0]);
  emit('CRM_BIRDGE_EVENT', { name: RELOAD_INFO });
  await late;
  expect(named('showLogin')).toEqual([]);
  expect(toasts()).toEqual([]);
});

test.each([
  ['a failure status', { status: 500 }],
  ['a body that is no JSON', { answer: '<html>' }],
])('%s shows the network message and rejects', async (_, plan) => {
  mountGateway().next({ path: driverOperations.getFilter.path, ...plan });
  await expect(apiClient.getFilter()).rejects.toSatisfy(() => true);
  await vi.waitFor(() => expect(toasts()).toEqual(['网络错误, 请稍候再试']));
});

test('gives up when no answer comes, and says so once', async () => {
  mountGateway().next({ path: driverOperations.getFilter.path, delay: 10_000 });

  const failure = await apiClient.getFilter({}, { timeout: 20 }).catch(reason => reason);
  errorCatcher(failure);

  expect(failure.name).toBe('服务超时');
  expect(logged()).toEqual([expect.stringContaining('服务超时')]);
});

test('shows one loading indicator to whoever has to wait, until the last counted request has ended', async () => {
  const gateway = mountGateway();
  const answer = { ret: 1, data: 1 };
  gateway.next({ path: driverOperations.payMoney.path, delay: 400, answer });
  gateway.next({ path: driverOperations.getFilter.path, delay: 400, answer });
  gateway.next({ path: driverOperations.getOrderDetail.path, delay: 800, answer });

  await apiClient.payMoney({}, { showLoading: false });
  expect(named('dialogs.showLoading')).toHaveLength(0);
  await Promise.all([apiClient.getFilter(), apiClient.getOrderDetail()]);
  expect(named('dialogs.showLoading')).toHaveLength(1);
  expect(named('dialogs.hideLoading')).toHaveLength(1);
});

test('an answer that comes at once lets no loading indicator flash', () => {
  vi.useFakeTimers();
  loading.add();
  vi.advanceTimersByTime(200);
  loading.remove();
  vi.advanceTimersByTime(1000);
  expect(named('dialogs.showLoading')).toHaveLength(0);
});

test('logs each answer without any credential', async () => {
  const [driver] = drivers;
  const gateway = mountGateway();
  gateway.next({
    path: driverOperations.getOssAuth.path,
    answer: { ret: 1, data: { 'Oss-Auth': 'oss-secret' } },
  });
  gateway.next({ path: driverOperations.startDeliver.path, answer: { ret: 1, data: { income: 812 } } });
  await apiClient.getOssAuth({ executePointParam: JSON.stringify({ user: driver, kept: 'yes' }) });
  await apiClient.startDeliver({ taskbillNo: 'T1' });

  const [line, wrapped] = logged();
  expect(line).toMatch(/^netSuccess….*getOssAuthForApp…\{.*…\{"ret":1/);
  expect(line).toContain('kept');
  for (const secret of [driver.clientId, 'oss-secret', '"sign"']) expect(line).not.toContain(secret);
  expect(wrapped).toMatch(/startDistribute…\{\}…\{"ret":1\}$/);
});

test('reports a refusal to the host’s log without the credentials among the page’s parameters', () => {
  const [driver] = drivers;
  const route = {
    key: '1',
    routeName: 'ViewLateReason',
    params: { executePointParam: JSON.stringify(driver) },
  };
  routeState.routeInfo = { key: '', index: 0, isTransitioning: false, routes: [route] };
  errorCatcher({ ret: 0 });
  const [report] = logged();
  expect(report).toContain(driver.userNo);
  expect(report).not.toContain(driver.clientId);
});

test('opens wrapped answers and none that are damaged', () => {
  const wrapped = encryptV4('{"ret":1}');
  expect(aesDecryptV4(wrapped)).toEqual({ ret: 1 });
  const [cipherText, , time] = wrapped.body.split(',');
  const damaged = ['', 'abc', `${cipherText},${config.SALTS.length},${time}`, `!,1,${time}`];
  for (const body of damaged) expect(aesDecryptV4({ body }), body).toBe('');
});
