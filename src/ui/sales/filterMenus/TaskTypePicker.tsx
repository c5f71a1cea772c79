import { chosenAfterPress } from '#/platform/choice';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../common/primitives';
import { colors } from '../../common/theme/colors';
import { DarkMainOption, DarkOption } from '../filterPanel/darkOptions';
import { LeftOption, RightOption } from '../filterPanel/options';

type Code = string | number;

export interface TaskType {
  name: string;
  /** Its code alone. */
  value: Code[];
  /** 1: its tasks have names that can be loaded. */
  need_query?: Code;
}

/** The task filter's group of types: they stand in its second option. */
export interface TaskTypeGroup {
  filter_name?: string;
  menu?: { menu?: TaskType[] }[];
}

/** The chosen tasks of the chosen type, by its code; an empty list for all of them, no entry for all types. */
export type ChosenTasks = Record<string, Code[]>;

export interface TaskRow {
  object_id: Code;
  task_name: string;
}

/** A task to choose, as pages keep it. */
export interface TaskOption extends TaskRow {
  value: Code;
  name: string;
}

export const taskTypesOf = (group?: TaskTypeGroup) => group?.menu?.[1]?.menu;
/** The code of the chosen type. */
export const chosenType = (droped: ChosenTasks): string | undefined => Object.keys(droped)[0];

interface TaskTypePickerProps {
  look?: keyof typeof looks;
  dropData?: TaskTypeGroup;
  droped: ChosenTasks;
  /** The tasks of the chosen type. */
  secondColumn?: readonly TaskOption[];
  onSelect: (droped: ChosenTasks) => void;
  /** Another type has been chosen; none for all types. */
  onMainIndexChanged: (type?: TaskType) => void;
}

const looks = {
  light: {
    Type: LeftOption,
    Task: (option: { text: string; selected: boolean }) => <RightOption showUnselect {...option} />,
    ground: colors.white,
    side: colors.ground,
    line: '#EBEBEB',
  },
  dark: { Type: DarkMainOption, Task: DarkOption, ground: colors.slate, side: colors.slate, line: '#4D4A5D' },
};

/** Task types, and the tasks of the chosen one. */
export function TaskTypePicker({ look = 'light', secondColumn = [], ...props }: TaskTypePickerProps) {
  const { dropData, droped } = props;
  const { Type, Task, ground, side, line } = looks[look];
  const types = taskTypesOf(dropData);
  if (!types) return null;
  const open = chosenType(droped);
  const chosen = open === undefined ? [] : droped[open];

  const chooseType = (type?: TaskType) => {
    props.onSelect(type ? { [type.value[0]]: [] } : {});
    props.onMainIndexChanged(type);
  };
  const chooseTasks = (tasks?: Code[]) => {
    if (open !== undefined && tasks) props.onSelect({ [open]: tasks });
  };
  const type = (name: string, selected: boolean, press: () => void) => (
    <TouchableOpacity key={name} role="tab" aria-selected={selected} onPress={press}>
      <Type text={name} selected={selected} />
    </TouchableOpacity>
  );
  const task = (name: string, selected: boolean, press: () => void, key: Code = name) => (
    <TouchableOpacity key={key} role="checkbox" aria-checked={selected} onPress={press}>
      <Task text={name} selected={selected} />
    </TouchableOpacity>
  );
  return (
    <View style={{ backgroundColor: ground }}>
      <Text style={styles.title}>{dropData?.filter_name}</Text>
      <View style={[styles.columns, { borderColor: line }]}>
        <View style={[styles.types, { backgroundColor: side }]}>
          {type('全部', open === undefined, () => chooseType())}
          {types.map(item => type(item.name, String(item.value[0]) === open, () => chooseType(item)))}
        </View>
        <View style={styles.tasks}>
          {open === undefined && task('全部任务类型', true, () => {})}
          {open !== undefined &&
            secondColumn.length > 0 &&
            task('全部', chosen.length === 0, () => chooseTasks([]))}
          {open !== undefined &&
            secondColumn.map(({ value, name }) => {
              const press = () => chooseTasks(chosenAfterPress(chosen, value, { allowDeselected: false }));
              return task(name, chosen.includes(value), press, value);
            })}
        </View>
      </View>
    </View>
  );
}

const styles = CStyleSheet.create({
  title: { padding: 12, paddingBottom: 10, fontSize: 12, color: colors.grey },
  columns: { flexDirection: 'row', borderTopWidth: 1 },
  types: { width: 110 },
  tasks: { flex: 1 },
});
