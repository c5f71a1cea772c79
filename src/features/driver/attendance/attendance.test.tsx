/*
 * Plays a driver's leave request from the calendar to its cancellation, and the empty record list,
 * on a simulated phone and gateway. The steps of the first test build on each other: the form must
 * be complete before it can be sent, and the record page is opened after that. What was sent is
 * checked as well as what is shown.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { driverPhone } from '#dev/driverApp';

test('a driver asks for leave, once, and cancels it', async () => {
  const { phone, gateway, sent, open } = await driverPhone();
  open('AttendanceCalendarPage');
  await phone.getByText('我要请假').click();
  const submit = phone.getByText('提交', { exact: true });
  // A first try without the tick must bring the reminder to tick it.
  await submit.click();
  await expect.element(phone.getByText('请勾选已读')).toBeVisible();
  await phone.getByText('我已知晓以下内容').click();

  await phone.getByText('请选择请假类型').click();
  await phone.getByText('完成', { exact: true }).click();
  await phone.getByText('请选择请假时间').click();
  await phone.getByText('确认', { exact: true }).click();
  // Nothing was chosen.
  await phone.getByText('请选择请假时间').click();
  const today = dayjs().format('YYYY-MM-DD');
  // A day number occurs in every month, so the search is kept to one month: '2024-05-15' gives the
  // id '2024-05'.
  const month = phone.getByTestId(today.slice(0, 7));
  await month.getByText(String(dayjs().date()), { exact: true }).click();
  await phone.getByText('确认', { exact: true }).click();
  await expect.element(phone.getByText(`${today} 到 ${today}`)).toBeVisible();

  // The delay keeps the first request under way while the second press comes.
  gateway.next({ path: 'askForLeave', delay: 300 });
  const button = submit.element() as HTMLElement;
  // Both presses fall in the same turn of the event loop, before the page can draw anything new.
  for (const pressed of [button, button]) pressed.click();
  await expect.element(phone.getByText('司机考勤')).toBeVisible();
  const asked = sent('askForLeave');
  // The array must match in length too, so a second request would fail here.
  expect(asked).toMatchObject([{ formType: 'leave', leaveType: 1, startTime: today, endTime: today }]);
  expect(asked[0]).not.toHaveProperty('applyReason');

  await phone.getByText('请假记录').click();
  await phone.getByText('取消请假').click();
  await phone.getByText('取消请假').last().click();
  await expect.element(phone.getByText('已取消')).toBeVisible();
  expect(sent('cancelApply')).toMatchObject([{ leaveId: 2 }]);
});

test('a driver without leave records is told so', async () => {
  const { phone, gateway, open } = await driverPhone();
  gateway.next({ path: 'applyList', answer: { ret: 1, data: { leaveList: [] } } });
  open('AttendanceLeaveRecordPage');
  await expect.element(phone.getByText('暂无数据')).toBeVisible();
});
