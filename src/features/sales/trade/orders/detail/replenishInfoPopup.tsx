import { StyleSheet, Text, View } from 'react-native';
import { DetailCard } from '#/features/sales/blocks/facts/DetailCard';
import { Facts } from '#/features/sales/blocks/facts/Facts';
import { StatusBanner } from '#/features/sales/blocks/facts/StatusBanner';
import { popupCenter } from '#/ui/common/popups/PopupSimpleView';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { IconButton } from '#/ui/sales/IconButton';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { ReplenishOrderInfo } from '../shared/records';

const ReplenishInfoCard = ({ info }: { info: ReplenishOrderInfo }) => (
  <View style={styles.card}>
    <StatusBanner title={info.status_name} note={info.status_desc} />
    <View style={styles.row}>
      <StaticIcon icon="icon/icon_shop_b" />
      <Text numberOfLines={1} style={styles.name}>
        {info.customerName}
      </Text>
      <Text style={styles.grey}>{info.customerId}</Text>
    </View>
    <Text style={[styles.row, styles.grey]}>{`订单编号: ${info.originOrderId ?? ''}`}</Text>
    <View style={styles.row}>
      <FastImage source={{ uri: info.pic }} style={styles.picture} />
      <Text numberOfLines={1} style={styles.name}>
        {info.ssuName}
      </Text>
    </View>
    <DetailCard title="补货信息">
      <Facts
        facts={[
          ['补货单号：', info.replenishOrderNo],
          ['申请时间：', info.creatTime],
        ]}
      />
      <Facts
        hidesEmpty
        facts={[
          ['补货人：', info.driverName],
          ['电话：', info.driverPhone],
        ]}
      />
      <Facts facts={[['补货量：', info.replenishmentWeight]]} />
    </DetailCard>
  </View>
);

/** Tells how something that was missing in an order is sent after. */
export const showReplenishInfo = (info: ReplenishOrderInfo) =>
  popupCenter({
    animationType: 'fade',
    maskClosable: false,
    content: close => (
      <View style={styles.popup}>
        <ReplenishInfoCard info={info} />
        <IconButton label="关闭" icon="icon/new/pop_close" size={30} onPress={() => close()} />
      </View>
    ),
  });

const styles = StyleSheet.create({
  popup: { alignItems: 'center', gap: 24, paddingVertical: 48 },
  card: {
    width: Math.min(340, deviceWidth - 24),
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  name: { flexShrink: 1, fontSize: 14, color: colors.ink },
  grey: { fontSize: 12, color: colors.grey },
  picture: { width: 54, height: 54, borderRadius: 2, backgroundColor: colors.ground },
});
