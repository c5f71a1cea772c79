import dayjs from 'dayjs';
import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';

test('an absence is filed with its kind and days, and is then found by its state', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewReportEntry');
  await phone.getByText('发起报备').click();
  const submit = phone.getByRole('button', { name: '提交' });
  const confirm = () => phone.getByText('确定', { exact: true }).click();
  await phone.getByText('请选择报备类型').click();
  await phone.getByText('完成', { exact: true }).click();
  await expect.element(phone.getByText('事假')).toBeVisible();
  // The test may end on another day.
  const today = dayjs().format('YYYY-MM-DD');
  await phone.getByText('请选择开始日期').click();
  await confirm();
  await expect.element(submit).toBeDisabled();
  await phone.getByText('请选择结束日期').click();
  await confirm();
  await expect.element(phone.getByText('1', { exact: true })).toBeVisible();
  await phone.getByLabelText('语音输入').click();
  hostSimulator.say('孩子发烧');
  await submit.dblClick();
  await vi.waitFor(() =>
    expect(sent('submitReport')).toMatchObject([
      { reason: '1', from_dt: today, to_dt: today, memo: '孩子发烧' },
    ]),
  );
  await expect.element(submit).not.toBeInTheDocument();
  await phone.getByText('我的报备').click();
  await phone.getByText('审批状态').click();
  await phone.getByText('审批中', { exact: true }).last().click();
  await vi.waitFor(() => expect(sent('getReportList').at(-1)).toMatchObject({ check_status: '1', page: 1 }));
  await expect.element(phone.getByText(`开始时间：${today}`)).toBeVisible();
});
