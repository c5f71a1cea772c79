import { nativeBridge } from '#/shell/driver/nativeBridge';
import { KZModal } from '#/ui/common/KZModal';

/** Lists what the driver has chosen, for the station's staff: no service takes it yet. */
export function showChosen(action: string, materials: string[]) {
  if (materials.length > 0) KZModal.alert(action, materials.join('\n'));
  else nativeBridge.showToast('请先选择物资');
}
