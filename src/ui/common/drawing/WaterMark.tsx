import { Fragment, type ReactNode } from 'react';
import { emit } from '#/platform/events';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from '../layout/measures';
import { CStyleSheet, View, type ViewProps } from '../primitives';

/** The notice that switches the watermark of an app's pages. */
export const LISTENER_WATER_MARK_CONFIG = 'LISTENER_WATER_MARK_CONFIG';
export const openWaterMark = () => emit(LISTENER_WATER_MARK_CONFIG, { open: true });
export const closeWaterMark = () => emit(LISTENER_WATER_MARK_CONFIG, { open: false });

interface WaterMarkProps extends Omit<ViewProps, 'children'> {
  open?: boolean;
  renderItem?: (row: number, column: number) => ReactNode;
  lineCount?: number;
  columnCount?: number;
  /** In degrees. */
  rotate?: number;
  opacity?: number;
}

const range = (length: number) => Array.from({ length }, (_, index) => index);

/** Lays a slanted grid of texts over the whole screen. Touches go through it, and nobody has it read out. */
export function WaterMark(props: WaterMarkProps) {
  const {
    open = false,
    renderItem,
    lineCount = 15,
    columnCount = 5,
    rotate,
    opacity,
    style,
    ...rest
  } = props;
  if (!open || !renderItem) return null;
  return (
    <View
      aria-hidden
      {...rest}
      style={[
        styles.grid,
        { transform: [{ rotate: `${rotate || -30}deg` }], opacity: opacity || 0.2 },
        style,
      ]}
    >
      {range(lineCount).map(row => (
        <View key={row} style={styles.row}>
          {range(columnCount).map(column => (
            <Fragment key={column}>{renderItem(row, column)}</Fragment>
          ))}
        </View>
      ))}
    </View>
  );
}

/** A square as wide as the screen's diagonal covers its corners however it is turned. */
const side = Math.hypot(DEVICE_WIDTH, DEVICE_HEIGHT);

const styles = CStyleSheet.create({
  grid: {
    position: 'absolute',
    top: (DEVICE_HEIGHT - side) / 2,
    left: (DEVICE_WIDTH - side) / 2,
    width: side,
    height: side,
    alignItems: 'center',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  row: { flexDirection: 'row' },
});
