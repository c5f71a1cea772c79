import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { RichText } from '#/ui/sales/RichText';
import { StaticIcon } from '#/ui/sales/StaticIcon';

interface Props {
  /** A piece of HTML. */
  message?: string;
  showBtn?: boolean;
  onPress?: () => void;
}

/** A message of the service, and the way to what it is about. */
export const RowItem = ({ message = '', showBtn = true, onPress }: Props) => (
  <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onPress}>
    <RichText html={`<b>${message}</b>`} styles={marks} style={styles.message} />
    {showBtn && (
      <View style={styles.extra}>
        <Text style={styles.link}>去看看</Text>
        <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_small" />
      </View>
    )}
  </TouchableOpacity>
);

const marks = { b: { fontSize: 14, color: colors.ink }, span: { fontSize: 14, color: colors.blue } };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 28 },
  message: { flex: 1 },
  extra: { flexDirection: 'row', alignItems: 'center', minWidth: 60, marginRight: 6 },
  link: { fontSize: 14, color: colors.blue },
});
