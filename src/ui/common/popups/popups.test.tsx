/*
 * Checks the popups in a real browser, as a user meets them: by presses, typing and the back key.
 * Before each test a page that is one large button is drawn under the driver theme, and the popups
 * open above it from plain function calls. The page's mock shows whether a press went through a
 * popup. Positions are worked out for a window of 375 by 812. The tests wait for a popup to be
 * visible before they send a back key, since that acts at once and doesn't wait by itself.
 */
import { useState } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { type Locator, userEvent } from 'vitest/browser';
import { onBackKey } from '#/platform/backKey';
import { pressBack } from '#/platform/framework/backHandler';
import { screen } from '#dev/testing';
import { KZModal } from '../KZModal';
import { Text, TouchableOpacity, View } from '../primitives';
import { Provider } from '../theme/Provider';
import { themes } from '../theme/sets';
import { CorvelPopup } from './CorvelPopup';
import { confirm } from './confirm';
import type { ModalProps } from './Modal';
import type { PopupHandle } from './mountPopup';

const page = vi.fn();
let view: Locator;
let handle: PopupHandle | null;
/**
 * React calls this with the handle on mounting and with null on unmounting, so handle also tells
 * whether the popup is still there.
 */
const ref = (received: PopupHandle | null) => {
  handle = received;
};

beforeEach(async () => {
  page.mockClear();
  view = await screen(
    <Provider value={{ theme: themes.driver }}>
      <TouchableOpacity onPress={page} style={{ flex: 1 }}>
        <Text>page</Text>
      </TouchableOpacity>
    </Provider>,
  );
  await expect.element(view.getByText('page')).toBeVisible();
});

/**
 * Ten characters 400 times make 4000, far more than the window can show.
 */
const long = '请在送达前联系客户。'.repeat(400);
const gone = (text: string) => expect.element(view.getByText(text)).not.toBeInTheDocument();
/**
 * A card 286 wide leaves 44.5 on each side of a window of 375, so x = 10 lies beside it.
 */
const pressMask = () => userEvent.click(document.body, { position: { x: 10, y: 400 } });
const box = (text: string) => view.getByText(text).element().getBoundingClientRect();

test('an alert stays while its action is at work or has failed, and closes after it', async () => {
  let finish = () => {};
  const submit = vi.fn(
    () =>
      new Promise<void>(done => {
        finish = done;
      }),
  );
  // Holds for the first call only; later calls get the pending promise above, and finish then
  // belongs to the second press.
  submit.mockRejectedValueOnce(new Error('offline'));
  const answer = KZModal.alert('提示', '确认取货？', [
    { text: '取消', style: 'cancel' },
    { text: '提交', onPress: submit },
  ]);
  const button = view.getByText('提交');
  // The first one fails, the third one comes while the second one is at work.
  for (let presses = 0; presses < 3; presses++) await button.click();
  // Three presses give two calls: the failed one frees the button again, the pending one doesn't.
  expect(submit).toHaveBeenCalledTimes(2);
  await expect.element(view.getByText('确认取货？')).toHaveStyle({ color: themes.driver.$text_color_sub });
  finish();
  // The answer is the text of the pressed action, and it comes only after the action's promise is
  // fulfilled.
  expect(await answer).toBe('提交');
  await gone('提示');
  expect(page).not.toHaveBeenCalled();
});

// A card may take 80% of the window's height, about 650 of 812, so a body of 3000 would push the
// button out if it didn't give way.
test('an alert without actions can be confirmed, and a long one scrolls above its button', async () => {
  KZModal.alert('须知', <View style={{ height: 3000 }} />);
  await view.getByText('确定').click();
  await gone('须知');
});

test.each([
  ['card', '知道了', () => KZModal.popupM({ content: long, buttonText: '知道了' })],
  ['sheet', '确定', () => KZModal.popup({ content: long })],
])('a %s with a text longer than the window can be answered', async (_, answer, open) => {
  open();
  // Being in the document isn't enough here: nine tenths of the button must lie within the window.
  await expect.element(view.getByText(answer)).toBeInViewport({ ratio: 0.9 });
  await view.getByText(answer).click();
  await gone(long);
});

test.each([
  ['确定', true],
  ['取消', false],
  ['the back key', false],
])('a question that is answered with %s gives %s', async (answer, given) => {
  const answered = confirm('确认取货？');
  await expect.element(view.getByText('确认取货？')).toBeVisible();
  if (answer === 'the back key') pressBack();
  else await view.getByText(answer).click();
  // Only the text of the yes button counts as true. The no button answers with its own text and
  // the back key with undefined, and both compare as false.
  expect(await answered).toBe(given);
});

