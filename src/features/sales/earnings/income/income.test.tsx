/*
 * Drives the sales app as its user would: each test opens a page by name, presses texts or buttons
 * and checks what appears and which requests were sent. The requests are matched by the named
 * fields only, so others may come along. The third test puts answers of its own in place before it
 * opens the page.
 */
import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { pressBack } from '#dev/testing';

// The question about the rules comes up first and is cancelled. Two steps back, from the merchant
// and from the list, then lead to the tabs again.
test('the income centre leads to the points of new merchants, and to the figures of the others', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewProfit');
  await phone.getByText('取消').click();
  // The status is sent only after the question has been answered, hence the waiting.
  await vi.waitFor(() => expect(sent('setProfitDocumentStatus')).toMatchObject([{ status: 3 }]));

  await phone.getByText('拓新收益(元)').click();
  await phone.getByText(/^老张川菜馆（望京西路/).click();
  await expect.element(phone.getByText('每完成一项，得相应积分')).toBeVisible();
  expect(sent('getScoreCompanyList')[0]).toMatchObject({
    page_num: 1,
    page_size: 15,
    filter: [{ key: 'status', data: ['all'] }],
  });
  expect(sent('getProfitCompanyScoreDetail')).toMatchObject([{ company_id: 800100 }]);
  await pressBack();
  await expect.element(phone.getByText('每完成一项，得相应积分')).not.toBeInTheDocument();
  await pressBack();

  await phone.getByRole('tab', { name: '分析' }).click();
  await phone.getByText('未下单天数').first().click();
  await expect.element(phone.getByText('品类数据')).toBeVisible();
  await expect.element(phone.getByText('粮油')).toBeVisible();
  expect(sent('getCompanyAnalysisInfo')[0]).toMatchObject({ page_num: 1, page_size: 12, filter: [] });
  expect(sent('getProfitCompanyAnalysisDetail')).toMatchObject([{ company_id: '800100' }]);
});

// The link asks for page 3, yet the requests must go 1, 2, while the activity is passed on as it
// is.
test('bonuses come page by page, whatever the link that opened them says of pages', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewProfitActivityDetail', { activity: '5', page_num: '3', page_size: '20' });
  await expect.element(phone.getByText('老张川菜馆').first()).toBeVisible();
  // Scrolls to the last amount again and again until the second page is asked for. The list of
  // requests must match in length too, so a third one would fail.
  await vi.waitFor(() => {
    phone
      .getByText(/^\d+\.00$/)
      .elements()
      .at(-1)
      ?.scrollIntoView();
    expect(sent('getProfitActivityDetail')).toMatchObject([
      { activity: '5', page_num: 1, page_size: 20 },
      { activity: '5', page_num: 2, page_size: 20 },
    ]);
  });
});

// Tries the flag once as the number 0 and once as the text '1', since the service may send either.
test('the income of earlier months opens only for those who may see it', async () => {
  const { phone, gateway, open } = await salesPhone();
  const income = { date_interval: '12.01-12.22', is_show_history: 0 };
  // Has to stand before the page opens, as the answer is meant for the next request.
  gateway.next({ path: 'getProfitIncomeInfo', answer: { ret: 1, data: income } });
  open('ViewProfit');
  await expect.element(phone.getByText('12.01-12.22')).toBeVisible();
  expect(phone.getByRole('button', { name: '12.01-12.22' }).query()).toBeNull();
  await pressBack();

  gateway.next({
    path: 'getProfitIncomeInfo',
    answer: { ret: 1, data: { ...income, is_show_history: '1' } },
  });
  open('ViewProfit');
  await phone.getByRole('button', { name: '12.01-12.22' }).click();
  await expect.element(phone.getByText('历史收益')).toBeVisible();
});
