import { useImperativeHandle, useState } from 'react';
import { flushSync } from 'react-dom';
import { Text, TouchableOpacity, View } from 'react-native';
import { beforeEach, expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { onBackKey } from '#/platform/backKey';
import { pressBack } from '#/platform/framework/backHandler';
import { screen } from '#dev/testing';
import { Overlay } from './Overlay';
import { Popup, type PopupProps } from './Popup';
import { type Hidable, type PopupConfig, PopupManagerBase } from './PopupManagerBase';
import { PortalHost, PortalRef } from './portal';

let told: string[];
beforeEach(() => {
  told = [];
});
const tell = (what: string) => () => void told.push(what);

let set: (props: PopupProps) => void;
function Page(props: PopupProps) {
  const [changed, change] = useState(props);
  set = next => flushSync(() => change({ ...changed, ...next }));
  return (
    <PortalHost>
      <TouchableOpacity onPress={tell('page')} style={{ flex: 1 }}>
        <Text>page</Text>
      </TouchableOpacity>
      <Popup
        duration={80}
        onOpen={tell('open')}
        onOpened={tell('opened')}
        onClose={tell('close')}
        onClosed={tell('closed')}
        {...changed}
      >
        <View testID="box" style={{ width: 100, height: 60 }} />
      </Popup>
    </PortalHost>
  );
}

test.each([
  ['center', 137.5, 376],
  ['top', 0, 0],
  ['bottom', 0, 752],
  ['left', 0, 0],
  ['right', 275, 0],
] as const)('opens at the %s, reports each step once and leaves nothing behind', async (position, x, y) => {
  const view = await screen(<Page visible position={position} />);
  await expect.poll(() => told).toEqual(['open', 'opened']);
  const box = view.getByTestId('box');
  await expect
    .poll(() => box.element().getBoundingClientRect())
    .toMatchObject({ x, y, width: 100, height: 60 });
  set({ visible: false });
  await expect.element(box).not.toBeInTheDocument();
  expect(told).toEqual(['open', 'opened', 'closed']);
});

test('reports its end once when it is closed half-way, and not while it is opened again', async () => {
  // Slow enough that no animation ends by itself before the next one begins.
  const view = await screen(<Page visible position="bottom" duration={60_000} />);
  await expect.poll(() => told).toEqual(['open']);
  set({ visible: false });
  await expect.poll(() => told).toEqual(['open', 'opened']);
  set({ visible: true, duration: 80 });
  await expect.poll(() => told).toEqual(['open', 'opened', 'open', 'opened']);
  await expect.element(view.getByTestId('box')).toBeVisible();
  set({ visible: false });
  await expect.element(view.getByTestId('box')).not.toBeInTheDocument();
  expect(told).toEqual(['open', 'opened', 'open', 'opened', 'closed']);
});

let leave: () => void;
function Pages() {
  const [isLeft, setLeft] = useState(false);
  leave = () => setLeft(true);
  return isLeft ? <Text>next</Text> : <Page visible duration={60_000} />;
}

test('reports nothing any more once its page is gone', async () => {
  const view = await screen(<Pages />);
  await expect.poll(() => told).toEqual(['open']);
  leave();
  await expect.element(view.getByText('next')).toBeVisible();
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(told).toEqual(['open']);
});

test('the mask keeps presses from the page and only reports them', async () => {
  await screen(<Page visible mask={false} />);
  await expect.poll(() => told).toEqual(['open', 'opened']);
  const pressPage = () => userEvent.click(document.body, { position: { x: 20, y: 700 } });
  await pressPage();
  expect(told.splice(0)).toEqual(['open', 'opened', 'close']);
  set({ maskClosable: false });
  await pressPage();
  expect(told).toEqual([]);
});

let leaveLast: () => void;
function Popups() {
  const [open, setOpen] = useState(['first', 'second']);
  leaveLast = () => setOpen(open.slice(0, -1));
  return (
    <PortalHost>
      {open.map(name => (
        <Popup key={name} visible maskClosable={false} onOpened={tell('opened')} onClose={tell(name)}>
          <Text>{name}</Text>
        </Popup>
      ))}
    </PortalHost>
  );
}

test('the back key closes the popup that opened last, and reaches the page when none is open', async () => {
  const view = await screen(<Popups />);
  await expect.poll(() => told).toEqual(['opened', 'opened']);
  told.length = 0;
  // A page may begin to listen after a popup has opened over it.
  const page = onBackKey('page', () => {
    told.push('page');
    return true;
  });
  for (const name of ['second', 'first']) {
    pressBack();
    leaveLast();
    await expect.element(view.getByText(name)).not.toBeInTheDocument();
  }
  pressBack();
  page.remove();
  expect(told).toEqual(['second', 'first', 'page']);
});

test('an overlay fades out at a touch before it reports its end', async () => {
  const view = await screen(
    <PortalHost>
      <Overlay isOpen onBeforeClose={tell('before')} onClose={tell('closed')} style={{ zIndex: 1 }}>
        <Text>above</Text>
      </Overlay>
    </PortalHost>,
  );
  await expect.element(view.getByText('above')).toBeVisible();
  document.elementFromPoint(20, 700)?.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }));
  expect(told).toEqual(['before']);
  await expect.poll(() => told).toEqual(['before', 'closed']);
});

interface NoteConfig extends PopupConfig {
  text?: string;
}

function Note({ text, ref }: { text?: string; ref: React.Ref<Hidable> }) {
  useImperativeHandle(ref, () => ({ hide: done => setTimeout(done, 30) }));
  return <Text>{text}</Text>;
}

class Notes extends PopupManagerBase<NoteConfig> {
  protected createView(config: NoteConfig, ref: React.RefObject<Hidable | null>) {
    return <Note text={config.text} ref={ref} />;
  }
}

test('code opens popups, changes them in place and hides them by key or after their time', async () => {
  const notes = new Notes();
  await expect(notes.show({ text: 'too early' })).resolves.toBeUndefined();
  const view = await screen(<PortalHost />);
  await expect.poll(() => PortalRef.current).not.toBeNull();

  const onShow = tell('shown');
  const first = await notes.show({ text: 'first', onShow, onHide: tell('first gone') });
  await notes.show({ text: 'second', duration: 200, onHide: tell('second gone') });
  await notes.show({ text: 'changed' }, first);
  await expect.element(view.getByText('changed')).toBeVisible();
  await expect.poll(() => told).toEqual(['shown', 'second gone']);

  notes.hide(first);
  notes.hide(first);
  expect(told).not.toContain('first gone');
  await expect.element(view.getByText('changed')).not.toBeInTheDocument();
  expect(told).toEqual(['shown', 'second gone', 'first gone']);
  expect(notes.componentRefMap.size).toBe(0);
});
