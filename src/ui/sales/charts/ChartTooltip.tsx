/*
 * Turns finger positions into categories and draws the marks and the value box for the chosen one.
 * `useFinger` reports a place, `layout.categoryAt` maps it to a category, and `onChoose` hands
 * that to the chart, which returns it as `active`. The box then glides or jumps to the new place.
 */
import { useLayoutEffect, useRef } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { useAnimatedValue } from '#/ui/base/theme/hooks';
import { theme } from '../../common/theme/plainTheme';
import type { Layout } from './layout';
import type { Amount, ChartOption } from './option';
import { useFinger } from './useFinger';

interface ChartTooltipProps {
  layout: Layout;
  width: number;
  formatter?: NonNullable<ChartOption['tooltip']>['formatter'];
  /** The chosen category. */
  active?: number;
  /**
   * Called on every move, also within one category; `Chart` drops the repeats.
   */
  onChoose: (category: number) => void;
}

/** Lies over the chart, follows the finger and shows the values of the category under it. */
export function ChartTooltip({ layout, width, formatter, active, onChoose }: ChartTooltipProps) {
  // This callback is new on each render, while the handlers are made once. They read the latest
  // callback from a ref, so a changed layout takes effect.
  const finger = useFinger(x => onChoose(layout.categoryAt(x)));
  // The inner view takes the first touch and has no children, so `locationX` is measured from the
  // chart's corner. Marks and values let touches through for the same reason. Category 0 is a
  // valid choice, hence the check against undefined.
  return (
    <View {...finger.outer} style={StyleSheet.absoluteFill}>
      <View {...finger.inner} style={StyleSheet.absoluteFill} />
      {active !== undefined && (
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <Marks layout={layout} active={active} />
          <Values {...{ layout, width, formatter, active }} />
        </View>
      )}
    </View>
  );
}

/** A dot on each line, and a guide where no bar stands out. */
function Marks({ layout, active }: { layout: Layout; active: number }) {
  const { plot, series, xOf, yOf } = layout;
  const x = xOf(active);
  // The offsets of 1 and 3 are half the guide's and the dot's width, which centres them on the
  // point.
  return (
    <>
      {series.every(({ type }) => type !== 'bar') && (
        <View style={[styles.guide, { left: x - 1, top: plot.y1, height: plot.y2 - plot.y1 }]} />
      )}
      {series.map(
        (line, index) =>
          line.type === 'line' &&
          !isEmpty(line.data[active]) && (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: names may repeat or be missing
              key={index}
              style={[
                styles.dot,
                {
                  left: x - 3,
                  top: yOf(line.data[active], line.yAxisIndex) - 3,
                  backgroundColor: line.color ?? theme.$global_base,
                },
              ]}
            />
          ),
      )}
    </>
  );
}

type ValuesProps = Pick<ChartTooltipProps, 'layout' | 'width' | 'formatter'> & { active: number };

/**
 * A missing value reaches the formatter as an empty text, so a formatter that appends a unit shows
 * the unit alone.
 */
function Values({ layout, width, formatter = (value: Amount) => value, active }: ValuesProps) {
  const { plot, series, categories, xOf } = layout;
  const x = xOf(active);
  // The box opens towards the roomier half: of three categories, 0 and 1 have it at their right
  // and 2 at its left.
  const isRight = active < categories.length / 2;
  const place = useAnimatedValue(x).current;
  const side = useRef(isRight);
  // Runs before painting, so when the side changes, the new `left` and the new translation appear
  // in the same frame.
  useLayoutEffect(() => {
    // Changing sides it jumps, since gliding it would cover what the finger points at.
    if (side.current !== isRight) place.setValue(x);
    else Animated.timing(place, { toValue: x, duration: 100, useNativeDriver: true }).start();
    // Updated after the comparison above, which needs the side of the previous run.
    side.current = isRight;
  }, [place, x, isRight]);
  // The holder is as wide as the chart and has one edge on the category. In a chart 300 wide with
  // x at 240 and the box at the left, it spans -60 to 240, and the box may be 235 wide.
  return (
    <Animated.View
      style={[
        styles.place,
        { width, left: isRight ? 0 : -width, top: plot.y1, height: plot.y2 - plot.y1 },
        { alignItems: isRight ? 'flex-start' : 'flex-end', transform: [{ translateX: place }] },
      ]}
    >
      <View style={[styles.box, { maxWidth: (isRight ? width - x : x) - 5 }]}>
        <View style={[styles.pointer, isRight ? styles.atLeft : styles.atRight]} />
        <Text style={styles.title}>{categories[active]}</Text>
        {series.map(
          (one, index) =>
            one.type !== 'pie' && (
              // biome-ignore lint/suspicious/noArrayIndexKey: names may repeat or be missing
              <Text key={index} style={styles.value}>
                {`${one.name ?? ''}: ${formatter(one.data[active] ?? '')}`}
              </Text>
            ),
        )}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  guide: { position: 'absolute', width: 2, backgroundColor: theme.$fill_body },
  dot: { position: 'absolute', width: 6, height: 6, borderRadius: 3 },
  place: { position: 'absolute', justifyContent: 'center', paddingHorizontal: 5 },
  box: {
    padding: 10,
    borderRadius: theme.$radius_sm,
    backgroundColor: theme.$fill_base,
    boxShadow: '0 0 8px rgba(0, 0, 0, 0.15)',
  },
  pointer: {
    position: 'absolute',
    top: '50%',
    width: 10,
    height: 10,
    backgroundColor: theme.$fill_base,
    transform: [{ rotate: '45deg' }],
  },
  atLeft: { left: -4 },
  atRight: { right: -4 },
  title: {
    marginBottom: 5,
    fontSize: theme.$font_size_base,
    fontWeight: 'bold',
    color: theme.$color_text_base,
  },
  value: { fontSize: theme.$font_size_sm, color: theme.$color_text_base },
});
