import { inject } from '#/platform/stores';
import type { ScanResult } from '#/shell/driver/announce';
import { ScanPage } from '#/shell/driver/ScanPage';
import type { PickUpActions } from './feature';

/** Scans the parcels of the day's pick-ups. The phone's vibration alone tells how it went. */
class PickUpScanPage extends ScanPage<ScanResult, PickUpActions> {
  readonly title = '当日取件';

  send(code: string) {
    return this.props.pickUpAction.driverScanPromise({ roIdStr: code });
  }
}

export default inject<PickUpActions>('pickUpAction')(PickUpScanPage);
