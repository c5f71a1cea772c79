import dayjs from 'dayjs';
import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { monthsAgo } from './days';

test('a day is stepped to or chosen, and every tab shows that day', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewCompanyActionHistory');
  await expect.element(phone.getByRole('button', { name: '后一天' })).toBeDisabled();
  await phone.getByText('前一天').click();
  const yesterday = dayjs().subtract(1, 'day');
  const dateKey = yesterday.format('YYYYMMDD');
  await vi.waitFor(() => {
    expect(sent('historyStatInfo').at(-1)).toMatchObject({ dateKey });
    expect(sent('fetchCompanyHistoryList').at(-1)).toMatchObject({ dateKey, status: 1 });
  });

  await phone.getByText('预计流转').click();
  await expect.element(phone.getByText('预计净增')).toBeVisible();
  expect(sent('getBdQuotaInfo').at(-1)).toMatchObject({ dateKey: yesterday.format('YYYY-MM-DD') });

  await phone.getByText(yesterday.format('YYYY-MM-DD')).click();
  await phone.getByText('今日').click();
  await phone.getByText('完成').click();
  await vi.waitFor(() =>
    expect(sent('getBdQuotaInfo').at(-1)).toMatchObject({ dateKey: dayjs().format('YYYY-MM-DD') }),
  );
});

test('a day that an earlier month lacks runs on into the next one', () => {
  expect(monthsAgo(6, new Date(2026, 7, 31))).toBe('2026-03-03');
  expect(monthsAgo(1, new Date(2026, 0, 15))).toBe('2025-12-15');
});
