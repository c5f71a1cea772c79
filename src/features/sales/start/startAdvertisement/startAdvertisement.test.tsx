import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { pressBack } from '#dev/testing';

// The advertisement makes way when its picture takes more than a second, as it may on a busy machine.
const image = 'data:image/gif;base64,R0lGODlhAQABAAAAACwAAAAAAQABAAA=';

async function onSomePage() {
  const run = await salesPhone();
  run.open('ViewPage404');
  await expect.element(run.phone.getByText('页面加载错误')).toBeVisible();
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
  const offer = (period: number) => {
    const advertisement = { is_on: 1, period, ad_img: image, ad_time: 2 };
    gateway.next({ path: 'advertise', answer: { ret: 1, data: advertisement } });
  };
  const countdown = phone.getByRole('button', { name: /^[12]$/ });
  await leaveFor(299);

  offer(3);
  await leaveFor(301);
  await expect.element(countdown).toBeDisabled();
  await expect.element(phone.getByText('页面加载错误')).toBeVisible();
  await expect.element(countdown).not.toBeInTheDocument();

  offer(3);
  await leaveFor(301);
  await vi.waitFor(() => expect(sent('advertise')).toHaveLength(2));
  offer(4);
  await leaveFor(301);
  await expect.element(countdown).toBeVisible();
  await expect.element(countdown).not.toBeInTheDocument();
  expect(sent('advertise')).toHaveLength(3);
  expect(hostSimulator.calls('showAdvertise')).toHaveLength(2);
});

test('it leads to its page, and is gone when the salesperson comes back', async () => {
  const { phone, gateway } = await onSomePage();
  const advertisement = {
    is_on: 1,
    period: 3,
    ad_img: image,
    ad_time: 600,
    click_url: 'V-IRE/PromiseDoc',
  };
  gateway.next({ path: 'advertise', answer: { ret: 1, data: advertisement } });
  await leaveFor(301);
  await expect.element(phone.getByText(/^\d{3}$/)).toBeVisible();
  await phone.getByLabelText('广告').click();
  await expect.element(phone.getByText('销售人员诚信承诺书')).toBeVisible();
  await pressBack();
  await expect.element(phone.getByText('页面加载错误')).toBeVisible();
  await expect.element(phone.getByLabelText('广告')).not.toBeInTheDocument();
});

test('it can be skipped', async () => {
  const { phone, gateway } = await onSomePage();
  const advertisement = { is_on: 1, period: 3, ad_img: image, ad_time: 600, can_skip: 1 };
  gateway.next({ path: 'advertise', answer: { ret: 1, data: advertisement } });
  await leaveFor(301);
  await phone.getByText(/跳过/).click();
  await expect.element(phone.getByText(/跳过/)).not.toBeInTheDocument();
  await expect.element(phone.getByText('页面加载错误')).toBeVisible();
});
