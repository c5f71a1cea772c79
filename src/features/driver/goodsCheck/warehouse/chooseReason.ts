import { nativeBridge } from '#/shell/driver/nativeBridge';
import { KZModal } from '#/ui/common/KZModal';

/** Lets the driver choose one of the reasons. Whoever closes the wheel has chosen none. */
export function chooseReason<Reason extends { name: string }>(title: string, reasons: readonly Reason[]) {
  if (reasons.length === 0) {
    nativeBridge.showToast('暂无可选原因');
    return undefined;
  }
  return new Promise<Reason | undefined>(resolve => {
    KZModal.popupPicker<number>({
      title,
      cols: 1,
      data: reasons.map(({ name }, place) => ({ label: name, value: place })),
      onOk: ([place = 0]) => resolve(reasons[place]),
      onDismiss: () => resolve(undefined),
    });
  });
}
