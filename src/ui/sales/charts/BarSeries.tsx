import { Rect } from 'react-native-svg';
import type { Layout } from './layout';
import type { BarOption } from './option';

const WIDTH = 16;

interface BarSeriesProps {
  layout: Layout;
  bar: BarOption;
  /** The category that stands out. */
  active?: number;
}

export function BarSeries({ layout, bar, active }: BarSeriesProps) {
  const { plot, xOf, yOf } = layout;
  return bar.data.map((value, index) => {
    const top = yOf(value, bar.yAxisIndex);
    return (
      <Rect
        // biome-ignore lint/suspicious/noArrayIndexKey: a bar is known by its place alone
        key={index}
        x={xOf(index) - WIDTH / 2}
        y={top}
        width={WIDTH}
        height={Math.max(plot.y2 - top, 0)}
        rx={2}
        fill={bar.color}
        opacity={index === active ? 1 : 0.5}
      />
    );
  });
}
