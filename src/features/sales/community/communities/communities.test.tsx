import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';

test('a community salesperson deletes a clue of the kind that he looks at, but none under review', async () => {
  const { phone, open, sent } = await salesPhone({ person: salespeople[3] });
  open('ViewCClientPage', {}, 'C-CRM-SALER');
  await expect.element(phone.getByText('当前社群数：20')).toBeVisible();
  await phone.getByRole('tab', { name: '线索' }).click();
  await expect.element(phone.getByText('审核中').first()).toBeVisible();
  await phone.getByRole('tab', { name: '团长线索' }).click();
  await expect.element(phone.getByText('李阿姨').first()).toBeVisible();
  (phone.getByLabelText('删除').first().element() as HTMLElement).click();
  await phone.getByText('确定').click();
  await expect.poll(() => sent('deleteClue')).toEqual([expect.objectContaining({ kp_id: 8100 })]);
  expect(sent('deleteClue')[0]).not.toHaveProperty('poi_id');
});
