import type { ScanResult } from '#/shell/driver/announce';
import { callsOf } from '#/shell/driver/feature';
import { ScanPage } from '#/shell/driver/ScanPage';
import { operations } from './operations';

const { driverScan } = callsOf(operations);

/** Scans the parcels of the day's pick-ups. The phone's vibration alone tells how it went. */
export default class PickUpScanPage extends ScanPage<ScanResult> {
  readonly title = '当日取件';

  send(roIdStr: string) {
    return driverScan({ roIdStr });
  }
}
