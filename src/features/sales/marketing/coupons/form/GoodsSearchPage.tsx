/*
 * Lets the user pick goods by keyword, or a class as long as nothing is searched for. The search
 * bar switches between the two: a submitted keyword shows the list of results, and clearing the
 * text brings the classes back. Either choice is turned into a new form, put into the store that
 * is shared with the coupon form, and the page closes. Goods and classes exclude each other, which
 * `withGoods` and `withClass` see to.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { GoodsLine } from '#/features/sales/blocks/goods/GoodsLine';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { known } from '#/shell/common/text';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { SearchBar } from '#/ui/sales/searchBars/SearchBar';
import { couponOperations } from '../operations';
import { type CouponForm, type CouponGoods, withClass, withGoods } from './CouponForm';
import { couponForms } from './couponForms';
import { GoodsClassChooser } from './GoodsClassChooser';

const { searchProductNew } = callsOf(couponOperations);

/**
 * The whole line is the button, not just the name.
 */
const GoodsCell = ({ goods, onPress }: { goods: CouponGoods; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress}>
    <GoodsLine image={goods.img} size={50} name={goods.name} style={styles.cell}>
      <Text style={styles.format}>{goods.format}</Text>
      <Text style={styles.price}>{known`¥${goods.price}`}</Text>
    </GoodsLine>
  </TouchableOpacity>
);

interface Params {
  companyId: Id;
}

/** Which goods a coupon is for; until some are searched for, which class. */
export default class GoodsSearchPage extends PageBase<Params, { isSearching: boolean }> {
  /**
   * Decides which of the two choosers is shown; the keyword itself is passed on to the list.
   */
  override state = { isSearching: false };
  private readonly companyId = this.getParam('companyId');
  /**
   * The same store as that of the form for this merchant, so a choice needs no answer to the page
   * before.
   */
  private readonly store = couponForms.of(this, this.companyId);

  private readonly found = new PagedList<CouponGoods, string>({
    end: 'first answer',
    // The request names no page and the first argument goes unused: one answer holds all the
    // results, which is why the list ends with the first.
    load: (_, keyword) => searchProductNew({ company_id: this.companyId, keyword, platform: 'ios' }),
  });

  override componentDidMount() {
    this.checkParams(['companyId']);
  }

  private readonly search = (keyword: string) => {
    // An empty keyword only brings a message; what was shown before stays.
    if (isEmpty(keyword)) {
      nativeBridge.alert({ msg: '搜索关键字不能为空' });
      return;
    }
    this.setState({ isSearching: true });
    // Spaces around the keyword are cut off before it is searched for.
    this.found.show(keyword.trim());
  };

  /**
   * The store is changed before the page closes, so that the form already shows the choice when it
   * appears. The class page was replaced by this one, so closing leads straight to the form.
   */
  private choose(form: CouponForm) {
    this.store.change(form);
    this.finishPage();
  }

  override render() {
    const { form } = this.store;
    return (
      <SalesPage title="搜索商品">
        <SearchBar
          style={styles.bar}
          placeholder="请输入商品名称"
          onSubmit={this.search}
          onChange={text => text === '' && this.setState({ isSearching: false })}
        />
        {this.state.isSearching ? (
          <SalesList
            list={this.found}
            emptyText="暂无搜索结果"
            renderItem={({ item }) => (
              <GoodsCell goods={item} onPress={() => this.choose(withGoods(form, item))} />
            )}
          />
        ) : (
          <GoodsClassChooser chosen={form.name} onSelect={choice => this.choose(withClass(form, choice))} />
        )}
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  bar: { backgroundColor: colors.white },
  cell: { padding: 16, backgroundColor: colors.white },
  format: { fontSize: 12, color: colors.grey },
  price: { fontSize: 14, color: colors.red },
});
