import { type ComponentType, type Ref, useContext, useMemo } from 'react';
import { CurrentPage, type Given, type PageNavigation } from '#/platform/navigation';
import { askPage, finishPage, goBack } from '#/shell/common/pageNavigation';
import { clickVirtual } from '#/telemetry/sales/tracerEvents';
import { clickTrace } from './clicks';
import { type JumpAction, jumpTo } from './jumpTo';
import { goPage, type ServerLink, serverNavigate, waysWith } from './openPage';
import type { KnownRoutes, RouteName } from './routeNames';

const movesOf = (navigation: PageNavigation) => ({
  goBack: () => goBack(navigation),
  goPage: <Name extends RouteName>(routeName: Name, ...params: Given<KnownRoutes[Name]>) =>
    goPage(navigation, routeName, ...params),
  /** Nothing while the app has no such page. */
  wayTo: waysWith((routeName, params) => goPage(navigation, routeName, params)),
  askPage: <Name extends RouteName>(routeName: Name, ...params: Given<KnownRoutes[Name]>) =>
    askPage(navigation as PageNavigation<unknown, KnownRoutes>, routeName, ...params),
  finishPage: () => finishPage(navigation),
  serverNavigate: (link: ServerLink) => serverNavigate(navigation, link),
  jumpTo: (action: JumpAction) =>
    jumpTo(action, (routeName, params) => goPage(navigation, routeName, params)),
  clickTrace: (id: number | string, params?: Record<string, unknown>, withRisk?: boolean) =>
    clickTrace(navigation, id, params, withRisk),
  clickVirtual: (virtualPage: string, id: number | string, params?: Record<string, unknown>) =>
    clickVirtual(virtualPage, id, params, navigation.state),
});

export type PageMoves = ReturnType<typeof movesOf>;

/** What a component of a sales page moves with. */
export function usePageMoves() {
  const navigation = useContext(CurrentPage);
  if (!navigation) throw new Error('no sales page around this component');
  return useMemo(() => movesOf(navigation), [navigation]);
}

/** Hands a component of a page what it moves with as properties. */
export function withGoPage<Props extends object>(Component: ComponentType<Props & PageMoves>) {
  return ({ withRef, ...props }: Props & { withRef?: Ref<unknown> }) => {
    const moves = usePageMoves();
    return <Component ref={withRef} {...(props as unknown as Props)} {...moves} />;
  };
}
