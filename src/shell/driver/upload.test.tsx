import { expect, test, vi } from 'vitest';
import { driverOperations } from '#/apps/driver/features';
import { shared } from '#/platform/shared';
import { askDriverService, mountGateway } from '#dev/gateway/testing';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { loginInfo } from './session';
import { upload } from './upload';

const PICTURE = 'data:image/png;base64,iVBORw0=';

test('each stored picture gives an address of its own', async () => {
  mountGateway();
  await loginInfo();
  const { data: right } = await askDriverService(driverOperations.getOssAuth.path, { code: '300' });
  const addresses = await Promise.all([upload(PICTURE, right), upload(PICTURE, right)]);
  for (const address of addresses) {
    expect(decodeURIComponent(String(address))).toMatch(new RegExp(`/${right.prefix}[0-9a-f]{32}$`));
  }
  expect(addresses[0]).not.toBe(addresses[1]);
});

test.each([
  ['a refusal', { answer: { data: null } }],
  ['an answer without an address', { answer: { data: {} } }],
  ['a failure status', { status: 500, answer: { data: { furl: 'http://site/1.png' } } }],
  ['no JSON', { answer: '<html>' }],
])('%s is no success: the driver is told so, and nothing of the right is logged', async (_, plan) => {
  const before = hostSimulator.calls().length;
  shared.showToast = false;
  const gateway = mountGateway();
  const { data: right } = await askDriverService(driverOperations.getOssAuth.path);
  gateway.next({ path: '/upload', ...plan });
  expect(await upload(PICTURE, right)).toBeUndefined();
  await vi.waitFor(() => expect(hostSimulator.state().toast?.msg).toBe('上传失败，请稍候再试'));
  expect(hostSimulator.state().loading).toBeNull();
  const logged = hostSimulator
    .calls()
    .slice(before)
    .filter(({ name }) => name === 'log');
  expect(logged).toHaveLength(1);
  expect(JSON.stringify(logged)).not.toContain(right['Oss-Auth']);
});
