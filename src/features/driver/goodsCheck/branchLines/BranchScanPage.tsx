/*
 * Receives goods by scanned code: each code goes to the service with the page's parameters and the
 * device position, and the answer is drawn as a card whose press is also counted in telemetry.
 */
import { CodeCard } from '#/features/driver/branchReceiving/shared/CodeCard';
import type { PageParams } from '#/platform/navigation';
import { callsOf } from '#/shell/driver/feature';
import { devicePosition } from '#/shell/driver/position';
import { ScanPage } from '#/shell/driver/ScanPage';
import type { ScanAnswer } from '#/shell/driver/widgets/ScanResultCard';
import click, { ViewCheckScan } from '#/telemetry/driver/spms';
import { branchCheckOperations } from './operations';

const { receiveCheckByScanCode } = callsOf(branchCheckOperations);

/** Receives goods of a branch line by scanning them. */
export default class BranchScanPage extends ScanPage<ScanAnswer, PageParams> {
  readonly title = '扫码收货';
  override readonly speaks = true;
  override readonly keepsCard = true;

  async send(codeStr: string) {
    // The spreads run left to right, so the scanned code replaces a `codeStr` among the page
    // parameters.
    const request = { ...this.params, codeStr, ...(await devicePosition()) };
    return receiveCheckByScanCode(request);
  }

  override renderCard(answer: ScanAnswer) {
    return <CodeCard answer={answer} onOpen={() => click(ViewCheckScan.clickScanCard)} />;
  }
}
