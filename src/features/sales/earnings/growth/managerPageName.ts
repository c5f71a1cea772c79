import type { PageProps } from '#/platform/navigation';
import { sessionInfo } from '#/shell/sales/session';
import { addPageTracer, setPageName } from '#/telemetry/pageNames';

/** What managers do on a growth page counts as done on a page of their own. */
export function nameForManagers(page: { props: PageProps }) {
  if (!sessionInfo.app.isManager) return;
  // A page that was opened without parameters couldn't keep the name.
  addPageTracer(page, {});
  setPageName(page, page.props.navigation.state.routeName.replace('View', 'ViewManager'));
}
