/*
 * Draws the sectors that `layOutPie` computes, each with an optional leader line and two texts.
 * Sectors come largest first, not in the order of `pie.data`. One transform on the group scales
 * paths, lines and texts together, so that crowded labels still fit.
 */
import { memo } from 'react';
import { Circle, G, Path, Polyline, Text } from 'react-native-svg';
import { theme } from '../../common/theme/plainTheme';
import { numberOf, type Plot } from './layout';
import type { PieOption } from './option';
import { LABEL_SIZE, layOutPie } from './pie';

interface PieSeriesProps {
  plot: Plot;
  pie: PieOption;
}

export const PieSeries = memo(({ plot, pie }: PieSeriesProps) => {
  const { sectors, total, transform } = layOutPie(pie, plot);
  // An empty `label` array still shows percentage and name, while null or undefined leaves out
  // dots, lines and texts.
  const { color, label } = pie;
  return (
    <G transform={transform}>
      {sectors.map(({ item, path, opacity, isRight, leader }, index) => {
        const [start, , end] = leader;
        // Texts are anchored at the plot's edge and grow inwards.
        const text = { x: end.x, textAnchor: isRight ? 'end' : 'start', fontSize: LABEL_SIZE } as const;
        // Rounded down, so shares may add up to less than 100: 100 and 30 of 130 give 76% and 23%.
        // A total of 0 gives 0%.
        const percent = `${Math.floor(total > 0 ? (numberOf(item.value) / total) * 100 : 0)}%`;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: names may repeat or be missing
          <G key={index}>
            {path && <Path d={path} fill={item.color ?? color} opacity={opacity} />}
            {label && (
              <>
                <Circle cx={start.x} cy={start.y} r={3} fill={color} />
                <Polyline
                  points={leader.map(({ x, y }) => `${x},${y}`).join(' ')}
                  fill="none"
                  stroke={color}
                />
                <Text {...text} y={end.y - 5} fill={theme.$color_text_base}>
                  {label[0]?.(item, total) ?? percent}
                </Text>
                <Text {...text} y={end.y + LABEL_SIZE} fill={theme.$color_text_third}>
                  {label[1]?.(item) ?? item.name}
                </Text>
              </>
            )}
          </G>
        );
      })}
    </G>
  );
});
