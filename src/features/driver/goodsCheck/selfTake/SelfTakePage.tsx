/*
 * Lists the goods that a driver may take himself and sends the number taken from a row. The base
 * page draws the rows and calls the step that `rowSteps` holds for a button; the list's `rest`
 * supplies the counts, the bottom buttons and the bound channel. Scanning a channel happens on
 * another page, which reports back through an event.
 */
import { on } from '#/platform/events';
import { isEmpty } from '#/platform/functions';
import type { PageParams } from '#/platform/navigation';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { BottomButtons } from '#/shell/driver/widgets/BottomButtons';
import { askHowManyThere } from '../warehouse/askHowManyThere';
import { CountsRow } from '../warehouse/CountsRow';
import { GoodsRowsPage, type RowStep } from '../warehouse/GoodsRowsPage';
import type { GoodsPageRequest } from '../warehouse/goodsRequest';
import { selfTakeOperations } from './operations';
import type { SelfTakeAnswer } from './records';

const { queryDirectTakeSelf, receiveGoodsBySelf } = callsOf(selfTakeOperations);

/** Goods that the driver takes for his merchants by himself, once he has bound a channel. */
export default class SelfTakePage extends GoodsRowsPage<PageParams, object, SelfTakeAnswer> {
  protected query(request: GoodsPageRequest) {
    return queryDirectTakeSelf(request);
  }

  /** The service wants to hear that there is none. */
  protected override get filter() {
    return { filter: {} };
  }

  override componentDidMount() {
    this.list.show(this.filter);
    // The reload brings the new `channelCode` into `rest`; without it `takeBySelf` would go on
    // refusing after a successful scan.
    this.untilUnmount(on('SCAN_CHANEL_CODE_SUCCESS', this.list.reload));
  }

  private readonly takeBySelf: RowStep = async (content, row) => {
    if (isEmpty(this.list.rest?.channelCode)) {
      nativeBridge.showToast('需先扫通道码绑定通道后才可领取商品');
      return;
    }
    const question = { warning: '请全部检查完成后，输入数量批量领取', yes: '领取' };
    const takeNum = await askHowManyThere(content, row, question);
    // Undefined means that no number was given; the comparison is strict, so a 0 would be sent.
    if (takeNum === undefined) return;
    await receiveGoodsBySelf({ ...this.params, ...content, takeNum });
    nativeBridge.showToast('领取成功!');
    this.list.reload();
  };

  /**
   * Must stay below `takeBySelf`: fields are initialised in order, and above it the entry would be
   * undefined.
   */
  protected override readonly rowSteps = {
    lack: this.lack,
    unLack: this.unLack,
    takeBySelf: this.takeBySelf,
    // A known action that deliberately does nothing when pressed.
    unableReceive: async () => {},
  };

  override render() {
    // The dash stands in only for an undefined count, so 0 is shown as 0.
    const {
      totalPackage = '-',
      checkCounts = '-',
      unCheckCounts = '-',
      handleButtons,
    } = this.list.rest ?? {};
    return (
      <DriverPage title="直送自领">
        <CountsRow
          left={`共${totalPackage}件`}
          right={[`报缺量：${checkCounts}`, `未核量：${unCheckCounts}`]}
        />
        {this.renderList()}
        <BottomButtons buttons={handleButtons} onPress={this.serverJumpTo} />
      </DriverPage>
    );
  }
}
