/*
 * Shows coupons by state, with a button for sending new ones, for one merchant or for all. The
 * shared CouponSending restarts the list through its key, and its store check may replace the text
 * of an empty list.
 */
import type { Id } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { CouponList, couponTabs } from './CouponList';
import { CouponSending } from './CouponSending';
import { SendCouponButton } from './SendCouponButton';
import { StoreRealCheckNotice } from './StoreRealCheckNotice';

const tabs = [couponTabs.received, couponTabs.used, couponTabs.expired, couponTabs.sent];

interface Params {
  companyId?: Id;
}

/** The coupons of a merchant or, without one, all that the salesperson has sent. */
export default class CouponListPage extends PageBase<Params> {
  /**
   * The empty string leads both helpers down the path without a merchant: follow asks for no
   * rights, and the list asks for everything sent.
   */
  private readonly companyId = this.getParam('companyId') ?? '';
  private readonly sending = new CouponSending(this.companyId);

  override componentDidMount() {
    this.checkParams([], () => this.sending.follow(this));
  }

  override render() {
    const { companyId, sending } = this;
    // Undefined until the rights are known, which leaves the list its usual text; after that, any
    // status but 1 puts the notice there.
    const check = sending.storeCheck;
    return (
      <SalesPage
        title={companyId ? '全部优惠券' : '发出的优惠券'}
        right={<SendCouponButton name="新建" sending={sending} />}
      >
        <CouponList
          key={sending.made}
          companyId={companyId}
          tabs={tabs}
          emptyText={check && Number(check.status) !== 1 ? <StoreRealCheckNotice info={check} /> : undefined}
        />
      </SalesPage>
    );
  }
}
