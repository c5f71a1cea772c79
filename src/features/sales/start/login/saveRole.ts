import { reportFault } from '#/shell/common/reportFault';
import { appComponent } from '#/shell/sales/appComponent';
import { beginWork } from '#/shell/sales/beginWork';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { forgetBinding } from '#/shell/sales/push/bindDevice';
import type { Position } from '#/shell/sales/session';
import { openWaterMark } from '#/ui/common/drawing/WaterMark';
import { preloadDataIfNeeded } from '../home/shared/preload';

/** Begins the work in a position: the app starts anew in the module made for it. Rejects when that can't be. */
export async function saveRole(position?: Position) {
  if (!position) {
    nativeBridge.showToast('请选择角色');
    return;
  }
  await beginWork(position);
  // The home tabs bind the phone anew.
  await forgetBinding().catch(reportFault);
  preloadDataIfNeeded().catch(reportFault);
  nativeBridge.reStartApp(appComponent());
  openWaterMark();
}
