/*
 * Fetches the choices for a task, shows them in a sheet that slides up, and sends what was chosen
 * for the given merchants. The form keeps the choice as its own state and hands it out through
 * `submit` once each row is filled. Sending, toast, closing and `onAssigned` follow one another,
 * so a send that throws leaves the sheet open with its choice still in place.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { PageNavigation } from '#/platform/navigation';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { popupSimple } from '#/ui/common/popups/PopupSimpleView';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { IconButton } from '#/ui/sales/IconButton';
import { distributionOperations } from './operations';
import { PickerRow } from './PickerRow';
import type { NamedValue, TaskOptions } from './records';

const { getTaskOb, assignTaskToBd } = callsOf(distributionOperations);

/**
 * One key serves three ends: it picks the options of a row, holds the choice made there, and is
 * read by name when the task is sent.
 */
type Column = keyof TaskOptions;

/**
 * The order here is the order on screen. A row added here must also be filled before the task can
 * be sent, but reaches the service only if `send` reads its column too.
 */
const rows: { column: Column; label: string; emptyText?: string }[] = [
  { column: 'task_list', label: '任务名称' },
  { column: 'task_end_time', label: '截止时间' },
  {
    column: 'bd_list',
    label: '执行销售',
    emptyText: '当前服务区没有销售，请检查服务区绑定关系',
  },
];

type Choice = Partial<Record<Column, NamedValue>>;

/** What leaves no choice is chosen from the start. */
const onlyOptions = (options: TaskOptions): Choice =>
  Object.fromEntries(
    rows.flatMap(({ column }) => (options[column]?.length === 1 ? [[column, options[column][0]]] : [])),
  );

interface FormProps {
  options: TaskOptions;
  submit: (choice: Choice) => void;
  close: () => void;
}

function TaskAssignModal({ options, submit, close }: FormProps) {
  // Worked out on the first render only. With one task, three days and one salesperson, the form
  // opens with task and salesperson filled in and waits for the day alone.
  const [choice, setChoice] = useState(() => onlyOptions(options));
  // The name counts, not the value. An empty list of salespeople therefore keeps the button
  // disabled, as that row can't be filled.
  const isComplete = rows.every(({ column }) => choice[column]?.name);
  return (
    <View style={styles.sheet}>
      <View style={styles.head}>
        <Text style={styles.title}>任务分配</Text>
        <IconButton label="关闭" icon="icon/new/icon_grey_close" size={14} onPress={close} />
      </View>
      {rows.map(({ column, ...row }) => (
        <PickerRow
          key={column}
          {...row}
          options={options[column]}
          chosen={choice[column]}
          onChoose={option => setChoice({ ...choice, [column]: option })}
        />
      ))}
      <View style={styles.footer}>
        <Button type="primary" disabled={!isComplete} onPress={() => submit(choice)}>
          确定
        </Button>
      </View>
    </View>
  );
}

interface Options {
  /** The merchants that the task is for, with "," between them. */
  companyIds: string;
  /** They are all that have been collected: the service knows them. */
  areCollected?: boolean;
  onAssigned: () => void;
  page: PageNavigation;
}

/** Asks which salesperson shall do which task until when, and gives it to him. */
export const assignTask = submitOnce(async ({ companyIds, areCollected, onAssigned, page }: Options) => {
  // The operation is declared without a loading sign, so this call asks for one: until the answer
  // is there, the sheet isn't.
  const options = await getTaskOb(undefined, { showLoading: true });
  // On the next page nothing would say which merchants it is about.
  if (!page.isFocused()) return;
  const send = async ({ task_list, task_end_time, bd_list }: Choice, close: () => void) => {
    const task = {
      task_type: task_list?.value,
      task_end_time: task_end_time?.value,
      bd_position_id: bd_list?.value,
      mock_position_id: bd_list?.value,
    };
    const merchants = { company_ids: companyIds };
    // Collected merchants are left out of the request but still named in `about`, by which a
    // repeat is recognised. After a lost answer for "1,2", a task for "3" goes straight out, while
    // the same task for "4,2" is asked about first.
    const text = await assignTaskToBd(areCollected ? task : { ...task, ...merchants }, { about: merchants });
    await nativeBridge.showToast(text, 'success');
    close();
    onAssigned();
  };
  // Wrapped once for each opened sheet and outside `content`, so that repeated renders pass on the
  // same wrapped function.
  const submit = submitOnce(send);
  popupSimple({
    animationType: 'slide-up',
    maskClosable: false,
    content: close => (
      <TaskAssignModal options={options} submit={choice => submit(choice, close)} close={() => close()} />
    ),
  });
});

const styles = StyleSheet.create({
  sheet: { height: 400, backgroundColor: colors.white },
  head: { height: 54, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  footer: { marginTop: 95, paddingHorizontal: 16 },
});
