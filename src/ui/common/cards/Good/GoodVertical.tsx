/*
 * Draws a square picture with an optional text band across it, and under it a title, a description
 * and the behavior's name. `GoodPicture` loads the picture, while the band is laid over it from
 * two mirrored gradients and a centred text. The caller's overrides are merged with `defaults`,
 * and `props.style` goes on the outermost element.
 */
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { LinearGradientView } from '../../drawing/LinearGradientView';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitives';
import { colors } from '../../theme/colors';
import type { StyleOverrides } from '../../theme/mergeStyles';
import { useStyles } from '../../theme/Provider';
import type { ImageStyle, ViewStyle } from '../../theme/resolve';
import type { BehaviorRecord } from './GoodBehavior';
import { GoodPicture } from './GoodPicture';

/**
 * The tile draws the `behavior` of the record it extends, but not its `business`.
 */
export interface GoodTileData extends BehaviorRecord {
  image?: string;
  /** On a band across the picture. */
  imgText?: string;
  title?: string;
  /** Several texts are drawn as one. */
  desc?: string | readonly string[];
}

interface GoodVerticalProps {
  data: GoodTileData;
  onPress?: () => void;
  /**
   * True unless the caller passes false; handed on to `GoodPicture`, which chooses the image
   * component by it.
   */
  displayLoadErrorImage?: boolean;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof defaults>;
}

/**
 * Shared by both halves of the band. The y values are equal, so the gradient runs from left to
 * right, and as both colours are the same only the opacity changes. The left half goes from 0 to 1
 * and the right half from 1 to 0, which makes the band solid in the middle and clear at both
 * edges.
 */
const BAND = {
  startColor: colors.orange,
  stopColor: colors.orange,
  x1: '0%',
  y1: '0%',
  x2: '100%',
  y2: '0%',
};

/** An item that is sold, as a tile that is as wide as its cell of a grid. */
export function GoodVertical(props: GoodVerticalProps) {
  const { data, displayLoadErrorImage = true, onPress } = props;
  const styles = useStyles(defaults, props.styles);
  // Without a handler the tile is a plain view and doesn't react to touches.
  const Tile = onPress ? TouchableOpacity : View;
  const color = data.behavior?.style?.font_color;
  return (
    <Tile style={[styles.tile, props.style]} onPress={onPress}>
      <View>
        <GoodPicture
          uri={data.image}
          displayLoadErrorImage={displayLoadErrorImage}
          style={styles.image as ImageStyle}
        />
        {!isEmpty(data.imgText) && (
          <View style={styles.band}>
            <LinearGradientView {...BAND} startOpacity={0} stopOpacity={1} style={styles.half} />
            <LinearGradientView {...BAND} startOpacity={1} stopOpacity={0} style={styles.half} />
            <Text style={styles.bandText} numberOfLines={1}>
              {data.imgText}
            </Text>
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <Text style={styles.title} numberOfLines={1}>
          {data.title}
        </Text>
        <Text style={styles.desc} numberOfLines={1}>
          {data.desc}
        </Text>
        {data.behavior && <Text style={[styles.behavior, color && { color }]}>{data.behavior.name}</Text>}
      </View>
    </Tile>
  );
}

/**
 * The band is centred by `top: '50%'` and a margin of minus half its height: on a picture 200 high
 * it runs from 90 to 110. `bottom: undefined` takes back what `absoluteFill` sets, so that top and
 * height alone place it. A new height needs a new `marginTop` and a new `lineHeight` of
 * `bandText`.
 */
const defaults = CStyleSheet.create({
  tile: { backgroundColor: '$container_bg_color' },
  image: { width: '100%', aspectRatio: 1, borderRadius: '$borderRadius_xl' },
  band: {
    ...CStyleSheet.absoluteFill,
    top: '50%',
    bottom: undefined,
    height: 20,
    marginTop: -10,
    flexDirection: 'row',
  },
  half: { flex: 1 },
  bandText: {
    ...CStyleSheet.absoluteFill,
    lineHeight: 20,
    textAlign: 'center',
    fontSize: '$font_size_hint',
    color: '$text_color_revert',
  },
  texts: { marginTop: 4 },
  title: { fontSize: '$font_size', lineHeight: 20, color: '$text_color' },
  desc: { fontSize: '$font_size_hint', lineHeight: 16, color: '$text_color_sub' },
  behavior: { fontSize: '$font_size_hint', lineHeight: 16, color: '$text_color' },
});
