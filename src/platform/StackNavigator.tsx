import {
  CommonActions,
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import {
  createStackNavigator,
  type StackNavigationOptions,
  type StackNavigationProp,
} from '@react-navigation/stack';
import {
  type ComponentType,
  memo,
  type Ref,
  useContext,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { onBackKey } from './backKey';
import { on } from './events';
import {
  ANSWER,
  type Answers,
  type Frame,
  type NavigationState,
  type Navigator,
  type PageNavigation,
  type PageParams,
  type PageProps,
  type Route,
} from './navigation';
import { EntryId, useIsOnTop } from './openModules';
import { screenChanged } from './presses';
import {
  type Container,
  closeFrom,
  type Dispatch,
  fromRoute,
  hold,
  type LibraryRoute,
  type LibraryState,
  pageNavigation,
  pushPage,
  toRoute,
  toState,
} from './routeMoves';

const Unframed: Frame = ({ children }) => children;

/** Whoever waits for what the page hands back gets nothing when it closes without that. */
function useEndedAnswer(page: PageNavigation) {
  const latest = useRef(page);
  latest.current = page;
  const [answer] = useState(() => (page.state.params as Answers<unknown> | undefined)?.[ANSWER]);
  useEffect(() => {
    if (!answer) return undefined;
    let sending: Promise<unknown> | undefined;
    const stop = on('SENDING', end => {
      if (latest.current.isFocused()) sending = end;
    });
    return () => {
      stop();
      // Who leaves while the page sends something may still be answered by it.
      if (sending) sending.then(() => setTimeout(answer));
      else answer();
    };
  }, [answer]);
}

interface ScreenProps {
  Page: ComponentType<PageProps>;
  frame: Frame;
  container: Container;
  hasSwipe: boolean;
  navigation: StackNavigationProp<ParamListBase>;
  route: LibraryRoute & { key: string };
}

const Screen = memo(function Screen(props: ScreenProps) {
  const { Page, frame: PageFrame, container, hasSwipe, navigation, route } = props;
  const { key, name, params } = route;
  const moduleId = useContext(EntryId);
  const handle = useMemo(
    () => pageNavigation(navigation, toRoute({ key, name, params }), moduleId, container, hasSwipe),
    [navigation, key, name, params, moduleId, container, hasSwipe],
  );
  useEndedAnswer(handle);
  return (
    <PageFrame navigation={handle}>
      <Page navigation={handle} />
    </PageFrame>
  );
});

const Stack = createStackNavigator();
const transitionListeners = { transitionEnd: screenChanged };

/** In a browser, a page that fills the window would otherwise grow with its content, and its lists with it. */
const windowHigh = { flex: 1 };

interface StackNavigatorProps {
  routes: Record<string, ComponentType<PageProps>>;
  /** Drawn around every page. */
  frame?: Frame;
  initialRoute: string;
  initialParams?: PageParams;
  /** Pages of an earlier run to go on with, in place of the initial one. They keep their keys. */
  restoredRoutes?: Route[];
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
    restoredRoutes,
    screenOptions,
    optionsOf,
    onStateChange,
    ref,
  } = props;
  const container = useRef<NavigationContainerRef<ParamListBase>>(null);
  const previous = useRef<NavigationState>(undefined);
  const screens = useMemo(
    () =>
      Object.entries(routes).map(([name, Page]) => {
        const options = optionsOf?.(name);
        const own = { Page, frame, container, hasSwipe: options?.gestureEnabled !== false };
        return (
          <Stack.Screen key={name} name={name} options={options}>
            {props => <Screen {...own} {...props} />}
          </Stack.Screen>
        );
      }),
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
      push: (routeName, params) => pushPage(dispatch, routeName, params),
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

  // The library tells of no change at the start, from which the first one leads away.
  useEffect(() => {
    const first = container.current?.getRootState() as LibraryState | undefined;
    if (first) previous.current ??= toState(first);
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
        routes: restoredRoutes?.map(fromRoute) ?? [{ name: initialRoute, params: hold(initialParams) }],
      }}
      onStateChange={state => {
        if (!state) return;
        const next = toState(state as LibraryState);
        if (next.routes.at(-1)?.key !== previous.current?.routes.at(-1)?.key) screenChanged();
        onStateChange?.(previous.current, next);
        previous.current = next;
      }}
    >
      <Stack.Navigator
        // Only now does a page stand where a finger can mean it.
        screenListeners={transitionListeners}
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
