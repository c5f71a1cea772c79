import dayjs from 'dayjs';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { pressBack } from '#dev/testing';
import { formatAmountText } from '../../blocks/trends/RatioCardList';
import { trendChart } from '../../blocks/trends/trendChart';

const yesterday = dayjs().subtract(1, 'day');
const subject = { mock_position_id: 7101, org_id: '', is_org: 0 };

async function compass() {
  const run = await salesPhone({ person: salespeople[1] });
  run.open('ViewCompass', { ...subject, name: '赵敏' });
  await expect.element(run.phone.getByText('销售额趋势')).toBeVisible();
  return run;
}

test('another day changes the categories, once its figures are there', async () => {
  const { phone, gateway, sent } = await compass();
  const chooseYesterday = async () => {
    await phone.getByText('今天').click();
    const sameDays = phone.getByText(String(yesterday.date()), { exact: true });
    await expect.element(sameDays.last()).toBeInTheDocument();
    // This month may have the day as well, still to come.
    const past = sameDays.elements().filter(day => !day.closest('[aria-disabled="true"]'));
    await page.elementLocator(past.at(-1) as Element).click();
  };
  const amounts = () =>
    phone
      .getByText(/^\d+,[\d.]+$/)
      .elements()
      .map(({ textContent }) => textContent);
  await phone.getByRole('tab', { name: '品类' }).click();
  await expect.element(phone.getByText('蔬菜').first()).toBeVisible();
  const before = amounts();

  await chooseYesterday();
  await phone.getByText('关闭').click();
  gateway.next({ path: 'getCategoryDistribution', answer: { ret: 0, error: { code: 7, msg: '服务繁忙' } } });
  await chooseYesterday();
  await phone.getByText('确定').click();
  await expect.element(phone.getByText('服务繁忙')).toBeVisible();
  hostSimulator.answerDialog('');
  await expect.element(phone.getByText('今天')).toBeVisible();
  expect(amounts()).toEqual(before);

  await chooseYesterday();
  await phone.getByText('确定').click();
  await expect.element(phone.getByText('今天')).not.toBeInTheDocument();
  expect(amounts()).not.toEqual(before);
  const day = yesterday.format('YYYYMMDD');
  expect(sent('getCategoryDistribution').at(-1)).toMatchObject({ ...subject, startDate: day, endDate: day });
});

test('the chart of merchants opens on the turned phone, which stands upright for all other pages', async () => {
  const { phone, open, sent } = await compass();
  await phone.getByRole('tab', { name: '商户数' }).click();
  await phone.getByText('核心商户').click();
  await phone.getByRole('button', { name: '私海商户数趋势' }).click();
  await expect.element(phone.getByText('核心商户数趋势分布')).toBeVisible();
  expect(hostSimulator.state().landscape).toBe(true);
  await phone.getByText('周对比').click();
  await vi.waitFor(() => expect(sent('getCompanyTrend').at(-1)).toMatchObject({ ...subject, is_week: 1 }));
  open('ViewSettings');
  await vi.waitFor(() => expect(hostSimulator.state().landscape).toBe(false));
  await pressBack();
  await vi.waitFor(() => expect(hostSimulator.state().landscape).toBe(true));
  await pressBack();
  await vi.waitFor(() => expect(hostSimulator.state().landscape).toBe(false));
});

test.each([
  [1234567, '1,234,567'],
  ['12.345', '12.34'],
  [0.5, '0.50'],
  [-2500, '(2,500)'],
  [0, '0'],
  ['abc', '0.00'],
  [undefined, '0.00'],
])('the amount %s reads %s', (amount, text) => {
  expect(formatAmountText(amount)).toBe(text);
});

test.each([
  [42.1, 100, '金额(元)'],
  [99.5, 200, '金额(元)'],
  [1000, 2000, '金额(元)'],
  [99_999.6, 200_000, '金额(万元)'],
])('above %s the axis ends at %s', (value, max, name) => {
  const line = { name: '金额', values: [value], color: '#FF5615', axis: '金额', unit: '元' };
  expect(trendChart(['12/1'], [line]).yAxis?.[0]).toMatchObject({ min: 0, max, interval: max / 5, name });
});
