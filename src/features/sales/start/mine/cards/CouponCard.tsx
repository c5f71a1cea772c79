/*
 * Shows how much of a coupon budget the user has sent and how much merchants have used, today and
 * in the current cycle. CouponCard first asks whether the user may send coupons and renders
 * nothing unless the answer says so; only then does it mount the AnswerView that loads the review.
 * Review turns the raw sums into texts, two segmented bars and two rates, and treats missing
 * figures as zero.
 */
import { StyleSheet, Text, View } from 'react-native';
import { offerOperations } from '#/features/sales/marketing/coupons/shared/operations';
import { handleFloat, numFormat } from '#/platform/numbers';
import { AnswerView } from '#/shell/common/AnswerView';
import { useAnswer } from '#/shell/common/useAnswer';
import { callsOf } from '#/shell/sales/feature';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { colors } from '#/ui/common/theme/colors';
import { SegmentProgress } from '#/ui/sales/controls/SegmentProgress';
import { QuotaFlexWrapTab } from '#/ui/sales/dataCards/figures';
import { Header } from '#/ui/sales/dataCards/Header';
import { mineOperations } from '../operations';
import type { CouponReview } from '../records';

const { checkCouponAuth } = callsOf(offerOperations);
const { getCouponReview } = callsOf(mineOperations);

/**
 * Blue stands for what is left or sent today and red for what has been used; bars, marks and texts
 * share the two, so that they can be matched by eye.
 */
const BLUE = colors.blue;
const RED = colors.red;

/**
 * An amount with its number of coupons: worth(120, 3) gives "¥120／3张". An undefined figure becomes
 * 0.
 */
const worth = (price = 0, count = 0) => `¥${price}／${count}张`;
/**
 * A percentage without the sign, which stands in the title: 3 of 12 passes 25 to handleFloat. A
 * whole of zero gives "0" at once, as dividing by it would yield NaN or Infinity.
 */
const rate = (part = 0, whole = 0) => (Number(whole) ? handleFloat((100 * part) / whole) : '0');

function Review({ review }: { review: CouponReview }) {
  // The two without a default get their zero later, from worth and from the bar.
  const { today_send_price, today_send_number, today_full_price = 0 } = review;
  const { tmonth_full_price = 0, tmonth_send_price = 0, tmonth_send_number } = review;
  const { tmonth_used_price = 0, tmonth_used_number } = review;
  // Differences of prices can have a long tail of decimals.
  const left = Number(numFormat(Math.max(0, tmonth_full_price - tmonth_send_price), 2));
  // Two views of the same use: the first by number of coupons, the second by their value. They
  // differ when coupons are worth different amounts.
  const rates = [
    { title: '张数使用率(%)', value: rate(tmonth_used_number, tmonth_send_number) },
    { title: '金额使用率(%)', value: rate(tmonth_used_price, tmonth_send_price) },
  ];
  // In the lower bar the remainder grows from the left and the used part from the right. With a
  // budget of 500, 380 sent and 200 used, 120 is blue and 200 red; the 180 between them are sent
  // but not used yet. If more was sent than the budget holds, the remainder is 0 and not negative.
  return (
    <>
      <View style={styles.body}>
        <View style={styles.row}>
          <Text style={styles.bold}>今日</Text>
          <Text style={styles.text}>{`本销售发出${worth(today_send_price, today_send_number)}`}</Text>
        </View>
        <SegmentProgress
          total={today_full_price}
          list={[{ number: today_send_price ?? 0, color: BLUE, from: 'left' }]}
        />
        <Text style={[styles.bold, styles.cycle]}>{review.cycle_type || '本月'}</Text>
        <View style={styles.row}>
          <Text style={[styles.text, styles.blue]}>{`剩余¥${left}`}</Text>
          <Text style={styles.text}>{`发出${worth(tmonth_send_price, tmonth_send_number)}`}</Text>
        </View>
        <View>
          <View style={[styles.mark, styles.aboveLeft]} />
          <SegmentProgress
            total={tmonth_full_price}
            list={[
              { number: left, color: BLUE, from: 'left' },
              { number: tmonth_used_price, color: RED, from: 'right' },
            ]}
          />
          <View style={[styles.mark, styles.belowRight]} />
        </View>
        <Text style={[styles.text, styles.used]}>
          {`使用${worth(tmonth_used_price, tmonth_used_number)}`}
        </Text>
      </View>
      <View>
        <QuotaFlexWrapTab data={rates} titleKey="title" valueKey="value" colums={2} />
        <View style={styles.divider} />
      </View>
    </>
  );
}

/** What the user has sent of his coupons, and what merchants have used; for those who may send some. */
export function CouponCard() {
  const { goPage } = usePageMoves();
  // Asked before the early return below, since hooks have to run in the same order on each render.
  const rights = useAnswer(() => checkCouponAuth());
  // Takes a number or its text: 1 and "1" show the card. While there is no answer,
  // Number(undefined) is NaN, so the card is hidden then as well as for 0, and nothing flashes up
  // for those without the right.
  if (!Number(rights.value?.is_coupon_user)) return null;
  return (
    <View style={styles.card}>
      <Header
        icon="icon/mine_coupon"
        title="优惠券"
        extra="查看详情"
        extraStyle={styles.more}
        showArrow
        onPress={() => goPage('ViewCouponList')}
      />
      <AnswerView load={() => getCouponReview()}>{review => <Review review={review} />}</AnswerView>
    </View>
  );
}

/**
 * The card brings its own top margin, so that no gap is left when it isn't rendered. The two marks
 * are thin lines of 6 that stick out of the lower bar, the blue one up towards the text of the
 * remainder, the red one down towards that of the used sum. The divider stands at half the width,
 * between the two columns of rates.
 */
const styles = StyleSheet.create({
  card: { marginTop: 12, borderRadius: 4, overflow: 'hidden', backgroundColor: colors.white },
  more: { fontWeight: 'normal' },
  body: { gap: 8, paddingHorizontal: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  bold: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  cycle: { marginTop: 8 },
  text: { fontSize: 12, color: colors.darkGrey },
  blue: { color: BLUE },
  mark: { position: 'absolute', width: 1, height: 6 },
  aboveLeft: { top: -6, left: 5, backgroundColor: BLUE },
  belowRight: { bottom: -6, right: 5, backgroundColor: RED },
  used: { textAlign: 'right', color: RED },
  divider: {
    position: 'absolute',
    top: 24,
    bottom: 24,
    left: '50%',
    width: StyleSheet.hairlineWidth,
    backgroundColor: colors.silver,
  },
});
