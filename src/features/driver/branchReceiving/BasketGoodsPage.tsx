/*
 * Shows the goods of one basket below the counts of its parcels, and lets the driver report or
 * withdraw a shortage. One answer feeds both: its goods become the rows and the answer itself is
 * kept as the list's rest, from which the title and the counts are read. Presses come in through
 * onButtonPress, which sends shortages to reportLack and leaves other buttons to serverJumpTo.
 */
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { showCommitStockOut } from '#/shell/driver/quantity/dialogs';
import { CheckGoodsCard } from '#/shell/driver/widgets/CheckGoodsCard';
import type { GoodsCardRecord } from '#/shell/driver/widgets/CheckGoodsView';
import { ServerFigures } from '#/shell/driver/widgets/ServerFigures';
import type { ServerButton } from '#/shell/driver/widgets/serverRecords';
import click, { ViewSupplierGoodsByBasket } from '#/telemetry/driver/spms';
import { CStyleSheet } from '#/ui/common/primitives';
import { containerOperations } from './operations';
import type { BasketGoodsAnswer } from './records';
import { limitsOf } from './shared/limits';

const { getMaterialGoodsDetailList, reportGoodsLack, withdrawGoodsLack } = callsOf(containerOperations);

/** The goods in one basket, of which the driver reports what is missing. */
export default class BasketGoodsPage extends PageBase {
  private readonly list = new PagedList<GoodsCardRecord, undefined, BasketGoodsAnswer>({
    end: 'first answer',
    load: async () => {
      const answer = await getMaterialGoodsDetailList(this.params);
      return { rows: answer?.goodsList, rest: answer };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private readonly reportLack = submitOnce(async ({ actionType, actionContent }: ServerButton) => {
    // Zero stands for no shortage, so 'unLack' goes straight to the withdrawal without a dialog.
    let checkNum: number | undefined = 0;
    if (actionType === 'lack') {
      const { title, subTitle, thirdTitle } = actionContent;
      checkNum = await showCommitStockOut({ title, subTitle, thirdTitle, ...limitsOf(actionContent) });
      // No number from the dialog means no request, unlike a 0, which is an answer.
      if (checkNum === undefined) return;
    }
    // The number decides, not the button: 2 is reported, while a 0 entered after pressing 'lack'
    // withdraws.
    const report = checkNum === 0 ? withdrawGoodsLack : reportGoodsLack;
    // checkNum comes last so that it replaces a field of that name in actionContent.
    const next = await report({ ...actionContent, checkNum });
    this.serverJumpTo(next);
    this.list.reload();
  });

  private readonly onButtonPress = (button: ServerButton) => {
    if (button.actionType !== 'lack' && button.actionType !== 'unLack') {
      this.serverJumpTo(button);
      return;
    }
    const { clickLack, clickUnLack } = ViewSupplierGoodsByBasket;
    // Recorded before the dialog opens, so a press that leads to no report counts too.
    click(button.actionType === 'lack' ? clickLack : clickUnLack);
    this.reportLack(button);
  };

  override render() {
    // Until the first answer there is no rest: the title is then '筐' and both counts are
    // undefined.
    const { basketName = '筐', totalPackageNum, alreadyPackageNum } = this.list.rest ?? {};
    const figures = [
      { name: '总包裹数', current: totalPackageNum },
      { name: '实收包裹数', current: alreadyPackageNum },
    ];
    return (
      <DriverPage title={basketName}>
        <DriverList
          list={this.list}
          ListHeaderComponent={<ServerFigures quotas={{ data: figures }} style={styles.figures} />}
          renderItem={({ item }) => (
            <CheckGoodsCard inBasket goodsData={item} buttonClick={this.onButtonPress} />
          )}
        />
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  figures: { marginBottom: 12, backgroundColor: '$container_bg_color' },
});
