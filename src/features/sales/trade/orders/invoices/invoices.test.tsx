/*
 * Runs the invoice pages in a simulated salesperson's app and checks both what is on the screen
 * and which requests went out. Each test starts an app of its own and finds things by their
 * visible text.
 */
import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { pressBack } from '#dev/testing';

test('a salesperson sends an electronic invoice to its merchant, once for each press', async () => {
  const { phone, gateway, sent, open } = await salesPhone();
  open('InvoiceList', { companyId: 800100 });
  await phone.getByText('开具发票数').first().click();
  await phone.getByText('查看电子发票').first().click();
  const send = phone.getByText('发送电子发票到邮箱');
  // The slow answer keeps the first request under way while the second click of the double click
  // arrives.
  gateway.next({ path: 'sendMail', delay: 300 });
  await send.dblClick();
  await expect.element(phone.getByText('已发送到m800100@example.com')).toBeVisible();
  // The array must match in length too, so a second mail would fail the test.
  expect(sent('sendMail')).toMatchObject([
    { company_id: 800100, id: expect.any(Number), email: 'm800100@example.com' },
  ]);
});

test('the review of the invoice title is that of the merchant, whoever was looked at before', async () => {
  const { phone, sent, open } = await salesPhone();
  open('InvoiceList', { companyId: 800102 });
  await phone.getByText('审核未通过，点击查看').click();
  await expect.element(phone.getByText('税号与营业执照不一致')).toBeVisible();
  await pressBack();
  open('InvoiceList', { companyId: 800103 });
  await expect.element(phone.getByText('暂无发票信息')).toBeVisible();
  // The set folds repeated requests into one. The second merchant has no title, and his
  // applications must not be asked for.
  expect(new Set(sent('getInvoicePlanList').map(({ company_id }) => company_id))).toEqual(new Set([800102]));
});

test('the way back from an invoice leads to where the list was left', async () => {
  const { phone, answered, open } = await salesPhone();
  open('InvoiceList', { companyId: 800100 });
  const plans = phone.getByText('开具发票数');
  await expect.element(plans.first()).toBeVisible();
  // Scrolling to the last card brings the next page, so this is repeated until all 13 are there.
  await vi.waitFor(() => {
    plans.elements().at(-1)?.scrollIntoView();
    expect(plans.elements()).toHaveLength(13);
  });
  await plans.last().click();
  await expect.element(phone.getByText('查看电子发票').first()).toBeVisible();
  // Taken before going back, so that the answer to the request made on return isn't missed. The
  // list is checked after it.
  const title = answered('queryInvoiceAudit');
  await pressBack();
  await title;
  expect(plans.elements()).toHaveLength(13);
  await expect.element(plans.last()).toBeInViewport();
});
