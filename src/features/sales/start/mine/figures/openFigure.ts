import { openHistory } from '#/features/sales/blocks/dayHistory/openHistory';
import type { PageNavigation } from '#/platform/navigation';
import { goPage, parseServerLink, serverNavigate } from '#/shell/sales/openPage';
import { sessionInfo } from '#/shell/sales/session';

/** What a merchant history shows, by the figure that leads to it. */
const dataTypes: Record<string, number | undefined> = {
  company_new: 1,
  company_resur: 2,
  company_active: 3,
  insured_price_nums: 4,
  insured_estimate_active: 4,
};

function ownCompass() {
  const { isManager, org_id, org_name, sales_name } = sessionInfo.app;
  return isManager ? { is_org: 1, org_id, name: org_name } : { is_org: 0, org_id: '', name: sales_name };
}

interface Figure {
  link?: string;
  /** Its name at the service; a group of figures has none. */
  name?: string;
  /** The period that it is of. */
  dateType?: number | string;
}

const wholeNumber = (text?: string) => (text ? Number.parseInt(text, 10) : undefined);

/** Opens what stands behind a figure or a group of figures. */
export function openFigure(navigation: PageNavigation, { link, name, dateType }: Figure) {
  const { routeName, params } = parseServerLink(link);
  const poolType = wholeNumber(params.pool_type);
  if (routeName === 'ViewCompass') goPage(navigation, routeName, ownCompass());
  else if (routeName === 'VisitHistory') openHistory(navigation, routeName, { dateType, poolType });
  else if (routeName === 'StoreHistory') {
    const dataType = wholeNumber(params.data_type) ?? dataTypes[name ?? ''];
    // A figure has to say what it counts.
    if (dataType || name === undefined) openHistory(navigation, routeName, { dateType, dataType, poolType });
  } else serverNavigate(navigation, { click_url: link });
}
