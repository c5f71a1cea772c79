import { nativeBridge } from '#/shell/sales/nativeBridge';
import { positionOrAlert } from '#/shell/sales/position';
import { hasPosition, NO_POSITION } from '../shared/form/position';
import type { VisitLocation } from '../shared/VisitForm';

/** Where the manager is, or an address that says that nobody knows. Rejects when the phone refused and he was told. */
export async function locateManager(): Promise<VisitLocation> {
  const { lat, lon, describe } = await positionOrAlert();
  if (hasPosition({ lat, lon })) return { lat, lon, address: describe };
  nativeBridge.showToast('请点击重新定位');
  return { address: NO_POSITION };
}
