import { ImageBackground, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { shortened } from '#/platform/functions';
import { imgUrl } from '#/platform/images';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { RankChange } from './RankChange';
import type { RankEntry } from './records';

/** From left to right: the place in the list, the names of its pictures, and the height of its card. */
const steps = [
  { place: 1, name: 'second', frame: 'second_2', height: 108 },
  { place: 0, name: 'first', frame: 'first_1', height: 124 },
  { place: 2, name: 'third', frame: 'third_3', height: 96 },
];
const picture = (name: string) => imgUrl(`icon/icon_${name}@3x`, false);

const LONGEST_ORG = 7;

/** The first three. */
export function Podium({ entries }: { entries: readonly RankEntry[] }) {
  const width = (useWindowDimensions().width - 32) / steps.length;
  if (entries.length !== steps.length) return null;
  return (
    <View style={styles.row}>
      {steps.map(({ place, name, frame, height }) => {
        const { head_img, user_name, prev_rank_diff, org_name, after_diff } = entries[place];
        return (
          <View key={name} style={[styles.step, { width }]}>
            <ImageBackground source={{ uri: picture(frame) }} resizeMode="contain" style={styles.frame}>
              <StaticIcon icon={head_img} size={48} resizeMode="cover" style={styles.head} />
              <FastImage source={{ uri: picture(`${name}_tag`) }} resizeMode="contain" style={styles.tag} />
            </ImageBackground>
            <View style={[styles.card, { minHeight: height }]}>
              <Text numberOfLines={1} style={styles.name}>
                {user_name}
              </Text>
              {Boolean(prev_rank_diff) && <RankChange change={prev_rank_diff} color={colors.white} />}
              <ImageBackground
                source={{ uri: picture(`${name}_back`) }}
                resizeMode="stretch"
                style={styles.plate}
              >
                <Text numberOfLines={1} style={styles.small}>
                  {shortened(org_name, LONGEST_ORG)}
                </Text>
              </ImageBackground>
              <Text numberOfLines={1} style={styles.small}>{`领先后一名${after_diff ?? ''}`}</Text>
            </View>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center', marginTop: 'auto' },
  step: { alignItems: 'center', paddingHorizontal: 2 },
  frame: { zIndex: 1, width: 64, height: 64, alignItems: 'center', justifyContent: 'center' },
  head: { borderRadius: 24, backgroundColor: colors.white },
  tag: { position: 'absolute', bottom: -8, width: 24, height: 24 },
  card: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: 4,
    paddingTop: 12,
    paddingHorizontal: 4,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: '#FFFFFF26',
  },
  name: { fontSize: 14, fontWeight: 'bold', color: colors.white },
  plate: { alignSelf: 'stretch', alignItems: 'center', paddingVertical: 2, paddingHorizontal: 4 },
  small: { fontSize: 10, color: colors.white },
});