test('a prompt hands over what was typed', async () => {
  const submit = vi.fn();
  KZModal.prompt('修改', '比例', submit, [{ placeholder: '比例' }, { defaultValue: '备注' }]);
  await view.getByPlaceholder('比例').fill('12');
  await view.getByText('确定').click();
  // A field nobody touched hands over its default value, and the values keep the order of the
  // fields.
  expect(submit).toHaveBeenCalledWith(['12', '备注']);
});

test('a sheet runs the action of the side that closed it, once', async () => {
  const actions = { leftAction: vi.fn(), rightAction: vi.fn(async () => {}), onMaskClose: vi.fn() };
  // Gives the counts in the order left, right, mask. The same mocks serve all three sheets, so the
  // numbers add up through the test.
  const calls = () => Object.values(actions).map(action => action.mock.calls.length);

  KZModal.popup({ ...actions, content: 'first' });
  await expect.element(view.getByText('标题')).toBeVisible();
  // The second click of the pair must not count, because a popup keeps only the first closing it
  // is told of.
  await view.getByText('确定').dblClick();
  expect(calls()).toEqual([0, 1, 0]);
  await gone('first');

  KZModal.popup({ ...actions, left: '取消', content: 'second', maskClosable: false });
  await expect.element(view.getByText('second')).toBeVisible();
  // With maskClosable false this press does nothing; otherwise the mask's count would rise and the
  // left action would never run.
  await pressMask();
  await view.getByText('取消').click();
  expect(calls()).toEqual([1, 1, 0]);
  await gone('second');

  KZModal.popup({ ...actions, header: <Text>own header</Text>, content: 'third', ref });
  await expect.element(view.getByText('own header')).toBeVisible();
  expect(view.getByText('确定').query()).toBeNull();
  // Closing through the handle counts as a press on the mask, so the third number rises.
  handle?.onClose();
  await gone('third');
  expect(calls()).toEqual([1, 1, 1]);
  expect(handle).toBeNull();
  expect(page).not.toHaveBeenCalled();
  await expect.element(view.getByText('page')).toBeVisible();
});

// The last column is the expected top edge of a panel 60 high: 812 - 60 = 752 at the bottom, and
// 200 - 60 = 140 where the lower edge is set to 200. Only slide-down rests at the top, so a fade
// ends at the bottom too.
test.each([
  ['at the top', {}, 0],
  ['at the bottom', { animationType: 'slide-up' }, 752],
  ['at the bottom, faded in', { animationType: 'fade' }, 752],
  ['with its lower edge in a place', { downOffset: 200 }, 140],
] as const)('a plain popup rests %s', async (_, options, top) => {
  const ended = vi.fn();
  const content = (
    <View style={{ height: 60 }}>
      <Text style={{ height: 60 }}>panel</Text>
    </View>
  );
  KZModal.popupSimple({ ...options, content, onAnimationEnd: ended });
  // The panel moves until the opening has ended, so its place is measured after that.
  await vi.waitFor(() => expect(ended).toHaveBeenCalledWith(true));
  await expect.poll(() => box('panel')).toMatchObject({ top, left: 0, width: 375 });
  await pressMask();
  await gone('panel');
  expect(ended.mock.calls).toEqual([[true], [false]]);
});

test('a centred popup slides down to the middle', async () => {
  const ended = vi.fn();
  KZModal.popupCenter({ content: <Text style={{ height: 60 }}>panel</Text>, onAnimationEnd: ended });
  await vi.waitFor(() => expect(ended).toHaveBeenCalled());
  // Half of what the panel leaves free: (812 - 60) / 2 = 376.
  await expect.poll(() => box('panel').top).toBe(376);
});

test('a card is gone before its button is heard of again', async () => {
  const press = vi.fn();
  KZModal.popupM({ content: 'card', buttonText: '知道了', onButtonClick: press, ref });
  expect(view.getByRole('button', { name: '关闭' }).query()).toBeNull();
  await view.getByText('知道了').click();
  expect(press).toHaveBeenCalledOnce();
  // Asks once without waiting, since a card has no closing animation that would keep it in sight.
  expect(view.getByText('card').query()).toBeNull();

  KZModal.popupM({ content: 'closable', closable: true });
  await view.getByRole('button', { name: '关闭' }).click();
  await gone('closable');
});

test('a toast goes by itself and never blocks the page', async () => {
  KZModal.toast('saved', 300);
  await expect.element(view.getByText('saved')).toBeVisible();
  // With force the click goes to the text's place even if something lies over it. The page hears
  // it because the toast's layer takes no pointer events.
  await view.getByText('page').click({ force: true });
  expect(page).toHaveBeenCalledOnce();
  await gone('saved');
});

const Broken = () => {
  throw new Error('drawing failed');
};

