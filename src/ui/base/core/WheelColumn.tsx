import {
  type ReactNode,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  TouchableWithoutFeedback,
  View,
  type ViewStyle,
} from 'react-native';
import { clamp } from '#/platform/numbers';
import { Gradient } from '#/platform/ui/Gradient';
import { whenAtRest } from '#/platform/ui/whenAtRest';

export interface WheelHandle {
  /** Ends any turning at once and reports the row that it ends on. */
  stop(): void;
}

interface WheelColumnProps<Option> {
  options: readonly Option[];
  /** The row in the band; the first one when there is none with this index. */
  index: number;
  rowHeight: number;
  visibleRows: number;
  renderRow: (option: Option, index: number) => ReactNode;
  /** The wheel came to rest on a row, perhaps the same as before. */
  onSettle: (index: number) => void;
  /** Of the page behind the wheel, into which the rows fade. */
  ground: string;
  style?: StyleProp<ViewStyle>;
  rowsStyle?: StyleProp<ViewStyle>;
  /** Lies over the wheel and takes no touches: the marks of the band. */
  children?: ReactNode;
  ref?: Ref<WheelHandle>;
}

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** One wheel of a picker: rows that settle in a band in its middle. */
export function WheelColumn<Option>(props: WheelColumnProps<Option>) {
  const { options, index, rowHeight, visibleRows, renderRow, onSettle, ground, children } = props;
  const last = options.length - 1;
  const chosen = clamp(index, 0, Math.max(last, 0));
  const scroll = useRef<ScrollView>(null);
  /** Later rows are turned to: a new offset here would pull the wheel from under a quick finger. */
  const [start] = useState({ x: 0, y: chosen * rowHeight });
  const offset = useRef(0);
  /** The row that the wheel rests on or was put on. Some phones report the latter as if it had turned there. */
  const resting = useRef({ row: -1, put: false });

  const put = useCallback(
    (row: number) => {
      resting.current = { row, put: true };
      offset.current = row * rowHeight;
      scroll.current?.scrollTo({ y: row * rowHeight, animated: false });
    },
    [rowHeight],
  );
  useEffect(() => {
    if (resting.current.row !== chosen) put(chosen);
  }, [chosen, put]);

  /** The nearest row, the upper one when the wheel stands half-way. */
  const rowAt = (y: number) => clamp(Math.ceil(y / rowHeight - 0.5), 0, last);

  const turnTo = (row: number) => scroll.current?.scrollTo({ y: row * rowHeight, animated: true });

  const settle = ({ nativeEvent }: ScrollEvent) => {
    if (last < 0) return;
    const { y } = nativeEvent.contentOffset;
    const row = rowAt(y);
    const within = clamp(y, 0, last * rowHeight);
    if (Math.abs(row * rowHeight - within) > 1) {
      turnTo(row);
      return;
    }
    const { put: wasPut, row: before } = resting.current;
    resting.current = { row, put: false };
    if (!wasPut || row !== before) onSettle(row);
  };

  useImperativeHandle(props.ref, () => ({
    stop() {
      if (last < 0) return;
      const row = rowAt(offset.current);
      const turned = row !== resting.current.row;
      put(row);
      if (turned) onSettle(row);
    },
  }));

  const around = Math.floor((visibleRows - 1) / 2);
  const shade = (rowHeight * (visibleRows - 1)) / 2;
  return (
    <View style={[styles.column, { height: rowHeight * visibleRows }, props.style]}>
      <ScrollView
        ref={scroll}
        style={{ flexGrow: 0, height: rowHeight * (2 * around + 1) }}
        contentContainerStyle={[{ paddingVertical: rowHeight * around }, props.rowsStyle]}
        contentOffset={start}
        // Android adds up whole pixels of an interval, and the last rows would stop beside the band.
        snapToOffsets={options.map((_, row) => row * rowHeight)}
        snapToInterval={rowHeight}
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
        scrollEventThrottle={1}
        onScroll={({ nativeEvent }: ScrollEvent) => {
          offset.current = nativeEvent.contentOffset.y;
        }}
        onScrollBeginDrag={() => {
          resting.current.put = false;
        }}
        {...whenAtRest(settle)}
        onContentSizeChange={() => put(chosen)}
      >
        {options.map((option, row) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place on the wheel
          <TouchableWithoutFeedback key={row} onPress={() => turnTo(row)}>
            <View style={[styles.row, { height: rowHeight }]}>{renderRow(option, row)}</View>
          </TouchableWithoutFeedback>
        ))}
      </ScrollView>
      <View style={[styles.shade, { top: 0, height: shade }]}>
        <Gradient from={ground} to={ground} toOpacity={0.4} />
      </View>
      <View style={[styles.shade, { bottom: 0, height: shade }]}>
        <Gradient from={ground} to={ground} fromOpacity={0.4} />
      </View>
      <View style={styles.marks}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, justifyContent: 'center', overflow: 'hidden' },
  row: { alignItems: 'center', justifyContent: 'center' },
  shade: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  marks: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
