/*
 * Lays out the card that is shared: a background, the framed portrait, the name and the wish. It
 * keeps no state; HalfYearPage mounts it beside the story, feeds it the drawn wish and gives its
 * ref to the sharing.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Poster } from '#/shell/common/share/Poster';
import type { ViewRef } from '#/shell/common/share/shareImg';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { type HalfYear, wishSize } from './halfYearStory';
import { picture } from './picture';

interface Props {
  ref: ViewRef;
  person: Pick<HalfYear, 'head_img' | 'bd_name'>;
  wish: string;
}

/** What the user shares of his story. It stands out of sight, where it can still be captured. */
export const WishPoster = ({ ref, person, wish }: Props) => (
  <Poster ref={ref} aria-hidden style={styles.poster}>
    <FastImage source={picture('share_bg', 'jpg')} resizeMode="stretch" style={StyleSheet.absoluteFill} />
    <View style={styles.frame}>
      <FastImage
        source={picture('pageShare/header_border')}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
      <StaticIcon icon={person.head_img} size={82 * SCALE} resizeMode="cover" style={styles.portrait} />
    </View>
    <Text style={styles.name}>@{person.bd_name}</Text>
    <Text style={[styles.wish, { fontSize: wishSize(wish) }]}>{wish}</Text>
  </Poster>
);

/** It was drawn for a screen 375 wide. */
const SCALE = DEVICE_WIDTH / 375;

/**
 * On a screen 414 wide SCALE is 1.104, so the card is about 736 high and, starting at -3000, ends
 * far above the upper edge. The portrait's radius of 41 is half its size of 82, which makes it
 * round. SCALE and these styles stand below the component because it reads them only when it
 * renders.
 */
const styles = StyleSheet.create({
  poster: {
    position: 'absolute',
    top: -3000,
    width: DEVICE_WIDTH,
    height: 667 * SCALE,
    alignItems: 'center',
  },
  frame: {
    position: 'absolute',
    top: 45 * SCALE,
    width: 96 * SCALE,
    height: 96 * SCALE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  portrait: { borderRadius: 41 * SCALE },
  name: {
    position: 'absolute',
    top: 145 * SCALE,
    fontSize: 19 * SCALE,
    lineHeight: 26 * SCALE,
    color: colors.ink,
  },
  wish: { position: 'absolute', top: 238 * SCALE, fontWeight: 'bold', color: '#E8604F' },
});
