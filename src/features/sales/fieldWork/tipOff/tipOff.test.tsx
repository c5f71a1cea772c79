import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';

test('a tip-off answers all three questions, and what is spoken reaches only the choice that it was spoken for', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewRevelation', { entryPage: '销售端-拜访' });
  const submit = phone.getByRole('button', { name: '提交' });
  await phone.getByText('批发市场').click();
  await phone.getByText('价格更低').click();
  await phone.getByText('宣传单').click();
  await expect.element(submit).toBeEnabled();

  await phone.getByText('其他').nth(1).click();
  await phone.getByText('其他').nth(3).click();
  await expect.element(submit).toBeDisabled();
  await phone.getByPlaceholder('请填写信息来源').fill('电话');
  await phone.getByLabelText('语音输入').first().click();
  hostSimulator.say('鸡蛋便宜');
  await expect.element(submit).toBeEnabled();

  const companyId = phone.getByPlaceholder('请提供爆料相关的商户id');
  await companyId.fill('8001');
  await companyId.fill('8001.5');
  // The phone ends the app: all of it comes back.
  open('ViewRevelation', { entryPage: '销售端-拜访' });
  await expect.element(submit.last()).toBeEnabled();
  await submit.last().dblClick();
  await vi.waitFor(() =>
    expect(sent('submitRevelationInfo')).toMatchObject([
      {
        object: { key: 1 },
        content: [{ key: 1 }, { key: 99, value: '鸡蛋便宜' }],
        source: [{ key: 2 }, { key: 99, value: '电话' }],
        company_id: '8001',
        entry_page: '销售端-拜访',
      },
    ]),
  );
  await expect.poll(() => companyId.elements()).toHaveLength(1);
});
