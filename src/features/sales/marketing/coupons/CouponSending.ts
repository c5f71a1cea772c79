import { makeAutoObservable } from 'mobx';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { loading } from '#/shell/common/loading';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import type { AnyPage } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { couponOperations } from './operations';

const { checkCouponAuth } = callsOf(couponOperations);

/** Whether the salesperson may send coupons to a merchant, and what he has sent from a page. */
export class CouponSending {
  private readonly rights = new Answer(() => checkCouponAuth({ companyId: this.companyId }));
  /** How many coupons were made from the page: each begins its list anew. */
  made = 0;

  constructor(readonly companyId: Id) {
    makeAutoObservable<this, 'rights'>(this, { rights: false }, { autoBind: true });
  }

  /** Asks for a page that offers to send some. Managers never do. */
  follow(page: AnyPage) {
    if (!this.companyId || sessionInfo.app.isManager) return;
    page.keepFresh(this.rights);
    this.rights.refresh();
  }

  get isOffered() {
    return Boolean(Number(this.rights.value?.is_coupon_user));
  }

  /** Whether the merchant's store was found to be what it says it is. */
  get storeCheck() {
    return this.rights.value?.company_real_check;
  }

  /** Tells the salesperson why the merchant gets none. It rejects while that can't be known. */
  async isRefused() {
    const { is_preferential, company_risk } = await loading.during(this.rights.known());
    const risk = String(is_preferential) === '0' ? '风险' : Number(company_risk) && '风控';
    if (risk) nativeBridge.alert({ msg: `该商户为${risk}商户，不支持发放优惠券！！！` });
    return Boolean(risk);
  }

  count() {
    this.made += 1;
  }
}
