import { historyMenu, merchantKinds } from '#/features/sales/blocks/dayHistory/openHistory';
import type { PageNavigation } from '#/platform/navigation';
import { submitOnce } from '#/shell/common/submitOnce';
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
  /** Its name at the service. */
  name?: string;
  /** The period that it is of. */
  dateType?: number | string;
}

const openHistory = submitOnce(
  async (
    navigation: PageNavigation,
    routeName: 'VisitHistory' | 'StoreHistory',
    { pool_type, ...params }: { pool_type?: string; dateType?: number | string; dataType?: number },
  ) => {
    const kinds = await merchantKinds();
    const usual = kinds.filter(kind => Number(kind.is_default)).at(-1)?.value ?? 0;
    if (!navigation.isFocused()) return;
    goPage(navigation, routeName, {
      ...params,
      poolType: pool_type ? Number.parseInt(pool_type, 10) : usual,
      vipMenuList: historyMenu(kinds),
    });
  },
);

/** Opens what stands behind a figure or a group of figures. */
export function openFigure(navigation: PageNavigation, { link, name = '', dateType }: Figure) {
  const { routeName, params } = parseServerLink(link);
  const { pool_type, data_type } = params;
  if (routeName === 'ViewCompass') goPage(navigation, routeName, ownCompass());
  else if (routeName === 'VisitHistory') openHistory(navigation, routeName, { dateType, pool_type });
  else if (routeName === 'StoreHistory') {
    const dataType = data_type ? Number.parseInt(data_type, 10) : dataTypes[name];
    if (dataType) openHistory(navigation, routeName, { dateType, dataType, pool_type });
  } else serverNavigate(navigation, { click_url: link });
}
