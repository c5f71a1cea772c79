import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { FilterTab } from '#/features/sales/blocks/FilterTab';
import type { Answer } from '#/shell/common/Answer';
import { colors } from '#/ui/common/theme/colors';
import type { TaskType } from '../records';

/** As it is sent. The empty text stands for all. */
export interface CentreChoice {
  task_type_name_en: string;
  importance_level: number | '';
  sort: string;
}

const ALL = { label: '全部', key: '' } as const;

const importance: { label: string; key: CentreChoice['importance_level'] }[] = [
  ALL,
  { label: '普通', key: 1 },
  { label: '重要', key: 2 },
  { label: '非常重要', key: 3 },
];
const sorts = [
  { label: '距离', key: 'distance' },
  { label: '默认', key: 'default' },
];

interface Props {
  types: Answer<TaskType[]>;
  choice: CentreChoice;
  onChoose: (choice: CentreChoice) => void;
}

/** What the task centre lists, and in which order. Tabs keep their names: what is chosen is marked in their menus. */
export const CentreFilterBar = observer(function CentreFilterBar({ types, choice, onChoose }: Props) {
  const named = (types.value ?? []).map(type => ({
    label: type.task_type_name_cn,
    key: type.task_type_name_en ?? '',
  }));
  return (
    <View style={styles.bar}>
      <FilterTab
        name="任务类型"
        options={[ALL, ...named]}
        value={choice.task_type_name_en}
        onOpen={() => types.hasFailed && types.refresh()}
        onChoose={task_type_name_en => onChoose({ ...choice, task_type_name_en })}
      />
      <FilterTab
        name="重要程度"
        options={importance}
        value={choice.importance_level}
        onChoose={importance_level => onChoose({ ...choice, importance_level })}
      />
      <FilterTab
        name="默认排序"
        options={sorts}
        value={choice.sort}
        onChoose={sort => onChoose({ ...choice, sort })}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 44, backgroundColor: colors.white },
});
