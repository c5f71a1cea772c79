/*
 * Shows one visit as a pressable card: an optional title bar, then a picture beside the texts,
 * then an optional tip. It keeps no state; everything drawn comes from the props, and presses go
 * straight to the caller's handlers. The styles in `defaults` go through `useStyles` with the
 * caller's overrides, while those in `own` are fixed layout that `styles` can't reach.
 */
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { CStyleSheet, FastImage, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';
import type { ImageStyle, ViewStyle } from '#/ui/common/theme/resolve';

interface VisitRecordCardProps {
  /** In a bar of its own above the visit. */
  title?: string;
  /**
   * Its text is laid out even when this is absent, because its `flex: 1` is what pushes
   * `stateDesc` to the right end of the line.
   */
  subTitle?: string;
  /** Only those that fit in one line show. */
  tags?: readonly string[];
  /**
   * Cut after two lines. Without it the style's minimum height of 30 still keeps the space free.
   */
  desc?: string;
  /** The address of a picture. */
  image?: string;
  tip?: string;
  stateDesc?: string;
  onPress?: () => void;
  /**
   * Sits on the title's text, not on the bar around it.
   */
  onTitlePress?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof defaults>;
}

/** A visit in a list. */
export function VisitRecordCard(props: VisitRecordCardProps) {
  // The empty default lets the length check and the `map` below run when no tags are given.
  const { title, subTitle, tags = [], desc, image, tip, stateDesc } = props;
  const styles = useStyles(defaults, props.styles);
  return (
    <TouchableOpacity activeOpacity={1} style={[own.card, props.style]} onPress={props.onPress}>
      {!isEmpty(title) && (
        <View style={own.titleBar}>
          <Text style={styles.titleStyle} numberOfLines={1} onPress={props.onTitlePress}>
            {title}
          </Text>
        </View>
      )}
      <View style={own.middle}>
        {image && <FastImage source={{ uri: image }} style={styles.imageStyle as ImageStyle} />}
        <View style={own.texts}>
          <View style={own.firstLine}>
            <Text style={styles.subTitleStyle}>{subTitle}</Text>
            {!isEmpty(stateDesc) && <Text style={styles.stateDescStyle}>{stateDesc}</Text>}
          </View>
          {tags.length > 0 && (
            <View style={own.tags}>
              {tags.map((tag, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: tags may repeat
                <View key={index} style={own.tag}>
                  <Text style={own.tagText} numberOfLines={1}>
                    {tag}
                  </Text>
                </View>
              ))}
            </View>
          )}
          <Text style={styles.descStyle} numberOfLines={2}>
            {desc}
          </Text>
        </View>
      </View>
      {!isEmpty(tip) && <Text style={[styles.tipStyle, !image && { marginLeft: 16 }]}>{tip}</Text>}
    </TouchableOpacity>
  );
}

/**
 * The tag row relies on its numbers to show one line: a tag takes 8 of margin and 16 of text, so a
 * second line starts at 24 and its tags at 32, beyond the clipped height of 28. Change these
 * together.
 */
const own = CStyleSheet.create({
  card: { backgroundColor: '$container_bg_color' },
  titleBar: { paddingHorizontal: 16, borderBottomWidth: 0.5, borderColor: '$border_color' },
  middle: { flexDirection: 'row', marginHorizontal: 16, marginTop: 12, marginBottom: 10 },
  texts: { flex: 1 },
  firstLine: { flexDirection: 'row' },
  tags: { height: 28, flexDirection: 'row', flexWrap: 'wrap', overflow: 'hidden' },
  tag: {
    maxWidth: '100%',
    marginTop: 8,
    marginRight: 4,
    paddingHorizontal: 4,
    borderRadius: '$borderRadius_l',
    backgroundColor: '$primary_color | 0.15',
  },
  tagText: { fontSize: '$font_size_tag', lineHeight: 16, color: '$primary_color' },
});

/**
 * The tip's left margin of 100 is the card's margin of 16, the picture's 72 and its gap of 12. An
 * override of the picture's width therefore needs one for the tip too. Without a picture the card
 * sets 16 after these styles, which beats an overridden left margin.
 */
const defaults = CStyleSheet.create({
  titleStyle: { lineHeight: 37, fontSize: '$font_size_md', fontWeight: 'bold', color: '$text_color' },
  subTitleStyle: { flex: 1, fontSize: '$font_size', color: '$text_color' },
  stateDescStyle: { marginLeft: 8, fontSize: '$font_size', color: '$warning_color' },
  descStyle: {
    minHeight: 30,
    fontSize: '$font_size_hint',
    lineHeight: '$font_size_line_height',
    color: '$text_color_sub',
  },
  // Under the texts beside the picture.
  tipStyle: { marginLeft: 100, marginBottom: 12, fontSize: '$font_size_hint', color: '$text_color_sub' },
  imageStyle: { width: 72, height: 72, marginRight: 12, borderRadius: '$borderRadius_l' },
});
