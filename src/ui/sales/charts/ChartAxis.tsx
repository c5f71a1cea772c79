/*
 * Draws up to two value axes and the row of category labels, all placed by the shared `Layout`.
 * Ticks arrive ready from `scales`, while category labels are formatted here and then thinned out
 * by their estimated width. `Chart` keeps `layout` and `xAxis` while a finger moves, so `memo`
 * spares this drawing when the choice changes.
 */
import { memo } from 'react';
import { G, Line, Text, type TextProps } from 'react-native-svg';
import { theme } from '../../common/theme/plainTheme';
import type { Layout } from './layout';
import type { ChartOption } from './option';

const size = theme.$font_size_sm;
const Label = (props: TextProps) => <Text fontSize={size} fill={theme.$color_text_base} {...props} />;

/** About as wide as phones draw it: their digits and Latin letters are half as wide as Chinese characters. */
const widthOf = (text: string) =>
  [...text].reduce((width, character) => width + size * (character < '\u2000' ? 0.55 : 1), 0);

/** Labels that would run into the one before are left out. */
function withRoom(labels: readonly string[], layout: Layout) {
  // End of the last label kept, not of the last one looked at. With labels 30 wide at 0, 20 and
  // 40, the first ends at 17 with its margin, the second would begin at 5 and is dropped, and the
  // third begins at 25 and stays.
  let end = Number.NEGATIVE_INFINITY;
  return labels.map((text, index) => {
    const half = widthOf(text) / 2;
    const x = layout.xOf(index);
    if (!text || x - half < end) return null;
    end = x + half + 2;
    return { x, text };
  });
}

interface ChartAxisProps {
  layout: Layout;
  xAxis: ChartOption['xAxis'];
}

/** The category labels, and a value axis at each side. */
export const ChartAxis = memo(({ layout, xAxis }: ChartAxisProps) => {
  const { plot, scales, categories } = layout;
  // A formatter that returns an empty text hides its label, since `withRoom` skips it; null or
  // undefined brings back the raw label.
  const labels = categories.map(label => xAxis?.axisLabel?.formatter?.(label) ?? label);
  const { x1, x2, y1, y2 } = plot;
  return (
    <>
      {scales.slice(0, 2).map((scale, index) => {
        // The sign turns tick marks and labels away from the plot on either side.
        const [edge, outwards] = index === 0 ? [x1, -1] : [x2, 1];
        const format = scale.axisLabel?.formatter ?? String;
        return (
          <G key={edge}>
            <Label x={edge} y={y1 - size / 2 - 10} textAnchor="middle">
              {scale.name}
            </Label>
            <Line x1={edge} y1={y1} x2={edge} y2={y2} stroke={theme.$border_color_base} />
            {scale.ticks.map(({ value, y }) => (
              <G key={y}>
                <Label x={edge + 10 * outwards} y={y + size / 3} textAnchor={index === 0 ? 'end' : 'start'}>
                  {format(value)}
                </Label>
                <Line x1={edge} y1={y} x2={edge + 5 * outwards} y2={y} stroke={theme.$border_color_base} />
                {scale.border && (
                  <Line x1={x1 + 5} y1={y} x2={x2 - 5} y2={y} stroke={theme.$border_color_secondary} />
                )}
              </G>
            ))}
          </G>
        );
      })}
      {withRoom(labels, layout).map(
        label =>
          label && (
            <Label key={label.x} x={label.x} y={y2 + size + 10} textAnchor="middle">
              {label.text}
            </Label>
          ),
      )}
    </>
  );
});
