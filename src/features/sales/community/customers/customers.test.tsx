import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { salesPhone } from '#dev/salesApp';

test('a call to a customer becomes a visit, also when it is written down while it rings', async () => {
  const { open, sent } = await salesPhone();
  open('ViewCTDetail', { kp_id: 7301, position_id: 6100 });
  for (const tab of ['电话拜访', '见面拜访']) await page.getByText(tab).first().click();
  await page.getByText('139****3001').click();
  await page.getByText('呼叫').click();
  await page.getByText('挂断').click();
  await page.getByText('未接通').click();
  await expect.poll(() => sent('saveKPTelVisitRecord')).toHaveLength(1);
  const [call] = sent('saveKPTelVisitRecord');
  expect(call).toMatchObject({ kp_id: 7301, status: 0 });
  expect(call.duration).toBeGreaterThan(0);
  expect(call.duration).toBeLessThan(600);
  await page.getByText('电话拜访').click();
  await expect.element(page.getByText('电话未接通,无拜访内容')).toBeVisible();
});
