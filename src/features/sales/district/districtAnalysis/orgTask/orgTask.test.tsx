import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';

test('a manager follows an activity down to the salespeople and back up', async () => {
  const { phone, gateway, open } = await salesPhone({ person: salespeople[2] });
  open('ViewOrgTask', { id: 5, title: '新客寻宝' }, 'DISTRICT');
  await phone.getByText('朝阳区').click();
  // Salespeople who can't be loaded leave the organisation above them.
  gateway.next({ path: 'receiverList', answer: { ret: 0, error: { code: 7, msg: '活动还在结算' } } });
  await phone.getByText('望京组').click();
  await phone.getByText('确定').click();
  await expect.element(phone.getByText('国贸组')).toBeVisible();

  await phone.getByText('望京组').click();
  await expect.element(phone.getByText('赵敏')).toBeVisible();
  await expect.element(phone.getByText('国贸组')).not.toBeInTheDocument();

  await phone.getByText('北京', { exact: true }).click();
  await expect.element(phone.getByText('海淀区')).toBeVisible();
  await expect.element(phone.getByText('望京组')).not.toBeInTheDocument();
});
