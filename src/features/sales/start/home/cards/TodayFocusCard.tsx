import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import type { CardJump } from '#/features/sales/blocks/home/runJump';
import type { CardProps } from '#/features/sales/blocks/home/TemplateCards';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';
import { GridAttentionQuotas } from '#/ui/sales/quotas';
import { HomeCard } from './HomeCard';

interface Task extends CardJump {
  name?: string;
  subtitle?: string;
  value?: number | string;
}

const clicks = salesClickIds.HomePageNew;
const FOLDED = 3;

/** What a salesperson should look after today; all but the first row unfolds. */
export function TodayFocusCard({ card, onPress }: CardProps<Task[]>) {
  const { clickTrace } = usePageMoves();
  const [isOpen, setOpen] = useState(false);
  const { data: tasks = [] } = card;
  return (
    <HomeCard card={card} onPress={onPress}>
      <GridAttentionQuotas
        data={(isOpen ? tasks : tasks.slice(0, FOLDED)).map(task => ({ ...task, sub_label: task.subtitle }))}
        onPress={(task, index) => {
          clickTrace(clicks.todayFocusItem, { button_name: task.name, button_num: index }, true);
          onPress(task);
        }}
      />
      {tasks.length > FOLDED && (
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.fold}
          onPress={() => {
            clickTrace(isOpen ? clicks.todayFocusUp : clicks.todayFocusDown);
            setOpen(!isOpen);
          }}
        >
          <Text style={styles.text}>{isOpen ? '收起' : '展开'}</Text>
          <CommonIcon name={isOpen ? 'ic_arrow_up' : 'ic_arrow_down'} size={12} color={colors.grey} />
        </TouchableOpacity>
      )}
    </HomeCard>
  );
}

const styles = StyleSheet.create({
  fold: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  text: { fontSize: 12, color: colors.grey },
});
