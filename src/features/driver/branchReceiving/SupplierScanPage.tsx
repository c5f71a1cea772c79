import { inject } from '#/platform/stores';
import { ScanPage } from '#/shell/driver/ScanPage';
import type { ScanAnswer } from '#/shell/driver/widgets/ScanResultCard';
import click, { ViewSupplierScan } from '#/telemetry/driver/spms';
import type { BranchReceivingActions } from './feature';
import { CodeCard } from './shared/CodeCard';

/** Receives the containers of one task bill by scanning them. */
class SupplierScanPage extends ScanPage<ScanAnswer, BranchReceivingActions> {
  readonly title = '扫码收货';

  send(codeStr: string) {
    const taskbillNo = this.getParam('taskbillNo');
    return this.props.checkByBasketAction.receiveByScanCode({ codeStr, taskbillNo });
  }

  override renderCard(answer: ScanAnswer) {
    return <CodeCard answer={answer} onOpen={() => click(ViewSupplierScan.clickCard)} />;
  }
}

export default inject<BranchReceivingActions>('checkByBasketAction')(SupplierScanPage);
