/*
 * Draws a price as one text, with optional tags before it and an optional description after it.
 * The style overrides of the caller are merged with `defaults` first, then the colours in the
 * record are laid over the result. The description is nested in the label's text, so both wrap
 * together and share one limit of lines.
 */
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { CStyleSheet, Text, View } from '../../primitives';
import type { TagRecord } from '../../tags/Tag';
import type { StyleOverrides } from '../../theme/mergeStyles';
import { useStyles } from '../../theme/Provider';
import type { ViewStyle } from '../../theme/resolve';
import { FoldTags } from './FoldTags';

export interface PriceRecord {
  label?: string;
  /**
   * Wins over the sheet and over `styles`, as it comes last in the style array.
   */
  color?: string;
  /** After the price. */
  desc?: string;
  /**
   * The label's `color` doesn't reach the description, which has a colour of its own in the sheet.
   */
  descColor?: string;
  /** As many at the most; any number without it. */
  lines?: number;
  tags?: readonly TagRecord[];
}

export interface GoodPriceProps {
  data?: PriceRecord | null;
  hidePriceTag?: boolean;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof defaults>;
}

/** A price, with the tags that say which one it is. */
export function GoodPrice({ data, hidePriceTag = false, style, ...props }: GoodPriceProps) {
  // Stands before the early return, because a hook has to run on each render, with or without
  // data.
  const styles = useStyles(defaults, props.styles);
  if (!data) return null;
  return (
    <View style={[styles.row, style]}>
      {!hidePriceTag && <FoldTags data={data.tags} foldable={false} style={styles.tags} />}
      <Text style={[styles.label, data.color && { color: data.color }]} numberOfLines={data.lines}>
        {data.label}
        {!isEmpty(data.desc) && (
          <Text style={[styles.desc, data.descColor && { color: data.descColor }]}>{`  ${data.desc}`}</Text>
        )}
      </Text>
    </View>
  );
}

const defaults = CStyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  tags: { marginTop: 3, marginRight: 4 },
  label: {
    flexGrow: 1,
    flexShrink: 1,
    fontSize: '$font_size',
    lineHeight: 20,
    fontWeight: 'bold',
    color: '$text_color',
  },
  desc: { fontSize: '$font_size_hint', fontWeight: 'normal', color: '$text_color_sub' },
});
