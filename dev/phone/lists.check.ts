import { test } from 'vitest';
import { appPhone } from './appPhone';

const phone = appPhone();

test('a list with room left goes on by itself, also after another choice', async () => {
  await phone.openPage('V-IRE', 'TeamVisitStatistics');
  await phone.see('没有更多数据');
  await phone.press('电话拜访');
  await phone.see('没有更多数据');
  await phone.press('昨日');
  await phone.pass(1000);
  await phone.see('没有更多数据');
});
