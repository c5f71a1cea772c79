import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';

test('a district manager finds his to-dos and tools, and how much is new', async () => {
  const { phone, gateway, open } = await salesPhone({ person: salespeople[2] });
  const todo = { title: '售后任务', time: dayjs().startOf('day').unix(), click_url: 'V-IRE/ViewTeam' };
  const answer = (data: object) => ({ answer: { ret: 1, data } });
  gateway.next({ path: 'TodoList', ...answer({ task: [todo] }) });
  gateway.next({ path: 'TodoCount', ...answer({ task: '120' }) });
  open('DistrictBottomTabNavigator', {}, 'DISTRICT');
  await phone.getByRole('tab', { name: '工作台' }).click();
  await expect.element(phone.getByRole('tab', { name: '工作台' })).toHaveTextContent('120');
  await expect.element(phone.getByText('今天 00:00')).toBeVisible();
  await expect.element(phone.getByText('全部任务')).not.toBeInTheDocument();
  await phone.getByText('售后任务').click();
  await expect.element(phone.getByText('团队页')).toBeVisible();
});
