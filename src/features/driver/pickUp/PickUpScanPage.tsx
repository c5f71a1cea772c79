import { Unanswered } from '#/shell/common/sendOnce';
import type { ScanResult } from '#/shell/driver/announce';
import { callsOf } from '#/shell/driver/feature';
import { ScanPage } from '#/shell/driver/ScanPage';
import { operations } from './operations';

const { driverScan } = callsOf(operations);

/** The camera reports what it sees every two seconds. What it hasn't seen for so long has been taken away. */
const GONE_MS = 3000;

/** Scans the parcels of the day's pick-ups. The phone's vibration alone tells how it went. */
export default class PickUpScanPage extends ScanPage<ScanResult> {
  readonly title = '当日取件';
  /** The parcel of which nobody knows whether it was taken, and when the camera last saw one. */
  private doubtful = '';
  private seenAt = 0;

  /** While a doubtful parcel stays before the camera, the driver would be asked about it again and again. */
  override async check(code: string) {
    const isStillThere = code === this.doubtful && performance.now() - this.seenAt < GONE_MS;
    if (!isStillThere) await super.check(code);
    this.seenAt = performance.now();
  }

  async send(roIdStr: string) {
    this.doubtful = '';
    try {
      return await driverScan({ roIdStr });
    } catch (failure) {
      if (failure instanceof Unanswered) this.doubtful = roIdStr;
      throw failure;
    }
  }
}
