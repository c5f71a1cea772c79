import { KZModal } from '#/ui/common/KZModal';
import { jumpTo } from '../jumpTo';
import type { ServerActionFields } from './serverRecords';

export interface AlertButton extends ServerActionFields {
  name: string;
}

/** Why a service refused an operation, and the ways out that it offers. */
export interface ServerAlert {
  alertMessage?: string;
  alertButtons?: AlertButton[];
}

/**
 * Shows a refusal that leaves the driver a choice. "allCheck" repeats the refused step as confirmed; any other
 * button does what the service says.
 */
export function failAlert(
  { alertMessage = '', alertButtons = [] }: ServerAlert,
  confirmCompleted: () => void,
  style: 'default' | 'cancel' = 'default',
) {
  if (alertButtons.length === 0) return;
  const actions = alertButtons.map(button => ({
    text: button.name,
    style,
    onPress() {
      if (button.actionType === 'allCheck') confirmCompleted();
      else jumpTo(button);
    },
  }));
  KZModal.alert('提示', alertMessage, actions);
}
