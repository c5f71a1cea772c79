import { useMemo, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';
import { BarSeries } from './BarSeries';
import { ChartAxis } from './ChartAxis';
import { ChartLegend } from './ChartLegend';
import { ChartTooltip } from './ChartTooltip';
import { LineSeries } from './LineSeries';
import { type Layout, layOut } from './layout';
import type { ChartOption, ChartSelection, SeriesOption } from './option';
import { PieSeries } from './PieSeries';

export type * from './option';

interface ChartProps {
  /** A new record in place of its axes or series clears what the finger chose. */
  option: ChartOption;
  width?: number;
  height?: number;
  /** Around the plot. It leaves room for labels and legend; below 0 a pie takes more than the chart. */
  padding?: readonly [top: number, right: number, bottom: number, left: number];
  /** Told of each category that the finger reaches. Needs a `tooltip`. */
  onPress?: (selection: ChartSelection) => void;
  style?: StyleProp<ViewStyle>;
}

interface SeriesProps {
  layout: Layout;
  one: SeriesOption;
  active?: number;
}

function Series({ layout, one, active }: SeriesProps) {
  if (one.type === 'pie') return <PieSeries plot={layout.plot} pie={one} />;
  if (layout.categories.length === 0) return null;
  if (one.type === 'line') return <LineSeries layout={layout} line={one} />;
  return <BarSeries layout={layout} bar={one} active={active} />;
}

/** Lines and bars over one category axis, or pies. */
export function Chart({ option, width = 300, height = 400, onPress, style, ...props }: ChartProps) {
  const { padding = [40, 40, 40, 40] } = props;
  const { xAxis, yAxis, series, tooltip } = option;
  const [top, right, bottom, left] = padding;
  const layout = useMemo(() => {
    const plot = { x1: left, x2: width - right, y1: top, y2: height - bottom };
    return layOut(plot, series, xAxis, yAxis);
  }, [xAxis, yAxis, series, width, height, top, right, bottom, left]);
  const [chosen, setChosen] = useState<{ layout: Layout; category: number }>();
  const active = chosen?.layout === layout ? chosen.category : undefined;
  const hasAxes = layout.categories.length > 0;

  const choose = (category: number) => {
    if (category === active) return;
    setChosen({ layout, category });
    onPress?.({
      index: category,
      xAxis: layout.categories[category],
      series: layout.series.map(one => ({ ...one, value: one.data[category] })),
    });
  };

  return (
    <View style={[{ width, height }, style]}>
      <Svg width={width} height={height}>
        {hasAxes && <ChartAxis layout={layout} xAxis={xAxis} />}
        {layout.series.map((one, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: names may repeat or be missing
          <Series key={index} {...{ layout, one, active }} />
        ))}
      </Svg>
      <ChartLegend series={layout.series} padding={padding} />
      {tooltip && hasAxes && (
        <ChartTooltip {...{ layout, width, active }} formatter={tooltip.formatter} onChoose={choose} />
      )}
    </View>
  );
}
