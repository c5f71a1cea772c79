import type { StackNavigationOptions } from '@react-navigation/stack';
import { type ComponentType, useCallback, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { on } from '#/platform/events';
import type { NavigationState, PageProps } from '#/platform/navigation';
import { type ModuleProps, useDidAppear } from '#/platform/router';
import { StackNavigator } from '#/platform/StackNavigator';
import { setStatusBarStyle } from '#/platform/ui/LightStatusBar';
import { PopupCrash } from '#/platform/ui/portal';
import { cardOptions } from '#/shell/common/cardTransition';
import { reportFault } from '#/shell/common/reportFault';
import { useNavigator } from '#/shell/common/useNavigator';
import type { EntryModule } from '#/shell/sales/environment';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { navigatorRegistry } from '#/shell/sales/navigatorRegistry';
import { bindDevice } from '#/shell/sales/push/bindDevice';
import { executeLaunchNotificationQueue } from '#/shell/sales/push/notifications';
import { colors } from '#/ui/common/theme/colors';
import { Provider as ThemeProvider } from '#/ui/common/theme/Provider';
import { themes } from '#/ui/common/theme/sets';
import { customBackPage, withoutGesture } from './gestures';
import { routeInit, routeListener, salesReports } from './routeTracking';
import { popupCrashed, SalesPageFrame } from './SalesPageFrame';
import { SalesWaterMark } from './SalesWaterMark';
import { rememberPages } from './startPaths';
import { tabSets } from './tabSets';
import { useStart } from './useStart';

const navigatorConfig = cardOptions(colors.slate);

function optionsOf(routeName: string): StackNavigationOptions {
  const options: StackNavigationOptions = withoutGesture.includes(routeName) ? { gestureEnabled: false } : {};
  if (routeName === 'ViewLogin') return { ...options, animation: 'none' };
  // The page beneath shows through around the advertisement.
  const isLaunch = routeName === 'ViewLaunch' && Platform.OS === 'android';
  return isLaunch ? { ...options, cardStyle: { backgroundColor: 'transparent' } } : options;
}

const allowGesture = () =>
  nativeBridge.supportPan(!customBackPage.includes(navigatorRegistry.visibleRoute()?.routeName ?? ''));

interface Props extends ModuleProps {
  module: EntryModule;
  routes: Record<string, ComponentType<PageProps>>;
}

const noParams = {};

/** The pages of a sales module. It shows nothing until it is known which page comes first. */
export function SalesRootNavigator({ module, params = noParams, routes }: Props) {
  const [theme, onThemeChange] = useState(themes.default);
  const { mounted, attach } = useNavigator(navigatorRegistry, allowGesture);
  const isHomeOnTop = useCallback(() => mounted.current?.state?.routes.length === 1, [mounted]);
  const { start, reviewHome } = useStart(module, params, isHomeOnTop);

  useEffect(() => {
    if (params.page) routeInit(params);
  }, [params]);

  useDidAppear(() => {
    salesReports.takeOver();
    // The driver's pages have a light one.
    setStatusBarStyle('dark-content');
    reviewHome().catch(reportFault);
  });

  // A navigator that was just attached has no state yet.
  useEffect(() => {
    if (!start) return;
    routeListener(undefined, mounted.current?.state);
    if (mounted.current?.state) rememberPages(params, mounted.current.state);
    // Whoever has to log in first finds the message's page after that.
    if (!(start.firstRoute in tabSets)) return;
    executeLaunchNotificationQueue();
    bindDevice().catch(reportFault);
  }, [start, mounted, params]);

  useEffect(
    () => on('PAGES_CHANGED', () => mounted.current?.state && rememberPages(params, mounted.current.state)),
    [mounted, params],
  );

  const follow = useCallback(
    (previous: NavigationState | undefined, next: NavigationState) => {
      routeListener(previous, next);
      rememberPages(params, next);
      if (next.routes.length === 1) reviewHome().catch(reportFault);
    },
    [params, reviewHome],
  );

  if (!start) return null;
  return (
    <PopupCrash value={popupCrashed}>
      <ThemeProvider value={{ theme, onThemeChange }}>
        <StackNavigator
          key={start.home}
          ref={attach}
          routes={routes}
          frame={SalesPageFrame}
          initialRoute={start.firstRoute}
          initialParams={params}
          restoredRoutes={start.restored}
          screenOptions={navigatorConfig}
          optionsOf={optionsOf}
          onStateChange={follow}
        />
        <SalesWaterMark />
      </ThemeProvider>
    </PopupCrash>
  );
}
