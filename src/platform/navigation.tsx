import {
  CommonActions,
  type NavigationAction,
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import {
  createStackNavigator,
  type StackNavigationOptions,
  type StackNavigationProp,
} from '@react-navigation/stack';
import {
  type ComponentType,
  createContext,
  memo,
  type ReactNode,
  type Ref,
  type RefObject,
  useContext,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { onBackKey } from './backKey';
import { same } from './cascade';
import { isEmpty } from './functions';
import { EntryId, isModuleOnTop, onModuleChange, useIsOnTop } from './openModules';

// biome-ignore lint/suspicious/noExplicitAny: a page knows its parameters and its app's routes, the navigator neither
type Any = any;

/** Whatever a link of a service brings: for pages that hand it on to their service, and for the navigator. */
export type PageParams = Record<string, Any>;

/** Names a record. Links of services bring texts and numbers alike. */
export type Id = string | number;

/**
 * What a page is opened with. It may be left out where the page can do without. A record can lack what it should name:
 * the page itself sees to what it requires (`checkParams`).
 */
export type Given<Params> =
  Record<never, never> extends Params
    ? [params?: Params]
    : [params: { [Name in keyof Params]: Params[Name] | undefined }];

// Travels among the parameters, where no link of a service or of the host can name it.
export const ANSWER = Symbol('answer');

/** Belongs to the parameters of a page that hands something back to the one that opened it. */
export interface Answers<Answer> {
  [ANSWER]?: (answer?: Answer) => void;
}

export type AnswerOf<Params> = typeof ANSWER extends keyof Params
  ? Params extends Answers<infer Answer>
    ? Answer
    : never
  : never;

export interface Route<Params = PageParams> {
  key: string;
  routeName: string;
  params?: Params;
  /** Present when the route holds a navigator of its own. */
  routes?: Route[];
  index?: number;
}

export interface NavigationState {
  key: string;
  index: number;
  isTransitioning: boolean;
  routes: Route[];
}

/**
 * What a page moves with: its property `navigation`. `Params` are the page's own, `Known` the routes of its app, each with
 * the parameters that it reads.
 */
export interface PageNavigation<Params = Any, Known = Any> {
  state: Route<Params>;
  push<Name extends keyof Known & string>(routeName: Name, ...params: Given<Known[Name]>): void;
  /**
   * Another page takes the place of this one, also while it is covered. One that is open below for the same record shows
   * again instead.
   */
  replace<Name extends keyof Known & string>(routeName: Name, ...params: Given<Known[Name]>): void;
  /** Opens a page and waits for what it hands back: nothing when it closes without a choice. */
  ask<Name extends keyof Known & string>(
    routeName: Name,
    ...params: Given<Known[Name]>
  ): Promise<AnswerOf<Known[Name]> | undefined>;
  /**
   * Closes all above the page with this name when it is open for the same record: with the same value of each of these
   * parameters. Where it is a tab, shows that. Tells whether there was a way, or this page had gone before.
   */
  backTo<Name extends keyof Known & string>(routeName: Name, params?: Partial<Known[Name]>): boolean;
  /** Back to the page when it is open for the same record, else opens it. */
  navigate<Name extends keyof Known & string>(routeName: Name, ...params: Given<Known[Name]>): void;
  /** Takes the page off the stack, and leaves what lies above it. The only page closes its module, once that is on top. */
  remove(closeModule: () => void): void;
  /** Closes the page with this key, or this page, and all above it. Gives false when its module is to close instead. */
  goBack(key?: string): boolean;
  /**
   * Tells each time the page comes on screen, or leaves it, whatever covers it: another page or another module. A
   * listener for "focus" that is added while the page shows is called at once.
   */
  addListener(event: 'focus' | 'blur', listener: () => void): () => void;
  /** Whether the page is on screen. */
  isFocused(): boolean;
}

/** Where the back arrow of a page's title bar leads. The tabs of a home screen have none. */
export const WayBack = createContext<(() => void) | undefined>(undefined);

/** The page that draws a component, where its app says so. */
export const CurrentPage = createContext<PageNavigation | undefined>(undefined);

export interface PageProps<Params = Any, Known = Any> {
  navigation: PageNavigation<Params, Known>;
}

/** A mounted navigator, as the app's registry keeps it. */
export interface Navigator {
  readonly state: NavigationState | undefined;
  push(routeName: string, params?: PageParams): void;
  goBack(key: string): boolean;
  reset(routeName: string, params?: PageParams): void;
}

// The library inspects named parameters and warns about functions among them; it passes over symbols.
const PARAMS = Symbol('params');
type Held = { [PARAMS]?: PageParams & Answers<unknown> } | undefined;
const hold = (params?: PageParams): Held => ({ [PARAMS]: params && { ...params } });

export interface LibraryRoute {
  key?: string;
  name: string;
  params?: object;
  state?: LibraryState;
}
interface LibraryState {
  key?: string;
  index?: number;
  routes: LibraryRoute[];
}

export function toRoute({ key = '', name, params, state }: LibraryRoute): Route {
  const held = params as Held;
  const route: Route = {
    key,
    routeName: name,
    get params() {
      return held?.[PARAMS];
    },
    // A page may add parameters of its own, also when it was opened without any.
    set params(own) {
      if (held) held[PARAMS] = own;
    },
  };
  return state ? { ...route, routes: state.routes.map(toRoute), index: state.index ?? 0 } : route;
}

function toState({ key = '', index = 0, routes }: LibraryState): NavigationState {
  return { key, index, isTransitioning: false, routes: routes.map(toRoute) };
}

type Dispatch = (action: NavigationAction) => void;
type Container = RefObject<NavigationContainerRef<ParamListBase> | null>;

const closeTop = (state: LibraryState, dispatch: Dispatch, count: number) => {
  // A source would close that page and those below it, and a page names itself as one unless told otherwise.
  if (count > 0) dispatch({ ...StackActions.pop(count), target: state.key, source: undefined });
};

function closeFrom(state: LibraryState, dispatch: Dispatch, key: string) {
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
function showTab(state: LibraryState, dispatch: Dispatch, name: string, params?: PageParams) {
  const tabs = state.routes.findLast(route => route.state?.routes.some(tab => tab.name === name))?.state;
  if (!tabs) return false;
  dispatch({ ...CommonActions.navigate(name, hold(params)), target: tabs.key });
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

function pageNavigation(
  navigation: StackNavigationProp<ParamListBase>,
  state: Route,
  moduleId: number,
  container: Container,
): PageNavigation {
  const { dispatch } = navigation;
  const push = (routeName: string, params?: PageParams) =>
    dispatch(StackActions.push(routeName, hold(params)));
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
    remove: closeModule => {
      if (!isOpen(state.key)) return;
      if (navigation.getState().routes.length > 1) keep(({ key }) => key !== state.key);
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
  };
}

export type Frame = ComponentType<PageProps & { children: ReactNode }>;

const Unframed: Frame = ({ children }) => children;

interface ScreenProps {
  Page: ComponentType<PageProps>;
  frame: Frame;
  container: Container;
  navigation: StackNavigationProp<ParamListBase>;
  route: LibraryRoute & { key: string };
}

const Screen = memo(function Screen({ Page, frame: PageFrame, container, navigation, route }: ScreenProps) {
  const { key, name, params } = route;
  const moduleId = useContext(EntryId);
  const [answer] = useState(() => (params as Held)?.[PARAMS]?.[ANSWER]);
  useEffect(() => () => answer?.(), [answer]);
  const handle = useMemo(
    () => pageNavigation(navigation, toRoute({ key, name, params }), moduleId, container),
    [navigation, key, name, params, moduleId, container],
  );
  return (
    <PageFrame navigation={handle}>
      <Page navigation={handle} />
    </PageFrame>
  );
});

const Stack = createStackNavigator();

/** In a browser, a page that fills the window would otherwise grow with its content, and its lists with it. */
const windowHigh = { flex: 1 };

export interface StackNavigatorProps {
  routes: Record<string, ComponentType<PageProps>>;
  /** Drawn around every page. */
  frame?: Frame;
  initialRoute: string;
  initialParams?: PageParams;
  /** Pages of an earlier run to go on with, in place of the initial one. */
  restoredRoutes?: Pick<Route, 'routeName' | 'params'>[];
  screenOptions?: StackNavigationOptions;
  /** Options of single routes, laid over `screenOptions`. */
  optionsOf?: (routeName: string) => StackNavigationOptions;
  onStateChange?: (previous: NavigationState | undefined, next: NavigationState) => void;
  ref?: Ref<Navigator>;
}

export function StackNavigator(props: StackNavigatorProps) {
  const {
    routes,
    frame = Unframed,
    initialRoute,
    initialParams,
    restoredRoutes = [{ routeName: initialRoute, params: initialParams }],
    screenOptions,
    optionsOf,
    onStateChange,
    ref,
  } = props;
  const container = useRef<NavigationContainerRef<ParamListBase>>(null);
  const previous = useRef<NavigationState>(undefined);
  const screens = useMemo(
    () =>
      Object.entries(routes).map(([name, Page]) => (
        <Stack.Screen key={name} name={name} options={optionsOf?.(name)}>
          {props => <Screen Page={Page} frame={frame} container={container} {...props} />}
        </Stack.Screen>
      )),
    [routes, frame, optionsOf],
  );

  useImperativeHandle(ref, (): Navigator => {
    const state = () => container.current?.getRootState() as LibraryState | undefined;
    const dispatch: Dispatch = action => container.current?.dispatch(action);
    return {
      get state() {
        const current = state();
        return current && toState(current);
      },
      push: (routeName, params) => container.current?.dispatch(StackActions.push(routeName, hold(params))),
      goBack: key => {
        const current = state();
        return current ? closeFrom(current, dispatch, key) : false;
      },
      reset: (routeName, params) =>
        container.current?.dispatch(
          CommonActions.reset({ index: 0, routes: [{ name: routeName, params: hold(params) }] }),
        ),
    };
  }, []);

  const isOnTop = useRef(useIsOnTop()).current;
  useEffect(() => {
    return onBackKey('navigator', () => {
      const navigation = container.current;
      if (!isOnTop() || !navigation?.canGoBack()) return false;
      navigation.goBack();
      return true;
    }).remove;
  }, [isOnTop]);

  return (
    <NavigationContainer
      ref={container}
      documentTitle={{ enabled: false }}
      initialState={{
        routes: restoredRoutes.map(({ routeName, params }) => ({ name: routeName, params: hold(params) })),
      }}
      onStateChange={state => {
        if (!state) return;
        const next = toState(state as LibraryState);
        onStateChange?.(previous.current, next);
        previous.current = next;
      }}
    >
      <Stack.Navigator
        screenOptions={{
          headerShown: false,
          ...screenOptions,
          cardStyle: [windowHigh, screenOptions?.cardStyle],
        }}
      >
        {screens}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
