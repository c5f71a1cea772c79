import { on } from '#/platform/events';
import type { PageParams } from '#/platform/navigation';
import { PageBase as SharedPageBase } from '#/shell/common/PageBase';
import { goPage } from '#/shell/common/pageNavigation';
import { jumpTo } from './jumpTo';
import { navigatorRegistry } from './navigatorRegistry';
import { type RouteName, routeOr404 } from './routeNames';

/** Every driver page derives from this. */
export class PageBase<Props = object, State = object> extends SharedPageBase<Props, State> {
  /** Opens a page; a name that the app doesn't know opens the fallback page. */
  goPage = (routeName: RouteName, params?: PageParams) =>
    goPage(this.props.navigation, routeOr404(routeName), params);

  serverJumpTo = jumpTo;

  /** Runs the step each time the page comes on screen, for the first time or back from another page or the host. */
  whenShown(step: () => void) {
    const { navigation } = this.props;
    this.untilUnmount(
      navigation.addListener('focus', step),
      on('NATIVE_CONTAINER_LIFE_CYCLE', ({ currentPage }) => {
        // The same page may also be open in a module below.
        const { key, routeName } = navigation.state;
        if (currentPage === routeName && navigatorRegistry.visibleRoute()?.key === key) step();
      }),
    );
  }
}
