import type { PageParams } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PageBase } from '#/shell/driver/PageBase';
import { Button } from '#/ui/common/Button';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { useLoadStatus } from '#/ui/common/list/StateFlatList';
import { confirm } from '#/ui/common/popups/confirm';
import { CStyleSheet, TouchableOpacity, View } from '#/ui/common/primitives';
import { goodsRequest } from '../warehouse/goodsRequest';
import { GreenChannelCard } from './GreenChannelCard';
import { greenChannelOperations } from './operations';
import type { GreenChannelGoods, HandOverListAnswer } from './records';

const { mainCheckGreenChannelWaitSendGoodsList, mainCheckGreenChannelConfirmSendGoods } =
  callsOf(greenChannelOperations);

type State = Pick<HandOverListAnswer, 'sendGoodsButton'>;

interface Row extends GreenChannelGoods {
  isSelected?: boolean;
}

const selectedOf = (list: PagedList<Row>) => list.rows.filter(({ isSelected }) => isSelected);

interface HandOverButtonProps {
  list: PagedList<Row>;
  name: string;
  onPress: () => void;
}

function HandOverButton({ list, name, onPress }: HandOverButtonProps) {
  // Draws the button anew whenever the list changes.
  useLoadStatus(list.adapter);
  const { length } = selectedOf(list);
  return (
    <Button style={styles.button} onPress={onPress}>
      {length > 0 ? `${name}${length}个` : name}
    </Button>
  );
}

/** Green-channel goods that wait to be handed over; the driver chooses which. */
export default class HandOverPage extends PageBase<PageParams, State> {
  override state: State = {};

  private readonly list = new PagedList<Row>({
    pageSize: 30,
    from: 'last row',
    load: async page => {
      const request = { ...this.params, ...goodsRequest(page) };
      const answer = await mainCheckGreenChannelWaitSendGoodsList(request);
      const { goodsList, sendGoodsButton } = answer ?? {};
      return { rows: goodsList, apply: () => this.setState({ sendGoodsButton }) };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private readonly handOver = submitOnce(async () => {
    const selected = selectedOf(this.list);
    if (selected.length === 0) {
      nativeBridge.showToast('请选择要交货的商品');
      return;
    }
    if (!(await confirm(`您已选择${selected.length}个，确认提交吗？`))) return;
    await mainCheckGreenChannelConfirmSendGoods({
      ...this.state.sendGoodsButton?.actionContent,
      taskDetailId: selected.map(({ header }) => header?.id),
    });
    nativeBridge.showToast('提交成功');
    await this.list.reload();
  });

  override render() {
    const { sendGoodsButton } = this.state;
    return (
      <DriverPage title="交货列表" safe>
        <DriverList
          list={this.list}
          ItemSeparatorComponent={null}
          renderItem={({ item }) => (
            <TouchableOpacity
              accessibilityRole="checkbox"
              accessibilityState={{ checked: Boolean(item.isSelected) }}
              activeOpacity={0.9}
              style={styles.row}
              onPress={() => this.list.replace(item, { ...item, isSelected: !item.isSelected })}
            >
              <CommonIcon
                name={item.isSelected ? 'ic_radio' : 'ic_radio_unchecked'}
                size={18}
                color="$text_color"
              />
              <View style={styles.card}>
                <GreenChannelCard goods={item} />
              </View>
            </TouchableOpacity>
          )}
        />
        {sendGoodsButton && (
          <HandOverButton list={this.list} name={sendGoodsButton.name} onPress={this.handOver} />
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
