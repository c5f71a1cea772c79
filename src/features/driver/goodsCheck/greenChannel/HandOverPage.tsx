/*
 * Lets the driver tick goods in a paged list and hand over the ticked ones in one request.
 * PagedList loads the rows, and the button that came with them is kept as the list's `rest`: it
 * supplies both the label at the bottom and the fields that the confirming call sends. Ticks live
 * in the page's state as ids, apart from the rows, so the two are matched afresh whenever the
 * selection is read. After a hand-over the ticks are cleared and the list is reloaded.
 */
import type { Id, PageParams } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PageBase } from '#/shell/driver/PageBase';
import { Button } from '#/ui/common/Button';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { confirm } from '#/ui/common/popups/confirm';
import { CStyleSheet, TouchableOpacity, View } from '#/ui/common/primitives';
import { goodsRequest } from '../warehouse/goodsRequest';
import { GreenChannelCard } from './GreenChannelCard';
import { greenChannelOperations } from './operations';
import type { GreenChannelGoods, HandOverListAnswer } from './records';

const { mainCheckGreenChannelWaitSendGoodsList, mainCheckGreenChannelConfirmSendGoods } =
  callsOf(greenChannelOperations);

interface State {
  /** The ids of the goods that are ticked: rows that load anew don't know it. */
  ticked: readonly Id[];
}

/** Green-channel goods that wait to be handed over; the driver chooses which. */
export default class HandOverPage extends PageBase<PageParams, State> {
  override state: State = { ticked: [] };

  private readonly list = new PagedList<GreenChannelGoods, undefined, HandOverListAnswer['sendGoodsButton']>({
    pageSize: 30,
    from: 'last row',
    idOf: ({ header }) => header?.id,
    load: async page => {
      // Paging fields are spread last, so they win over a page parameter of the same name.
      const request = { ...this.params, ...goodsRequest(page) };
      const answer = await mainCheckGreenChannelWaitSendGoodsList(request);
      // Without an answer both fields are undefined, and with no button in `rest` the page draws
      // none.
      const { goodsList, sendGoodsButton } = answer ?? {};
      return { rows: goodsList, rest: sendGoodsButton };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  /** In the order of the list. Others may have handed over some of the ticked ones. */
  private get selected() {
    // Walks the rows rather than the ticks: with rows 3, 5, 7 and ticks [7, 9] the result is [7],
    // as 9 is no longer listed.
    return this.list.rows.flatMap(({ header }) => {
      const id = header?.id;
      return id !== undefined && this.state.ticked.includes(id) ? [id] : [];
    });
  }

  private toggle(id: Id | undefined) {
    // A row without an id can't be named in the request, so pressing it changes nothing.
    if (id === undefined) return;
    // Works from the state at the time of the update, so two quick presses both count: [3] becomes
    // [3, 7], and pressing 3 again leaves [7].
    this.setState(({ ticked }) => ({
      ticked: ticked.includes(id) ? ticked.filter(other => other !== id) : [...ticked, id],
    }));
  }

  private readonly handOver = submitOnce(async () => {
    // Read once, before the question: the number that the driver confirms and the ids that are
    // sent come from the same array, even if the list changes meanwhile.
    const { selected } = this;
    if (selected.length === 0) {
      nativeBridge.showToast('请选择要交货的商品');
      return;
    }
    if (!(await confirm(`您已选择${selected.length}个，确认提交吗？`))) return;
    // The button's own fields go first, so `taskDetailId` is always the driver's selection.
    await mainCheckGreenChannelConfirmSendGoods({
      ...this.list.rest?.actionContent,
      taskDetailId: selected,
    });
    nativeBridge.showToast('提交成功');
    this.setState({ ticked: [] });
    await this.list.reload();
  });

  override render() {
    const { rest: sendGoodsButton } = this.list;
    const { ticked } = this.state;
    // Counts the listed ticks, not `ticked.length`, so the label agrees with what a press would
    // submit.
    const { length } = this.selected;
    return (
      <DriverPage title="交货列表" safe>
        <DriverList
          list={this.list}
          ItemSeparatorComponent={null}
          extraData={ticked}
          renderItem={({ item }) => {
            const id = item.header?.id;
            const isSelected = id !== undefined && ticked.includes(id);
            return (
              <TouchableOpacity
                accessibilityRole="checkbox"
                accessibilityState={{ checked: isSelected }}
                activeOpacity={0.9}
                style={styles.row}
                onPress={() => this.toggle(id)}
              >
                <CommonIcon
                  name={isSelected ? 'ic_radio' : 'ic_radio_unchecked'}
                  size={18}
                  color="$text_color"
                />
                <View style={styles.card}>
                  <GreenChannelCard goods={item} />
                </View>
              </TouchableOpacity>
            );
          }}
        />
        {sendGoodsButton && (
          <Button style={styles.button} onPress={this.handOver}>
            {length > 0 ? `${sendGoodsButton.name}${length}个` : sendGoodsButton.name}
          </Button>
        )}
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    backgroundColor: '$container_bg_color',
  },
  card: { flex: 1 },
  button: { margin: 12 },
});
