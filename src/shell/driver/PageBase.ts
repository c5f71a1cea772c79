import type { Given } from '#/platform/navigation';
import { PageBase as SharedPageBase } from '#/shell/common/PageBase';
import { goPage } from '#/shell/common/pageNavigation';
import { jumpTo, type ServerAction } from './jumpTo';
import { keptForm } from './keptForm';
import { nativeBridge } from './nativeBridge';
import { type KnownRoutes, type RouteName, routeNames } from './routeNames';

/** Every driver page derives from this. */
export class PageBase<Params = object, State = object> extends SharedPageBase<
  Params,
  State,
  object,
  KnownRoutes
> {
  protected override readonly keptForm = keptForm;

  /** Opens a page; a name that the app doesn't know opens the fallback page. */
  goPage = <Name extends RouteName>(routeName: Name, ...[params]: Given<KnownRoutes[Name]>) =>
    goPage(this.props.navigation, routeNames.or404(routeName), params);

  /** Does what the service wants next; nothing once the driver has left the page. */
  serverJumpTo = (action?: ServerAction) => {
    if (this.props.navigation.isOpen()) jumpTo(action);
  };

  /** Closes the page's module. Where the driver has gone on while something was sent, only the page goes. */
  leaveModule = () => {
    if (this.props.navigation.isFocused()) nativeBridge.popToParent();
    else this.finishPage();
  };
}
