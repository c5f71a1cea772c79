import type { StyleProp } from 'react-native';
import { CStyleSheet, View } from '../../common/primitives';
import type { ViewStyle } from '../../common/theme/resolve';

interface SegmentProgressProps {
  /** Bars that lie over each other, the last on top. Each begins at its own edge. */
  list?: readonly { number: number; color: string; from: 'left' | 'right' }[];
  total?: number;
  height?: number;
  /** Of the track and of each bar. */
  autoStyle?: StyleProp<ViewStyle>;
}

/** A track with bars over it. */
export function SegmentProgress({ list = [], total = 100, height = 10, autoStyle }: SegmentProgressProps) {
  const round = { borderRadius: height };
  return (
    <View style={[styles.track, round, { height }, autoStyle]}>
      {list.map(({ number, color, from }, index) => {
        const free = `${(1 - (total > 0 ? number / total : 0)) * 100}%` as const;
        const place = from === 'left' ? { left: 0, right: free } : { left: free, right: 0 };
        return (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its place
            key={index}
            style={[styles.bar, round, { backgroundColor: color }, place, autoStyle]}
          />
        );
      })}
    </View>
  );
}

const styles = CStyleSheet.create({
  track: { overflow: 'hidden', backgroundColor: '#F3F3F3' },
  bar: { position: 'absolute', top: 0, bottom: 0 },
});
