import type { PageNavigation } from '#/platform/navigation';
import { shared } from '#/platform/shared';
import { pageTransform } from '#/telemetry/pageNames';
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
