export interface CascadeOption<Value = unknown> {
  label: string;
  value: Value;
  /** The options of the next column. */
  children?: readonly CascadeOption<Value>[];
}

interface CascadeLevel<Node> {
  options: readonly Node[];
  /** The option with the level's value, else the first one; none in an empty level. */
  chosen: Node | undefined;
  /** Whether the chosen option has the level's value. */
  matches: boolean;
}

/** How to read options that come in another form. */
interface CascadeReader<Node> {
  hasValue(node: Node, value: unknown): boolean;
  childrenOf(node: Node): readonly Node[] | undefined;
}

const plain: CascadeReader<CascadeOption> = {
  hasValue: (option, value) => option.value === value,
  childrenOf: option => option.children,
};

/** Follows the chosen values down a tree of options, one level for each value. */
export function walkCascade<Node = CascadeOption>(
  tree: readonly Node[],
  values: readonly unknown[],
  { hasValue, childrenOf } = plain as unknown as CascadeReader<Node>,
) {
  let options = tree;
  return Array.from(values, (value): CascadeLevel<Node> => {
    const match = options.find(option => hasValue(option, value));
    const level = { options, chosen: match ?? options[0], matches: match !== undefined };
    options = (level.chosen && childrenOf(level.chosen)) ?? [];
    return level;
  });
}

interface Valued<Value> {
  value: Value;
  children?: readonly Valued<Value>[];
}

/** The values along the first options of a tree, the outermost first. */
export const getTreeValues = <Value>([first]: readonly Valued<Value>[] = []): Value[] =>
  first ? [first.value, ...getTreeValues(first.children)] : [];
