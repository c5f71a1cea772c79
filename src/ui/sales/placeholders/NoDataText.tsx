import type { StyleProp } from 'react-native';
import { StyleSheet } from 'react-native';
import { Text, View } from '../../common/primitives';
import { colors } from '../../common/theme/colors';
import type { ViewStyle } from '../../common/theme/resolve';

interface NoDataTextProps {
  text?: string;
  style?: StyleProp<ViewStyle>;
}

/** Stands where a list has no rows. */
export const NoDataText = ({ text, style }: NoDataTextProps) => (
  <View style={[styles.row, style]}>
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { height: 44, marginTop: 50, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 14, color: colors.grey },
});
