import Yoga, { type Node as YogaNode } from 'yoga-layout';
import { isInput, isModal, isScroll, isText, textOf, type ViewNode } from './views';

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

type Setter = (yoga: YogaNode, value: unknown) => void;

const constants = Yoga as unknown as Record<string, number>;
const capital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
const call = (yoga: YogaNode, method: string, ...values: unknown[]) =>
  (yoga as unknown as Record<string, (...values: unknown[]) => void>)[method](...values);

const choices = {
  flexDirection: 'FLEX_DIRECTION',
  justifyContent: 'JUSTIFY',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  alignContent: 'ALIGN',
  flexWrap: 'WRAP',
  overflow: 'OVERFLOW',
  display: 'DISPLAY',
  position: 'POSITION_TYPE',
};

function choice(name: string, prefix: string): Setter {
  const method = `set${name === 'position' ? 'PositionType' : capital(name)}`;
  return (yoga, value) => {
    const constant = constants[`${prefix}_${String(value).replaceAll('-', '_').toUpperCase()}`];
    if (constant === undefined) throw new Error(`Phones know no ${name} "${value}"`);
    call(yoga, method, constant);
  };
}

const sizes = ['Width', 'Height', 'MinWidth', 'MinHeight', 'MaxWidth', 'MaxHeight'];
const others = ['Flex', 'FlexGrow', 'FlexShrink', 'FlexBasis', 'AspectRatio'];
const edges = ['', 'Left', 'Right', 'Top', 'Bottom', 'Start', 'End', 'Horizontal', 'Vertical'];
const gaps = { gap: Yoga.GUTTER_ALL, rowGap: Yoga.GUTTER_ROW, columnGap: Yoga.GUTTER_COLUMN };

/** Phones pass over sizes such as "2em". */
const sizeOf = (value: unknown) =>
  typeof value === 'number' || /^(auto|-?[\d.]+%)$/.test(String(value)) ? value : undefined;

const lower = (text: string) => text.charAt(0).toLowerCase() + text.slice(1);

/** What each style does to a Yoga node. */
const setters = new Map<string, Setter>([
  ...Object.entries(choices).map(([name, prefix]): [string, Setter] => [name, choice(name, prefix)]),
  ...[...sizes, ...others].map((name): [string, Setter] => {
    const method = `set${name}`;
    return [lower(name), (yoga, value) => call(yoga, method, sizeOf(value))];
  }),
  ...edges.flatMap((name): [string, Setter][] => {
    const edge = constants[`EDGE_${name.toUpperCase() || 'ALL'}`];
    return [
      [`margin${name}`, (yoga, value) => call(yoga, 'setMargin', edge, sizeOf(value))],
      [`padding${name}`, (yoga, value) => call(yoga, 'setPadding', edge, sizeOf(value))],
      [`border${name}Width`, (yoga, value) => call(yoga, 'setBorder', edge, sizeOf(value))],
      [lower(name) || 'inset', (yoga, value) => call(yoga, 'setPosition', edge, sizeOf(value))],
    ];
  }),
  ...Object.entries(gaps).map(([name, gutter]): [string, Setter] => [
    name,
    (yoga, value) => call(yoga, 'setGap', gutter, value),
  ]),
]);

function applyStyle(yoga: YogaNode, props: ViewNode['props']) {
  for (const name in props) if (props[name] != null) setters.get(name)?.(yoga, props[name]);
}

/** About what a phone's font takes, in squares: one for each Chinese character. */
const widthOf = (character: string) =>
  character > '\u2000' ? 1 : ' .,:;!|'.includes(character) ? 0.27 : 0.55;

/** The characters with their widths; a text inside another one may have a size of its own. */
function charactersOf(view: ViewNode, outerSize: number): [string, number][] {
  const { fontSize = outerSize } = view.props;
  if (view.type !== 'RCTRawText' && !isInput(view)) {
    return view.children.flatMap(child => charactersOf(child, fontSize));
  }
  return Array.from(textOf(view), character => [character, fontSize * widthOf(character)]);
}

/** The largest letters make a line as high as it is. */
function largestSize(view: ViewNode, outerSize: number): number {
  const { fontSize = outerSize } = view.props;
  return Math.max(
    view.children.length ? 0 : fontSize,
    ...view.children.map(child => largestSize(child, fontSize)),
  );
}

function measureText(node: ViewNode) {
  const { fontSize = 14, lineHeight = largestSize(node, fontSize) * 1.3, numberOfLines } = node.props;
  const widths = [0];
  for (const [character, width] of charactersOf(node, fontSize)) {
    if (character === '\n') widths.push(0);
    else widths[widths.length - 1] += width;
  }
  return (room: number, mode: number, height: number) => {
    const lines = widths.reduce((sum, width) => sum + Math.max(1, Math.ceil(width / room - 0.001) || 0), 0);
    return {
      width: mode === Yoga.MEASURE_MODE_EXACTLY ? room : Math.min(room || Infinity, Math.max(...widths)),
      height: Math.min(
        Math.min(lines, numberOfLines || Infinity) * lineHeight,
        Number.isNaN(height) ? Infinity : height,
      ),
    };
  };
}

const config = Yoga.Config.create();
config.setErrata(Yoga.ERRATA_ALL);
config.setPointScaleFactor(3);

/** Gives each view's place within its parent, by the views' tags. A modal has the whole window. */
export function layOut(views: ViewNode[], width: number, height: number, windowHeight = height) {
  const nodes: [ViewNode, YogaNode][] = [];

  function build(view: ViewNode) {
    const yoga = Yoga.Node.create(config);
    applyStyle(yoga, view.props);
    if (isModal(view)) {
      yoga.setPositionType(Yoga.POSITION_TYPE_ABSOLUTE);
      yoga.setWidth(width);
      yoga.setHeight(windowHeight);
    }
    if (isScroll(view)) yoga.setOverflow(Yoga.OVERFLOW_SCROLL);
    if (isText(view) || isInput(view)) yoga.setMeasureFunc(measureText(view));
    else for (const [index, child] of view.children.entries()) yoga.insertChild(build(child), index);
    nodes.push([view, yoga]);
    return yoga;
  }

  const root = Yoga.Node.create(config);
  for (const [index, view] of views.entries()) root.insertChild(build(view), index);
  root.calculateLayout(width, height, Yoga.DIRECTION_LTR);
  const boxes = new Map<number, Box>();
  for (const [{ tag }, yoga] of nodes) {
    const { left, top, width, height } = yoga.getComputedLayout();
    boxes.set(tag, { x: left, y: top, width, height });
  }
  root.freeRecursive();
  return boxes;
}
