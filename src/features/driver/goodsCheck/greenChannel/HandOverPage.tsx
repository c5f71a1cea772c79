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

interface Row extends GreenChannelGoods {
  isSelected?: boolean;
}

const selectedOf = (rows: readonly Row[]) => rows.filter(({ isSelected }) => isSelected);

/** Green-channel goods that wait to be handed over; the driver chooses which. */
export default class HandOverPage extends PageBase {
  private readonly list = new PagedList<Row, undefined, HandOverListAnswer['sendGoodsButton']>({
    pageSize: 30,
    from: 'last row',
    load: async page => {
      const request = { ...this.params, ...goodsRequest(page) };
      const answer = await mainCheckGreenChannelWaitSendGoodsList(request);
      const { goodsList, sendGoodsButton } = answer ?? {};
      return { rows: goodsList, rest: sendGoodsButton };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private readonly handOver = submitOnce(async () => {
    const selected = selectedOf(this.list.rows);
    if (selected.length === 0) {
      nativeBridge.showToast('请选择要交货的商品');
      return;
    }
    if (!(await confirm(`您已选择${selected.length}个，确认提交吗？`))) return;
    await mainCheckGreenChannelConfirmSendGoods({
      ...this.list.rest?.actionContent,
      taskDetailId: selected.map(({ header }) => header?.id),
    });
    nativeBridge.showToast('提交成功');
    await this.list.reload();
  });

  override render() {
    const { rest: sendGoodsButton } = this.list;
    const { length } = selectedOf(this.list.rows);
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
              onPress={() => this.list.edit(item, { ...item, isSelected: !item.isSelected })}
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
