import type { ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import { CStyleSheet, View } from './primitives';
import type { ViewStyle } from './theme/resolve';

export interface ProgressSegment {
  /** Anything that is no number counts as 1. */
  value?: number | string;
  /** Its colour, and perhaps another height. */
  style?: StyleProp<ViewStyle>;
}

export interface ProgressProps<Segment extends ProgressSegment = ProgressSegment> {
  /** The sum of all segments if it is absent or 0. */
  total?: number | string;
  data?: Segment | readonly Segment[];
  style?: StyleProp<ViewStyle>;
  itemWrapper?: StyleProp<ViewStyle>;
  /** The segments all begin at the left and lie over each other, the smallest on top. */
  absolute?: boolean;
  /** Drawn above each segment. */
  renderTag?: (segment: Segment, index: number) => ReactNode;
}

function weightOf({ value }: ProgressSegment) {
  const weight = Number(value);
  return Number.isNaN(weight) ? 1 : weight;
}

/** A bar of coloured segments. */
export function Progress<Segment extends ProgressSegment>(props: ProgressProps<Segment>) {
  const { total, data = [], style, itemWrapper, absolute = false, renderTag } = props;
  const given = [data].flat() as Segment[];
  const segments = absolute ? [...given].sort((a, b) => weightOf(b) - weightOf(a)) : given;
  const whole = Number(total) || segments.reduce((sum, segment) => sum + weightOf(segment), 0) || 1;

  const place = (segment: Segment, index: number): ViewStyle => {
    const share = weightOf(segment) / whole;
    const marginRight = index < segments.length - 1 ? 4 : 0;
    if (!absolute) return { flexGrow: share, flexBasis: 0, marginRight };
    return { position: 'absolute', left: 0, width: `${Math.min(share, 1) * 100}%` };
  };

  return (
    <View style={[styles.bar, style]}>
      <View style={styles.row}>
        {segments.map((segment, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a segment is its place
          <View key={index} style={[place(segment, index), itemWrapper]}>
            {renderTag?.(segment, index)}
            <View style={[styles.segment, segment.style]} />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = CStyleSheet.create({
  bar: { height: 12, borderRadius: '$borderRadius_xl' },
  row: { flexDirection: 'row' },
  segment: { height: 12, borderRadius: '$borderRadius_xl' },
});
