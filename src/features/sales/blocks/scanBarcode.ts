import { host } from '#/platform/host';
import { nativeBridge } from '#/shell/sales/nativeBridge';

/** The code that the user scans. If there is none, he has been told. */
export async function scanBarcode() {
  const code = await host.scanBarcode().catch(() => null);
  if (!code) nativeBridge.showToast('获取条形码失败');
  return code;
}
