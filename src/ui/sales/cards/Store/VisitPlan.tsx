/*
 * Draws a box with two labelled parts: the plan's targets, joined into a single text with a line
 * for each, and its actions, each followed by its status in colour. Everything shown comes from
 * `plan`, and the edit icon hands that same object back through `onPlanPress`.
 */
import { isEmpty } from '#/platform/functions';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import type { StoreVisitPlan } from './records';

interface VisitPlanProps<Plan extends StoreVisitPlan> {
  plan?: Plan;
  onPlanPress?: (plan: Plan) => void;
}

/** What a salesperson wants to reach with his next visit, and what he has done for it. */
export function VisitPlan<Plan extends StoreVisitPlan>({ plan, onPlanPress }: VisitPlanProps<Plan>) {
  if (!plan) return null;
  // Either list may be missing; its label then stands alone. `editable` has to be exactly true
  // below, so 1 or 'true' shows no icon.
  const { plan_target = [], complete_actions = [], editable } = plan;
  // A target with tag 蔬菜 and text 3单 becomes 蔬菜：3单, one without a tag just its text. Number() lets
  // the status 3 match '3' as well; a missing status becomes NaN and takes the error colour.
  return (
    <View style={styles.box}>
      <View style={styles.line}>
        <Text style={styles.caption}>计划目标：</Text>
        <Text style={styles.targets}>
          {plan_target
            .map(({ tag, target = '' }) => (isEmpty(tag) ? target : `${tag}：${target}`))
            .join('\n')}
        </Text>
        {editable === true && (
          <TouchableOpacity hitSlop={editArea} style={styles.edit} onPress={() => onPlanPress?.(plan)}>
            <CommonIcon name="ic_edit" size={15} color="$text_color_sub" />
          </TouchableOpacity>
        )}
      </View>
      <View style={[styles.line, { marginTop: 4 }]}>
        <Text style={styles.caption}>达成动作：</Text>
        <View style={styles.actions}>
          {complete_actions.map(({ action_desc, action_status, action_status_name }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: an action is its place
            <Text key={index} style={styles.action}>
              {action_desc}
              {'  '}
              <Text style={{ color: Number(action_status) === 3 ? '$crm_up_color' : '$error_color' }}>
                {action_status_name}
              </Text>
            </Text>
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * Widens the touch area of the small icon. The left side can reach out 20 because the `edit` style
 * keeps 30 free between icon and targets.
 */
const editArea = { top: 10, right: 10, bottom: 10, left: 20 };
const text = { fontSize: '$font_size_hint', lineHeight: '$font_size_hint_line_height' } as const;

const styles = CStyleSheet.create({
  box: {
    marginTop: 8,
    marginHorizontal: 12,
    padding: 8,
    borderRadius: 5,
    backgroundColor: '$crm_content_bg_color',
  },
  line: { flexDirection: 'row' },
  caption: { ...text, color: '$text_color_secondary' },
  targets: { ...text, flex: 1, marginLeft: 4, color: '$text_color_sub' },
  edit: { marginLeft: 30 },
  actions: { flex: 1, rowGap: 4, marginLeft: 4 },
  action: { ...text, color: '$text_color_sub' },
});
