import { StyleSheet, Text, View } from 'react-native';
import { Stars } from '#/features/sales/blocks/Stars';
import { isYes } from '#/platform/numbers';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { RoundImg } from './RoundImg';
import type { StewardInfo } from './records';

/** A steward with how he can be reached and how much he does. */
export const RiderInfoCard = ({ info }: { info: StewardInfo }) => (
  <View style={styles.card}>
    <View style={styles.main}>
      <View style={styles.texts}>
        <View style={styles.row}>
          <Text style={styles.name}>{info.driver_name}</Text>
          {isYes(info.bind_status) && <Text style={styles.tag}>已绑定</Text>}
        </View>
        <Text style={styles.grey}>{`ID ${info.driver_num ?? ''}`}</Text>
        <Stars star={info.star ?? 0} desc={`${info.star ?? ''}.0`} />
        <View style={styles.row}>
          <StaticIcon icon="icon/trunk_white" size={18} />
          <Text style={styles.car}>{info.car_type_name}</Text>
        </View>
      </View>
      <View style={styles.side}>
        <RoundImg icon={info.head_img} />
        <View style={styles.line} />
        <IconButton
          label="打电话"
          icon="icon/phone_white"
          size={18}
          onPress={() => nativeBridge.callPhone(info.driver_phone)}
        />
      </View>
    </View>
    <View style={styles.figures}>
      <Figure label="30天内服务" value={info.server_times_of_30} />
      <Figure label="已绑定" value={info.company_count} />
    </View>
  </View>
);

const Figure = ({ label, value }: { label: string; value?: number }) => (
  <Text style={styles.grey}>
    {`${label} `}
    <Text style={styles.value}>{value}</Text>
  </Text>
);

const styles = StyleSheet.create({
  card: { margin: 12, padding: 16, borderRadius: 8, backgroundColor: colors.night },
  main: { flexDirection: 'row', justifyContent: 'space-between' },
  texts: { flexShrink: 1, gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, fontSize: 18, fontWeight: 'bold', color: colors.white },
  tag: {
    height: 18,
    paddingHorizontal: 4,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 18,
    fontWeight: 'bold',
    color: colors.white,
    backgroundColor: colors.blue,
  },
  grey: { fontSize: 12, color: 'rgba(255,255,255,0.6)' },
  car: { fontSize: 14, color: colors.white },
  side: { alignItems: 'center', marginLeft: 12 },
  line: {
    width: StyleSheet.hairlineWidth,
    height: 12,
    marginVertical: 6,
    backgroundColor: 'rgba(255,255,255,0.6)',
  },
  figures: { flexDirection: 'row', gap: 24, marginTop: 12 },
  value: { fontSize: 18, fontWeight: 'bold', color: colors.white },
});
