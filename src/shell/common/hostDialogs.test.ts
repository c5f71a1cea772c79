/*
 * Exercises toasts and alerts against a mocked host, mostly with fake timers: how long they hold a
 * caller back, which answers count, and what happens when one is already open. The open flags and
 * the noted presses are shared between the tests, so each has to let its dialogs end.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { host } from '#/platform/host';
import { forgetPresses, takesPress } from '#/platform/presses';
import { alertOnce, inTurn, showToast } from './hostDialogs';

test('whoever waits for a toast goes on once it has gone, and at once when it is not shown', async () => {
  const ended: string[] = [];
  const show = (text: string) => showToast(text).then(() => ended.push(text));
  const first = show('提交成功');
  // The first toast still holds the flag, so the second is dropped, and the empty one is never
  // tried; both settle without the host.
  await Promise.all([show('保存成功'), show('')]);
  expect(ended).toEqual(['保存成功', '']);
  await first;
  expect(ended).toContain('提交成功');
});

test('a toast stays until it is read, and holds nothing back for long', async () => {
  vi.useFakeTimers();
  // The host never answers here, so only the limit of 0.5 seconds lets the caller go on and the
  // next toast show.
  const show = vi.spyOn(host.dialogs, 'toast').mockReturnValue(new Promise(() => {}));
  onTestFinished(() => {
    vi.useRealTimers();
    show.mockRestore();
  });
  const ended = vi.fn();
  showToast('第1个拍照任务要求上传图片的数量不能小于1张').then(ended);
  await vi.advanceTimersByTimeAsync(500);
  // 22 characters at 8 a second make 2.75 seconds; the 4 of the later toast make 0.5, which is
  // raised to 1.5.
  expect(JSON.parse(show.mock.calls[0][0]).duration).toBeGreaterThan(2);
  expect(ended).toHaveBeenCalled();
  showToast('保存成功');
  await vi.advanceTimersByTimeAsync(0);
  expect(JSON.parse(show.mock.calls[1][0]).duration).toBe(1.5);
});

test('an alert gives the pressed key, and nothing when it is dismissed, fails or another one shows', async () => {
  let press = (_: { key: string }) => {};
  const answer = new Promise<{ key: string }>(resolve => {
    press = resolve;
  });
  const show = vi.spyOn(host.dialogs, 'alert').mockReturnValue(answer);
  const quiet = vi.spyOn(console, 'error').mockReturnValue();
  onTestFinished(() => {
    show.mockRestore();
    quiet.mockRestore();
  });
  const open = alertOnce({ msg: '确定？' });
  // Returns without asking the host, since the first alert is still open.
  expect(await alertOnce({ msg: '网络错误' })).toBeUndefined();
  press({ key: 'confirm' });
  expect(await open).toBe('confirm');

  show.mockResolvedValue({ key: '' });
  expect(await alertOnce({ msg: '确定？' })).toBeUndefined();
  show.mockRejectedValue(new Error('the host has no such dialog'));
  expect(await alertOnce({ msg: '确定？' })).toBeUndefined();
});

test('a dialog waits for further presses; one that was met unread all the same comes again', async () => {
  vi.useFakeTimers();
  forgetPresses();
  const show = vi.spyOn(host.dialogs, 'alert');
  onTestFinished(() => {
    vi.useRealTimers();
    show.mockRestore();
    forgetPresses();
  });
  const answerAfter = (time: number, key: string) =>
    show.mockImplementationOnce(() => new Promise(resolve => setTimeout(resolve, time, { key })));
  const asked = async () => {
    const answer = alertOnce({ msg: '可能已提交成功' });
    await vi.advanceTimersByTimeAsync(2000);
    return answer;
  };
  answerAfter(100, 'confirm');
  expect(await asked()).toBe('confirm');
  await vi.advanceTimersByTimeAsync(2000);
  takesPress({ pageX: 200, pageY: 300 });
  show.mockClear();
  // With a press just noted, an answer after 100 ms is below the 350 that count as read, so the
  // same alert is shown again; the one after 800 ms is taken.
  answerAfter(100, 'confirm');
  answerAfter(800, 'cancel');
  const answer = alertOnce({ msg: '可能已提交成功' });
  await vi.advanceTimersByTimeAsync(400);
  expect(show).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(3000);
  expect(await answer).toBe('cancel');
});

test('what nobody may miss waits for the open alert, is said once, and tells whether its button was pressed', async () => {
  const answers: ((key: string) => void)[] = [];
  // The host is called before ask looks whether presses go on, so forgetting them here makes these
  // instant answers count as read, and no alert is repeated.
  const show = vi.spyOn(host.dialogs, 'alert').mockImplementation(() => {
    // Nobody presses on.
    forgetPresses();
    return new Promise(resolve => answers.push(key => resolve({ key })));
  });
  onTestFinished(() => show.mockRestore());
  // One user throughout: the map of waiting messages is never replaced, so no message lapses.
  const heldForUser = <Value>(create: () => Value) => {
    const value = create();
    return { get: () => value, set() {} };
  };
  const tell = inTurn(alertOnce, { heldForUser });
  const open = alertOnce({ msg: '网络错误' });
  // Equal words share one promise, so with the open alert there are three showings for four
  // callers.
  const told = Promise.all([tell({ msg: '无权限' }), tell({ msg: '无权限' }), tell({ msg: '账号已封停' })]);
  for (const [place, key] of ['confirm', 'confirm', ''].entries()) {
    await vi.waitFor(() => expect(answers).toHaveLength(place + 1));
    answers[place](key);
  }
  expect(await open).toBe('confirm');
  expect(await told).toEqual(['confirm', 'confirm', undefined]);
});
