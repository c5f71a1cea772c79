/*
 * Builds the root of a driver module: themes and crash handling around a stack navigator, with
 * each page framed against failures and changes of user. The first route is worked out before the
 * first drawing, and the navigator is then attached to the shared registry, through which code
 * outside the components reaches it. Route changes go to routeListener. When the container appears
 * again, an effect brings the status bar, back rules and tracing in line with this module.
 */
import { type ComponentType, useEffect, useRef, useState } from 'react';
import { emit, on } from '#/platform/events';
import type { PageProps } from '#/platform/navigation';
import { type ModuleProps, useDidAppear } from '#/platform/router';
import { StackNavigator } from '#/platform/StackNavigator';
import { shared } from '#/platform/shared';
import { PopupCrash } from '#/platform/ui/portal';
import { cardOptions } from '#/shell/common/cardTransition';
import { PageBoundary } from '#/shell/common/PageBoundary';
import { UsersPage } from '#/shell/common/UsersPage';
import { useNavigator } from '#/shell/common/useNavigator';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { navigatorRegistry } from '#/shell/driver/navigatorRegistry';
import { routeNames } from '#/shell/driver/routeNames';
import { userWork } from '#/shell/driver/userWork';
import { colors } from '#/ui/common/theme/colors';
import { Provider as ThemeProvider } from '#/ui/common/theme/Provider';
import { ThemeProvider as PlainThemeProvider } from '#/ui/common/theme/plainStyles';
import { theme as plainTheme } from '#/ui/common/theme/plainTheme';
import { themes } from '#/ui/common/theme/sets';
import { pageCrashed, popupCrashed } from './crashes';
import {
  driverTracer,
  rememberRoute,
  routeInit,
  routeListener,
  setBackRules,
  setStatusBar,
} from './routeTracking';

const navigatorConfig = cardOptions(colors.ground);

/** Wheels and month calendars come from the sales apps, with their blue. */
const controlTheme = { ...plainTheme, $global_base: themes.driver.$primary_color };

/** Keeps a page's failures to itself, and draws it anew for another driver. */
function PageFrame({ navigation, children }: PageProps & { children: React.ReactNode }) {
  // UsersPage lies outside the boundary, so drawing a page anew for another driver also replaces a
  // boundary that has caught a crash.
  return (
    <UsersPage navigation={navigation} work={userWork}>
      <PageBoundary navigation={navigation} onCrash={pageCrashed}>
        {children}
      </PageBoundary>
    </UsersPage>
  );
}

const allowGesture = () => nativeBridge.supportPan(true);

interface Props extends ModuleProps {
  routes: Record<string, ComponentType<PageProps>>;
}

export function DriverRootNavigator({ params, routes }: Props) {
  const [theme, onThemeChange] = useState(themes.driver);
  // As a state initializer this runs before the navigator is drawn and not at later drawings, so
  // changed params do not move the first route. A missing or unknown page ends at the 404 route.
  const [firstRoute] = useState(() => {
    routeInit(params);
    return routeNames.or404(params?.page);
  });
  const { mounted, attach } = useNavigator(navigatorRegistry, allowGesture);

  // A navigator that was just attached has no state yet.
  useEffect(() => routeListener(undefined, mounted.current?.state), [mounted]);

  // An event without a name selects the "default" theme. What on returns becomes the effect's
  // cleanup, so the listener ends with this module.
  useEffect(
    () => on('CHANGE_THEME', (name = 'default') => onThemeChange(themes[name as keyof typeof themes])),
    [],
  );

  const hasAppeared = useRef(false);
  // Several driver modules can be open at once and share the status bar, the back rules and the
  // tracer, so the module that comes to the front sets them for itself again.
  useDidAppear(() => {
    setStatusBar();
    // Gives the innermost stack, whose current route is the page on screen. It can be missing, and
    // then the remembered route and back rules stay as they are.
    const level = navigatorRegistry.bottomLevelRoute(mounted.current?.state);
    if (level) {
      rememberRoute(level);
      setBackRules(level);
    }
    const currentPage = level?.routes[level.index]?.routeName;
    // The page name is fixed before takeOver starts, but shared.tracer is read only after it has
    // finished, so the entry goes to the tracer in place by then.
    driverTracer.takeOver().then(() => shared.tracer?.page(currentPage, {}, true));
    // Pages load by themselves when they are first shown.
    if (hasAppeared.current) {
      emit('NATIVE_CONTAINER_LIFE_CYCLE', { lifeCycleType: 'componentDidAppear', currentPage });
    }
    // Set last, so the first appearance sends no event and later ones do.
    hasAppeared.current = true;
  });

  return (
    <PopupCrash value={popupCrashed}>
      <PlainThemeProvider value={controlTheme}>
        <ThemeProvider value={{ theme, onThemeChange }}>
          <StackNavigator
            ref={attach}
            routes={routes}
            frame={PageFrame}
            initialRoute={firstRoute}
            initialParams={params}
            screenOptions={navigatorConfig}
            onStateChange={routeListener}
          />
        </ThemeProvider>
      </PlainThemeProvider>
    </PopupCrash>
  );
}
