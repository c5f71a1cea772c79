/*
 * Runs the merchant pages on a simulated phone, where `sent` lists the requests made under a name
 * and `gateway.next` delays the next answer of a service. The tests cover answers that arrive out
 * of order, a question that can be cancelled, and the position check before a visit. In the tests
 * with a delay, the request that is to be slow must have left before the next step, or the delay
 * would fall on the wrong one.
 */
import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { mayVisit } from './shared/visitGate';

/**
 * Both addresses begin with the same district, so each pattern goes on to the street, which tells
 * the two pages apart.
 */
const first = { id: '800100', address: /^北京市朝阳区望京西路0号/ };
const second = { id: '800102', address: /^北京市朝阳区中关村南大街26号/ };

test('two merchants opened one above the other keep their own record, and buttons act on the one that shows', async () => {
  const { phone, gateway, open, sent } = await salesPhone();
  // What is told of the first merchant comes only after the second one has been opened.
  gateway.next({ path: 'storeInfo', delay: 2500 });
  open('ViewNewStoreDetail', { companyId: first.id });
  // The first page has to have asked before the second one opens, so that the delay falls on its
  // request.
  await vi.waitFor(() => expect(sent('storeInfo')).toHaveLength(1));
  open('ViewNewStoreDetail', { companyId: second.id });
  await expect.element(phone.getByText(second.address)).toBeVisible();
  // The late answer has now reached the first page, which stays mounted beneath the second one.
  await expect.element(phone.getByText(first.address)).toBeInTheDocument();
  // Checked again, because the late answer must not have changed the page on top.
  await expect.element(phone.getByText(second.address)).toBeVisible();
  hostSimulator.back();
  await expect.element(phone.getByText(second.address)).not.toBeInTheDocument();
  await expect.element(phone.getByText(first.address)).toBeVisible();
  await phone.getByRole('tab', { name: '新品' }).click();
  // Only the latest request counts, so earlier ones from either page don't matter.
  await vi.waitFor(() =>
    expect(sent('getRecommondTop3Item').at(-1)).toMatchObject({
      company_id: first.id,
      top_category_name_en: 'new',
    }),
  );
});

test('a salesperson takes on what the merchant needs of a category, once he has confirmed it', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewNewStoreDetail', { companyId: first.id });
  const free = phone.getByRole('button', { name: '捡取' });
  await free.first().click();
  await phone.getByText('取消').click();
  await free.first().click();
  await phone.getByText('确定').click();
  await expect.poll(() => phone.getByText('我负责的').elements()).toHaveLength(2);
  // The list must hold exactly one request, which also proves that the cancelled attempt sent
  // none.
  expect(sent('claimCategory')).toEqual([expect.objectContaining({ need_id: 2, company_id: first.id })]);
});

test('what was bought in a month stays when the answer for a day comes late', async () => {
  const { phone, gateway, open, sent } = await salesPhone();
  gateway.next({ path: 'getOrderCategory', delay: 1500 });
  open('ViewNewStoreDetail', { companyId: first.id });
  // The slow request for the day has to be out before the tab changes to the month.
  await vi.waitFor(() => expect(sent('getOrderCategory')).toHaveLength(1));
  await phone.getByRole('tab', { name: '月' }).click();
  await expect.element(phone.getByText('￥3,600.00').first()).toBeInTheDocument();
  // This outlasts the delay of the day's answer, so an overwritten month would show in the next
  // check.
  await new Promise(resolve => setTimeout(resolve, 1500));
  await expect.element(phone.getByText('￥3,600.00').first()).toBeInTheDocument();
});

test('no visit begins on a phone that fakes positions', async () => {
  const { phone, open } = await salesPhone();
  open('ViewNewCategory', { companyId: first.id });
  await expect.element(phone.getByText('品类新开')).toBeVisible();
  hostSimulator.set('fakeLocationApp', '位置模拟器');
  // Not awaited yet: the promise settles only after the dialog is confirmed below, so waiting here
  // would hang the test.
  const answer = mayVisit();
  await expect.element(phone.getByText(/虚拟定位软件"位置模拟器"/)).toBeVisible();
  await phone.getByText('确定').click();
  expect(await answer).toBe(false);
  hostSimulator.set('fakeLocationApp', '');
  expect(await mayVisit()).toBe(true);
});
