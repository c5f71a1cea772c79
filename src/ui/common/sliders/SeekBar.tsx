import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import type { StyleProp } from 'react-native';
import { clamp } from '#/platform/numbers';
import { DEVICE_WIDTH } from '../layout/measures';
import { CStyleSheet, View } from '../primitives';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';
import type { ViewStyle } from '../theme/resolve';
import { Thumb } from './Thumb';

type Side = 'left' | 'right';

export interface SeekBarReport {
  start: number;
  end: number;
  /** The thumb that the finger holds. */
  position: Side;
}

export interface SeekBarProps {
  min?: number;
  max?: number;
  /** Taken at first and whenever the page redraws. Without them the slider alone keeps its values. */
  start?: number;
  end?: number;
  /** What the left thumb counts at the far right, and the right one at the far left. */
  startMax?: number;
  endMin?: number;
  /** Decimals of the values. */
  toFixed?: number;
  /** The thumbs keep this distance. */
  fullSpace?: number;
  /** Of the line from the slider's top. */
  lineTopSpace?: number;
  /** The slider's width as far as the page knows it. */
  measureWidth?: number;
  renderStartMark?: (value: number) => ReactNode;
  renderEndMark?: (value: number) => ReactNode;
  onTouchStart?: (report: SeekBarReport) => void;
  onChange?: (report: SeekBarReport) => void;
  onTouchEnd?: (report: SeekBarReport) => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof seekBarStyles>;
}

/** How much of a range a distance takes. */
const share = (distance: number, range: number) => (range ? clamp(distance / range, 0, 1) : 0);

/** A line with two thumbs, which bound a range of values. */
export function SeekBar(props: SeekBarProps) {
  const { min = 0, max = 100, start, end, startMax = max, endMin = min, toFixed = 2 } = props;
  const { fullSpace = 16, lineTopSpace = 20, measureWidth = DEVICE_WIDTH } = props;
  const styles = useStyles(seekBarStyles, props.styles);
  const [width, setWidth] = useState(measureWidth);
  /** How much of the line lies outside the range, beside each thumb. */
  const [outside, setOutside] = useState(() => given({ left: 0, right: 0 }));
  /** The same beside the held thumb when the finger took it. */
  const grabbed = useRef<number>(undefined);

  function given(now: Record<Side, number>) {
    return {
      left: start === undefined ? now.left : share(start - min, startMax - min),
      right: end === undefined ? now.right : share(max - end, max - endMin),
    };
  }
  const taken = useRef(props);
  useLayoutEffect(() => {
    // The same properties come again when the slider redraws by itself.
    if (grabbed.current !== undefined || taken.current === props) return;
    taken.current = props;
    setOutside(given);
  });

  const report = (position: Side, { left, right } = outside) => ({
    start: Number((min + left * (startMax - min)).toFixed(toFixed)),
    end: Number((max - right * (max - endMin)).toFixed(toFixed)),
    position,
  });

  const length = Math.max(width - fullSpace, 1);
  const drag = (side: Side, way: number) => {
    const inwards = side === 'left' ? way : -way;
    const room = 1 - outside[side === 'left' ? 'right' : 'left'];
    const moved = { ...outside, [side]: clamp((grabbed.current ?? 0) + inwards / length, 0, room) };
    setOutside(moved);
    const values = report(side, moved);
    props.onChange?.(values);
    return values;
  };

  const thumb = (side: Side, style: ViewStyle[], mark: ReactNode) => (
    <Thumb
      style={style}
      onGrab={() => {
        grabbed.current = outside[side];
        props.onTouchStart?.(report(side));
      }}
      onDrag={way => drag(side, way)}
      onRelease={way => {
        const values = drag(side, way);
        grabbed.current = undefined;
        props.onTouchEnd?.(values);
      }}
    >
      {mark}
    </Thumb>
  );

  const left = outside.left * length;
  const right = outside.right * length;
  const values = report('left');
  return (
    <View
      style={[styles.outBox, props.style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}
    >
      <View style={[styles.progressLineBox, { top: lineTopSpace }]}>
        <View style={[styles.leftEmptyLine, { width: left }]} />
        <View style={styles.progressLine} />
        <View style={[styles.rightEmptyLine, { width: right }]} />
      </View>
      {thumb(
        'left',
        [styles.leftMarkBox, { transform: [{ translateX: left }, { translateX: '-50%' }] }],
        props.renderStartMark?.(values.start),
      )}
      {thumb(
        'right',
        [styles.rightMarkBox, { right, transform: [{ translateX: '50%' }] }],
        props.renderEndMark?.(values.end),
      )}
    </View>
  );
}

export const seekBarStyles = CStyleSheet.create({
  outBox: { flexDirection: 'row' },
  progressLineBox: { position: 'absolute', width: '100%', height: 3, flexDirection: 'row' },
  progressLine: { flex: 1, height: '100%', backgroundColor: '$primary_color' },
  leftEmptyLine: { height: '100%', backgroundColor: '$page_bg_color' },
  rightEmptyLine: { height: '100%', backgroundColor: '$page_bg_color' },
  leftMarkBox: {},
  rightMarkBox: { position: 'absolute' },
});
