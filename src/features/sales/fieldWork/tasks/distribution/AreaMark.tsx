import { StyleSheet, Text, View } from 'react-native';
import { shortened } from '#/platform/functions';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  title?: string;
  num?: number;
}

const LONGEST_TITLE = 4;

/** An area on the map, with the number of its merchants. */
export const AreaMark = ({ title = '', num = 0 }: Props) => (
  <View style={styles.mark}>
    <Text numberOfLines={1} style={styles.text}>
      {shortened(title, LONGEST_TITLE)}
    </Text>
    <Text style={styles.text}>{num}</Text>
  </View>
);

const styles = StyleSheet.create({
  mark: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: 'rgba(253, 97, 91, 0.6)',
  },
  text: { width: 60, fontSize: 12, lineHeight: 16, textAlign: 'center', color: colors.white },
});
