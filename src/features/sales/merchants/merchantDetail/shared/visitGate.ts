import { Platform } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { host } from '#/platform/host';
import { isYes } from '#/platform/numbers';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { merchantDetailOperations } from '../operations';

const { GetVisitToDoorConfig } = callsOf(merchantDetailOperations);

/** Names of the apps that fake positions, by their packages. Once the service has told them, they are known. */
let fakingApps: Record<string, string> = {};

async function loadFakingApps() {
  const { tool_gray_control, tool_org_configs } = await GetVisitToDoorConfig();
  const list = tool_org_configs?.virtual_position_software;
  if (!isYes(tool_gray_control?.is_on) || isEmpty(list)) return;
  const apps: { packageName: string; appName: string }[] = JSON.parse(list);
  fakingApps = Object.fromEntries(apps.map(({ packageName, appName }) => [packageName, appName]));
}

async function refuse(msg: string) {
  await nativeBridge.alertInTurn({ msg });
  return false;
}

/**
 * Whether a visit can be filled in on this phone: not on one that fakes positions. Settles after the salesperson has read
 * why not.
 */
export async function mayVisit() {
  if (Platform.OS === 'ios') {
    const isRooted = await host.device.isRooted();
    return isRooted ? refuse('检测到你的手机系统已经越狱，无法填写拜访，请使用正常系统手机进行操作') : true;
  }
  if (Object.keys(fakingApps).length === 0) await loadFakingApps().catch(reportFault);
  const name = await new Promise<string>(resolve => nativeBridge.checkGpsApk(fakingApps, resolve));
  if (!name) return true;
  return refuse(`系统检测到您安装了虚拟定位软件"${name}",无法填写拜访，请删除虚拟定位软件后再操作`);
}

/** The same for a page that can't stay open then. */
export async function mayVisitOr(leave: () => void) {
  const isAllowed = await mayVisit();
  if (!isAllowed) leave();
  return isAllowed;
}
