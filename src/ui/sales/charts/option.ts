/** What a chart draws, as pages build it from the answers of their services. */
export interface ChartOption {
  xAxis?: CategoryAxis;
  /** The first stands at the left, the second at the right. */
  yAxis?: readonly ValueAxis[];
  series: readonly SeriesOption[];
  /** Lets a finger choose a category and see its values. */
  tooltip?: { formatter?: (value: Amount) => string | number };
}

/** Services send amounts as texts too. */
export type Amount = number | string;

export interface CategoryAxis {
  /** The labels, as services send them. */
  data: readonly (string | number | undefined)[];
  /** Left free at both ends. */
  boundaryGap?: number;
  axisLabel?: { formatter?: (label: string) => string };
}

export interface ValueAxis {
  name?: string;
  /** The lowest and the highest value of its series, if they are missing. */
  min?: number;
  max?: number;
  /** Between two labels; a fifth of the axis if it is missing. */
  interval?: number;
  /** A line through the plot at each label. */
  border?: boolean;
  axisLabel?: { formatter?: (value: number) => string | number };
}

interface SeriesFields {
  name?: string;
  /** Listed above the chart. */
  legend?: boolean;
}

interface AxisSeries extends SeriesFields {
  data: readonly Amount[];
  yAxisIndex?: number;
}

export interface LineOption extends AxisSeries {
  type: 'line';
  color?: string;
  strokeWidth?: number;
  /** Fills the area under the line. */
  areaStyle?: { opacity: number };
}

export interface BarOption extends AxisSeries {
  type: 'bar';
  color: string;
}

export interface PieItem {
  value: Amount;
  name?: string;
  color?: string;
}

export interface PieOption extends SeriesFields {
  type: 'pie';
  data: readonly PieItem[];
  /** The inner and the outer one, such as "60%" and "100%". */
  radius: readonly [inner: string, outer: string];
  /** Of the items without a colour of their own, and of the lines to the labels. */
  color?: string;
  /** Degrees left empty after each item. */
  gap: number;
  /** Clockwise from the top. */
  startAngle?: number;
  antiClock?: boolean;
  /** What stands beside the pie for each item, above and below its line; null for nothing. */
  label?:
    | readonly [value?: (item: PieItem, total: number) => string | number, name?: (item: PieItem) => string]
    | null;
}

export type SeriesOption = LineOption | BarOption | PieOption;

/** The category under the finger, with what each series has there. */
export interface ChartSelection {
  index: number;
  xAxis: string;
  series: (SeriesOption & { value: Amount | PieItem })[];
}
