import {
  CommonActions,
  type NavigationAction,
  type NavigationContainerRef,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { RefObject } from 'react';
import { Keyboard } from 'react-native';
import { isEmpty, same } from './functions';
import { keepFromHostSwipe } from './hostSwipe';
import {
  ANSWER,
  type Answers,
  type NavigationState,
  type PageNavigation,
  type PageParams,
  type Route,
} from './navigation';
import { isModuleOnTop, isModuleOpen, isTakenAway, onModuleChange } from './openModules';

// The library inspects named parameters and warns about functions among them; it passes over symbols.
export const PARAMS = Symbol('params');
export type Held = { [PARAMS]?: PageParams & Answers<unknown> } | undefined;
export const hold = (params?: PageParams): Held => ({ [PARAMS]: params && { ...params } });

export interface LibraryRoute {
  key?: string;
  name: string;
  params?: object;
  state?: LibraryState;
}
export interface LibraryState {
  key?: string;
  index?: number;
  routes: LibraryRoute[];
}

/** What tabs add to their parameters, by their keys. They are opened without any: others would make new pages of them. */
const added = new Map<string, PageParams | undefined>();
export const forgetAdded = (key: string) => void added.delete(key);

export function toRoute({ key = '', name, params, state }: LibraryRoute): Route {
  const held = params as Held;
  const route: Route = {
    key,
    routeName: name,
    get params() {
      return held ? held[PARAMS] : added.get(key);
    },
    // A page may add parameters of its own, also when it was opened without any.
    set params(own) {
      if (held) held[PARAMS] = own;
      else added.set(key, own);
    },
  };
  return state ? { ...route, routes: state.routes.map(toRoute), index: state.index ?? 0 } : route;
}

/** A page as the library begins with it. Tabs are opened without parameters. */
export const fromRoute = ({ key, routeName, params, routes, index }: Route): LibraryRoute => ({
  key,
  name: routeName,
  params: hold(params),
  state: routes && { index, routes: routes.map(tab => ({ name: tab.routeName })) },
});

export function toState({ key = '', index = 0, routes }: LibraryState): NavigationState {
  return { key, index, isTransitioning: false, routes: routes.map(toRoute) };
}

export type Dispatch = (action: NavigationAction) => void;
export type Container = RefObject<NavigationContainerRef<ParamListBase> | null>;

/** An iPhone gives a field that still has the cursor the keyboard again when its page comes back. */
export function pushPage(dispatch: Dispatch, routeName: string, params?: PageParams) {
  Keyboard.dismiss();
  dispatch(StackActions.push(routeName, hold(params)));
}

const closeTop = (state: LibraryState, dispatch: Dispatch, count: number) => {
  // A source would close that page and those below it, and a page names itself as one unless told otherwise.
  if (count > 0) dispatch({ ...StackActions.pop(count), target: state.key, source: undefined });
};

export function closeFrom(state: LibraryState, dispatch: Dispatch, key: string) {
  const index = state.routes.findIndex(route => route.key === key);
  if (index < 1) return false;
  closeTop(state, dispatch, state.routes.length - index);
  return true;
}

const isId = (name: string) => /(^i|_i|I)d$/.test(name);

/** What is missing is as good as empty. A record is known by the ids that both tell. */
function isSame(one: unknown, other: unknown): boolean {
  if (same(one, other) || (isEmpty(one) && isEmpty(other))) return true;
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) return false;
  const [a, b] = [one, other] as PageParams[];
  const ids = Object.keys(a).filter(name => isId(name) && !isEmpty(a[name]) && !isEmpty(b[name]));
  return ids.length > 0 && ids.every(name => same(a[name], b[name]));
}

const shows = ({ name, params }: LibraryRoute, routeName: string, wanted: PageParams = {}) =>
  name === routeName &&
  Object.entries(wanted).every(([field, value]) => isSame((params as Held)?.[PARAMS]?.[field], value));

/** Shows a tab of a page on the stack, which closes what lies above that page. */
function showTab(state: LibraryState, dispatch: Dispatch, name: string, params: PageParams = {}) {
  const tabs = state.routes.findLast(route => route.state?.routes.some(tab => tab.name === name))?.state;
  if (!tabs) return false;
  // New parameters make a new page of it, which wouldn't know that it has been away.
  const held = Object.keys(params).length > 0 ? hold(params) : undefined;
  dispatch({ ...CommonActions.navigate(name, held), target: tabs.key });
  return true;
}

