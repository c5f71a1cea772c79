/*
 * Draws one series as a polyline, with an optional fill that fades towards the bottom of the plot.
 * Places come from the layout, so the line shares its scale with the axis named by `yAxisIndex`.
 */
import { memo, useId } from 'react';
import { Defs, LinearGradient, Polygon, Polyline, Stop } from 'react-native-svg';
import { isEmpty } from '#/platform/functions';
import { theme } from '../../common/theme/plainTheme';
import type { Layout } from './layout';
import type { LineOption } from './option';

interface LineSeriesProps {
  layout: Layout;
  line: LineOption;
}

export const LineSeries = memo(({ layout, line }: LineSeriesProps) => {
  const { data, color = theme.$global_base, strokeWidth = 2, areaStyle, yAxisIndex } = line;
  const { plot, xOf, yOf } = layout;
  const { y1, y2 } = plot;
  const gradient = useId();
  // A missing value is passed over: the line goes on to the next one.
  const known = data.flatMap((value, index) => (isEmpty(value) ? [] : [{ x: xOf(index), value }]));
  // Stands after the `useId` hook, which must run on each render, and guarantees the first and
  // last points that the fill needs.
  if (known.length === 0) return null;
  // With x at 60, 150 and 240, a plot from 40 to 360 and an axis from 3 to 5, the values 3, 5, 4
  // give "60,360 150,40 240,200".
  const points = known.map(({ x, value }) => `${x},${yOf(value, yAxisIndex)}`).join(' ');
  return (
    <>
      {areaStyle && (
        <>
          <Defs>
            <LinearGradient id={gradient} gradientUnits="userSpaceOnUse" x1={0} y1={y2} x2={0} y2={y1}>
              <Stop offset={0} stopColor={color} stopOpacity={0} />
              <Stop offset={1} stopColor={color} stopOpacity={areaStyle.opacity} />
            </LinearGradient>
          </Defs>
          <Polygon
            points={`${points} ${known.at(-1)?.x},${y2} ${known[0].x},${y2}`}
            fill={`url(#${gradient})`}
          />
        </>
      )}
      <Polyline points={points} fill="none" stroke={color} strokeWidth={strokeWidth} />
    </>
  );
});
