import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';
import { guardOpen } from '#dev/testing';

test('a manager goes from the figures to the visits of one salesperson, then to those of another', async () => {
  const { phone, open, sent } = await salesPhone({ person: salespeople[1] });
  open('ViewVisitRecord');
  const visited: unknown[] = [];
  for (const place of [0, 1]) {
    await phone.getByText('拜访数', { exact: true }).nth(place).click();
    await phone.getByText('本月').last().click();
    await expect
      .poll(() => sent('getSaleRecordList').at(-1))
      .toMatchObject({ data_type: 3, mock_bd_id: expect.any(Number) });
    const { mock_bd_id, bd_id, mock_position_id } = sent('getSaleRecordList').at(-1) ?? {};
    const person = salespeople.find(({ sales_id }) => sales_id === mock_bd_id);
    expect(bd_id).toBe(mock_bd_id);
    expect(person?.positions[0].position_id).toBe(mock_position_id);
    await expect.element(phone.getByText(person?.sales_name ?? '', { exact: true }).last()).toBeVisible();
    visited.push(mock_bd_id);
    await phone.getByRole('button', { name: '返回' }).last().click();
    await expect.element(phone.getByText('进入地图模式')).not.toBeInTheDocument();
    await guardOpen();
  }
  expect(new Set(visited).size).toBe(2);
});

test('a manager who looks at this month finds the visits of a salesperson in this month', async () => {
  const { phone, open, sent } = await salesPhone({ person: salespeople[1] });
  open('TeamVisitStatistics');
  await phone.getByText('本月').click();
  await phone.getByText(salespeople[0].sales_name).first().click();
  await expect
    .poll(() => new Set(sent('getSaleRecordList').map(({ data_type }) => data_type)))
    .toEqual(new Set([3]));
});
