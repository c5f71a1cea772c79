import type { PageParams } from '#/platform/navigation';
import { PageBase as SharedPageBase } from '#/shell/common/PageBase';
import { clickTrace, clickVirtual } from './clicks';
import type { EntryModule } from './environment';
import { type JumpAction, jumpTo } from './jumpTo';
import { goPage, type ServerLink, serverNavigate } from './openPage';
import { imagePickerManager } from './photos/imagePickerManager';
import type { RouteName } from './routeNames';

type Fields = Record<string, unknown>;

/** Every sales page derives from this. */
export class PageBase<Props = object, State = object> extends SharedPageBase<Props, State> {
  override componentWillUnmount() {
    super.componentWillUnmount();
    imagePickerManager.onPageUnmount(this.clickVirtual);
  }

  /** "StoreDetail" opens the version of the merchant detail that the salesperson works with. */
  goPage = (routeName: RouteName, params?: PageParams) => goPage(this.props.navigation, routeName, params);

  serverNavigate = (link: ServerLink, current?: EntryModule) =>
    serverNavigate(this.props.navigation, link, current);

  jumpTo = (action: JumpAction) =>
    jumpTo(action, (routeName, params) => goPage(this.props.navigation, routeName, params));

  clickTrace = (id: number | string, params?: Fields, withRisk?: boolean) =>
    clickTrace(this.props.navigation, id, params, withRisk);

  clickVirtual = (virtualPage: string, id: number | string, params?: Fields) =>
    clickVirtual(this.props.navigation, virtualPage, id, params);
}
