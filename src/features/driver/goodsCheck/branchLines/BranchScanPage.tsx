import { CodeCard } from '#/features/driver/branchReceiving/shared/CodeCard';
import { inject } from '#/platform/stores';
import { devicePosition } from '#/shell/driver/position';
import { ScanPage } from '#/shell/driver/ScanPage';
import type { ScanAnswer } from '#/shell/driver/widgets/ScanResultCard';
import click, { ViewCheckScan } from '#/telemetry/driver/spms';
import type { CheckActions } from '../feature';

/** Receives goods of a branch line by scanning them. */
class BranchScanPage extends ScanPage<ScanAnswer, CheckActions> {
  readonly title = '扫码收货';
  override readonly speaks = true;
  override readonly keepsCard = true;

  async send(codeStr: string) {
    const request = { ...this.params, codeStr, ...(await devicePosition()) };
    return this.props.supplierCheckAction.receiveCheckByScanCode(request);
  }

  override renderCard(answer: ScanAnswer) {
    return <CodeCard answer={answer} onOpen={() => click(ViewCheckScan.clickScanCard)} />;
  }
}

export default inject<CheckActions>('supplierCheckAction')(BranchScanPage);
