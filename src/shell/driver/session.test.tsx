import { expect, onTestFinished, test } from 'vitest';
import { emit, RELOAD_INFO } from '#/platform/events';
import { getRecord, setRecord } from '#/platform/storage';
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
