import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { GoodsPrice } from '../GoodsPrice';
import { PriceBefore } from '../PriceBefore';
import { goodsOf, type PastRequest, stateOf } from '../records';

/** By the kind of the request. */
const directions: Record<string, string> = { 1: 'icon/up_price', 2: 'icon/down_price' };

interface Props {
  request: PastRequest;
  onPress: () => void;
  onRepeat: () => void;
}

/** A request of a merchant's history, which can be made again. */
export function HistoryRow({ request, onPress, onRepeat }: Props) {
  const { text, color } = stateOf(request);
  const direction = directions[request.adjust_type ?? ''];
  return (
    <View style={styles.card}>
      {direction && <StaticIcon icon={direction} size={20} style={styles.direction} />}
      <TouchableOpacity accessibilityRole="button" onPress={onPress}>
        <View style={styles.head}>
          <Text style={styles.time}>{request.apply_time}</Text>
          <Text style={[styles.state, { color }]}>{text}</Text>
        </View>
        <GoodsPrice {...goodsOf(request)} />
      </TouchableOpacity>
      <PriceBefore request={request}>
        <Button size="small" style={styles.button} textStyle={styles.buttonText} onPress={onRepeat}>
          再次调价
        </Button>
      </PriceBefore>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginBottom: 12,
    marginHorizontal: 12,
    paddingHorizontal: 16,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  direction: { position: 'absolute', top: 0, left: 0 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 44 },
  time: { paddingLeft: 8, fontSize: 12, color: colors.grey },
  state: { fontSize: 14 },
  button: { height: 28, paddingHorizontal: 8, borderWidth: 1, borderColor: colors.blue },
  buttonText: { color: colors.blue },
});
