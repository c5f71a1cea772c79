/*
 * Draws a bar divided into equally long areas by a list of values, with a knob at the current one.
 * `placeOf` turns that value into a percentage, which sets both the filled length and the knob.
 * Marks and tags are laid out by flex rules alone, and these must agree with the same division: n
 * values make n + 1 areas.
 */
import type { ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import { clamp } from '#/platform/numbers';
import { Progress } from '../Progress';
import { CStyleSheet, View } from '../primitives';
import { colors } from '../theme/colors';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';
import type { ViewStyle } from '../theme/resolve';

interface AreaProgressProps<Area> {
  curValue?: number | string;
  /** The values that divide the bar into equally long areas, ascending. */
  valueList?: readonly (number | string)[];
  /**
   * Tags share the width equally among themselves, so they line up with the areas only if there is
   * one more of them than of values.
   */
  areaList?: readonly Area[];
  /** Of the filled part and of the whole bar. */
  color?: string;
  defaultColor?: string;
  /** Drawn under each value and above each area. */
  renderValueTag?: (value: number, index: number) => ReactNode;
  renderAreaTag?: (area: Area, index: number) => ReactNode;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof stylesDefault>;
}

/**
 * Text that is no number counts as 0. The tags under the bar get these numbers too, not the values
 * as given.
 */
const numberIn = (value: number | string) => Number(value) || 0;

/** Where a value lies on the bar, in percent. */
function placeOf(value: number, nodes: number[]) {
  // Without a scale the value itself is the percentage.
  if (!nodes.length) return clamp(value, 0, 100);
  // A single value gives no distance to measure by, so the knob stays in the middle whatever the
  // current value is.
  if (nodes.length === 1) return 50;
  if (value < nodes[0]) return 0;
  // The first greater node ends the area the value lies in. If there is none, the value has
  // reached the last node and the bar is full.
  const next = nodes.findIndex(node => node > value);
  if (next < 0) return 100;
  const from = nodes[next - 1];
  // `next` whole areas lie behind the value, plus its share of the current one. On the scale 10,
  // 20 the value 15 gives 100 / 3 * (1 + 5 / 10) = 50. The divisor is above 0 even with equal
  // neighbours, since `from` is at most the value and the next node is greater.
  return (100 / (nodes.length + 1)) * (next + (value - from) / (nodes[next] - from));
}

/**
 * Without `draw` the boxes stay empty, which is how the marks are made.
 */
function boxes<Item>(
  style: ViewStyle,
  items: readonly Item[],
  draw?: (item: Item, index: number) => ReactNode,
) {
  return items.map((item, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: each is known by its place
    <View key={index} style={style}>
      {draw?.(item, index)}
    </View>
  ));
}

/** How far a figure has come on a scale of values. */
export function AreaProgress<Area>(props: AreaProgressProps<Area>) {
  const { curValue = 0, valueList = [], areaList = [], renderValueTag, renderAreaTag } = props;
  const { color = '$primary_color', defaultColor = '$primary_color | 0.3' } = props;
  const styles = useStyles(stylesDefault, props.styles);
  const nodes = valueList.map(numberIn);
  const place = placeOf(numberIn(curValue), nodes);
  const segment = (value: number, backgroundColor: string) => ({
    value,
    style: { backgroundColor, height: 6 },
  });
  // Half an area at either end puts the middle of each value's tag under its mark. With two values
  // the ends take 16.7% each and the tags 33.3% each, so their middles lie at 33.3% and 66.7%.
  const halfArea = { width: `${50 / (nodes.length + 1)}%`, height: 2 } as const;

  // The knob is pushed along by an empty view as wide as the filled part. The knob is 10 wide and
  // drawn back by 5, so its middle is at the value.
  return (
    <View style={props.style}>
      {areaList.length > 0 && renderAreaTag && (
        <View style={styles.areaTagBox}>{boxes(styles.areaTagItemBox, areaList, renderAreaTag)}</View>
      )}
      <View>
        <Progress
          absolute
          total={100}
          data={[segment(100, defaultColor), segment(place, color)]}
          style={{ height: 6 }}
        />
        <View style={styles.markBox}>{boxes(styles.mark, nodes)}</View>
        <View style={styles.curMarkBox}>
          <View style={{ width: `${place}%` }} />
          <View style={styles.curMarkOut}>
            <View style={styles.curMarkInner} />
          </View>
        </View>
      </View>
      {nodes.length > 0 && renderValueTag && (
        <View style={styles.valueTagBox}>
          <View style={halfArea} />
          {boxes(styles.valueTagItemBox, nodes, renderValueTag)}
          <View style={halfArea} />
        </View>
      )}
    </View>
  );
}

/**
 * The knob's size and offsets belong together: 10 high on a bar of 6, it needs a top margin of (6
 * - 10) / 2 = -2. Its inner dot keeps the primary colour whatever `color` is, unless
 * `curMarkInner` is overridden.
 */
const stylesDefault = CStyleSheet.create({
  areaTagBox: { width: '100%', flexDirection: 'row' },
  areaTagItemBox: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  markBox: { position: 'absolute', width: '100%', flexDirection: 'row', justifyContent: 'space-evenly' },
  mark: {
    width: 6,
    height: 6,
    // Its middle, not its side, belongs at the value.
    marginHorizontal: -3,
    borderRadius: 4,
    opacity: 0.6,
    backgroundColor: '$container_bg_color',
  },
  curMarkBox: { position: 'absolute', width: '100%', flexDirection: 'row' },
  curMarkOut: {
    width: 10,
    height: 10,
    marginLeft: -5,
    marginTop: -2,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$container_bg_color',
    elevation: 2,
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.3,
    shadowRadius: 4,
  },
  curMarkInner: { width: 4, height: 4, borderRadius: 2, backgroundColor: '$primary_color' },
  valueTagBox: { width: '100%', flexDirection: 'row', alignItems: 'flex-start' },
  valueTagItemBox: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
