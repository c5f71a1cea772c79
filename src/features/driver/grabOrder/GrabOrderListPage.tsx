import { PagedList } from '#/shell/common/PagedList';
import { Unanswered } from '#/shell/common/sendOnce';
import { submitOnce } from '#/shell/common/submitOnce';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PageBase } from '#/shell/driver/PageBase';
import type { ServerButton } from '#/shell/driver/widgets/serverRecords';
import { confirm } from '#/ui/common/popups/confirm';
import { GrabOrderItem } from './GrabOrderItem';
import { type GrabOrderList, type GrabOrderRecord, operations } from './operations';

const { getOrderTaskList, grabOrder } = callsOf(operations);

const isGrab = ({ actionType }: ServerButton) => actionType === 'upload';

/** Transport orders that the quickest driver gets. */
export default class GrabOrderListPage extends PageBase {
  private readonly list = new PagedList<GrabOrderRecord, undefined, GrabOrderList>({
    end: 'first answer',
    // An order has no number of its own: only the request that grabs it says which one it is.
    idOf: ({ handleButtons }) => {
      const grab = handleButtons?.data?.find(isGrab);
      return grab && JSON.stringify(grab.actionContent);
    },
    load: async () => {
      const answer = await getOrderTaskList(this.params);
      return { rows: answer?.taskList, rest: answer };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private readonly grab = submitOnce(async (order: object) => {
    if (!(await confirm('是否确认抢单?', { title: '' }))) return;
    try {
      await grabOrder(order);
    } catch (failure) {
      if (!(failure instanceof Unanswered)) nativeBridge.showToast('抢单失败，请继续努力');
      throw failure;
    }
    nativeBridge.showToast('抢单成功');
    this.list.reload();
  });

  private readonly clickButton = (button: ServerButton) => {
    if (isGrab(button)) this.grab(button.actionContent);
    else this.serverJumpTo(button);
  };

  override render() {
    const {
      titleName = '抢单中心',
      rightName = '我的抢单',
      actionType,
      actionContent,
    } = this.list.rest ?? {};
    return (
      <DriverPage
        title={titleName}
        right={rightName}
        onPressRight={() => this.serverJumpTo({ actionType, actionContent, useNativeRouter: true })}
      >
        <DriverList
          list={this.list}
          styles={{ itemSeparator: { height: 1 } }}
          renderItem={({ item }) => <GrabOrderItem data={item} clickButton={this.clickButton} />}
        />
      </DriverPage>
    );
  }
}
