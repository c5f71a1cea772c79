import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { bottomHeight } from '#/platform/screen';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  title: string;
  onPress: () => void;
}

/** The lower edge of a map, which opens the list behind it. */
export const MapBar = ({ title, onPress }: Props) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={0.8} style={styles.bar} onPress={onPress}>
    <Text style={styles.text}>{title}</Text>
    <CommonIcon name="ic_arrow_up" size={12} color={colors.grey} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  bar: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingBottom: bottomHeight,
    backgroundColor: colors.white,
  },
  text: { fontSize: 14, color: colors.ink },
});
