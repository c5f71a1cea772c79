/*
 * Shows tags either as one clipped line or as wrapped lines in a box whose height is animated by
 * an arrow. A boolean holds the logical state for the label and the next press, while an animated
 * value between 0 and 1 drives both the height and the turn of the arrow. All tags stay rendered
 * when folded; the box just clips them.
 */
import { useState } from 'react';
import { Animated, type StyleProp } from 'react-native';
import { CommonIcon } from '../../icons/CommonIcon';
import { CStyleSheet, TouchableOpacity, View } from '../../primitives';
import { type TagRecord, Tags } from '../../tags/Tag';
import type { TextStyle, ViewStyle } from '../../theme/resolve';

const TAG_HEIGHT = 14;
const LINE_SPACE = 10;
/**
 * A little more than one line of 14, yet less than the 24 at which the second line starts.
 */
const FOLDED_HEIGHT = 16;

interface FoldTagsProps<Data extends TagRecord = TagRecord> {
  data?: readonly Data[] | null;
  /** How many lines show when they are unfolded. */
  lineCount?: number;
  /** Otherwise there is one line without an arrow. */
  foldable?: boolean;
  /**
   * Read on the first render only; a later change doesn't fold or unfold the tags.
   */
  foldDefault?: boolean;
  onPress?: (tag: Data, index: number) => void;
  style?: StyleProp<ViewStyle>;
  tagStyle?: StyleProp<ViewStyle>;
  tagTextStyle?: StyleProp<TextStyle>;
}

/** Small tags. Where there may be many, all but the first line can be folded away. */
export function FoldTags<Data extends TagRecord>(props: FoldTagsProps<Data>) {
  const { data, foldable = true, lineCount = 1, foldDefault = false, style } = props;
  const [isFolded, setFolded] = useState(foldDefault);
  // Kept in state so that one value lives through all renders. 0 is folded and 1 open, which must
  // agree with `isFolded`.
  const [openness] = useState(() => new Animated.Value(foldDefault ? 0 : 1));
  if (!data?.length) return null;

  // `wrap` is given only in the foldable form, where it also adds the space below each tag that
  // separates the lines.
  const tags = (wrap?: StyleProp<ViewStyle>) => (
    <Tags
      data={data}
      onPress={props.onPress}
      style={wrap}
      tagStyle={[styles.tag, wrap && styles.line, props.tagStyle]}
      tagTextStyle={[styles.tagText, props.tagTextStyle]}
    />
  );
  if (!foldable) return <View style={[styles.oneLine, style]}>{tags()}</View>;

  // `isFolded` is still the state before the press here, so a folded box heads for 1.
  const toggle = () => {
    setFolded(!isFolded);
    // A height can't be animated by the phone's own driver.
    Animated.timing(openness, { toValue: isFolded ? 1 : 0, duration: 300, useNativeDriver: false }).start();
  };
  // Maps the shared value to any pair of ends: halfway, heights of 16 and 38 give 27, and the
  // arrow stands at 90 degrees.
  const between = <Value extends string | number>(folded: Value, open: Value) =>
    openness.interpolate({ inputRange: [0, 1], outputRange: [folded, open] as string[] | number[] });
  // The last line needs no space below it: two lines make 24 * 2 - 10 = 38. Further lines stay
  // clipped even when open.
  const openHeight = (TAG_HEIGHT + LINE_SPACE) * lineCount - LINE_SPACE;
  return (
    <View style={[styles.row, style]}>
      <Animated.View style={[styles.box, { height: between(FOLDED_HEIGHT, openHeight) }]}>
        {tags(styles.lines)}
      </Animated.View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={isFolded ? '展开' : '收起'}
        hitSlop={15}
        style={styles.arrow}
        onPress={toggle}
      >
        <Animated.View style={{ transform: [{ rotate: between('0deg', '180deg') }] }}>
          <CommonIcon name="ic_arrow_down" size={10} color="$text_color_hint" />
        </Animated.View>
      </TouchableOpacity>
    </View>
  );
}

const styles = CStyleSheet.create({
  row: { flexDirection: 'row' },
  box: { flex: 1, overflow: 'hidden' },
  oneLine: { flexShrink: 1, overflow: 'hidden' },
  lines: { flexWrap: 'wrap' },
  line: { marginBottom: LINE_SPACE },
  tag: { height: TAG_HEIGHT, paddingHorizontal: 3 },
  tagText: { fontSize: '$font_size_tag', lineHeight: TAG_HEIGHT },
  arrow: { marginTop: 3 },
});
