import { Platform, StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/** Further places have no mark. */
const LAST_PLACE = 98;

/** The mark of a place in a ranking, which counts from 0. */
export function Rank({ index }: { index: number }) {
  if (index > LAST_PLACE) return null;
  if (index < 3) return <StaticIcon icon={`icon/tag_top${index + 1}`} size={index === 0 ? 36 : 26} />;
  const width = index < 9 ? 20 : 30;
  return (
    <View style={[styles.rim, { width }]}>
      <View style={[styles.bubble, { width: width - 4 }]}>
        <Text style={styles.place}>{index + 1}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  rim: {
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: '#CCD1D8',
  },
  bubble: {
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: '#ABB2BC',
  },
  place: {
    // Android draws figures a little too high.
    paddingTop: Platform.OS === 'android' ? 3 : 0,
    fontSize: 16,
    lineHeight: 18,
    fontWeight: 'bold',
    color: colors.white,
  },
});
