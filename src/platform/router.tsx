import { type ComponentType, useContext, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { AppRegistry, StyleSheet, View } from 'react-native';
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

/** The container that the host has been asked to close. */
let closing: Container | undefined;
/** The container that was on top when the host last told that one shows again, unless it was asked to close since. */
let told: Container | undefined;
on('NATIVE_CONTAINER_APPEAR', () => {
  told = containers.at(-1);
  if (told !== closing) tellVisible('focus');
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
    tellVisible('blur');
    container.entries = [...container.entries, { id: ++lastId, module, params }];
    container.redraw();
  },
  /** Closes the module on top; the last one of a container closes the container. */
  back() {
    const container = containers.at(-1);
    if (!container) return;
    if (container.entries.length === 1) {
      closing = container;
      told = undefined;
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

function ContainerView({ module, params }: ModuleProps & { module: string }) {
  const [, setDrawn] = useState(0);
  const [container] = useState<Container>(() => ({
    entries: [{ id: ++lastId, module, params }],
    redraw: () => setDrawn(count => count + 1),
  }));

  // Not a moment later than it shows: the back key would take what lies below for the module on screen.
  useLayoutEffect(() => {
    tellVisible('blur');
    containers.push(container);
  }, [container]);
  useEffect(
    () => () => {
      containers.splice(containers.indexOf(container), 1);
      // Phones show the container below before they remove the closed one: the notice was meant for that.
      if (told === container) tellVisible('focus');
    },
    [container],
  );

  const count = container.entries.length;
  const drawnCount = useRef(count);
  useEffect(() => {
    // Only now is the closed module gone, and the one below it is what the app takes for visible.
    if (count < drawnCount.current) tellVisible('focus');
    drawnCount.current = count;
  }, [count]);

  return (
    <GestureRoot style={[StyleSheet.absoluteFill, { bottom: useKeyboardRoom() }]}>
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
  AppRegistry.registerComponent(name, () => (props: ModuleProps) => (
    <ContainerView module={name} {...props} />
  ));
}
