/*
 * Puts a merchant's activities and coupons under two tabs in the title bar and reports the clicks
 * on them. The activity side first gets its types from the merchant's shared record, then opens a
 * detail page for the chosen activity. The coupon side shares one CouponSending with the button
 * that adds coupons, and its count of made coupons decides when the list starts over.
 */
import { merchantOf } from '#/features/sales/merchants/merchantDetail/shared/merchants';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { Tabs } from '#/ui/sales/Tabs';
import { ActivityList } from './ActivityList';
import { CouponList, type CouponTab, couponTabs } from './CouponList';
import { CouponSending } from './CouponSending';
import { SendCouponButton } from './SendCouponButton';
import type { ActivityRecord } from './shared/records';

const clicks = salesClickIds.ViewActivityList;

const tabs = [{ label: '活动' }, { label: '优惠券' }];
const COUPONS = 1;
const stateTabs = [couponTabs.sent, couponTabs.received, couponTabs.used, couponTabs.expired];
/**
 * The sent state has no entry: its lookup gives undefined, and report then traces nothing.
 */
const stateClicks: Record<number, number | undefined> = {
  [couponTabs.received.value]: clicks.couponUnuse,
  [couponTabs.used.value]: clicks.couponUse,
  [couponTabs.expired.value]: clicks.couponExpire,
};
const ONLINE_RECHARGE = 11;

interface Params {
  index?: string | number;
  companyId: Id;
  couponIndex?: number;
  activityType?: string | number;
}

interface State {
  tab: number;
}

/** What a merchant gets cheaper: his activities, and his coupons. */
export default class ActivityListPage extends PageBase<Params, State> {
  /**
   * The index may come as "1" or 1. Anything else, a missing one included, opens the activities.
   */
  override state: State = { tab: Number(this.getParam('index')) === COUPONS ? COUPONS : 0 };
  /**
   * Has to stand above merchant and sending, whose initialisers read it.
   */
  private readonly companyId = this.getParam('companyId');
  private readonly merchant = merchantOf(this, this.companyId);
  private readonly sending = new CouponSending(this.companyId);

  override componentDidMount() {
    this.checkParams(['companyId'], () => this.sending.follow(this));
  }

  private report(click: number | undefined, fields?: object) {
    if (click) this.clickTrace(click, { comp_id: this.companyId, ...fields });
  }

  /**
   * Types that are already there are used without a request. They are read again after
   * fetchConfig, so that what it has filled in is returned. Throwing lets AnswerView tell a
   * failure from a merchant without types.
   */
  private readonly loadTypes = async () => {
    const { merchant } = this;
    if (merchant.activityTabs.length === 0 && !(await merchant.fetchConfig()))
      throw new Error('the types of activities are unknown');
    return merchant.activityTabs;
  };

  private readonly changeTab = (_: unknown, tab: number) => {
    this.report(tab === COUPONS ? clicks.couponNav : clicks.actNav);
    this.setState({ tab });
  };

  /**
   * Type 11 goes to the recharge page, whether it comes as a number or as text; other types go to
   * the general one. Both get the whole record, since they draw the activity's card from it.
   */
  private readonly openActivity = (activity: ActivityRecord) => {
    const { activityId: activity_id, activityType: activity_type } = activity;
    this.report(clicks.actItem, { activity_id, activity_type });
    const isRecharge = Number(activity_type) === ONLINE_RECHARGE;
    this.goPage(isRecharge ? 'ViewChargeActDetail' : 'ViewActivityDetail', {
      companyId: this.companyId,
      activity,
    });
  };

  /**
   * The key makes React build a new CouponList whenever made changes, which loads afresh. With
   * made at 0 it opens at the couponIndex parameter; from 1 on it opens at place 1, the received
   * coupons. indexOf finds that place by identity, so stateTabs must hold the very objects of
   * couponTabs.
   */
  private renderCoupons() {
    const { made } = this.sending;
    return (
      <CouponList
        key={made}
        companyId={this.companyId}
        tabs={stateTabs}
        firstTab={made > 0 ? stateTabs.indexOf(couponTabs.received) : this.params?.couponIndex}
        onChange={({ value }: CouponTab) => this.report(stateClicks[value])}
      />
    );
  }

  override render() {
    const { companyId } = this;
    const { tab } = this.state;
    return (
      <SalesPage
        style={{ backgroundColor: colors.white }}
        title={
          <Tabs
            autoWidth
            style={{ alignSelf: 'center' }}
            backgroundColor="transparent"
            tabs={tabs}
            activeTab={tab}
            styles={{ activeTextStyle: { fontSize: 16 } }}
            onChange={this.changeTab}
          />
        }
        right={
          tab === COUPONS ? (
            <SendCouponButton
              name="新增"
              sending={this.sending}
              onPress={() => this.report(clicks.addCoupon)}
            />
          ) : undefined
        }
      >
        {tab === COUPONS ? (
          this.renderCoupons()
        ) : (
          <AnswerView isLasting load={this.loadTypes}>
            {types => (
              <ActivityList
                companyId={companyId}
                types={types}
                activityType={this.params?.activityType}
                onOpen={this.openActivity}
              />
            )}
          </AnswerView>
        )}
      </SalesPage>
    );
  }
}
