import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';

test('a community is opened step by step, back and forth without a second clue or typing twice', async () => {
  const { phone, open, sent } = await salesPhone({ person: salespeople[3] });
  open('ViewCClientPage', {}, 'C-CRM-SALER');
  await phone.getByLabelText('更多').click();
  await page.getByText('开通社群').click();
  await phone.getByText('新填写').click();
  const type = async (place: number, text: string) => {
    const fields = page.getByPlaceholder(/请输入|不小于50人/);
    await expect.element(fields.nth(place)).toBeVisible();
    await fields.nth(place).fill(text);
  };
  for (const [place, text] of ['李阿姨', '139 0008 1000', '510107198001012345', 'liayi', '49'].entries())
    await type(place, text);
  await page.getByText('下一步').click();
  await expect.element(page.getByText('微信人数需大于50')).toBeVisible();
  await type(4, '50');
  await page.getByText('下一步').click();
  await expect.element(page.getByText('社区名称')).toBeVisible();
  await page.getByPlaceholder('请输入').last().fill('玉林路12号');
  await page.getByLabelText('返回').last().click();
  await expect.element(page.getByText('团长姓名').last()).toBeVisible();
  await page.getByText('下一步').last().click();
  await expect.poll(() => sent('updateKpClue')).toHaveLength(2);
  await expect.element(page.getByPlaceholder('请输入').last()).toHaveValue('玉林路12号');
  expect(sent('updateKpClue')[0]).not.toHaveProperty('kp_id');
  expect(sent('updateKpClue')[1]).toMatchObject({ kp_id: 8901, phone: '13900081000' });
});
