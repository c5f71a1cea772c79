import { type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { Animated, PanResponder, StyleSheet, View } from 'react-native';
import { clamp } from '#/platform/numbers';
import { HoldPage } from '#/platform/ui/HoldPage';
import { colors } from '../common/theme/colors';

/** How long a finger rests on a cell before it drags it, and how far it may tremble. Until then it scrolls the page. */
const REST_MS = 250;
const TREMBLE = 8;

interface Point {
  x: number;
  y: number;
}

interface CellProps {
  place: Point;
  /** Where the finger has taken it. */
  onDrag: (to: Point) => void;
  onDrop: () => void;
  children: ReactNode;
}

/** Follows the finger that has rested on it, and glides to its place otherwise. */
function SortableCell({ children, ...props }: CellProps) {
  const { x, y } = props.place;
  const holdPage = useContext(HoldPage);
  const latest = useRef(props);
  latest.current = props;
  const [isHeld, setHeld] = useState(false);
  const [{ at, panHandlers, letGo }] = useState(() => {
    const at = new Animated.ValueXY(props.place);
    /** Where the finger took it. */
    let origin: Point | undefined;
    let rest: ReturnType<typeof setTimeout> | undefined;
    const hold = (place?: Point) => {
      origin = place;
      setHeld(place !== undefined);
      holdPage(place !== undefined);
    };
    const letGo = () => {
      clearTimeout(rest);
      if (!origin) return;
      hold();
      latest.current.onDrop();
    };
    const { panHandlers } = PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onShouldBlockNativeResponder: () => false,
      onPanResponderTerminationRequest: () => !origin,
      onPanResponderGrant: () => {
        rest = setTimeout(() => hold(latest.current.place), REST_MS);
      },
      onPanResponderMove: (_event, { dx, dy }) => {
        if (!origin) {
          if (Math.hypot(dx, dy) > TREMBLE) clearTimeout(rest);
          return;
        }
        const to = { x: origin.x + dx, y: origin.y + dy };
        at.setValue(to);
        latest.current.onDrag(to);
      },
      onPanResponderRelease: letGo,
      onPanResponderTerminate: letGo,
    });
    return { at, panHandlers, letGo };
  });
  useEffect(() => letGo, [letGo]);
  useEffect(() => {
    if (!isHeld) Animated.timing(at, { toValue: { x, y }, duration: 150, useNativeDriver: false }).start();
  }, [at, isHeld, x, y]);
  return (
    <Animated.View {...panHandlers} style={[styles.cell, { left: at.x, top: at.y }, isHeld && styles.held]}>
      {children}
    </Animated.View>
  );
}

interface Props<Item> {
  items: readonly Item[];
  keyOf: (item: Item) => string;
  columns: number;
  cellWidth: number;
  cellHeight: number;
  renderItem: (item: Item, index: number) => ReactNode;
  /** An item was dropped at another place. */
  onSort: (items: readonly Item[]) => void;
}

/** Cells that can be dragged into another order. */
export function SortableGrid<Item>(props: Props<Item>) {
  const { items, keyOf, columns, cellWidth, cellHeight, renderItem, onSort } = props;
  /** The order that a drop would leave. */
  const [order, setOrder] = useState<readonly Item[]>();
  const shown = order ?? items;

  function drag(item: Item, { x, y }: Point) {
    const column = clamp(Math.round(x / cellWidth), 0, columns - 1);
    const row = Math.max(0, Math.round(y / cellHeight));
    const index = Math.min(row * columns + column, items.length - 1);
    if (shown[index] === item) return;
    const others = shown.filter(other => other !== item);
    setOrder([...others.slice(0, index), item, ...others.slice(index)]);
  }

  function drop() {
    if (order) onSort(order);
    setOrder(undefined);
  }

  return (
    <View style={{ width: columns * cellWidth, height: Math.ceil(items.length / columns) * cellHeight }}>
      {/* In the order of the items: a cell that moved among its neighbours would lose the finger. */}
      {items.map((item, index) => {
        const place = shown.indexOf(item);
        return (
          <SortableCell
            key={keyOf(item)}
            place={{ x: (place % columns) * cellWidth, y: Math.floor(place / columns) * cellHeight }}
            onDrag={to => drag(item, to)}
            onDrop={drop}
          >
            {renderItem(item, index)}
          </SortableCell>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { position: 'absolute' },
  held: {
    zIndex: 1,
    elevation: 4,
    shadowColor: colors.black,
    shadowOpacity: 0.2,
    shadowRadius: 6,
    shadowOffset: { width: 0, height: 2 },
  },
});
