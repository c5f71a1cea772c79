import { useEffect, useRef, useState } from 'react';
import { same } from '#/platform/functions';
import { useDraft } from '#/ui/base/core/useDraft';
import { CStyleSheet, ScrollView } from '../../common/primitives';
import { colors } from '../../common/theme/colors';
import { Filter } from '../filterPanel/Filter';
import { allOf, OptionChips } from '../filterPanel/OptionChips';
import { ResetSubmit } from '../filterPanel/ResetSubmit';
import type { ChosenOptions, OptionGroup } from '../filterPanel/types';
import { salesServices } from '../services';
import {
  type ChosenTasks,
  chosenType,
  type TaskOption,
  type TaskRow,
  type TaskType,
  type TaskTypeGroup,
  TaskTypePicker,
  taskTypesOf,
} from './TaskTypePicker';

/** The types whose tasks always have names. */
const TASK_NAME_FOR_TYPES = [1, 5, 6, 7, 8, 101];

export interface DropFilterProps {
  /** On a dark ground, the first option of a group stands for all of it. */
  look?: 'light' | 'dark';
  selectList?: readonly OptionGroup[];
  activeSelect?: ChosenOptions;
  dropData?: TaskTypeGroup;
  droped?: ChosenTasks;
  /** Only kept for the page. */
  sectionActive?: number;
  /** Loads the tasks of a type. */
  getTaksMenu: (query: { object_type: string | number }) => Promise<{ rows?: TaskRow[] } | undefined>;
  onSelect?: (
    chosen: ChosenOptions,
    tasks: { activeIndex: number; droped: ChosenTasks; rows: readonly TaskOption[] },
  ) => void;
  /** Told when the choice is taken back. */
  onReset?: () => void;
}

interface Loaded {
  /** The type that the rows belong to. */
  code?: string;
  rows: readonly TaskOption[];
}

/** The options of a task filter, and below them the types of tasks with the tasks of one of them. */
export function DropFilter(props: DropFilterProps) {
  const {
    look,
    selectList,
    activeSelect = {},
    dropData,
    droped: chosenBefore = {},
    getTaksMenu,
    onSelect,
  } = props;
  const [chosen, setChosen] = useDraft(activeSelect, JSON.stringify(activeSelect));
  const [droped, setDroped] = useDraft(chosenBefore, JSON.stringify(chosenBefore));
  const [activeIndex, setActiveIndex] = useDraft(props.sectionActive ?? 0, props.sectionActive);
  const [{ code, rows }, setLoaded] = useState<Loaded>({ rows: [] });
  const latest = useRef<TaskType>(undefined);

  const load = async (type?: TaskType, tell = (text: string) => salesServices().showToast(text)) => {
    latest.current = type;
    if (!type) return setLoaded({ rows: [] });
    const [object_type] = type.value;
    const show = (tasks: readonly TaskRow[], notice: string) => {
      if (tasks.length === 0) tell(notice);
      const options = tasks.map(task => ({ ...task, value: task.object_id, name: task.task_name }));
      setLoaded({ code: String(object_type), rows: options });
    };
    if (!TASK_NAME_FOR_TYPES.includes(Number(object_type)) && !same(type.need_query, 1))
      return show([], '此任务类型无任务名称选项');
    try {
      const answer = await getTaksMenu({ object_type });
      // The user may have gone on to another type.
      if (latest.current === type) show(answer?.rows ?? [], '今日暂无此类型任务');
    } catch {
      // The user has been told of the failed request.
    }
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: later on, the user's choices load the tasks
  useEffect(() => {
    load(
      taskTypesOf(dropData)?.find(({ value }) => String(value[0]) === chosenType(droped)),
      () => {},
    );
    return () => {
      latest.current = undefined;
    };
  }, []);

  const reset = () => {
    setChosen(look === 'dark' ? allOf(Object.keys(activeSelect)) : {});
    setDroped({});
    setActiveIndex(0);
    latest.current = undefined;
    props.onReset?.();
  };
  const options = { selectList, activeSelect: chosen, onValueChanged: setChosen };
  return (
    <>
      <ScrollView style={[styles.ground, look === 'dark' && styles.dark]}>
        {look === 'dark' ? (
          <OptionChips showResetSubmit={false} {...options} />
        ) : (
          <Filter flat column={4} {...options} />
        )}
        <TaskTypePicker
          look={look}
          dropData={dropData}
          droped={droped}
          secondColumn={code === chosenType(droped) ? rows : []}
          onSelect={setDroped}
          onMainIndexChanged={load}
        />
      </ScrollView>
      <ResetSubmit
        look={look}
        reset={reset}
        submit={() => onSelect?.(chosen, { activeIndex, droped, rows })}
      />
    </>
  );
}

const styles = CStyleSheet.create({
  ground: { flex: 1, backgroundColor: colors.white },
  dark: { backgroundColor: colors.slate },
});