/** Pages load on first use, so the first focus may come before or after a page begins to listen. */
function onFocus(navigation: StackNavigationProp<ParamListBase>, listener: () => void) {
  let told = false;
  const tell = () => {
    if (!told) listener();
    told = true;
  };
  if (navigation.isFocused()) queueMicrotask(tell);
  const stops = [
    navigation.addListener('focus', tell),
    navigation.addListener('blur', () => {
      told = false;
    }),
  ];
  return () => {
    told = true;
    for (const stop of stops) stop();
  };
}

export function pageNavigation(
  navigation: StackNavigationProp<ParamListBase>,
  state: Route,
  moduleId: number,
  container: Container,
  /** Whether a swipe closes the page as long as nothing would be lost with it. */
  hasSwipe: boolean,
): PageNavigation {
  const { dispatch } = navigation;
  const push = (routeName: string, params?: PageParams) => pushPage(dispatch, routeName, params);
  // A page's own navigation doesn't know the tabs before the first change of them.
  const whole = (): LibraryState => container.current?.getRootState() ?? navigation.getState();
  const isOpen = (key: string) => navigation.getState().routes.some(route => route.key === key);
  const keep = (isKept: (route: LibraryRoute, place: number) => boolean) => {
    const current = navigation.getState();
    const routes = current.routes.filter(isKept);
    const reset = CommonActions.reset({ ...current, routes, index: routes.length - 1 });
    dispatch({ ...reset, target: current.key });
  };
  const backTo = (routeName: string, params?: PageParams) => {
    if (!isOpen(state.key)) return true;
    const current = whole();
    const index = current.routes.findLastIndex(route => shows(route, routeName, params));
    if (index < 0) return showTab(current, dispatch, routeName, params);
    closeTop(current, dispatch, current.routes.length - 1 - index);
    return true;
  };
  return {
    state,
    push,
    replace: (routeName, params) => {
      const { routes, key: target } = navigation.getState();
      const own = routes.findIndex(({ key }) => key === state.key);
      const below = routes.slice(0, Math.max(own, 0)).findLastIndex(route => shows(route, routeName, params));
      if (below >= 0) keep((_, place) => place <= below || place > own);
      else if (own >= 0) dispatch({ ...StackActions.replace(routeName, hold(params)), target });
    },
    ask: (routeName, params) =>
      new Promise(resolve => push(routeName, { ...params, [ANSWER]: resolve } as PageParams)),
    navigate: (routeName, params) => {
      if (!backTo(routeName, params)) push(routeName, params);
    },
    backTo,
    remove: (closeModule, otherKey) => {
      if (!isOpen(state.key)) return;
      const isKept = ({ key }: LibraryRoute) => key !== state.key && key !== otherKey;
      if (navigation.getState().routes.some(isKept)) keep(isKept);
      else if (isModuleOnTop(moduleId)) closeModule();
      else {
        const stop = onModuleChange(moduleId, () => {
          stop();
          closeModule();
        });
      }
    },
    goBack: (key = state.key) => {
      // What was closed already must not close the page below it.
      if (!isOpen(key)) return true;
      // Nor must the last page of a module that was closed or covered meanwhile close the one on top.
      return closeFrom(navigation.getState(), dispatch, key) || !isModuleOnTop(moduleId);
    },
    addListener: (event, listener) => {
      const stops = [
        event === 'focus' ? onFocus(navigation, listener) : navigation.addListener(event, listener),
        onModuleChange(moduleId, change => {
          if (change === event && navigation.isFocused()) listener();
        }),
      ];
      return () => {
        for (const stop of stops) stop();
      };
    },
    isFocused: () => isModuleOnTop(moduleId) && navigation.isFocused(),
    isOpen: () => isModuleOpen(moduleId) && isOpen(state.key),
    isTakenAway: () => isTakenAway(moduleId),
    keepFromSwipe: () => {
      navigation.setOptions({ gestureEnabled: false });
      const release = keepFromHostSwipe(moduleId);
      return () => {
        release();
        if (isOpen(state.key)) navigation.setOptions({ gestureEnabled: hasSwipe });
      };
    },
  };
}
