/*
 * Shows the green-channel goods with a reported difference and carries out the buttons on their
 * cards. A press is confirmed first, then `run` calls the service or jumps elsewhere, and only a
 * change at the service leads to a toast and a reload. The withdrawal reasons are fetched beside
 * the list when the page mounts, so that they can be at hand when a button asks for one.
 */
import { isEmpty } from '#/platform/functions';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PageBase } from '#/shell/driver/PageBase';
import { confirmedButton } from '#/shell/driver/popups/confirmedButton';
import { NavigationIconView } from '#/shell/driver/widgets/NavigationIconView';
import type { ServerActionFields } from '#/shell/driver/widgets/serverRecords';
import { Button } from '#/ui/common/Button';
import { CStyleSheet } from '#/ui/common/primitives';
import { chooseReason } from '../warehouse/chooseReason';
import { goodsRequest } from '../warehouse/goodsRequest';
import { GreenChannelCard } from './GreenChannelCard';
import { greenChannelOperations } from './operations';
import type { DifferenceListAnswer, GreenChannelGoods } from './records';

const {
  mainCheckGreenChannelList,
  mainCheckGreenChannelCancelLackReasonList,
  mainCheckGreenChannelConfirmReceipt,
  mainCheckGreenChannelCancelLack,
} = callsOf(greenChannelOperations);

/** What the reason service calls the reasons for withdrawing a difference. */
const WITHDRAWAL = '2037';

/** Green-channel goods whose difference was reported: the driver receives them after all, or withdraws the report. */
export default class DifferenceListPage extends PageBase {
  private readonly reasons = new Answer(async () => {
    // The page parameters come second, so a `reasonSource` among them would replace the constant.
    const request = { reasonSource: WITHDRAWAL, ...this.params };
    // No answer counts as an empty list of reasons.
    return (await mainCheckGreenChannelCancelLackReasonList(request)) ?? [];
  });

  private readonly list = new PagedList<GreenChannelGoods, undefined, DifferenceListAnswer>({
    pageSize: 30,
    from: 'last row',
    // The next page is asked for from the last row, which this id identifies.
    idOf: ({ header }) => header?.id,
    load: async page => {
      const request = { ...this.params, ...goodsRequest(page) };
      const answer = await mainCheckGreenChannelList(request);
      // The whole answer is kept as `rest`, because the navigation buttons and the send button
      // come with the goods.
      return { rows: answer?.goodsList, rest: answer };
    },
  });

  override componentDidMount() {
    this.reasons.refresh();
    this.list.refresh();
  }

  /** The chosen reason as the service wants it. */
  private async askReason() {
    // `known()` is awaited here, as the reasons may still be loading when the button is pressed.
    const reason = await chooseReason('请选择撤销原因', await this.reasons.known());
    // Code and name are joined without a separator: code 3 with name "abc" gives "3abc". If
    // nothing was chosen, the empty choice is passed on.
    return reason && `${reason.code}${reason.name}`;
  }

  /** Tells whether something has changed at the service. */
  private async run(button: ServerActionFields) {
    const { actionType, actionContent } = button;
    if (actionType === 'getGoods') {
      await mainCheckGreenChannelConfirmReceipt(actionContent);
    } else if (actionType === 'getGoodsOffline') {
      // The same call as for `cancel` below, but without asking for a reason.
      await mainCheckGreenChannelCancelLack(actionContent);
    } else if (actionType === 'cancel') {
      const driverCancelReason = await this.askReason();
      // Without a reason nothing is sent, and false keeps the caller from reporting success.
      if (!driverCancelReason) return false;
      await mainCheckGreenChannelCancelLack({ ...actionContent, driverCancelReason });
    } else {
      // Any other action is a jump; it changes nothing here, so there is no toast or reload.
      this.serverJumpTo(button);
      return false;
    }
    return true;
  }

  private readonly onRowButton = submitOnce(async (pressed: ServerActionFields) => {
    const button = await confirmedButton(pressed);
    // Stops if the driver didn't confirm or nothing changed. A failed call throws out of `run`, so
    // the toast isn't reached then either.
    if (!button || !(await this.run(button))) return;
    nativeBridge.showToast('操作成功');
    this.list.reload();
  });

  override render() {
    // There is no `rest` before the first answer; the fallback leaves both buttons undefined until
    // then.
    const { navigationButtons, sendGoodsButton } = this.list.rest ?? {};
    return (
      <DriverPage
        title="绿通已提报列表"
        right={<NavigationIconView data={navigationButtons} onPress={this.serverJumpTo} />}
        safe
      >
        <DriverList
          list={this.list}
          ItemSeparatorComponent={null}
          renderItem={({ item }) => <GreenChannelCard goods={item} onButtonPress={this.onRowButton} />}
        />
        {sendGoodsButton && !isEmpty(sendGoodsButton.name) && (
          <Button
            type={sendGoodsButton.buttonType}
            style={styles.button}
            onPress={() => this.serverJumpTo(sendGoodsButton)}
          >
            {sendGoodsButton.name}
          </Button>
        )}
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  button: { margin: 12 },
});
