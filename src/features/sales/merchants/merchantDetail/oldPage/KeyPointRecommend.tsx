import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

interface Props {
  content: string;
  onPress: () => void;
}

/** A row that leads to a page. */
export const KeyPointRecommend = ({ content, onPress }: Props) => (
  <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onPress}>
    <Text style={styles.text}>{content}</Text>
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
