import { ScrollView, StyleSheet, View } from 'react-native';
import { offerOperations } from '#/features/sales/marketing/coupons/shared/operations';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { deviceWidth } from '#/ui/common/theme/palette';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { CardHeader } from '../cards/CardHeader';
import { cardStyles } from '../cards/styles';
import { useDetailPage } from '../detailPage';
import { useMerchant } from '../shared/merchants';
import { CouponItem, SaleActItem } from '../shared/OfferCards';

const { getCompanyCoupon, getCompanyAct } = callsOf(offerOperations);
const clicks = salesClickIds.StoreDetail;

const Nothing = ({ tip }: { tip: string }) => <EmptyPlaceholder tip={tip} centerY style={cardStyles.empty} />;

/** The coupons that the merchant can use, and the activities that he can take part in. */
export function StoreDetailActivityCard() {
  const { companyId } = useMerchant();
  const { onPressActions, clickCommon } = useDetailPage();
  const load = async () => {
    const [coupons, { activity_tag: activities = [] }] = await Promise.all([
      getCompanyCoupon({ companyId, couponStatus: 0, pageNum: 1, pageSize: 10 }),
      getCompanyAct({ companyId }),
    ]);
    return { coupons, activities };
  };
  const open = (click: number, name: string, params?: object) => {
    clickCommon(click);
    onPressActions(name, { ...params });
  };

  return (
    <>
      <CardHeader title="优惠活动" desc="查看全部" onPress={() => open(clicks.actAll, 'ViewActivityList')} />
      <AnswerView load={load}>
        {({ coupons, activities }) =>
          coupons.length + activities.length === 0 ? (
            <Nothing tip="此商户暂无优惠活动" />
          ) : (
            <>
              <View style={cardStyles.line}>
                {coupons.length === 0 ? (
                  <Nothing tip="当前商户暂无可用优惠券" />
                ) : (
                  <ScrollView
                    horizontal
                    showsHorizontalScrollIndicator={false}
                    contentContainerStyle={styles.strip}
                  >
                    {coupons.map(({ coupon_info = {} }, index) => (
                      <CouponItem
                        // biome-ignore lint/suspicious/noArrayIndexKey: a coupon is its place
                        key={index}
                        coupon={coupon_info}
                        onPress={() => open(clicks.actCoupon, 'ViewActivityList')}
                      />
                    ))}
                  </ScrollView>
                )}
              </View>
              <View style={cardStyles.line}>
                {activities.length === 0 ? (
                  <Nothing tip="当前商户暂未参与营销活动" />
                ) : (
                  <ScrollView
                    horizontal
                    showsHorizontalScrollIndicator={false}
                    contentContainerStyle={styles.strip}
                  >
                    {activities.map((activity, index) => (
                      <SaleActItem
                        // biome-ignore lint/suspicious/noArrayIndexKey: an activity is its place
                        key={index}
                        activity={activity}
                        numberOfLines={1}
                        showRight
                        width={deviceWidth - 56}
                        onPress={() => open(clicks.actDetail, 'ViewActivityDetail', { activity })}
                      />
                    ))}
                  </ScrollView>
                )}
              </View>
            </>
          )
        }
      </AnswerView>
    </>
  );
}

const styles = StyleSheet.create({ strip: { gap: 12, paddingVertical: 12, paddingHorizontal: 16 } });
