import type { Given } from '#/platform/navigation';
import { PageBase as SharedPageBase } from '#/shell/common/PageBase';
import { clickVirtual } from '#/telemetry/sales/tracerEvents';
import { clickTrace } from './clicks';
import type { EntryModule } from './environment';
import { type JumpAction, jumpTo } from './jumpTo';
import { keptForm } from './keptForm';
import { goPage, type ServerLink, serverNavigate, waysWith } from './openPage';
import { imagePickerManager } from './photos/imagePickerManager';
import type { KnownRoutes, RouteName } from './routeNames';

type Fields = Record<string, unknown>;

/** Every sales page derives from this. */
export class PageBase<Params = object, State = object, Props = object> extends SharedPageBase<
  Params,
  State,
  Props,
  KnownRoutes
> {
  protected override readonly keptForm = keptForm;

  override componentWillUnmount() {
    super.componentWillUnmount();
    imagePickerManager.onPageUnmount(this.clickVirtual);
  }

  /** "StoreDetail" opens the version of the merchant detail that the salesperson works with. */
  goPage = <Name extends RouteName>(routeName: Name, ...params: Given<KnownRoutes[Name]>) =>
    goPage(this.props.navigation, routeName, ...params);

  /** Nothing while the app has no such page. */
  wayTo = waysWith((routeName, params) => this.goPage(routeName, params));

  serverNavigate = (link: ServerLink, current?: EntryModule) =>
    serverNavigate(this.props.navigation, link, current);

  jumpTo = (action: JumpAction) =>
    jumpTo(action, (routeName, params) => goPage(this.props.navigation, routeName, params));

  clickTrace = (id: number | string, params?: Fields, withRisk?: boolean) =>
    clickTrace(this.props.navigation, id, params, withRisk);

  clickVirtual = (virtualPage: string, id: number | string, params?: Fields) =>
    clickVirtual(virtualPage, id, params, this.props.navigation.state);
}

// biome-ignore lint/suspicious/noExplicitAny: for functions that pages share, whatever parameters and state they have
export type AnyPage = Omit<PageBase<any, any, any>, 'getParam' | 'checkParams' | 'handBack' | 'tellAsker'>;