test('whoever opened a popup gets its answer, or nothing when it ends in another way', async () => {
  const open = (element = <Text>panel</Text>) =>
    KZModal.popupSimple<number>({
      content: close => <TouchableOpacity onPress={() => close(7)}>{element}</TouchableOpacity>,
    });
  // The promise is kept before the press, as the answer comes while the panel is still sliding
  // out.
  const answered = open();
  await view.getByText('panel').click();
  expect(await answered).toBe(7);
  await gone('panel');

  const dismissed = open();
  await expect.element(view.getByText('panel')).toBeVisible();
  pressBack();
  expect(await dismissed).toBeUndefined();

  // Keeps the expected drawing error out of the test's output.
  vi.spyOn(console, 'error').mockReturnValue();
  // Nobody calls close here. The promise settles through the second use of settle, which
  // mountPopup hands to Portal.add for an element that goes by itself.
  expect(await open(<Broken />)).toBeUndefined();
});

test.each<[string, () => void, boolean]>([
  ['closes an alert', () => KZModal.alert('popup'), true],
  ['closes a list of actions', () => KZModal.operation([{ text: 'popup' }]), true],
  ['closes a card', () => KZModal.popupM({ content: 'popup' }), true],
  ['closes a sheet', () => KZModal.popup({ content: 'popup' }), true],
  [
    'passes a panel that leaves the page usable',
    () => KZModal.popupSimple({ content: 'popup', maskPointerEvents: 'none' }),
    false,
  ],
])('the back key %s', async (_, open, closes) => {
  const pageBack = vi.fn(() => true);
  const subscription = onBackKey('page', pageBack);
  open();
  await expect.element(view.getByText('popup')).toBeVisible();
  pressBack();
  // A popup that closes must use the key up, so the page's handler hears nothing; a panel that
  // leaves the page usable lets the key pass on to it.
  expect(pageBack).toHaveBeenCalledTimes(closes ? 0 : 1);
  if (closes) await gone('popup');
  else await expect.element(view.getByText('popup')).toBeVisible();
  subscription.remove();
});

test('whoever opens an alert or a list of actions decides what the back key does', async () => {
  const pageBack = vi.fn(() => true);
  const subscription = onBackKey('page', pageBack);
  const onBackHandler = vi.fn(() => false);
  KZModal.alert('alert', '', [], { onBackHandler });
  await expect.element(view.getByText('alert')).toBeVisible();
  pressBack();
  // An alert whose handler says false stays open and passes the key on to the page.
  expect(pageBack).toHaveBeenCalledOnce();
  KZModal.operation([{ text: 'action' }], { onBackHandler });
  await expect.element(view.getByText('action')).toBeVisible();
  pressBack();
  // The count stays at one: a list of actions uses the key up even when its handler refuses to
  // close.
  expect(pageBack).toHaveBeenCalledOnce();
  await expect.element(view.getByText('action')).toBeVisible();
  onBackHandler.mockReturnValue(true);
  // The list was opened last and gets the key first; the alert below it needs a press of its own.
  pressBack();
  await gone('action');
  pressBack();
  await gone('alert');
  expect(pageBack).toHaveBeenCalledOnce();
  subscription.remove();
});

/**
 * The box clips at 100 by 100, so a modal drawn within it would lose all that reaches further.
 */
function Owner(props: ModalProps) {
  const [visible, setVisible] = useState(false);
  return (
    <View style={{ width: 100, height: 100, overflow: 'hidden' }}>
      <Text onPress={() => setVisible(true)}>open</Text>
      <KZModal {...props} visible={visible} onClose={() => setVisible(false)}>
        <Text>inside</Text>
      </KZModal>
    </View>
  );
}

test('a modal of a page covers the window and follows its owner', async () => {
  const ended = vi.fn();
  const own = await screen(
    <Provider>
      <Owner animationType="none" maskClosable onAnimationEnd={ended} />
    </Provider>,
  );
  await own.getByText('open').click();
  await expect.element(own.getByText('inside')).toBeVisible();
  await pressMask();
  await expect.element(own.getByText('inside')).not.toBeInTheDocument();
  // Both ends are reported even with animationType none, so an owner can rely on them without an
  // animation.
  expect(ended.mock.calls).toEqual([[true], [false]]);
});

test("the base kit's popup takes values of this kit's theme", async () => {
  const own = await screen(
    <Provider value={{ theme: themes.driver }}>
      <CorvelPopup visible position="bottom" styles={{ modalWrapper: { backgroundColor: '$primary_color' } }}>
        <Text>inside</Text>
      </CorvelPopup>
    </Provider>,
  );
  await expect.element(own.getByText('inside')).toBeVisible();
  // The wrapper has no text or role to find it by, so the colours of all divs are gathered and
  // searched for the one the theme gives.
  const colours = [...document.querySelectorAll('div')].map(part => getComputedStyle(part).backgroundColor);
  expect(colours).toContain('rgb(13, 175, 82)');
});
