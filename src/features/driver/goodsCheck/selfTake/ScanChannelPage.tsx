import { emit } from '#/platform/events';
import { isEmpty } from '#/platform/functions';
import type { PageParams } from '#/platform/navigation';
import type { ScanResult } from '#/shell/driver/announce';
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { ScanPage } from '#/shell/driver/ScanPage';
import { selfTakeOperations } from './operations';

const { bindChannelBySelf } = callsOf(selfTakeOperations);

const LEAVE_MS = 1000;

/** Binds the channel whose code the driver scans. A toast alone tells how it went. */
export default class ScanChannelPage extends ScanPage<ScanResult, PageParams> {
  readonly title = '扫通道码';

  async send(channelCode: string) {
    const request = { ...this.params, channelCode };
    const answer = await bindChannelBySelf(request);
    if (answer === 0 || isEmpty(answer)) {
      nativeBridge.showToast('绑定失败请稍后再试');
      return undefined;
    }
    nativeBridge.showToast('绑定成功!');
    setTimeout(this.finish, LEAVE_MS);
    return { success: 1 };
  }

  /** The list of goods must hear of the channel also when the driver has left by himself. */
  private readonly finish = () => {
    this.finishPage();
    emit('SCAN_CHANEL_CODE_SUCCESS');
  };

  override tell() {}
}
