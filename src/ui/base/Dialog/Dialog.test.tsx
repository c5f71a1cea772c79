/*
 * Mounts dialogs in a portal host and checks what each press reports. A dialog written in JSX
 * stays until its owner hides it, while one opened through `DialogManager` goes away after a
 * press. Callbacks write words into the shared list `told`, so order and number of calls are
 * compared together.
 */
import { beforeEach, expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { pressBack } from '#/platform/framework/backHandler';
import { screen } from '#dev/testing';
import { PortalHost, PortalRef } from '../popup/portal';
import { Dialog } from './Dialog';
import { DialogManager } from './DialogManager';

let told: string[];
beforeEach(() => {
  told = [];
});
const tell = (what: string) => () => void told.push(what);

test('a dialog in the middle of the window reports each press and stays open', async () => {
  const view = await screen(
    <PortalHost>
      <Dialog
        visible
        title="确认取货"
        options="cancel&confirm"
        showClose
        onOpened={tell('opened')}
        onConfirm={tell('confirm')}
        onCancel={tell('cancel')}
        onClose={tell('close')}
      />
    </PortalHost>,
  );
  // `splice(0)` empties the list as it reads it, so the later comparison holds just the presses.
  await expect.poll(() => told.splice(0)).toEqual(['opened']);
  const [cancel, confirm] = ['取消', '确定'].map(name => view.getByText(name));
  const left = cancel.element().getBoundingClientRect();
  const right = confirm.element().getBoundingClientRect();
  // The mean of the two button centres must be the middle of the window, to within half a pixel.
  expect((left.x + left.width / 2 + right.x + right.width / 2) / 2).toBeCloseTo(window.innerWidth / 2, 0);
  expect(left.x).toBeLessThan(right.x);

  await confirm.click();
  await cancel.click();
  // This point lies beside the box, on the mask.
  await userEvent.click(document.body, { position: { x: 10, y: 700 } });
  expect(told).toEqual(['confirm', 'cancel', 'close']);
  await expect.element(confirm).toBeVisible();
});

test.each([
  ['a button', '知道了', ['pressed', 'gone']],
  ['the mask', undefined, ['gone']],
  ['the back key', undefined, ['gone']],
])(
  'a dialog opened from code closes after a press on %s, which counts once',
  async (press, button, expected) => {
    const view = await screen(<PortalHost />);
    await expect.poll(() => PortalRef.current).not.toBeNull();
    // The key is what `update` needs to find the dialog again. The text is long enough to overflow
    // the window, to prove that the button stays fully in view.
    const key = await DialogManager.show({
      content: '请先签到。'.repeat(600),
      options: [{ title: '好' }],
      onHide: tell('gone'),
    });
    // Passing just `options` replaces the button and leaves the content as it was.
    DialogManager.update(key, { options: [{ title: '知道了', onPress: tell('pressed') }] });
    const answer = view.getByText('知道了');
    await expect.element(answer).toBeInViewport({ ratio: 1 });
    await expect.element(view.getByText(/请先签到/)).toBeVisible();
    // The second click of the pair must not report again.
    if (button) await answer.dblClick();
    else if (press === 'the back key') expect(pressBack()).toBe(true);
    else await userEvent.click(document.body, { position: { x: 10, y: 700 } });
    await expect.element(answer).not.toBeInTheDocument();
    expect(told).toEqual(expected);
  },
);
