import { expect, test, vi } from 'vitest';
import { driverPhone } from '#dev/driverApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';

test('an unfolded task bill stays so while its page loads again, and the next press folds it', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewTaskIncomeDetail', { requestType: 'taskIncome' });
  const bill = phone.getByText(/^PS\d+$/).nth(1);
  const freight = phone.getByText('运费', { exact: true });
  const arrow = phone.getByText('67.50').nth(1);
  await expect.element(bill).toBeVisible();
  await arrow.click();
  await expect.element(freight).toBeVisible();
  await hostSimulator.background(0);
  await vi.waitFor(() => expect(sent('doAction')).toHaveLength(2));
  await expect.element(freight).toBeVisible();
  await arrow.click();
  await expect.element(freight).not.toBeInTheDocument();
});

test('task bills that share a number, or have none, unfold one by one', async () => {
  const { phone, gateway, open } = await driverPhone();
  const bill = (taskbillNo: string | undefined, taskAmount: string) => ({
    taskbillNo,
    taskAmount,
    data: [{ header: { titleName: `${taskAmount}的明细` } }],
  });
  const taskList = [bill('PS1', '10'), bill('PS1', '20'), bill(undefined, '30')];
  gateway.next({ path: 'doAction', answer: { ret: 1, data: { taskList } } });
  open('ViewTaskIncomeDetail');
  const cards = phone.getByText('的明细');
  for (const amount of ['20', '30']) {
    await phone.getByText(amount, { exact: true }).click();
    await expect.element(cards).toHaveTextContent(`${amount}的明细`);
  }
});

test('a long table stays unfolded while its page loads again', async () => {
  const { phone, gateway, open } = await driverPhone();
  const table = Array.from({ length: 6 }, (_, place) => ({ row: [{ current: `第${place + 1}家` }] }));
  for (const taskAmount of ['10', '20']) {
    const taskList = [{ taskbillNo: 'PS1', taskAmount, data: [{ tables: [{ table }] }] }];
    gateway.next({ path: 'doAction', answer: { ret: 1, data: { taskList } } });
  }
  open('ViewTaskIncomeDetail');
  await phone.getByText('10', { exact: true }).click();
  await phone.getByText('展开查看更多').click();
  await hostSimulator.background(0);
  await expect.element(phone.getByText('20', { exact: true })).toBeVisible();
  await expect.element(phone.getByText('第6家')).toBeVisible();
});

test('all bills of a month are drawn, so that a flick reaches the last one', async () => {
  const { phone, gateway, open } = await driverPhone();
  const taskList = Array.from({ length: 40 }, (_, place) => ({ taskbillNo: `PS${place}`, taskAmount: '10' }));
  gateway.next({ path: 'doAction', answer: { ret: 1, data: { taskList } } });
  open('ViewTaskIncomeDetail');
  await expect.element(phone.getByText('PS39')).toBeInTheDocument();
});
