import { StyleSheet, Text, View } from 'react-native';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { getImageUrl } from '#/ui/sales/StaticIcon';

/** Announces a season. */
export const PosterCard = ({ timeRange, name }: { timeRange?: string; name?: string }) => (
  <View style={styles.poster}>
    <FastImage
      source={{ uri: getImageUrl('icon/league_s8') }}
      resizeMode="cover"
      style={StyleSheet.absoluteFill}
    />
    <Text style={styles.time}>{timeRange}</Text>
    <Text style={styles.name}>{name}</Text>
  </View>
);

const styles = StyleSheet.create({
  poster: {
    height: 146,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 15,
    paddingBottom: 25,
  },
  time: { fontSize: 14, color: '#FFDF55' },
  name: { fontSize: 14, color: colors.white },
});
