/*
 * Draws three drop-down tabs that narrow and order the task centre's list. The bar keeps no choice
 * of its own: the parent passes `choice` in, and each tab answers with a full copy in which its
 * one field is replaced. The parent must pass that copy back, or the lists go on marking the old
 * entry. Only whether a menu is open is kept here, in each tab separately.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CommonIcon } from '#/common-components/icons';
import { DropDownList } from '#/common-components/menus';
import type { TaskType } from '../records';

/** As it is sent. The empty text stands for all. */
export interface CentreChoice {
  task_type_name_en: string;
  importance_level: number | '';
  sort: string;
}

interface Menu<Value> {
  label: string;
  options: { label?: string; key: Value }[];
}

/**
 * `as const` keeps the key as the literal empty text, which fits both the text keys of the task
 * types and the numeric keys of the importance levels.
 */
const ALL = { label: '全部', key: '' } as const;

const importance: Menu<CentreChoice['importance_level']> = {
  label: '重要程度',
  options: [ALL, { label: '普通', key: 1 }, { label: '重要', key: 2 }, { label: '非常重要', key: 3 }],
};
/**
 * There is no entry for all here, since an order is always sent by name.
 */
const sorts: Menu<string> = {
  label: '默认排序',
  options: [
    { label: '距离', key: 'distance' },
    { label: '默认', key: 'default' },
  ],
};

interface Props {
  types: readonly TaskType[];
  choice: CentreChoice;
  onChoose: (choice: CentreChoice) => void;
}

/** What the task centre lists, and in which order. */
export function CentreFilterBar({ types, choice, onChoose }: Props) {
  // A type without `task_type_name_en` gets the empty key, the same as the entry for all, so
  // choosing it sends no narrowing.
  const named = types.map(type => ({ label: type.task_type_name_cn, key: type.task_type_name_en ?? '' }));
  const kinds: Menu<string> = { label: '任务类型', options: [ALL, ...named] };
  return (
    <View style={styles.bar}>
      <FilterTab
        menu={kinds}
        value={choice.task_type_name_en}
        onChoose={task_type_name_en => onChoose({ ...choice, task_type_name_en })}
      />
      <FilterTab
        menu={importance}
        value={choice.importance_level}
        onChoose={importance_level => onChoose({ ...choice, importance_level })}
      />
      <FilterTab menu={sorts} value={choice.sort} onChoose={sort => onChoose({ ...choice, sort })} />
    </View>
  );
}

interface TabProps<Value> {
  menu: Menu<Value>;
  value: Value;
  onChoose: (value: Value) => void;
}

/** It keeps its name: what is chosen is marked in its list. */
function FilterTab<Value extends string | number>({ menu, value, onChoose }: TabProps<Value>) {
  // Drives only the arrow and its colour; the drop-down reports its opening and closing.
  const [isOpen, setOpen] = useState(false);
  return (
    <DropDownList
      data={menu.options}
      value={value}
      style={styles.tab}
      onItemPress={({ key }) => onChoose(key)}
      onShow={() => setOpen(true)}
      onClose={() => setOpen(false)}
    >
      <Text style={styles.name}>{menu.label}</Text>
      <CommonIcon name={isOpen ? 'ic_fold' : 'ic_spread'} size={8} color={isOpen ? '#3072F6' : '#CCCCCC'} />
    </DropDownList>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 44, backgroundColor: '#FFFFFF' },
  tab: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  name: { fontSize: 12, color: '#333333' },
});
