import { KZModal } from '#/ui/common/KZModal';
import { jumpTo } from '../jumpTo';
import { nativeBridge } from '../nativeBridge';
import type { ServerButton } from '../widgets/serverRecords';

function follow({ buttonType, actionType, actionContent }: ServerButton) {
  if (buttonType === 'cancel') nativeBridge.popToParent();
  else if (actionType === 'page') jumpTo({ actionType, actionContent });
}

/** Offers further tasks; without buttons there are none. */
export function alertAdditionTask(title = '提示', message = '', buttons: ServerButton[] = []) {
  if (buttons.length === 0) return;
  const actions = buttons.map(button => ({
    text: button.name,
    style: button.buttonType === 'confirm' ? { color: '$primary_color' as const } : undefined,
    onPress: () => follow(button),
  }));
  KZModal.alert(title, message, actions);
}
