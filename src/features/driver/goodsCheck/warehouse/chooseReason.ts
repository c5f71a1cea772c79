import { nativeBridge } from '#/shell/driver/nativeBridge';
import { KZModal } from '#/ui/common/KZModal';

/** Lets the driver choose one of the reasons. Whoever closes the wheel has chosen none. */
export async function chooseReason<Reason extends { name: string }>(
  title: string,
  reasons: readonly Reason[],
) {
  if (reasons.length === 0) {
    nativeBridge.showToast('暂无可选原因');
    return undefined;
  }
  const data = reasons.map(({ name }, place) => ({ label: name, value: place }));
  const choice = await KZModal.popupPicker({ title, cols: 1, data });
  return choice && reasons[choice[0][0] ?? 0];
}
