import { expect, test } from 'vitest';
import { screen } from '#dev/testing';
import { TaskCard } from './TaskCard';

const start = new Date(2026, 0, 5, 9, 7).getTime();
const task = {
  company_id: 800100,
  company_name: '老城火锅望京店',
  curr_status: 2,
  valid_start_at: start,
  valid_end_at: Date.now() / 1000 + 5000,
  ext: {
    apply_business_type_name: '退货',
    ssu_name: '胡萝卜',
    apply_amount: '2箱 / ¥20',
    tags: [{ name: '次日达', color: '#3072F6' }],
  },
};

test('a task tells its time in either form, and its deadline until it is done', async () => {
  const card = await screen(
    <>
      <TaskCard task={task} />
      <TaskCard task={{ ...task, valid_start_at: String(start / 1000) }} isTeam />
      <TaskCard task={{ ...task, curr_status: '3' }} />
    </>,
  );
  await expect.element(card.getByText('已完成')).toBeVisible();
  expect(card.getByText('申请时间 2026-01-05 09:07').elements()).toHaveLength(3);
  expect(card.getByText('剩余时间').elements()).toHaveLength(2);
  expect(card.getByText('立即处理').elements()).toHaveLength(1);
});
