import { host } from '#/platform/host';
import type { Route } from '#/platform/navigation';
import { loggable } from '#/platform/redact';
import { shared } from '#/platform/shared';
import config from '#config';
import { typedParams } from '../params';
import type { Fields } from '../tracer/state';
import pageIdMap from './pageIdMap';

/** What stands before a route's name in the address of its page. */
export const pageUrlPrefix = `${config.BASE_URL}/`;

export const formatParams = typedParams(['sale_id'], ['comp_id', 'crm_stay_duration']);

let visibleRoute: () => Route | undefined = () => undefined;

/** The app's shell tells how to find the route on screen, to which clicks belong. */
export function setVisibleRoute(find: typeof visibleRoute) {
  visibleRoute = find;
}

/** Hands one JSON text to the analytics of the phone's host; `moduleId` is the click's id, 0 for a page view. */
function report(kind: '页面' | '点击', routeName: string | undefined, moduleId: number, params: Fields) {
  const entry = routeName && pageIdMap[routeName];
  if (!entry) {
    console.log(`${kind}埋点失败:`, routeName);
    return;
  }
  const page = { pageId: entry.pageId, pageUrl: pageUrlPrefix + routeName, moduleId };
  const record = { page, params: formatParams(params) };
  console.log(`${kind}埋点pageJson--->`, loggable(record));
  try {
    const json = JSON.stringify(record);
    if (kind === '页面') host.analyticsPage(json);
    else host.analyticsClick(json);
  } catch (failure) {
    console.log(`${kind}埋点失败:`, failure);
  }
}

/** Reports a page view to the host's analytics, once the tracer has been started. */
export function page(routeName?: string, params: Fields = {}) {
  if (shared.tracer) report('页面', routeName, 0, params);
}

/** Reports a click on the page on screen to the host's analytics. */
export function click(clickId: number, params: Fields = {}) {
  if (clickId) report('点击', visibleRoute()?.routeName, clickId, params);
  else console.error('spm值不得为空');
}
