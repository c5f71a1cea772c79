import { host } from '#/platform/host';
import { reportFault } from '#/shell/common/reportFault';
import { appComponent } from '#/shell/sales/appComponent';
import { beginWork } from '#/shell/sales/beginWork';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import type { Position } from '#/shell/sales/session';
import { openWaterMark } from '#/ui/common/drawing/WaterMark';
import { preloadDataIfNeeded } from '../home/shared/preload';
import { signInOperations } from './operations';

const { messageDeviceBind } = callsOf(signInOperations);

/** Lets the push messages of a position reach this phone. */
async function bindDevice(positionId: Position['position_id']) {
  const device = await host.push.registrationId();
  await messageDeviceBind({ registrationID: device?.registerID ?? '', positionId });
}

/** Begins the work in a position: the app starts anew in the module made for it. Rejects when that can't be. */
export async function saveRole(position?: Position) {
  if (!position) {
    nativeBridge.showToast('请选择角色');
    return;
  }
  bindDevice(position.position_id).catch(reportFault);
  await beginWork(position);
  preloadDataIfNeeded().catch(reportFault);
  nativeBridge.reStartApp(appComponent());
  openWaterMark();
}
