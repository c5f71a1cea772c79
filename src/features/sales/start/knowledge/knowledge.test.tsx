/*
 * Runs the knowledge pages in a browser against the simulated sales app and checks both the
 * requests sent and the text shown.
 */
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { salesPhone } from '#dev/salesApp';

test('a salesperson narrows the documents of a category down, and finds others by a keyword', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewKnowledge');
  await phone.getByRole('button', { name: '制度' }).click();
  await phone.getByRole('tab', { name: '新人必读' }).click();
  // The click returns before its request is recorded, so this polls the latest search until both
  // category ids match.
  await expect
    .poll(() => sent('searchKnowledgeContent').at(-1))
    .toMatchObject({ category1: 2, category2: 1 });

  await phone.getByLabelText('搜索').click();
  await phone.getByPlaceholder('请输入查找的关键字').fill('客诉');
  await userEvent.keyboard('{Enter}');
  await expect.element(phone.getByText('处理时限（7）')).toBeVisible();
});
