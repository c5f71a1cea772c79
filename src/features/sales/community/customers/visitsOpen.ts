import type { Id } from '#/platform/navigation';
import { nativeBridge } from '#/shell/sales/nativeBridge';

/** Whether customers may be visited or called, by the service's switch for it. Who may not is told so. */
export function areVisitsOpen(isOn: Id = 1) {
  if (Number(isOn) === 1) return true;
  nativeBridge.showToast('拜访功能未开放—请联系总部销售运营开放');
  return false;
}
