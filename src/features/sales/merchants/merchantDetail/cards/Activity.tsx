import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { offerOperations } from '#/features/sales/marketing/coupons/shared/operations';
import { AnswerView } from '#/shell/common/AnswerView';
import { known } from '#/shell/common/text';
import { callsOf } from '#/shell/sales/feature';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { useDetailPage } from '../detailPage';
import { useMerchant } from '../shared/merchants';
import { ActivityList } from './ActivityList';
import { Buttons } from './Buttons';
import { CardHeader } from './CardHeader';
import { Coupons } from './Coupons';
import { cardStyles } from './styles';

const { queryCompanyCouponList, getCompanyAct } = callsOf(offerOperations);
const clicks = salesClickIds.ViewNewStoreDetail;

/** The states of the coupons that the card counts, as their list page has them in its tabs. */
const couponGroups = [
  { couponStatus: -999, couponIndex: 0, text: '个待领取' },
  { couponStatus: 0, couponIndex: 1, text: '个待使用' },
];

function CouponRow({ couponStatus, couponIndex, text }: (typeof couponGroups)[number]) {
  const { companyId } = useMerchant();
  const { onPressActions, clickCommon } = useDetailPage();
  return (
    <AnswerView
      height={49}
      load={() => queryCompanyCouponList({ companyId, couponStatus, pageNum: 1, pageSize: 20 })}
    >
      {({ list, total }) => (
        <Coupons
          coupons={list}
          desc={known`等${total}${text}`}
          onPress={() => {
            clickCommon(clicks.coupon);
            onPressActions('ViewActivityList', { index: 1, couponIndex });
          }}
        />
      )}
    </AnswerView>
  );
}

const nothing = <EmptyPlaceholder tip="暂无数据" centerY style={cardStyles.empty} />;

/** What the merchant gets cheaper: coupons, and activities by their type. */
export const Activity = observer(() => {
  const { companyId, activityTabs } = useMerchant();
  const { onPressActions, clickCommon } = useDetailPage();
  const [chosen, choose] = useState(0);
  const type = activityTabs[chosen]?.value;

  return (
    <View style={cardStyles.card}>
      <CardHeader
        title="优惠活动"
        desc="查看更多"
        arrow
        onPress={() => {
          clickCommon(clicks.activityMore);
          onPressActions('ViewActivityList');
        }}
      />
      <View style={styles.content}>
        {couponGroups.map(group => (
          <CouponRow key={group.couponStatus} {...group} />
        ))}
        <View style={styles.gap} />
        <Buttons
          configs={activityTabs}
          selected={chosen}
          onPress={({ label }, index) => {
            choose(index);
            clickCommon(clicks.activityTab, { button_name: label });
          }}
        />
        {type === undefined ? (
          nothing
        ) : (
          <AnswerView
            height={60}
            load={activity_type => getCompanyAct({ companyId, activity_type })}
            choice={type}
          >
            {({ activity_tag: acts = [] }) =>
              acts.length > 0 ? (
                <ActivityList
                  acts={acts}
                  onPress={() => {
                    clickCommon(clicks.activityType, { crm_activity_type: type });
                    onPressActions('ViewActivityList', { activityType: type });
                  }}
                />
              ) : (
                nothing
              )
            }
          </AnswerView>
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  content: { marginHorizontal: 16 },
  gap: { height: 12 },
});
