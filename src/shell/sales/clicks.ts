import type { PageNavigation } from '#/platform/navigation';
import { shared } from '#/platform/shared';
import { pageTransform } from '#/telemetry/pageNames';
import { salesPageIdMap } from '#/telemetry/sales/salesPageIdMap';
import { click } from '#/telemetry/sales/tracerEvents';

type Fields = Record<string, unknown>;

const tracerName = (navigation: PageNavigation) => pageTransform(navigation.state)?.toLowerCase() ?? '';

/** Reports a click on this page; `withRisk` also sends what the phone tells about itself. */
export function clickTrace(
  navigation: PageNavigation,
  id: number | string,
  params: Fields = {},
  withRisk = false,
) {
  shared.tracer?.page(tracerName(navigation), {}, true);
  click(id, params, withRisk);
}

/** Reports a click on this page as if it happened on a page of that name. */
export function clickVirtual(
  navigation: PageNavigation,
  virtualPage: string,
  id: number | string,
  params: Fields = {},
) {
  const name = tracerName(navigation);
  shared.tracer?.page(virtualPage.toLowerCase(), {}, true);
  click(id, { ...params, crm_page_source: salesPageIdMap[name]?.pageId, crm_page_name: name });
  shared.tracer?.page(name, {}, true);
}
