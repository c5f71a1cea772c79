import type { ReactNode } from 'react';
import { ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { CouponRecord } from '#/features/sales/blocks/coupons/records';
import type { ActivityRecord } from '#/features/sales/marketing/coupons/shared/records';
import { imgUrl } from '#/platform/images';
import { known } from '#/shell/common/text';
import { colors } from '#/ui/common/theme/colors';
import { PriceNumber } from '#/ui/sales/controls/PriceNumber';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { SmallTag } from '../../../blocks/SmallTag';

interface CouponProps {
  coupon: CouponRecord;
  /** Stands on a card with others. */
  isOutlined?: boolean;
  onPress?: () => void;
}

/** A coupon as a small ticket. */
export const CouponItem = ({ coupon, isOutlined, onPress }: CouponProps) => (
  <TouchableOpacity disabled={!onPress} accessibilityRole={onPress && 'button'} onPress={onPress}>
    <ImageBackground
      source={{ uri: imgUrl(isOutlined ? 'icon/icon_coupon_empty' : 'icon/icon_coupon_bg') }}
      resizeMode="stretch"
      style={styles.ticket}
    >
      <View style={styles.row}>
        <Text style={styles.worth}>{known`¥${coupon.sub_value}`}</Text>
        {Boolean(coupon.name) && <SmallTag text={coupon.name} ground={colors.red} style={styles.name} />}
      </View>
      <Text style={styles.text} numberOfLines={1}>
        {[known`满${coupon.full_value}可用`, known`${coupon.end_date}过期`].filter(Boolean).join(',')}
      </Text>
      <Text style={styles.text} numberOfLines={1}>
        {coupon.plat_form}
      </Text>
      {Boolean(Number(coupon.is_new)) && (
        <StaticIcon icon="icon/icon_coupon_new" size={28} style={styles.new} />
      )}
    </ImageBackground>
  </TouchableOpacity>
);

interface ActivityProps {
  activity: ActivityRecord;
  /** Names those that take part in it. */
  goods?: string;
  width?: number;
  /** Of the name, of the goods and of the rule, which show as a whole without. */
  numberOfLines?: number;
  /** Without its shadow it lies flat on a white page. */
  shadow?: boolean;
  /** Whether a link tells that a press leads to more. */
  showRight?: boolean;
  onPress?: () => void;
  /** At the end of the card. */
  children?: ReactNode;
}

/** What makes goods cheaper for a while. */
export function SaleActItem({ activity, goods, shadow = true, ...props }: ActivityProps) {
  const style = [styles.activity, shadow && styles.raised, { width: props.width }];
  const content = (
    <>
      <View style={styles.row}>
        <SmallTag
          text={activity.activityTag}
          ground={activity.activityTagColor || colors.red}
          style={styles.tag}
        />
        <Text style={styles.title} numberOfLines={props.numberOfLines}>
          {activity.activityName}
        </Text>
        {props.showRight && (
          <>
            <Text style={styles.text}>查看活动详情</Text>
            <StaticIcon icon="icon/new/icon_grey_arrow_right" size={12} />
          </>
        )}
      </View>
      <Text style={styles.text} numberOfLines={1}>
        {`活动时间: ${activity.activityStartTime ?? ''}至${activity.activityEndTime ?? ''}`}
      </Text>
      {Boolean(goods) && (
        <Text style={styles.text} numberOfLines={props.numberOfLines}>
          {`指定商品: ${goods}`}
        </Text>
      )}
      <Text style={styles.text} numberOfLines={props.numberOfLines}>
        {`活动规则: ${activity.rule ?? ''}`}
      </Text>
      {props.children}
    </>
  );
  if (!props.onPress) return <View style={style}>{content}</View>;
  return (
    <TouchableOpacity accessibilityRole="button" style={style} onPress={props.onPress}>
      {content}
    </TouchableOpacity>
  );
}

interface StageProps {
  /** One character. */
  typeName: string;
  title: string;
  content?: string;
}

/** An activity that goes on in stages, in one line. */
export const StageActItem = ({ typeName, title, content }: StageProps) => (
  <ImageBackground
    source={{ uri: imgUrl('icon/icon_stage_act_bg') }}
    resizeMode="stretch"
    style={styles.stage}
  >
    <Text style={styles.stageType}>{typeName}</Text>
    <Text style={styles.stageTitle}>{title}</Text>
    <Text numberOfLines={1} style={styles.stageContent}>
      {content}
    </Text>
    <StaticIcon icon="icon/iOS-arrow/arrow_right_white_large" size={12} />
  </ImageBackground>
);

/** What goods cost that are bought together. */
export const SetMeal = ({
  price,
  originPrice,
}: {
  price: number | string;
  originPrice?: number | string;
}) => (
  <View style={styles.setMeal}>
    <Text style={styles.setMealName}>套餐优惠价:</Text>
    <PriceNumber value={price} numStyle={styles.setMealPrice} />
    {originPrice !== undefined && <Text style={styles.formerPrice}>{`¥${originPrice}`}</Text>}
  </View>
);

const styles = StyleSheet.create({
  stage: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 36,
    paddingHorizontal: 12,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colors.red,
  },
  stageType: {
    width: 18,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
    color: colors.red,
    backgroundColor: colors.white,
  },
  stageTitle: { fontSize: 14, fontWeight: 'bold', color: colors.white },
  stageContent: { flex: 1, fontSize: 12, textAlign: 'right', color: colors.white },
  setMeal: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'flex-end', gap: 4 },
  setMealName: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  setMealPrice: { fontWeight: 'bold', color: colors.red },
  formerPrice: { fontSize: 12, textDecorationLine: 'line-through', color: colors.grey },
  ticket: {
    width: 220,
    gap: 4,
    padding: 12,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  worth: { flex: 1, fontSize: 20, fontWeight: 'bold', color: colors.red },
  name: { maxWidth: 110, marginRight: 16 },
  text: { fontSize: 12, lineHeight: 16, color: colors.grey },
  new: { position: 'absolute', top: 0, right: 0 },
  activity: { gap: 6, backgroundColor: colors.white },
  raised: { padding: 12, borderRadius: 4, boxShadow: '0 0 8px rgba(0, 0, 0, 0.08)' },
  tag: { fontWeight: 'bold' },
  title: { flex: 1, fontSize: 14, fontWeight: 'bold', color: colors.ink },
});
