import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { GoodsLine } from '#/features/sales/blocks/goods/GoodsLine';
import { CouponItem, SaleActItem } from '#/features/sales/merchants/merchantDetail/shared/OfferCards';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { type ActivityParams, askedActivity } from './activityParams';
import { activityOperations } from './operations';
import type { ActivityGoods } from './records';

const { getActivitySaleGoods } = callsOf(activityOperations);

/** An activity with its coupons, and the goods that take part in it. */
export default class ActivityPage extends PageBase<ActivityParams> {
  private readonly asked = askedActivity(this);
  private readonly goods = new Answer(() => this.asked && getActivitySaleGoods(this.asked));

  override componentDidMount() {
    this.goods.refresh();
  }

  private readonly renderGoods = ({ list = [] }: ActivityGoods) => (
    <>
      {list.length > 0 && <Text style={styles.title}>购买以下商品可参与活动</Text>}
      <View style={styles.list}>
        {list.map((goods, place) => (
          <GoodsLine
            key={goods.ssu_name ?? place}
            image={goods.ssu_img}
            name={goods.ssu_name}
            style={styles.goods}
          >
            <Text style={styles.text}>{goods.ssu_format}</Text>
            <Text style={styles.price}>
              {`¥${goods.price ?? '-'}${goods.ssu_unit_name ? `/${goods.ssu_unit_name}` : ''}`}
            </Text>
          </GoodsLine>
        ))}
      </View>
    </>
  );

  override render() {
    const { activity = {} } = this.params ?? {};
    const coupons = activity.cont?.coupon ?? [];
    return (
      <SalesPage title={activity.activityTag || '活动详情'} style={{ backgroundColor: colors.white }}>
        <PageScroll contentContainerStyle={styles.page}>
          <SaleActItem activity={activity} goods={this.goods.value?.msg} shadow={false}>
            {coupons.length > 0 && (
              <ScrollView
                horizontal
                showsHorizontalScrollIndicator={false}
                contentContainerStyle={styles.coupons}
              >
                {coupons.map((coupon, place) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: coupons have no names
                  <CouponItem key={place} coupon={coupon} isOutlined />
                ))}
              </ScrollView>
            )}
          </SaleActItem>
          <AnswerView answer={this.goods}>{this.renderGoods}</AnswerView>
        </PageScroll>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 12, padding: 16, paddingTop: 8, backgroundColor: colors.white },
  coupons: { gap: 10, paddingTop: 6 },
  title: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  list: { gap: 8 },
  goods: { padding: 8, borderRadius: 4, backgroundColor: colors.ground },
  text: { fontSize: 12, lineHeight: 18, color: colors.darkGrey },
  price: { fontSize: 14, fontWeight: 'bold', color: colors.red },
});
