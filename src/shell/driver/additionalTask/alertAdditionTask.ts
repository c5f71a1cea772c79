import { KZModal } from '#/ui/common/KZModal';
import { jumpTo } from '../jumpTo';
import type { ServerButton } from '../widgets/serverRecords';
import type { TaskAnswer } from './records';

/** Offers further tasks, and gives the pressed button. Without buttons there are none. */
export async function alertAdditionTask({
  alertTip = '提示',
  alertMessage = '',
  alertButtons = [],
}: TaskAnswer) {
  if (alertButtons.length === 0) return undefined;
  let pressed: ServerButton | undefined;
  const actions = alertButtons.map(button => ({
    text: button.name,
    style: button.buttonType === 'confirm' ? { color: '$primary_color' as const } : undefined,
    onPress: () => {
      // The others can still be pressed while the dialog goes.
      pressed ??= button;
    },
  }));
  await KZModal.alert(alertTip, alertMessage, actions);
  return pressed;
}

/** Opens the task that a button offers. One that puts it off leaves the page. */
export function followButton(button?: ServerButton, leave?: () => void) {
  const { buttonType, actionType, actionContent } = button ?? {};
  if (buttonType === 'cancel') leave?.();
  else if (actionType === 'page') jumpTo({ actionType, actionContent });
}
