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

let shown: string[];

function Probe({ params }: ModuleProps) {
  useDidAppear(() => shown.push(params?.name));
  return null;
}
registerEntry('PROBE', () => Probe);

async function open(name: string) {
  const root = createRoot(document.createElement('div'));
  onTestFinished(() => root.unmount());
  root.render(<ModuleView module="PROBE" params={{ name }} />);
  await vi.waitFor(() => expect(shown).toContain(name));
  return root;
}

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
  vi.spyOn(host, 'closeContainer').mockImplementation(() => {});
});

test.each(['before', 'after'])(
  'a module hears that it shows again %s the one above it is gone',
  async order => {
    await open('lower');
    const upper = await open('upper');
    // Back from one of the host's own screens.
    emit('NATIVE_CONTAINER_APPEAR');
    shown = [];
    router.back();
    if (order === 'before') emit('NATIVE_CONTAINER_APPEAR');
    upper.unmount();
    await vi.waitFor(() => expect(router.entries).toHaveLength(1));
    if (order === 'after') emit('NATIVE_CONTAINER_APPEAR');
    expect(shown).toEqual(['lower']);
  },
);

test('a module is the one on top as soon as it shows', async () => {
  const screen = document.createElement('div');
  const root = createRoot(screen);
  onTestFinished(() => root.unmount());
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
  expect(page?.goBack()).toBe(false);
  const upper = await open('upper');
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
  pressBack();
  expect(close).not.toHaveBeenCalled();
  upper.unmount();
  await vi.waitFor(() => expect(router.entries).toHaveLength(1));
  pressBack();
  expect(close).toHaveBeenCalledOnce();
});
