import { observer } from 'mobx-react';
import { type ReactNode, useMemo } from 'react';
import { FlatList as FrameworkList, type ListRenderItemInfo } from 'react-native';
import { RowStanding, useStanding } from '#/platform/takingPresses';
import { useThemeProps } from './themed';
import type { FlatListProps } from './types';

type Info = ListRenderItemInfo<unknown>;
type Draw = (info: Info) => ReactNode;

/** What it reads of stores also has it drawn anew. */
const Row = observer(({ draw, ...info }: Info & { draw: Draw }) => (
  <RowStanding value={useStanding(info.index)}>{draw(info)}</RowStanding>
));

/**
 * Gives the list's `renderItem`. Its rows are drawn anew when the list's owner is, but not each time when the list
 * itself takes up or drops a row while it scrolls.
 */
export function useKeptRows<Item>(props: Pick<FlatListProps<Item>, 'renderItem'>) {
  // While its owner isn't drawn anew, a component gets the very same properties.
  return useMemo(() => {
    const draw = props.renderItem as Draw | undefined;
    return draw && ((info: ListRenderItemInfo<Item>) => <Row {...(info as Info)} draw={draw} />);
  }, [props]);
}

export function FlatList<Item>(props: FlatListProps<Item>) {
  return <FrameworkList<Item> {...useThemeProps(props)} renderItem={useKeptRows(props)} />;
}
