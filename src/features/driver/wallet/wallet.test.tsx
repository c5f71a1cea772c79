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
