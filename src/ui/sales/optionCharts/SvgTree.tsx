import { type ComponentType, memo } from 'react';
import {
  ClipPath,
  camelCase,
  Defs,
  G,
  LinearGradient,
  Path,
  RadialGradient,
  Rect,
  Stop,
  Text,
} from 'react-native-svg';

export interface SvgNode {
  tag: string;
  attrs: Record<string, string | number | boolean | undefined>;
  children?: SvgNode[];
  text?: string;
}

/** What charts are drawn with. Shadows, which cost phones too much, are left out. */
const elements: Record<string, ComponentType<object>> = {
  clipPath: ClipPath,
  defs: Defs,
  g: G,
  linearGradient: LinearGradient,
  path: Path,
  radialGradient: RadialGradient,
  rect: Rect,
  stop: Stop,
};

const meaningless = /^(ecmeta|filter|paint-order|pointer-events|xml)/;

function propsOf(attrs: SvgNode['attrs']) {
  const props = Object.fromEntries(
    Object.entries(attrs)
      .filter(([name]) => !meaningless.test(name))
      .map(([name, value]) => [camelCase(name), value]),
  );
  // Such a border is to show only outside of its shape, and phones can't put it behind.
  if (attrs['paint-order'] === 'stroke') props.strokeWidth = Number(attrs['stroke-width']) / 2;
  return props;
}

/** Phones put a text on its base line only, and would draw an outline over the letters. */
function Label({ node: { attrs, text } }: { node: SvgNode }) {
  const { x, y = 0, transform, fill, opacity, style } = attrs;
  const size = Number(/([\d.]+)px/.exec(`${style}`)?.[1]);
  return (
    <Text
      {...({ x, transform, fill, opacity } as object)}
      y={Number(y) + size * 0.36}
      fontSize={size}
      fontWeight={/\b(bold|[1-9]00)\b/.exec(`${style}`)?.[0]}
      textAnchor={attrs['text-anchor'] as 'start'}
    >
      {text}
    </Text>
  );
}

function isSame(a: SvgNode, b: SvgNode): boolean {
  const names = Object.keys(a.attrs);
  return (
    a.tag === b.tag &&
    a.text === b.text &&
    names.length === Object.keys(b.attrs).length &&
    names.every(name => a.attrs[name] === b.attrs[name]) &&
    a.children?.length === b.children?.length &&
    (a.children ?? []).every((child, index) => isSame(child, b.children?.[index] as SvgNode))
  );
}

const SvgTree = memo(
  ({ node }: { node: SvgNode }) => {
    if (node.tag === 'text') return node.text?.trim() ? <Label node={node} /> : null;
    const Element = elements[node.tag];
    // iPhones can't draw an empty path.
    if (!Element || node.attrs.d === '') return null;
    return <Element {...propsOf(node.attrs)}>{node.children && <SvgTrees nodes={node.children} />}</Element>;
  },
  (before, after) => isSame(before.node, after.node),
);

/** Draws trees of SVG elements. Of the next ones, it draws anew only what differs. */
export const SvgTrees = ({ nodes }: { nodes: SvgNode[] }) =>
  // A tooltip's elements are new ones each time, but those in the same place are nearly the same.
  // biome-ignore lint/suspicious/noArrayIndexKey: so they are told apart by their places
  nodes.map((node, index) => <SvgTree key={index} node={node} />);
