import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { GoodsPrice } from './GoodsPrice';
import { PriceBefore } from './PriceBefore';
import { goodsOf, type PriceRequest, stateOf } from './records';

interface Props {
  request: PriceRequest;
  /** The time of the request stands beside the merchant, and how far it has come beside the goods. */
  isTimed?: boolean;
  /** Leaves out the merchant, in a list of his own requests. */
  hidesMerchant?: boolean;
  onPress?: () => void;
}

/** A request in a list: the merchant, how far it has come, the prices asked for and those of now. */
export function RequestRow({ request, isTimed = false, hidesMerchant = false, onPress }: Props) {
  const state = stateOf(request);
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.card} onPress={onPress}>
      {hidesMerchant ? (
        <View style={styles.top} />
      ) : (
        <View style={styles.head}>
          <StaticIcon icon="icon/icon_shop_b" />
          <Text style={styles.merchant} numberOfLines={1}>
            {request.company_name}
          </Text>
          <StaticIcon icon="icon/iOS-arrow/arrow_right_black_small" />
          <Text style={[styles.state, { color: isTimed ? colors.grey : state.color }]}>
            {isTimed ? request.apply_time : state.text}
          </Text>
        </View>
      )}
      <GoodsPrice {...goodsOf(request)} state={isTimed || hidesMerchant ? state : undefined} />
      <PriceBefore request={request} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 12, paddingHorizontal: 16, backgroundColor: colors.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 44 },
  top: { height: 16 },
  merchant: { flexShrink: 1, fontSize: 14, color: colors.ink },
  state: { flexGrow: 1, fontSize: 14, textAlign: 'right' },
});
