/*
 * Checks the percentage of a stage on plain records, and the way from the venue page to a pack and
 * its request.
 */
import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { progressOf } from './records';

// In turn: a target with a unit behind its digits, value standing in for curValue, the cap at 100,
// and no target.
test.each([
  [{ curValue: 1500, targetValue: '3000元' }, 50],
  [{ value: '750', targetValue: 3000 }, 25],
  [{ value: 4000, targetValue: 3000 }, 100],
  [{ value: 100 }, 0],
])('how far a stage has come: %o', (stage, percent) => {
  expect(progressOf(stage)).toBe(percent);
});

test('the venue leads to the coupons in a pack', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewMainMeetingPlace', { companyId: 800100 });
  await phone.getByRole('button', { name: /新店开业券包/ }).click();
  await expect.element(phone.getByText('每个商户限购1份')).toBeVisible();
  expect(sent('getVipCouponDetail')).toMatchObject([{ company_id: 800100, activity_id: 610 }]);
});
