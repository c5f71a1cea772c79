/*
 * Supplies what the shared scan page needs to receive containers: a title, the request for a
 * scanned code and the card for its answer. The base class decides when these are used.
 */
import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/driver/feature';
import { ScanPage } from '#/shell/driver/ScanPage';
import type { ScanAnswer } from '#/shell/driver/widgets/ScanResultCard';
import click, { ViewSupplierScan } from '#/telemetry/driver/spms';
import { containerOperations } from './operations';
import { CodeCard } from './shared/CodeCard';

const { receiveByScanCode } = callsOf(containerOperations);

interface Params {
  taskbillNo?: Id;
}

/** Receives the containers of one task bill by scanning them. */
export default class SupplierScanPage extends ScanPage<ScanAnswer, Params> {
  readonly title = '扫码收货';

  send(codeStr: string) {
    // Read at each scan and sent as undefined when the page was opened without it.
    const taskbillNo = this.getParam('taskbillNo');
    return receiveByScanCode({ codeStr, taskbillNo });
  }

  override renderCard(answer: ScanAnswer) {
    return <CodeCard answer={answer} onOpen={() => click(ViewSupplierScan.clickCard)} />;
  }
}
