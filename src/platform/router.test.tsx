/*
 * Mounts modules in roots of their own, as containers of one app, and checks which of them counts
 * as the top one while they open, appear, close or are covered. Mounting adds a container to the
 * shared stack behind `router`, unmounting takes it away, and the appear event moves it to the
 * top. That stack outlives a single test, so every root is unmounted when its test finishes.
 */
import { createRoot } from 'react-dom/client';
import { Modal, Text } from 'react-native';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { ModuleView } from '#dev/simulator/screen/ModuleView';
import { emit } from './events';
import { pressBack } from './framework/backHandler';
import { host } from './host';
import type { PageNavigation, PageProps } from './navigation';
import { type ModuleProps, registerEntry, router, useDidAppear } from './router';
import { StackNavigator } from './StackNavigator';

/**
 * The names of probes in the order in which they came to the top, repeats included.
 */
let shown: string[];

function Probe({ params }: ModuleProps) {
  useDidAppear(() => shown.push(params?.name));
  return null;
}
registerEntry('PROBE', () => Probe);

let lastTag = 0;

async function open(name: string) {
  // The appear event finds its container by this tag, so no two may share one.
  const rootTag = ++lastTag;
  const root = createRoot(document.createElement('div'));
  onTestFinished(() => root.unmount());
  root.render(<ModuleView module="PROBE" params={{ name }} id={rootTag} />);
  // The probe reports from an effect, so by now its container is on the stack.
  await vi.waitFor(() => expect(shown).toContain(name));
  return { appear: () => emit('NATIVE_CONTAINER_APPEAR', { rootTag }), unmount: () => root.unmount() };
}

/**
 * Stays set after the page is gone, so that a test can still call it then.
 */
let page: PageNavigation | undefined;

function Page({ navigation }: PageProps) {
  page = navigation;
  return null;
}
registerEntry('PAGES', () => () => <StackNavigator routes={{ Page }} initialRoute="Page" />);

const close = vi.fn();
registerEntry('ASKING', () => () => (
  <Modal onRequestClose={close}>
    <Text>question</Text>
  </Modal>
));

beforeEach(() => {
  shown = [];
  // Nothing closes by itself here: `router.back` only marks the container as closing, and the test
  // unmounts it.
  vi.spyOn(host, 'closeContainer').mockImplementation(() => {});
});

test.each(['before', 'after'])(
  'a module hears that it shows again %s the one above it is gone',
  async order => {
    const lower = await open('lower');
    const upper = await open('upper');
    // Back from one of the host's own screens.
    upper.appear();
    // Drops what opening has reported, so that only the return to 'lower' is counted.
    shown = [];
    router.back();
    // Here 'lower' is moved above the closing container, whose later removal must not report it a
    // second time.
    if (order === 'before') lower.appear();
    upper.unmount();
    await vi.waitFor(() => expect(router.entries).toHaveLength(1));
    // Here 'lower' is already the last one left, so nothing moves and it is only told of the
    // focus.
    if (order === 'after') lower.appear();
    expect(shown).toEqual(['lower']);
  },
);

test('of containers side by side, such as tabs, the one that shows is on top', async () => {
  const names = () => router.entries.map(({ params }) => params?.name);
  const first = await open('first');
  await open('second');
  first.appear();
  expect(names()).toEqual(['second', 'first']);
  // 'first' stands here twice: once for its mounting and once for coming back to the top.
  expect(shown).toEqual(['first', 'second', 'first']);
});

test('a module is the one on top as soon as it shows', async () => {
  const screen = document.createElement('div');
  const root = createRoot(screen);
  onTestFinished(() => root.unmount());
  // The observer answers right after the nodes are inserted, so a container that was registered in
  // a later effect could still be missing.
  const shows = new Promise(resolve => new MutationObserver(resolve).observe(screen, { childList: true }));
  root.render(<ModuleView module="PROBE" params={{ name: 'first' }} />);
  await shows;
  expect(router.entries).toHaveLength(1);
});

test('a page that was closed with its module, or is covered, closes nothing else', async () => {
  const root = createRoot(document.createElement('div'));
  onTestFinished(() => root.unmount());
  root.render(<ModuleView module="PAGES" params={{}} />);
  await vi.waitFor(() => expect(page?.isFocused()).toBe(true));
  // False, since the only page of the top module has none below it to go back to: the module
  // itself would have to close.
  expect(page?.goBack()).toBe(false);
  const upper = await open('upper');
  // Once covered, the same call gives true, which leaves the module on top alone.
  expect([page?.isFocused(), page?.goBack()]).toEqual([false, true]);
  root.unmount();
  await vi.waitFor(() => expect(router.entries).toHaveLength(1));
  expect([page?.isFocused(), page?.goBack()]).toEqual([false, true]);
  upper.unmount();
});

test('a question of a covered module leaves the back key to the module above it', async () => {
  const root = createRoot(document.createElement('div'));
  onTestFinished(() => root.unmount());
  root.render(<ModuleView module="ASKING" params={{}} />);
  await vi.waitFor(() => expect(document.body.textContent).toContain('question'));
  const upper = await open('upper');
  // The question is still mounted, but its module is no longer on top.
  pressBack();
  expect(close).not.toHaveBeenCalled();
  upper.unmount();
  await vi.waitFor(() => expect(router.entries).toHaveLength(1));
  pressBack();
  expect(close).toHaveBeenCalledOnce();
});
