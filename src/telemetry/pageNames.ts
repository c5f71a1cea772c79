import type { PageNavigation, PageParams, Route } from '#/platform/navigation';
import type { Fields } from './tracer/state';

interface Page {
  props: { navigation?: PageNavigation };
}

/** The name under which views of a route are reported. */
export const pageTransform = (route?: Route<unknown>): string | undefined =>
  (route?.params as PageParams | undefined)?.tracerPageName || route?.routeName;

/** Sets the parameters that the page's views are reported with. */
export function addPageTracer(page: Page, tracerParams: Fields) {
  const route = page.props.navigation?.state;
  if (route) route.params = Object.assign(route.params ?? {}, { pageTracer: tracerParams });
}

export function setPageName(page: Page, name: string) {
  const params = page.props.navigation?.state.params;
  if (params) params.tracerPageName = name;
}
