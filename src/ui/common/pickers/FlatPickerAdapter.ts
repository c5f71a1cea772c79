import { walkCascade } from '#/platform/cascade';

export interface CascadeNode {
  label: string;
  value: string | number;
  children?: readonly CascadeNode[];
  /** The children have to be asked for. */
  needQuery?: boolean;
}

export type CascadeValue = CascadeNode['value'];

export interface Cascade {
  data?: readonly CascadeNode[];
  /** The chosen values from the first level down. What the data lack ends the path. */
  value?: readonly CascadeValue[];
  /** Stands for the level that is still to be chosen. */
  defaultTabLabel?: string;
  /** Children that were asked for, so that the page's own nodes stay as they are. */
  loaded?: ReadonlyMap<CascadeNode, readonly CascadeNode[]>;
}

/** A path through a tree of options, and what a picker shows of it. Never changes: updates give a new one. */
export class FlatPickerAdapter {
  private readonly source: Cascade;
  readonly valueObjects: readonly CascadeNode[];
  /** The options of each level shown, the one still to be chosen included. */
  readonly itemsForRender: readonly (readonly CascadeNode[])[];
  /** Whether nothing is left to choose. */
  readonly isChooseAll: boolean;

  constructor(source: Cascade) {
    this.source = source;
    const { data = [], value = [] } = source;
    const levels = walkCascade(data, value, {
      hasValue: (node: CascadeNode, chosen) => node.value === chosen,
      childrenOf: node => this.childrenOf(node),
    });
    const unknown = levels.findIndex(({ matches }) => !matches);
    const path = levels.slice(0, unknown === -1 ? undefined : unknown);
    this.valueObjects = path.flatMap(({ chosen }) => chosen ?? []);

    const { curLeft } = this;
    const next = curLeft ? this.childrenOf(curLeft) : data;
    this.isChooseAll = curLeft !== undefined && next.length === 0 && !this.needsQuery(curLeft);
    this.itemsForRender = [...path.map(({ options }) => options), ...(this.isChooseAll ? [] : [next])];
  }

  private childrenOf(node: CascadeNode) {
    return this.source.loaded?.get(node) ?? node.children ?? [];
  }

  get value() {
    return this.valueObjects.map(({ value }) => value);
  }

  get tabs() {
    const { defaultTabLabel = '请选择' } = this.source;
    return this.itemsForRender.map((_, level) => this.valueObjects[level]?.label ?? defaultTabLabel);
  }

  /** The last chosen node. */
  get curLeft() {
    return this.valueObjects.at(-1);
  }

  /** The node whose children a level lists; none for the first level. */
  getLeft(level: number): CascadeNode | undefined {
    return this.valueObjects[level - 1];
  }

  needsQuery(node?: CascadeNode) {
    return node?.needQuery === true && !this.source.loaded?.has(node);
  }

  updateValue(value: readonly CascadeValue[]) {
    return new FlatPickerAdapter({ ...this.source, value });
  }

  updateData(node: CascadeNode, children: readonly CascadeNode[]) {
    return new FlatPickerAdapter({ ...this.source, loaded: new Map(this.source.loaded).set(node, children) });
  }
}

export type QueryItems = (node: CascadeNode) => Promise<readonly CascadeNode[]>;

/** The first whole path, and the tree with the children that had to be asked for on the way. */
export async function getInitializedConfig(data: readonly CascadeNode[] | undefined, queryItems: QueryItems) {
  const valueItems: CascadeNode[] = [];
  async function open(nodes: readonly CascadeNode[] = []): Promise<readonly CascadeNode[]> {
    const [first, ...others] = nodes;
    if (!first) return nodes;
    const children = await open(first.needQuery ? await queryItems(first) : first.children);
    const opened = { ...first, needQuery: false, children };
    valueItems.unshift(opened);
    return [opened, ...others];
  }
  return { data: await open(data), value: valueItems.map(({ value }) => value), valueItems };
}
