import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { sessionInfo } from '#/shell/sales/session';
import { CouponList, couponTabs } from './CouponList';
import { couponOperations } from './operations';
import { SendCouponButton } from './SendCouponButton';
import { StoreRealCheckNotice } from './StoreRealCheckNotice';

const { checkCouponAuth } = callsOf(couponOperations);

const tabs = [couponTabs.received, couponTabs.used, couponTabs.expired, couponTabs.sent];

interface Params {
  companyId?: Id;
}

interface State {
  /** How many coupons were made from here: each begins the list anew. */
  made: number;
}

/** The coupons of a merchant or, without one, all that the salesperson has sent. */
export default class CouponListPage extends PageBase<Params, State> {
  override state: State = { made: 0 };
  private readonly companyId = this.getParam('companyId');
  private readonly rights = new Answer((companyId: Id) => checkCouponAuth({ companyId }));

  override componentDidMount() {
    const { companyId } = this;
    if (!companyId || sessionInfo.app.isManager) return;
    this.keepFresh(this.rights);
    this.rights.show(companyId);
  }

  override render() {
    const { companyId } = this;
    const { made } = this.state;
    const { value: rights } = this.rights;
    const check = rights?.company_real_check;
    return (
      <SalesPage
        title={companyId ? '全部优惠券' : '发出的优惠券'}
        right={
          <SendCouponButton
            name="新建"
            companyId={companyId}
            rights={rights}
            onSent={() => this.setState({ made: made + 1 })}
          />
        }
      >
        <CouponList
          key={made}
          companyId={companyId}
          tabs={tabs}
          emptyText={check && Number(check.status) !== 1 ? <StoreRealCheckNotice info={check} /> : undefined}
        />
      </SalesPage>
    );
  }
}
