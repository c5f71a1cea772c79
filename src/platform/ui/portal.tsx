import { NavigationContext } from '@react-navigation/native';
import {
  Component,
  createContext,
  type ReactNode,
  useContext,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { type ScaledSize, StyleSheet, useWindowDimensions, View } from 'react-native';
import { EntryId, fromBelow } from '../openModules';

/** A place above the pages where popups are drawn. A module may nest several, one for each kit. */
interface Host {
  parent: Host | undefined;
  moduleId: number;
}

interface Popup {
  key: number;
  element: ReactNode;
  host: Host | undefined;
  zIndex: number;
  /** However it goes: closed, failed while drawing, or with its module. */
  onGone?: () => void;
}

let hosts: readonly Host[] = [];
let popups: readonly Popup[] = [];
let lastKey = 0;
const listeners = new Set<() => void>();

function change(next: readonly Popup[]) {
  const gone = popups.filter(popup => !next.some(({ key }) => key === popup.key));
  popups = next;
  for (const listener of listeners) listener();
  for (const { onGone } of gone) onGone?.();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** The innermost host of the module on top: it lies above that module's pages and inside all its themes. */
function topHost() {
  const innermost = hosts.filter(host => !hosts.some(({ parent }) => parent === host));
  return innermost.sort(fromBelow).at(-1);
}

/** The popups of all kits, in the order in which they were opened. Keys are never used twice. */
export const portal = {
  hasHost: () => hosts.length > 0,
  /** Draws an element above the pages of the module on top, until `unmount` or the end of that module. */
  mount(
    element: ReactNode,
    { host = topHost(), zIndex = 0, onGone }: Partial<Pick<Popup, 'host' | 'zIndex' | 'onGone'>> = {},
  ) {
    const key = ++lastKey;
    change([...popups, { key, element, host, zIndex, onGone }]);
    return key;
  },
  update(key: number, element: ReactNode, zIndex?: number) {
    change(
      popups.map(popup =>
        popup.key === key ? { ...popup, element, zIndex: zIndex ?? popup.zIndex } : popup,
      ),
    );
  },
  unmount(key: number) {
    if (popups.some(popup => popup.key === key)) change(popups.filter(popup => popup.key !== key));
  },
  /** Takes all popups away, as when their modules close. */
  clear: () => change([]),
};

const NearestHost = createContext<Host | undefined>(undefined);

type Room = Pick<ScaledSize, 'width' | 'height'>;
const HostRoom = createContext<Room | undefined>(undefined);

/** The room that popups have: the window, but for Android's navigation bar and the keyboard. */
export function usePopupRoom(): Room {
  const window = useWindowDimensions();
  return useContext(HostRoom) ?? window;
}

/** Keeps an element drawn above the pages of this module while the caller is mounted and gives one. */
export function usePopup(element: ReactNode, zIndex = 0) {
  const host = useContext(NearestHost);
  const key = useRef(0);
  useLayoutEffect(() => {
    const present = element !== null && element !== undefined && element !== false;
    if (present && key.current) portal.update(key.current, element, zIndex);
    else if (present) key.current = portal.mount(element, { host, zIndex });
    else {
      portal.unmount(key.current);
      key.current = 0;
    }
  });
  useLayoutEffect(
    () => () => {
      portal.unmount(key.current);
      key.current = 0;
    },
    [],
  );
}

/** Hears of popups that failed while drawing; an app provides it around its hosts. */
export const PopupCrash = createContext((_error: Error, _componentStack: string) => {});

interface BoundaryProps {
  onCrash: (error: Error, componentStack: string) => void;
  children: ReactNode;
}

/** Keeps a popup's failure from the pages under it. */
class PopupBoundary extends Component<BoundaryProps, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override componentDidCatch(error: Error, info: { componentStack?: string | null }) {
    this.props.onCrash(error, info.componentStack ?? '');
  }

  override render() {
    return this.state.failed ? null : this.props.children;
  }
}

/** Reports what it holds when that fails while drawing, and draws nothing in its place. */
export function CrashGuard({ onCrash, children }: { onCrash: () => void; children: ReactNode }) {
  const report = useContext(PopupCrash);
  return (
    <PopupBoundary
      onCrash={(error, componentStack) => {
        onCrash();
        report(error, componentStack);
      }}
    >
      {children}
    </PopupBoundary>
  );
}

function RootHost({ children }: { children: ReactNode }) {
  const parent = useContext(NearestHost);
  const moduleId = useContext(EntryId);
  const [host] = useState<Host>({ parent, moduleId });
  const [room, setRoom] = useState<Room>();
  const all = useSyncExternalStore(subscribe, () => popups);
  useLayoutEffect(() => {
    hosts = [...hosts, host];
    // Popups that were opened before there was a host have waited for this one.
    if (popups.some(popup => !popup.host))
      change(popups.map(popup => (popup.host ? popup : { ...popup, host })));
    return () => {
      hosts = hosts.filter(other => other !== host);
      change(popups.filter(popup => popup.host !== host));
    };
  }, [host]);

  return (
    <View style={styles.host} onLayout={({ nativeEvent: { layout } }) => setRoom(layout)}>
      <NearestHost.Provider value={host}>
        <HostRoom.Provider value={room}>
          {children}
          {all.map(
            popup =>
              popup.host === host && (
                <View
                  key={popup.key}
                  style={[StyleSheet.absoluteFill, { zIndex: popup.zIndex }]}
                  pointerEvents="box-none"
                >
                  <CrashGuard onCrash={() => portal.unmount(popup.key)}>{popup.element}</CrashGuard>
                </View>
              ),
          )}
        </HostRoom.Provider>
      </NearestHost.Provider>
    </View>
  );
}

/**
 * Covers the window and draws the popups above its children. Placed inside a page it only draws its children:
 * popups drawn in a page would vanish under the next one.
 */
export function PortalHost({ children }: { children?: ReactNode }) {
  const inPage = useContext(NavigationContext) !== undefined;
  return inPage ? children : <RootHost>{children}</RootHost>;
}

const styles = StyleSheet.create({ host: { flex: 1 } });
