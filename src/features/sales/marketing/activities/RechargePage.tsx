/*
 * Shows one recharge activity: its card and, inside that, the amounts to pay in and the coupons
 * that go with each rule. The activity itself arrives in the page parameters, while the amounts
 * and coupons come from getChargeActDetail. What to ask is settled once, when the page is
 * constructed, and it decides both whether AnswerView is mounted and what the request carries.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CouponTicket } from '#/features/sales/blocks/coupons/CouponTicket';
import { CouponStatus } from '#/features/sales/blocks/coupons/records';
import { SaleActItem } from '#/features/sales/merchants/merchantDetail/shared/OfferCards';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { type ActivityParams, askedActivity } from './activityParams';
import { activityOperations } from './operations';
import type { Recharge } from './records';

const { getChargeActDetail } = callsOf(activityOperations);

/** What a merchant gets for putting money into his account. */
export default class RechargePage extends PageBase<ActivityParams> {
  private readonly asked = askedActivity(this);
  /**
   * The empty object covers a page without an activity; render mounts no AnswerView then, so it
   * doesn't get here.
   */
  private readonly load = async () => (this.asked ? getChargeActDetail(this.asked) : {});

  /**
   * The defaults replace undefined but not null. Rules without coupons are dropped: two rules of
   * which one has an empty coupon list give a single heading. Amounts and rules serve as keys, so
   * they have to differ among themselves.
   */
  private readonly renderRecharge = ({ money_field: amounts = [], list = [] }: Recharge) => (
    <View style={styles.recharge}>
      {amounts.length > 0 && (
        <View style={styles.amounts}>
          {amounts.map(amount => (
            <View key={amount} style={styles.amount}>
              <Text style={styles.money}>{`${amount}元`}</Text>
              <Text style={styles.text}>在线充值</Text>
            </View>
          ))}
        </View>
      )}
      {list
        .filter(({ coupon = [] }) => coupon.length > 0)
        .map(({ rule = '', coupon = [] }) => (
          <Fragment key={rule}>
            <Text numberOfLines={2} style={styles.rule}>
              {rule}
            </Text>
            {coupon.map((record, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: coupons have no names
              <CouponTicket key={place} coupon={record} status={CouponStatus.received} />
            ))}
          </Fragment>
        ))}
    </View>
  );

  override render() {
    // Both defaults let the card and title render without parameters; an empty activityTag also
    // falls back to the fixed title.
    const { activity = {} } = this.params ?? {};
    return (
      <SalesPage title={activity.activityTag || '充值活动'} style={{ backgroundColor: colors.white }}>
        <PageScroll contentContainerStyle={styles.page}>
          <SaleActItem activity={activity} shadow={false}>
            {this.asked && <AnswerView load={this.load}>{this.renderRecharge}</AnswerView>}
          </SaleActItem>
        </PageScroll>
      </SalesPage>
    );
  }
}

/**
 * Three amounts fit in a row: 3 × 31% leaves 7% for the two gaps of 10, enough from a width of
 * about 286 up. A fourth one wraps.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 12, padding: 16, paddingTop: 8, backgroundColor: colors.white },
  recharge: { gap: 12, paddingTop: 6 },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  amount: {
    width: '31%',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.blue,
  },
  money: { fontSize: 16, fontWeight: 'bold', color: colors.blue },
  text: { fontSize: 12, color: colors.grey },
  rule: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: colors.ink },
});
