import type { ReactNode } from 'react';
import { limitsOf } from '#/features/driver/branchReceiving/shared/limits';
import type { PageParams } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce, submitOnceFor } from '#/shell/common/submitOnce';
import { DriverList } from '#/shell/driver/DriverList';
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PageBase } from '#/shell/driver/PageBase';
import { showCommitStockOut } from '#/shell/driver/quantity/dialogs';
import { failAlert } from '#/shell/driver/widgets/failAlert';
import type { ServerButton } from '#/shell/driver/widgets/serverRecords';
import { CStyleSheet } from '#/ui/common/primitives';
import { askHowManyThere } from './askHowManyThere';
import { chooseReason } from './chooseReason';
import { confirmCompleted } from './confirmCompleted';
import { type GoodsPageRequest, goodsRequest } from './goodsRequest';
import { MainCheckGoodsCard } from './MainCheckGoodsCard';
import { warehouseCheckOperations } from './operations';
import type { CheckAnswer, GoodsListAnswer, GoodsRow, RowContent } from './records';

const {
  mainCheckConfirmCheck,
  mainCheckCancelCheck,
  mainCheckGetLackReasonList,
  mainCheckConfirmLack,
  mainCheckCancelLack,
} = callsOf(warehouseCheckOperations);

export type RowStep = (content: RowContent, row: GoodsRow) => Promise<unknown>;

async function askHowManyLack({ title, subTitle, thirdTitle, ...limits }: RowContent) {
  const { min, max, decimalLength } = limitsOf(limits);
  if (max <= 1) return max;
  return showCommitStockOut({ title, subTitle, thirdTitle, min, max, decimalLength });
}

/** With fewer rows than this the end of the list is in sight. */
const FEW_ROWS = 5;

/** A list of goods that the driver checks row by row. The service says what can be done with a row, and what becomes of it. */
export abstract class GoodsRowsPage<
  Params extends object = PageParams,
  State = object,
  Answer extends GoodsListAnswer = GoodsListAnswer,
> extends PageBase<Params, State> {
  /** Asks the service for some rows. */
  protected abstract query(request: GoodsPageRequest): Promise<Answer | undefined>;

  /** What narrows down the list, for requests whose answer counts its rows. */
  protected get filter(): object {
    return {};
  }

  protected readonly list = new PagedList<GoodsRow, object | undefined, Answer>({
    pageSize: 30,
    from: 'last row',
    idOf: ({ uniqueKey }) => uniqueKey,
    load: async (page, choice) => {
      const request = { ...this.params, ...goodsRequest(page), ...choice };
      const answer = await this.query(request);
      return { rows: answer?.goodsList, rest: answer };
    },
  });

  private readonly check: RowStep = async (content, row) => {
    const question = { warning: '请检查完成后，输入数量批量核货', yes: '核货' };
    const checkCount = await askHowManyThere(content, row, question);
    if (checkCount === undefined) return;
    const request = { ...this.params, ...content, checkCount, ...this.filter };
    this.settle(row, await mainCheckConfirmCheck(request));
  };

  private readonly uncheck: RowStep = async (content, row) => {
    const request = { ...this.params, ...content };
    this.settle(row, await mainCheckCancelCheck(request));
  };

  protected readonly lack: RowStep = async (content, row) => {
    const answer = await mainCheckGetLackReasonList(this.params);
    const reasons = answer?.report?.map(({ label }) => ({ name: label })) ?? [];
    const reason = await chooseReason('请选择报缺原因', reasons);
    if (!reason) return;
    const reportCount = await askHowManyLack(content);
    if (reportCount === undefined) return;
    const request = { ...this.params, ...content, reportCount, reason: reason.name, ...this.filter };
    this.settle(row, await mainCheckConfirmLack(request));
  };

  protected readonly unLack: RowStep = async (content, row) => {
    const request = { ...this.params, ...content };
    this.settle(row, await mainCheckCancelLack(request));
  };

  /** By the type of the button. Any other type does what the service says. */
  protected readonly rowSteps: Record<string, RowStep> = {
    checkGoods: this.check,
    unCheckGoods: this.uncheck,
    lack: this.lack,
    unLack: this.unLack,
  };

  /** Shows what became of a row. */
  private settle(row: GoodsRow, answer: CheckAnswer | undefined) {
    if (!answer) return;
    if (answer.checkResult !== '1') {
      failAlert(answer, this.complete, 'cancel');
      return;
    }
    const { totalPackage, checkCounts, unCheckCounts, successAction, goodsCard } = answer;
    const rest = this.list.rest && { ...this.list.rest, totalPackage, checkCounts, unCheckCounts };
    if (successAction === '0') {
      nativeBridge.showToast(`您操作的${row.header.name ?? '商品'}已操作完成`);
      this.list.remove(row, rest);
      if (this.list.rows.length < FEW_ROWS) this.list.more();
    } else if (successAction === '1' && goodsCard) this.list.replace(row, goodsCard, rest);
  }

  /** The driver has confirmed, in a refusal, that the whole check is completed. */
  private readonly complete = submitOnce(() =>
    confirmCompleted(
      {
        params: this.params,
        onDone: this.list.reload,
      },
      1,
    ),
  );

  private readonly runRowStep = submitOnceFor(
    (_, row) => row.uniqueKey || row,
    ({ actionType = '', actionContent = {} }: ServerButton, row: GoodsRow) =>
      this.rowSteps[actionType](actionContent, row),
  );

  private readonly onRowButton = (button: ServerButton, row: GoodsRow) => {
    if (button.actionType && button.actionType in this.rowSteps) this.runRowStep(button, row);
    else this.serverJumpTo(button);
  };

  protected renderList(): ReactNode {
    return (
      <DriverList
        list={this.list}
        contentContainerStyle={styles.cards}
        renderItem={({ item }) => <MainCheckGoodsCard goodsData={item} buttonClick={this.onRowButton} />}
      />
    );
  }
}

const styles = CStyleSheet.create({
  cards: { paddingVertical: 12 },
});
