/*
 * Shows coupons page by page under tabs for their states. A tab's value is passed to coupons.show
 * and comes back to load as couponStatus, which then picks the service by whether there is a
 * merchant. The state is stamped on each loaded entry, because the ticket needs it for drawing.
 */
import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CouponTicket } from '#/features/sales/blocks/coupons/CouponTicket';
import { CouponStatus } from '#/features/sales/blocks/coupons/records';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { SalesList } from '#/shell/sales/SalesList';
import { Tab } from '#/ui/sales/Tab';
import { couponOperations } from './operations';
import type { CouponEntry } from './shared/records';

const { getCompanyCoupon, getSaleCoupon } = callsOf(couponOperations);

const { sent, received, used, expired } = CouponStatus;
/**
 * Pages look these objects up by identity and index their click ids by value, so they should be
 * passed on as they are, not copied.
 */
export const couponTabs = {
  sent: { label: '待领取', value: sent },
  received: { label: '未使用', value: received },
  used: { label: '已使用', value: used },
  expired: { label: '已过期', value: expired },
};
export type CouponTab = (typeof couponTabs)[keyof typeof couponTabs];

interface Props {
  /** Without a merchant it shows what the salesperson has sent to all of them. */
  companyId?: Id;
  /**
   * Needs at least one tab, as mounting reads the value of the first one shown.
   */
  tabs: readonly CouponTab[];
  firstTab?: number;
  /**
   * Called when a tab is changed, not for the one shown on mounting.
   */
  onChange?: (tab: CouponTab) => void;
  /** A text, or an element in its place. */
  emptyText?: ReactNode;
}

/** Coupons by their state. */
export class CouponList extends Component<Props> {
  /**
   * A missing or unfit place falls back to 0: with four tabs, undefined, -1 and 9 all give 0,
   * while 2 stays 2. It is read once, so a later firstTab has no effect without a new key.
   */
  private readonly firstTab = this.props.tabs[Number(this.props.firstTab)] ? Number(this.props.firstTab) : 0;

  private readonly coupons = new PagedList<CouponEntry & { status: number }, number>({
    pageSize: 20,
    load: async ({ pageNum, pageSize }, couponStatus) => {
      const { companyId } = this.props;
      const query = { couponStatus, pageNum, pageSize };
      // An empty companyId counts as no merchant. Object.values below accepts an array as well as
      // an object with entries under keys.
      const answer = companyId ? await getCompanyCoupon({ companyId, ...query }) : await getSaleCoupon(query);
      // A coupon doesn't tell its state.
      return Object.values(answer).map(entry => ({ ...entry, status: couponStatus }));
    },
  });

  override componentDidMount() {
    this.coupons.show(this.props.tabs[this.firstTab].value);
  }

  private readonly change = (tab: CouponTab) => {
    this.props.onChange?.(tab);
    this.coupons.show(tab.value);
  };

  override render() {
    const { tabs, emptyText = '暂无优惠券' } = this.props;
    return (
      <View style={styles.fill}>
        <Tab items={tabs} initIndex={this.firstTab} onChange={this.change} />
        <SalesList
          list={this.coupons}
          emptyText={emptyText}
          ItemSeparatorComponent={null}
          contentContainerStyle={styles.list}
          renderItem={({ item: { coupon_info = {}, status } }) => (
            <CouponTicket coupon={coupon_info} status={status} />
          )}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({ fill: { flex: 1 }, list: { gap: 12, padding: 16 } });
