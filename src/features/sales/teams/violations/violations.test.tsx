/*
 * Walks as a manager from his own records to the team, filters by level and opens one salesperson,
 * checking both what is shown and what was sent.
 */
import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';

test('a manager finds out what a salesperson of his team was punished for', async () => {
  const { phone, open, sent } = await salesPhone({ person: salespeople[1] });
  open('ViewManagerViolationRecords');
  await expect.element(phone.getByText(/三次口头警告/)).toBeVisible();
  await phone.getByText('团队违规').click();
  await expect.element(phone.getByText('赵敏')).toBeVisible();

  await phone.getByText('等级', { exact: true }).click();
  // `last()` takes the final match, as the same words can stand elsewhere on the page.
  await phone.getByText('记过', { exact: true }).last().click();
  await phone.getByText('口头警告', { exact: true }).last().click();
  await phone.getByText('确认筛选').click();
  await expect.element(phone.getByText('记过/口头警告')).toBeVisible();
  // The levels are sent in the order they were tapped, 3 before 1, from page 1.
  await vi.waitFor(() =>
    expect(sent('getPunishSaleList').at(-1)).toMatchObject({ punish_level: [3, 1], curr_page: 1 }),
  );

  await phone.getByText('赵敏').click();
  await expect.element(phone.getByText(/^原因：/).first()).toBeVisible();
  // The filter chosen for the team also applies to the salesperson's records.
  expect(sent('getRecordItems').at(-1)).toMatchObject({ search_position_id: 7101, punish_level: [3, 1] });
});
