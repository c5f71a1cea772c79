import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { salesPhone } from '#dev/salesApp';

test('a call to a customer becomes a visit, also when it is written down while it rings', async () => {
  const { open, sent } = await salesPhone();
  open('ViewCTDetail', { kp_id: 7301, position_id: 6100 });
  await page.getByText('139****3001').click();
  await page.getByText('呼叫').click();
  await page.getByText('挂断').click();
  await page.getByText('未接通').click();
  await expect.poll(() => sent('saveKPTelVisitRecord')).toHaveLength(1);
  const [call] = sent('saveKPTelVisitRecord');
  expect(call).toMatchObject({ kp_id: 7301, status: 0 });
  expect(call.duration).toBeGreaterThan(0);
  expect(call.duration).toBeLessThan(600);
});
