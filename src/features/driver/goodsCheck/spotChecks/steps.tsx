import { isEmpty } from '#/platform/functions';
import { Unanswered } from '#/shell/common/sendOnce';
import { callsOf } from '#/shell/driver/feature';
import { jumpTo } from '#/shell/driver/jumpTo';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import type { ServerActionFields } from '#/shell/driver/widgets/serverRecords';
import { KZModal } from '#/ui/common/KZModal';
import { CStyleSheet, Text } from '#/ui/common/primitives';
import { inspectionOperations } from './operations';
import type { SpotCheckAlert, WeightContent } from './records';

const { inspectionReceiveCheckAllGoods } = callsOf(inspectionOperations);

/** What a page does itself of the steps that a spot check may ask for. */
interface SpotCheckSteps {
  weigh: (content: WeightContent) => void;
  receiveAll: (content: object) => void;
}

/** Goes on as a button of a card or an alert says. "cancel" does nothing. */
export function runStep({ actionType, actionContent }: ServerActionFields, steps: SpotCheckSteps) {
  if (actionType === 'weightInspection') steps.weigh(actionContent);
  else if (actionType === 'receiverAllGoods') steps.receiveAll(actionContent);
  else jumpTo({ actionType: actionType === 'quantityInspection' ? 'page' : actionType, actionContent });
}

/** Shows what the service wants checked, and gives the pressed button's name. Without buttons there is nothing to show. */
export async function showSpotCheck(
  alert: SpotCheckAlert = {},
  onPress: (button: ServerActionFields) => void,
) {
  const { alertTitle = '提示', alertMessage = '', alertButtons = [], buttonType } = alert;
  if (alertButtons.length === 0) return undefined;
  const color = !isEmpty(buttonType) && { color: buttonType };
  return KZModal.alert(
    <Text style={[styles.title, color]}>{alertTitle}</Text>,
    <Text style={[styles.message, color]}>{alertMessage}</Text>,
    alertButtons.map(button => ({
      text: button.name,
      style: styles.button,
      onPress: () => onPress(button),
    })),
  );
}

/** Receives all that a supplier has sent. */
export async function receiverAllGoods(request: object) {
  try {
    const next = await inspectionReceiveCheckAllGoods(request);
    if (!isEmpty(next?.actionContent)) jumpTo(next);
    nativeBridge.showToast('全部收货成功');
  } catch (failure) {
    if (failure instanceof Unanswered) throw failure;
    nativeBridge.showToast('全部收货失败');
  }
}

const styles = CStyleSheet.create({
  title: {
    marginHorizontal: 16,
    fontSize: 16,
    fontWeight: 'bold',
    color: '$text_color',
    textAlign: 'center',
  },
  message: { fontSize: 14, lineHeight: 20, color: '$text_color', textAlign: 'center' },
  button: { fontSize: 16, fontWeight: 'bold', color: '$primary_color' },
});
