import { memo, type ReactNode, type Ref, type RefObject, useImperativeHandle, useRef, useState } from 'react';
import type { ListRenderItem, ListRenderItemInfo } from 'react-native';
import { RadioItem, type RadioItemProps } from './RadioItem';

/** What the user has chosen after a change. Keys that are whole numbers come first, then the others as chosen. */
export interface Selection<Row> {
  /** The pressed row; the empty text after a change of all rows. */
  itemKey: string;
  /** What the press asked for. */
  selected: boolean;
  selectedItems: Row[];
  selectedKeys: string[];
}

export interface SelectionHandle {
  selectAll(): void;
  disSelectAll(): void;
}

export interface SelectionRules<Row> {
  ref?: Ref<SelectionHandle>;
  /** Draws what stands beside the mark. */
  renderItem: ListRenderItem<Row>;
  /** Without it a row's key is its place in the list. */
  keyExtractor?: (item: Row, index: number) => string;
  /** Chosen as soon as there are rows. */
  defaultSelectedKeys?: readonly string[];
  multi?: boolean;
  /** Whether the only chosen row can be given up. */
  allowDeselected?: boolean;
  onSelected?: (selection: Selection<Row>) => void;
}

interface Options<Row> extends SelectionRules<Row> {
  rows: readonly Row[];
  radio?: Pick<RadioItemProps, 'style' | 'styles'>;
}

type Chosen<Row> = Record<string, Row>;

const report = <Row,>(chosen: Chosen<Row>, itemKey = '', selected = false): Selection<Row> => ({
  itemKey,
  selected,
  selectedItems: Object.values(chosen),
  selectedKeys: Object.keys(chosen),
});

/** The choice among a list's rows, and a `renderItem` that draws each with its mark. */
export function useSelectableRows<Row>(options: Options<Row>) {
  const { ref, rows, keyExtractor, defaultSelectedKeys = [], multi = true, allowDeselected = true } = options;
  const keyOf = (item: Row, index: number) => (keyExtractor ? keyExtractor(item, index) : String(index));
  const byKey = () => new Map(rows.map((item, index) => [keyOf(item, index), item]));
  const chooseDefaults = () => {
    const all = byKey();
    return Object.fromEntries(
      defaultSelectedKeys.filter(key => all.has(key)).map(key => [key, all.get(key)]),
    ) as Chosen<Row>;
  };

  const isEmpty = rows.length === 0;
  const [wasEmpty, setWasEmpty] = useState(isEmpty);
  const [chosen, setChosen] = useState(chooseDefaults);
  if (wasEmpty !== isEmpty) {
    setWasEmpty(isEmpty);
    if (!isEmpty) setChosen(chooseDefaults());
  }

  const choose = (next: Chosen<Row>, itemKey?: string, selected?: boolean) => {
    setChosen(next);
    options.onSelected?.(report(next, itemKey, selected));
  };
  const press = ({ item, index }: ListRenderItemInfo<Row>, selected: boolean) => {
    const key = keyOf(item, index);
    const { [key]: _, ...others } = multi ? chosen : ({} as Chosen<Row>);
    if (selected) choose({ ...others, [key]: item }, key, true);
    else choose(multi || allowDeselected ? others : chosen, key, false);
  };
  useImperativeHandle(ref, () => ({
    selectAll: () => choose(Object.fromEntries(byKey())),
    disSelectAll: () => choose({}),
  }));

  const latest = useRef({ ...options, press });
  latest.current = { ...options, press };
  const renderItem = (info: ListRenderItemInfo<Row>) => (
    <SelectableRow {...info} selected={keyOf(info.item, info.index) in chosen} list={latest} />
  );
  return { renderItem, selection: report(chosen) };
}

interface SelectableRowProps extends ListRenderItemInfo<unknown> {
  selected: boolean;
  list: RefObject<{
    renderItem: ListRenderItem<never>;
    press: (info: ListRenderItemInfo<never>, selected: boolean) => void;
    radio?: Options<unknown>['radio'];
  }>;
}

/** Drawn anew only when its record or its mark changes: a press doesn't redraw the whole list. */
const SelectableRow = memo(({ selected, list, ...info }: SelectableRowProps) => (
  <RadioItem
    {...list.current.radio}
    selected={selected}
    onSelect={wanted => list.current.press(info as ListRenderItemInfo<never>, wanted)}
  >
    {list.current.renderItem(info as ListRenderItemInfo<never>) as ReactNode}
  </RadioItem>
));
