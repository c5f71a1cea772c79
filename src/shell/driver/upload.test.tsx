import { expect, test } from 'vitest';
import { driverOperations } from '#/apps/driver/features';
import { PortalHost } from '#/platform/ui/portal';
import { uploadHeaders } from '#dev/gateway/pictureStore';
import { mountGateway } from '#dev/gateway/testing';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { screen } from '#dev/testing';
import { installOperations } from './request/apiClient';
import { loginInfo } from './session';
import { upload } from './upload';

installOperations(() => driverOperations);

const PICTURE = 'data:image/png;base64,iVBORw0=';

test('each stored picture gives an address of its own', async () => {
  mountGateway();
  await loginInfo();
  const addresses = await Promise.all([upload(PICTURE, '300'), upload(PICTURE, '300')]);
  for (const address of addresses) {
    expect(decodeURIComponent(String(address))).toMatch(/\/merchant\/[0-9a-f]{32}$/);
  }
  expect(addresses[0]).not.toBe(addresses[1]);
});

test('a picture with an address is stored, whatever status its answer has', async () => {
  const gateway = mountGateway();
  await loginInfo();
  const furl = 'http://site/1.png';
  gateway.next({ path: '/upload', status: 500, answer: { data: { furl } } });
  expect(await upload(PICTURE)).toBe(furl);
});

const { path: rightPath } = driverOperations.getOssAuth;

test.each([
  ['a refusal', { path: '/upload', answer: { data: null } }],
  ['an answer without an address', { path: '/upload', answer: { data: {} } }],
  ['no JSON', { path: '/upload', answer: '<html>' }],
  ['no right to upload', { path: rightPath, status: 500 }],
])('after %s the picture can be stored once more, and nothing of the right is logged', async (_, plan) => {
  const before = hostSimulator.calls().length;
  const gateway = mountGateway();
  await loginInfo();
  const view = await screen(<PortalHost />);
  gateway.next(plan);
  const address = upload(PICTURE);
  await expect.element(view.getByText('上传失败，请稍候再试')).toBeVisible();
  expect(hostSimulator.state().loading).toBeNull();
  await view.getByText('重试').click();
  expect(await address).toMatch(/[0-9a-f]{32}$/);
  expect(JSON.stringify(hostSimulator.calls().slice(before))).not.toContain(uploadHeaders['Oss-Auth']);
});
