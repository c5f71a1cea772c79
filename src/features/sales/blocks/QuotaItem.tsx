import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { CommonIcon } from '#/common-components/icons';
import { isEmpty } from '#/platform/functions';
import { nativeBridge } from '#/shell/sales/nativeBridge';

interface Props {
  /** The figure. */
  up?: string | number;
  /** Its name. */
  down?: string;
  /** A few letters beside the figure. */
  tag?: string;
  /** Explains the figure in an alert. */
  tip?: string;
  style?: StyleProp<ViewStyle>;
}

/** A figure in a grid of two columns. */
export const QuotaItem = ({ up, down, tag, tip, style }: Props) => (
  <View style={[styles.tile, style]}>
    <View style={styles.line}>
      <Text style={styles.figure}>{up}</Text>
      {!isEmpty(tag) && <Text style={styles.tag}>{tag}</Text>}
    </View>
    <TouchableOpacity
      disabled={isEmpty(tip)}
      accessibilityRole={isEmpty(tip) ? undefined : 'button'}
      hitSlop={8}
      style={styles.line}
      onPress={() => nativeBridge.alert({ msg: tip })}
    >
      <Text style={styles.name}>{down}</Text>
      {!isEmpty(tip) && <CommonIcon name="ic_info" size={12} color="#999999" />}
    </TouchableOpacity>
  </View>
);

/** Fills the place beside the last figure of an odd number. */
export const EmptyItem = ({ style }: Pick<Props, 'style'>) => <View style={[styles.tile, style]} />;

const styles = StyleSheet.create({
  tile: {
    width: 171,
    minHeight: 64,
    justifyContent: 'center',
    gap: 4,
    padding: 12,
    backgroundColor: '#FFFFFF',
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  figure: { fontSize: 18, fontWeight: 'bold', color: '#333333' },
  tag: { paddingHorizontal: 4, borderRadius: 2, fontSize: 10, color: '#FFFFFF', backgroundColor: '#30C790' },
  name: { fontSize: 12, color: '#999999' },
});
