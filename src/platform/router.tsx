import { type ComponentType, useContext, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { AppRegistry, Keyboard, StyleSheet, View } from 'react-native';
import { on } from './events';
import { host } from './host';
import type { PageParams } from './navigation';
import { type Container, containers, type Entry, EntryId, onModuleChange, tellVisible } from './openModules';
import { titleBar } from './presses';
import { statusBarHeight } from './screen';
import { GestureRoot } from './ui/gestures';
import { useKeyboardRoom } from './ui/useKeyboardRoom';

/** What the host, or another module, opens a module with. */
export interface ModuleProps {
  params?: PageParams;
}

Object.assign(titleBar, { top: statusBarHeight, bottom: statusBarHeight + 44 });

const roots = new Map<string, () => ComponentType<ModuleProps>>();
let lastId = 0;

/** So long after another container has opened, Android still hands on touches that were meant for the one below. */
const OPENING_MS = 1000;

/** The host shows this container: none lies above it. */
function show(container: Container) {
  container.shownAt = performance.now();
  container.isClosing = false;
  if (container !== containers.at(-1)) {
    tellVisible('blur');
    containers.splice(containers.indexOf(container), 1);
    containers.push(container);
  }
  tellVisible('focus');
}

on('NATIVE_CONTAINER_APPEAR', ({ rootTag }) => {
  const shown = containers.find(container => container.rootTag === rootTag);
  if (shown) show(shown);
});

/** The history of opened modules. */
export const router = {
  preventsBack: false,
  get entries(): readonly Entry[] {
    return containers.flatMap(container => container.entries);
  },
  push(module: string, params: PageParams) {
    const container = containers.at(-1);
    if (!container) return;
    Keyboard.dismiss();
    tellVisible('blur');
    container.entries = [...container.entries, { id: ++lastId, module, params }];
    container.redraw();
  },
  /** Closes the module on top; the last one of a container closes the container. */
  back() {
    const container = containers.at(-1);
    if (!container) return;
    if (container.entries.length === 1) {
      // Asked again meanwhile, the host would close the container below as well.
      if (container.isClosing) return;
      container.isClosing = true;
      host.closeContainer();
      return;
    }
    container.entries = container.entries.slice(0, -1);
    container.redraw();
  },
  preventBack(flag: boolean) {
    router.preventsBack = flag;
  },
};

/** Calls the listener each time the module that draws this component comes to the top, the first time included. */
export function useDidAppear(listener: () => void) {
  const id = useContext(EntryId);
  const latest = useRef(listener);
  latest.current = listener;
  useEffect(() => {
    latest.current();
    return onModuleChange(id, change => {
      if (change === 'focus') latest.current();
    });
  }, [id]);
}

interface ContainerProps extends ModuleProps {
  module: string;
  rootTag?: number;
}

function ContainerView({ module, params, rootTag }: ContainerProps) {
  const [, setDrawn] = useState(0);
  const [container] = useState<Container>(() => ({
    rootTag,
    entries: [{ id: ++lastId, module, params }],
    redraw: () => setDrawn(count => count + 1),
  }));

  // Not a moment later than it shows: the back key would take what lies below for the module on screen.
  useLayoutEffect(() => {
    tellVisible('blur');
    container.shownAt = performance.now();
    containers.push(container);
    // Its pages go right after this.
    return () => {
      container.isTakenAway = !container.isClosing;
    };
  }, [container]);
  useEffect(() => () => void containers.splice(containers.indexOf(container), 1), [container]);

  const count = container.entries.length;
  const drawnCount = useRef(count);
  useEffect(() => {
    // Only now is the closed module gone, and the one below it is what the app takes for visible.
    if (count < drawnCount.current) tellVisible('focus');
    drawnCount.current = count;
  }, [count]);

  return (
    <GestureRoot
      style={[StyleSheet.absoluteFill, { bottom: useKeyboardRoom() }]}
      onStartShouldSetResponderCapture={() => {
        const top = containers.at(-1);
        const hasOpened = performance.now() - (top?.shownAt ?? 0) > OPENING_MS;
        // Whoever presses on while it closes means nothing there.
        if (container !== top && hasOpened && !container.isClosing) show(container);
        return false;
      }}
    >
      {container.entries.map(entry => {
        const Root = roots.get(entry.module)?.();
        return (
          <View key={entry.id} style={StyleSheet.absoluteFill}>
            <EntryId.Provider value={entry.id}>{Root && <Root params={entry.params} />}</EntryId.Provider>
          </View>
        );
      })}
    </GestureRoot>
  );
}

/** Makes a module known to the host by its name. */
export function registerEntry(name: string, root: () => ComponentType<ModuleProps>) {
  roots.set(name, root);
  AppRegistry.registerComponent(name, () => (props: Omit<ContainerProps, 'module'>) => (
    <ContainerView module={name} {...props} />
  ));
}
