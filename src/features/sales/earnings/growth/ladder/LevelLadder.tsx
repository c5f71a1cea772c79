import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { sessionInfo } from '#/shell/sales/session';
import type { LadderLevel } from '../records';
import { LevelColumn, lineBottom } from './LevelColumn';

interface Props {
  levels: readonly LadderLevel[];
  /** The places of the level that the user holds, and of the one that he looks at. */
  current: number;
  selected: number;
  /** His picture. */
  picture?: string;
  onSelect: (place: number) => void;
}

/** Managers have few levels, and these have no titles. `edge` is the line that leads into the ladder. */
const looks = { manager: { width: 77, shown: 5, edge: 25 }, salesperson: { width: 51, shown: 7, edge: 12 } };

/** All levels, from the lowest up. */
export function LevelLadder({ levels, current, selected, picture, onSelect }: Props) {
  const { isManager } = sessionInfo.app;
  const { width, shown, edge } = looks[isManager ? 'manager' : 'salesperson'];
  const list = useRef<FlatList<LadderLevel>>(null);
  const target = Math.max(0, Math.min(selected, levels.length - shown));
  useEffect(() => {
    // The list has to know its columns first.
    const turn = setTimeout(() =>
      list.current?.scrollToOffset({ offset: target && edge + target * width, animated: true }),
    );
    return () => clearTimeout(turn);
  }, [target, width, edge]);

  const zero = Math.max(
    0,
    levels.findIndex(({ exp_require }) => Number(exp_require) === 0),
  );
  const end = [styles.end, { width: edge, marginBottom: lineBottom(!isManager) }];
  return (
    <FlatList
      ref={list}
      horizontal
      data={levels}
      extraData={[current, selected, picture]}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.content}
      getItemLayout={(_, index) => ({ index, length: width, offset: edge + index * width })}
      keyExtractor={(_, index) => String(index)}
      ListHeaderComponent={<View style={[end, styles.red]} />}
      ListFooterComponent={<View style={end} />}
      renderItem={({ item: { level_name, level_title, exp_require = '-' }, index }) => (
        <LevelColumn
          index={index - zero}
          current={current - zero}
          isSelected={index === selected}
          level={level_name}
          title={isManager ? undefined : (level_title ?? '')}
          points={index === 0 ? '-∞' : exp_require}
          picture={picture}
          width={width}
          onPress={() => onSelect(index)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'flex-end', paddingVertical: 16 },
  end: { height: 2, backgroundColor: '#FFFFFF33' },
  red: { backgroundColor: '#FD615B80' },
});
