import { expect, test, vi } from 'vitest';
import { driverPhone } from '#dev/driverApp';
import { sampleParams } from '#dev/gateway/sampleParams';
import { hostSimulator } from '#dev/simulator/hostSimulator';

const furtherTasks = {
  alertCode: 100,
  alertTip: '还有任务',
  alertMessage: '请再填写取货码',
  alertButtons: [
    {
      name: '去填写',
      buttonType: 'confirm',
      actionType: 'page',
      actionContent: 'kzapp://driver/ViewPickUpNo',
    },
    { name: '稍后', buttonType: 'cancel' },
  ],
};

test.each(['去填写', '稍后'])(
  'a task that is accepted together with further ones is done, once those are answered with "%s"',
  async answer => {
    const { phone, gateway, open } = await driverPhone();
    open('ViewSpeak');
    open('ViewLateReason', await sampleParams('DRIVER', 'ViewLateReason'));
    await phone.getByText('车辆故障').click();
    gateway.next({ path: 'additionTaskSubmit', answer: { ret: 1, data: furtherTasks } });
    const submit = phone.getByText('提交', { exact: true });
    await submit.click();
    await expect.element(phone.getByText('请再填写取货码')).toBeVisible();
    expect(hostSimulator.state().toast).toBeNull();

    await phone.getByText(answer).click();
    await vi.waitFor(() => expect(hostSimulator.state().toast?.msg).toBe('提交成功'));
    if (answer === '去填写') {
      await expect.element(phone.getByPlaceholder('联系商户获取后输入')).toBeVisible();
      hostSimulator.back();
    }
    await expect.element(submit).not.toBeInTheDocument();
    await expect.element(phone.getByText('一键投诉')).toBeVisible();
  },
);

test.each(['去填写', '稍后'])('photos stay while another task has to come first: %s', async answer => {
  const { phone, gateway, open } = await driverPhone();
  const link = new URLSearchParams({ ...(await sampleParams('DRIVER', 'ViewLateReason')) });
  const data = {
    ...furtherTasks,
    alertButtons: [
      { ...furtherTasks.alertButtons[0], actionContent: `kzapp://driver/ViewLateReason?${link}` },
      furtherTasks.alertButtons[1],
    ],
  };
  const params = await sampleParams('DRIVER', 'ViewPhotographTaskList');
  open('ViewSpeak');
  open('ViewPhotographTaskList', params);
  hostSimulator.nextPhoto('车门');
  await phone.getByText('上传图片', { exact: true }).first().click();
  await phone.getByRole('button', { name: '拍照' }).click();
  const photo = phone.getByLabelText('删除');
  await expect.element(photo).toBeVisible();
  gateway.next({ path: 'additionTaskSubmit', answer: { ret: 0, message: '', data } });
  await phone.getByText('提交', { exact: true }).click();
  await phone.getByText(answer).click();
  if (answer === '去填写') {
    await phone.getByText('车辆故障').click();
    await phone.getByText('提交', { exact: true }).last().click();
    await expect.element(phone.getByText('车辆故障')).not.toBeInTheDocument();
  } else {
    await expect.element(photo).not.toBeInTheDocument();
    open('ViewPhotographTaskList', params);
  }
  await expect.element(photo).toBeVisible();
});
