import { KZModal } from '#/ui/common/KZModal';
import { jumpTo } from '../jumpTo';
import { nativeBridge } from '../nativeBridge';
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

export function followButton(button?: ServerButton) {
  const { buttonType, actionType, actionContent } = button ?? {};
  if (buttonType === 'cancel') nativeBridge.popToParent();
  else if (actionType === 'page') jumpTo({ actionType, actionContent });
}
