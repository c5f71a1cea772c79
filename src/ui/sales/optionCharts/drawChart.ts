import type {
  BarSeriesOption,
  ComposeOption,
  GridComponentOption,
  LegendComponentOption,
  LineSeriesOption,
  MarkLineComponentOption,
  PieSeriesOption,
  TooltipComponentFormatterCallbackParams,
  TooltipComponentOption,
} from 'echarts';
import { init, use } from 'echarts/core';
// The phones' bundler keeps all of a file that anything is imported from, so each part is named by itself.
import 'echarts/lib/chart/bar';
import 'echarts/lib/chart/line';
import 'echarts/lib/chart/pie';
import 'echarts/lib/component/grid';
import 'echarts/lib/component/legendPlain';
import 'echarts/lib/component/markLine';
import 'echarts/lib/component/tooltip';
import { SVGRenderer } from 'echarts/renderers';
import type { SvgNode } from './SvgTree';

use(SVGRenderer);

/** An option record of the echarts library, with the kinds of charts and parts that are loaded here. */
export type ChartViewOption = Omit<
  ComposeOption<
    | BarSeriesOption
    | LineSeriesOption
    | PieSeriesOption
    | GridComponentOption
    | LegendComponentOption
    | MarkLineComponentOption
  >,
  'tooltip'
> & { tooltip?: TooltipComponentOption };

/** On a narrow screen the names beside a pie need all the room. */
const theme = { pie: { labelLine: { length: 8, length2: 4 }, label: { bleedMargin: 0 } } };

const withoutTags = <Text>(text: Text) =>
  typeof text === 'string' ? text.replace(/\s*<br\s*\/?>\s*/g, '\n') : text;

/** Phones have no HTML: the tooltip is part of the drawing, and shows at once, since nothing draws it later. */
function drawnTooltip(tooltip: TooltipComponentOption): TooltipComponentOption {
  const { formatter } = tooltip;
  return {
    confine: true,
    // Where the hand doesn't cover it.
    position: ([x, y], _touched, _element, _rect, { contentSize: [width, height], viewSize }) => [
      x + 16 + width < viewSize[0] ? x + 16 : x - 16 - width,
      y - 16 - height,
    ],
    ...tooltip,
    // Nothing draws the later steps of its line either.
    axisPointer: { ...tooltip.axisPointer, animation: false },
    formatter:
      typeof formatter === 'function'
        ? (touched: TooltipComponentFormatterCallbackParams, ticket: string) =>
            withoutTags(formatter(touched, ticket))
        : withoutTags(formatter),
    renderMode: 'richText',
    showDelay: 0,
    hideDelay: 0,
  };
}

/** A chart without timers and page elements: it changes only when it is pointed at. */
export function drawChart({ tooltip, ...option }: ChartViewOption, width: number, height: number) {
  // The tooltip wants to know of an element that the chart is in; nothing is done to it.
  const chart = init({} as never, theme, { renderer: 'svg', ssr: true, width, height });
  chart.setOption({ ...option, tooltip: tooltip && drawnTooltip(tooltip), animation: false });
  const { painter, handler } = chart.getZr() as unknown as {
    painter: { renderToVNode(options: { willUpdate: boolean }): { children: SvgNode[] } };
    handler: {
      dispatch(event: 'mousemove', place: { zrX: number; zrY: number }): void;
      findHover(x: number, y: number): { target?: object };
    };
  };
  const draw = () => painter.renderToVNode({ willUpdate: true }).children;
  /** The category there, or the slice of a pie. */
  const targetAt = (x: number, y: number) =>
    option.xAxis
      ? chart.containPixel('grid', [x, y]) && chart.convertFromPixel('grid', [x, y])[0]
      : handler.findHover(x, y).target;

  let drawing = draw();
  let target: unknown;
  return {
    drawing: () => drawing,
    /** Shows the tooltip of what is there. */
    pointAt(x: number, y: number) {
      const last = target;
      target = targetAt(x, y);
      if (target === last) return;
      handler.dispatch('mousemove', { zrX: x, zrY: y });
      drawing = draw();
    },
    dispose: () => chart.dispose(),
  };
}

export type DrawnChart = ReturnType<typeof drawChart>;
