import { useState } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { colors } from '#/ui/common/theme/colors';
import { RoleTag } from '#/ui/sales/cards/storeFields/RoleTag';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { caseOperations } from '../shared/operations';
import type { TeamTasks as PersonTasks } from '../shared/records';
import { TaskCard } from '../shared/TaskCard';
import { COMPLAINTS } from './MyTasks';

const { taskListForTeam } = callsOf(caseOperations);

/** A salesperson and how many of his tasks are done. A press shows them all. */
function Person({ person }: { person: PersonTasks }) {
  const [isOpen, setOpen] = useState(false);
  const { user_name, role_code, curr_status_num_3 = '-', curr_status_num = '-', rows = [] } = person;
  return (
    <View style={styles.person}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        style={styles.head}
        onPress={() => setOpen(!isOpen)}
      >
        <Text numberOfLines={1} style={styles.name}>
          {user_name}
        </Text>
        <RoleTag roleCode={role_code} />
        <Text style={styles.count}>{`完成${curr_status_num_3}/${curr_status_num}`}</Text>
        <StaticIcon icon={`icon/iOS-arrow/arrow_${isOpen ? 'up' : 'down'}_grey_large`} size={14} />
      </TouchableOpacity>
      {isOpen && (
        <View style={styles.tasks}>
          {rows.map((task, index) => (
            <TaskCard key={task.id ?? index} task={task} isTeam />
          ))}
        </View>
      )}
    </View>
  );
}

/** The complaints that the people of a manager have to see to. */
export const TeamTasks = () => (
  <AnswerView load={() => taskListForTeam({ task_type_name_en: COMPLAINTS })}>
    {({ list = [] }) =>
      list.length === 0 ? (
        <EmptyPlaceholder tip="暂无数据" />
      ) : (
        <ScrollView>
          {list.map((person, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two people may have the same name
            <Person key={index} person={person} />
          ))}
        </ScrollView>
      )
    }
  </AnswerView>
);

const styles = StyleSheet.create({
  person: { marginTop: 12 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 46,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  name: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  count: { marginLeft: 'auto', fontSize: 14, color: colors.grey },
  tasks: { marginTop: 12, marginBottom: -12 },
});
