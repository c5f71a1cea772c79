import { useState } from 'react';
import { ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { imgUrl } from '#/platform/images';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { venueOperations } from './operations';
import { PageEnd } from './PageEnd';
import type { PackCoupon, PackDetail } from './records';

const { getVipCouponDetail } = callsOf(venueOperations);

interface Params {
  companyId: Id;
  activityId: Id;
}

/** The coupons in a pack. */
export default class PackPage extends PageBase<Params> {
  private readonly isKnown = this.checkParams(['companyId', 'activityId']);

  private readonly load = () =>
    getVipCouponDetail({ company_id: this.getParam('companyId'), activity_id: this.getParam('activityId') });

  private readonly renderPack = ({ name, limit, activityTime, list = [] }: PackDetail) => (
    <>
      <View style={styles.head}>
        <View style={styles.line}>
          <Text style={styles.name}>{name}</Text>
          <Text style={styles.small}>{limit}</Text>
        </View>
        <Text style={styles.small}>{activityTime}</Text>
      </View>
      {list.map((coupon, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: coupons have no names
        <Coupon key={place} coupon={coupon} />
      ))}
      {list.length === 0 && <Text style={styles.none}>暂无数据</Text>}
      <PageEnd />
    </>
  );

  override render() {
    return (
      <SalesPage white title="会员券包详情">
        <PageScroll contentContainerStyle={styles.content}>
          {this.isKnown && <AnswerView load={this.load}>{this.renderPack}</AnswerView>}
        </PageScroll>
      </SalesPage>
    );
  }
}

function Coupon({ coupon }: { coupon: PackCoupon }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.coupon}>
      <ImageBackground
        source={{ uri: imgUrl('icon/vip_card_single_icon1@3x', false) }}
        resizeMode="stretch"
        style={styles.row}
      >
        <View style={styles.worth}>
          <Text numberOfLines={1} style={styles.value}>
            {coupon.faceValue}
          </Text>
          <Text numberOfLines={1} style={styles.threshold}>
            {coupon.threshold}
          </Text>
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {coupon.typeName}
          </Text>
          <Text numberOfLines={1} style={styles.small}>
            {coupon.terminalLimit}
          </Text>
          <Text numberOfLines={1} style={styles.small}>
            {coupon.validDate}
          </Text>
          <TouchableOpacity
            accessibilityRole="button"
            aria-expanded={isOpen}
            hitSlop={12}
            style={styles.toggle}
            onPress={() => setOpen(!isOpen)}
          >
            <Text style={styles.small}>详情</Text>
            <StaticIcon icon="icon/iOS-arrow/arrow_down_black_large" size={10} />
          </TouchableOpacity>
        </View>
        <ImageBackground
          source={{ uri: imgUrl('icon/vip_card_count_tag1@3x', false) }}
          resizeMode="stretch"
          style={styles.badge}
        >
          <Text style={styles.count}>{`${coupon.couponNum ?? 0}张`}</Text>
        </ImageBackground>
      </ImageBackground>
      {isOpen && <Text style={styles.detail}>{coupon.detail || '暂无描述'}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 12 },
  head: { gap: 4, padding: 4 },
  line: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 8 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  small: { fontSize: 12, lineHeight: 18, color: colors.grey },
  none: { paddingVertical: 40, fontSize: 14, textAlign: 'center', color: colors.grey },
  coupon: { borderRadius: 8, overflow: 'hidden', backgroundColor: colors.white },
  row: { flexDirection: 'row' },
  worth: { width: 112, alignItems: 'center', justifyContent: 'center', gap: 4 },
  value: { fontSize: 24, fontWeight: 'bold', color: colors.white },
  threshold: { fontSize: 12, color: colors.white },
  texts: { flex: 1, padding: 12 },
  toggle: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
  badge: { position: 'absolute', top: 0, left: 0, paddingHorizontal: 8 },
  count: { fontSize: 12, lineHeight: 18, color: colors.white },
  detail: { padding: 12, fontSize: 12, lineHeight: 18, color: colors.darkGrey },
});
