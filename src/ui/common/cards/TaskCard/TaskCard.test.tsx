/*
 * Renders the task lists and the status banner and checks what they show and which handlers they
 * call.
 */
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { TaskStatus } from './TaskStatus';
import { TaskTips } from './TaskTips';

/**
 * Four tasks, one more than `TaskTips` shows by default. They carry no counts, hence the "(0/0)"
 * below.
 */
const tasks = ['门头照', '空筐', '新品', '营业时间'].map(task_type_name_cn => ({ task_type_name_cn }));

test('tasks beyond the first few are behind "查看全部任务"', async () => {
  const [press, more] = [vi.fn(), vi.fn()];
  // The second list has exactly three tasks and so must not offer more. Its texts repeat those of
  // the first, which is why the click needs `first()`.
  const view = await screen(
    <>
      <TaskTips data={tasks} onPress={press} onMorePress={more} />
      <TaskTips data={tasks.slice(0, 3)} />
    </>,
  );
  await view.getByText('空筐(0/0)').first().click();
  await view.getByText('查看全部任务').click();
  expect(press.mock.calls).toEqual([[tasks[1]]]);
  expect(more).toHaveBeenCalledOnce();
  expect(view.getByText('营业时间').query()).toBeNull();
});

/**
 * In seconds, as `end_at` expects. Some time passes before the banner renders, so the pattern
 * accepts a full hour or 59 minutes and some seconds.
 */
const inAnHour = Date.now() / 1000 + 3600;

test.each([
  [2, inAnHour, /^任务倒计时：(01时00分00|00时59分\d\d)秒to do$/],
  ['2', '', /^任务倒计时to do$/],
  ['40', inAnHour, /^任务已超时to do$/],
  [7, inAnHour, /^to do$/],
])('the banner of a task in state %j that ends at %s', async (status, end, text) => {
  const view = await screen(<TaskStatus status={status} end_at={end} to_do_desc="to do" />);
  await expect.element(view.getByText('to do')).toBeVisible();
  expect(view.getByText('to do').element().parentElement?.textContent).toMatch(text);
});
