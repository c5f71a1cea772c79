import { nativeBridge } from '#/shell/driver/nativeBridge';
import { KZModal } from '#/ui/common/KZModal';

/** Lists what the driver has chosen, for him to show at the storeroom: it books what he takes and returns. */
export function showChosen(action: string, materials: string[]) {
  if (materials.length > 0)
    KZModal.alert(`${action}清单`, ['请向库房出示，由库房登记：', ...materials].join('\n'));
  else nativeBridge.showToast('请先选择物资');
}
