import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';

const image = '/gateway/images/goods/leaf.png';

async function onSomePage() {
  const run = await salesPhone();
  run.open('ViewSettings');
  await expect.element(run.phone.getByText('ViewSettings')).toBeVisible();
  return run;
}

/** Sends the app to the background and brings it back so many seconds later. */
async function leaveFor(seconds: number) {
  const back = hostSimulator.background(0.1);
  hostSimulator.store('APP_ENTER_BACKGROUND', String(Date.now() - seconds * 1000));
  await back;
}

test('an advertisement shows after a long time away, once in its period, and leaves by itself', async () => {
  const { phone, gateway, sent } = await onSomePage();
  const advertisement = { is_on: 1, period: 3, ad_img: image, ad_time: 2 };
  gateway.next({ path: 'advertise', answer: { ret: 1, data: advertisement } });
  await leaveFor(299);
  expect(sent('advertise')).toEqual([]);

  await leaveFor(301);
  await expect.element(phone.getByRole('button', { name: /^[12]$/ })).toBeDisabled();
  await expect.element(phone.getByText('ViewSettings')).toBeVisible();
  await expect.element(phone.getByRole('button', { name: /^[12]$/ })).not.toBeInTheDocument();

  gateway.next({ path: 'advertise', answer: { ret: 1, data: advertisement } });
  await leaveFor(301);
  await vi.waitFor(() => expect(sent('advertise')).toHaveLength(2));
  expect(hostSimulator.calls('showAdvertise')).toHaveLength(1);
});

test('it leads to its page, and is gone when the salesperson comes back', async () => {
  const { phone, gateway } = await onSomePage();
  const advertisement = {
    is_on: 1,
    period: 3,
    ad_img: image,
    ad_time: 600,
    click_url: 'V-IRE/ViewGoodRecommend',
  };
  gateway.next({ path: 'advertise', answer: { ret: 1, data: advertisement } });
  await leaveFor(301);
  await expect.element(phone.getByText('600')).toBeVisible();
  await phone.getByLabelText('广告').click();
  await expect.element(phone.getByText('ViewGoodRecommend')).toBeVisible();
  hostSimulator.back();
  await expect.element(phone.getByText('ViewSettings')).toBeVisible();
  await expect.element(phone.getByLabelText('广告')).not.toBeInTheDocument();
});

test('it can be skipped', async () => {
  const { phone } = await onSomePage();
  await leaveFor(301);
  await phone.getByText(/跳过/).click();
  await expect.element(phone.getByText(/跳过/)).not.toBeInTheDocument();
  await expect.element(phone.getByText('ViewSettings')).toBeVisible();
});
