import { StyleSheet, Text, View } from 'react-native';
import { BottomBtn } from '#/features/sales/blocks/BottomBtn';
import { GoodsLine } from '#/features/sales/blocks/goods/GoodsLine';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { known } from '#/shell/common/text';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { shoppingCartOperations } from './operations';
import type { Cart, CartGoods } from './records';

const { companySSUList } = callsOf(shoppingCartOperations);

interface Params {
  company_id?: Id;
}

/** What a merchant has put into his cart, and a call to him. */
export default class CartPage extends PageBase<Params> {
  private readonly list = new PagedList<CartGoods, undefined, Cart>({
    end: 'first answer',
    load: async () => {
      const cart = await companySSUList({ company_id: this.getParam('company_id') });
      return { rows: cart.ssu_info, rest: cart };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    const { rest: cart } = this.list;
    return (
      <SalesPage title="重点商品推荐" white>
        <SalesList
          list={this.list}
          emptyText="暂无数据"
          ItemSeparatorComponent={null}
          style={styles.list}
          renderItem={({ item }) => <GoodsRow goods={item} />}
        />
        <BottomBtn
          text="联系商户"
          disabled={!cart}
          onPress={() => nativeBridge.callPhone(cart?.company_phone)}
        />
      </SalesPage>
    );
  }
}

const GoodsRow = ({ goods }: { goods: CartGoods }) => (
  <View style={styles.ground}>
    <GoodsLine image={goods.ssu_img} size={66} name={goods.ssu_name} style={styles.row}>
      <Text style={styles.note}>{goods.format}</Text>
      <View style={styles.figures}>
        <Text style={styles.price}>{known`￥${goods.price}`}</Text>
        <Text style={styles.note}>{known`加购量:${goods.ssu_num}`}</Text>
      </View>
    </GoodsLine>
  </View>
);

const styles = StyleSheet.create({
  list: { flex: 1 },
  ground: { paddingLeft: 16, backgroundColor: colors.white },
  row: {
    paddingVertical: 12,
    paddingRight: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.silver,
  },
  note: { fontSize: 12, color: colors.grey },
  figures: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginTop: 'auto',
  },
  price: { fontSize: 14, color: colors.red },
});
