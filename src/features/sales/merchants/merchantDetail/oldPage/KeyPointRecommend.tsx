import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

interface Props {
  content: string | ReactElement;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A row that leads to a page. */
export const KeyPointRecommend = ({ content, onPress, style }: Props) => (
  <TouchableOpacity accessibilityRole="button" style={[styles.row, style]} onPress={onPress}>
    {typeof content === 'string' ? <Text style={styles.text}>{content}</Text> : content}
    <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_large" />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    borderTopWidth: 12,
    borderTopColor: colors.ground,
    backgroundColor: colors.white,
  },
  text: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
});
