import dayjs from 'dayjs';
import { imgUrl } from '#/platform/images';
import { known } from '#/shell/common/text';
import { ServerButtons } from '#/shell/driver/widgets/ServerButtons';
import type { ServerButton } from '#/shell/driver/widgets/serverRecords';
import { CStyleSheet, FastImage, Text, View } from '#/ui/common/primitives';
import type { GrabOrderRecord } from './operations';

interface GrabOrderItemProps {
  data: GrabOrderRecord;
  clickButton: (button: ServerButton) => void;
}

const timeText = (seconds: number | undefined, format: string) =>
  seconds && dayjs.unix(seconds).format(format);

/** From where to where, when, with what, and for how much. */
export function GrabOrderItem({ data, clickButton }: GrabOrderItemProps) {
  const { releaseTime, startCity, endCity, deliveryTime, goodWeight, carModal, fare, handleButtons } = data;
  return (
    <View style={styles.card}>
      <Text style={styles.released}>{known`发布时间：${timeText(releaseTime, 'YYYY-MM-DD HH:mm:ss')}`}</Text>
      <View style={styles.route}>
        <Text style={styles.city}>{startCity}</Text>
        <View style={styles.way}>
          <Text style={styles.note}>{known`${timeText(deliveryTime, 'YYYY.MM.DD')}配送`}</Text>
          <FastImage style={styles.arrow} source={{ uri: imgUrl('common/icon_route') }} />
          <Text style={styles.note}>{goodWeight}</Text>
        </View>
        <Text style={[styles.city, styles.end]}>{endCity}</Text>
      </View>
      <Text style={styles.car}>{carModal}</Text>
      <View style={styles.foot}>
        <Text style={styles.note}>运费</Text>
        <Text style={styles.fare}>{fare}</Text>
        <View style={styles.buttons}>
          <ServerButtons buttons={handleButtons} onPress={clickButton} />
        </View>
      </View>
    </View>
  );
}

const styles = CStyleSheet.create({
  card: { padding: 12, gap: 12, backgroundColor: '$container_bg_color' },
  released: {
    marginHorizontal: -12,
    paddingHorizontal: 12,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderColor: '$border_color',
    fontSize: 12,
    color: '$text_color_sub',
  },
  route: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  city: { flex: 1, fontSize: 20, fontWeight: 'bold', color: '$text_color' },
  end: { textAlign: 'right' },
  way: { alignItems: 'center' },
  arrow: { width: 80, height: 16 },
  note: { fontSize: 12, color: '$text_color_sub' },
  car: { fontSize: 16, fontWeight: 'bold', color: '$text_color', textAlign: 'center' },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 6 },
  fare: { flexShrink: 1, marginRight: 6, fontSize: 18, fontWeight: 'bold', color: '$supplementary_colorOne' },
  buttons: { width: '60%' },
});
