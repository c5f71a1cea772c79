import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';
import { hostSimulator } from '#dev/simulator/hostSimulator';

const [, manager] = salespeople;

type Phone = Awaited<ReturnType<typeof salesPhone>>['phone'];

async function decide(phone: Phone, decision: string) {
  await phone.getByText(decision).click();
  await expect.element(phone.getByText(/^您.*同意该商户的状态变更$/)).toBeVisible();
  await phone.getByText(decision, { exact: true }).last().click();
}

test('a manager decides about a change of status and finds the list without it', async () => {
  const { phone, gateway, sent, open } = await salesPhone({ person: manager });
  open('MyCheck');
  await phone.getByText('商户状态审核').click();
  await phone.getByText('小渔村火锅店').click();
  await phone.getByText('同意变更').click();
  await phone.getByText('取消').click();
  gateway.next({ path: 'managerCheckStatus', answer: { ret: 0, error: { code: 7, msg: '服务繁忙' } } });
  await decide(phone, '不同意');
  await expect.element(phone.getByText('服务繁忙')).toBeVisible();
  hostSimulator.answerDialog('confirm');
  await decide(phone, '同意变更');
  await expect.element(phone.getByText('提交成功')).toBeVisible();
  await expect.element(phone.getByText('商户状态详情')).not.toBeInTheDocument();
  await expect.element(phone.getByText('小渔村火锅店')).not.toBeInTheDocument();
  expect(sent('managerCheckStatus')).toMatchObject([
    { id: 4101, op_status: 2 },
    { id: 4101, op_status: 1 },
  ]);
  expect(sent('managerStatusCheckList')[0]).toMatchObject({ op_status: 0, offset: 0, limit: 10 });
});

test('a manager whose decision got no answer sees in the list whether it was stored', async () => {
  const { phone, gateway, open } = await salesPhone({ person: manager });
  open('StatusCheck');
  await phone.getByText('小渔村火锅店').click();
  gateway.next({ path: 'managerCheckStatus', lost: true });
  await decide(phone, '不同意');
  await phone.getByText('确定', { exact: true }).click();
  await expect.element(phone.getByRole('tab', { name: '驳回' })).toBeVisible();
  await expect.element(phone.getByText('小渔村火锅店')).not.toBeInTheDocument();
});

test('a manager decides about his own step alone, and once', async () => {
  const { phone, open } = await salesPhone({ person: manager });
  const step = (op_status: unknown) => ({ curr_op_node: { op_status, op_status_name: '我的步骤' } });
  open('CheckDetail', { checkData: { id: 1, op_status: 0, ...step('1') } });
  await expect.element(phone.getByText('我的步骤')).toBeVisible();
  await expect.element(phone.getByText('同意变更')).not.toBeInTheDocument();
  open('CheckDetail', { checkData: { id: 1, op_status: 0, ...step('0') } });
  await expect.element(phone.getByText('同意变更')).toBeVisible();
});

test('an appeal lists the merchants that may be the same', async () => {
  const { phone, sent, open } = await salesPhone({ person: manager });
  open('CheckDetail', { isAppeal: true, checkId: 4113 });
  await phone.getByText('疑似重复商户').click();
  await expect.element(phone.getByText('查看疑似重复商户')).toBeVisible();
  await phone.getByLabelText('关闭').click();
  await decide(phone, '不同意');
  await expect.poll(() => sent('appealApproval')).toMatchObject([{ id: 4113, verify_status: 2 }]);
});

test('salespeople follow their requests and decide nothing', async () => {
  const { phone, sent, open } = await salesPhone();
  open('StatusCheck', { data_count: '0' });
  await phone.getByRole('tab', { name: '已通过' }).click();
  await expect
    .poll(() => sent('salerCheckStatusList'))
    .toMatchObject([{ audit_status: 0 }, { audit_status: 3 }]);
  await phone.getByRole('tab', { name: '待审核' }).click();
  await phone.getByText('小渔村火锅店').click();
  await expect.element(phone.getByText('发起人：')).toBeVisible();
  await expect.element(phone.getByText('同意变更')).not.toBeInTheDocument();
});
