import { handBack } from '#/shell/common/pageNavigation';
import { PageBase } from '#/shell/sales/PageBase';
import type { PricedUnit, PriceParams, PricesOf, ReportClick } from './prices';

/** A page about the prices of a merchant or of a sale area. */
export class PricesPage<Params extends PriceParams = PriceParams, State = object> extends PageBase<
  Params,
  State,
  { pricesOf: PricesOf }
> {
  protected readonly prices = this.props.pricesOf(this.params ?? {});

  /** Names whose prices they are. */
  protected get owner() {
    const { areaInfo, company_id } = this.params ?? {};
    return areaInfo ? `area ${areaInfo.area_id}` : company_id;
  }

  protected readonly report: ReportClick = (click, about) => {
    const { clicks, clickFields } = this.prices;
    const id = clicks[click];
    if (id) this.clickTrace(id, clickFields(click, about));
  };

  /** Goes on to the request for another price, or back to the one that was left to choose other goods. */
  protected readonly adjust = (unit: PricedUnit) => {
    const { routes, params } = this.prices;
    if (this.isChooser) handBack(this.props.navigation, unit.record);
    else this.goPage(routes.request, { ...params, item: unit.record });
  };
}
