/*
 * Lists a merchant's favourites and lets them be taken out singly by a swipe or several at once by
 * picking. One observable box carries the picking state: undefined outside picking, else a map of
 * the ticked goods. The header button switches it, the rows read it and tick through it, and the
 * bottom button sends its values to the store. Both ways of removal end in the same method, which
 * calls the server through the shared favourites.
 */
import { observable, runInAction } from 'mobx';
import { StyleSheet } from 'react-native';
import { BottomBtn } from '#/features/sales/blocks/BottomBtn';
import type { GoodsSku } from '#/features/sales/blocks/goods/records';
import { merchantOf } from '#/features/sales/merchants/merchantDetail/shared/merchants';
import type { Id } from '#/platform/navigation';
import { submitOnce } from '#/shell/common/submitOnce';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { Item } from '#/ui/sales/formRows/Item';
import { FavouriteRow, type TickedGoods } from './FavouriteRow';
import { favouritesOf } from './Favourites';

const clicks = salesClickIds.ViewGoodRecommend;

/** Where the goods were made a favourite: by a search, or in the categories "B-A". */
function originOf({ recommond_source = '' }: GoodsSku) {
  // 'A-B' gives category1_name 'A' and category2_name 'B', with is_selected 0. '搜索' gives
  // is_selected 1 and empty names. Text with no hyphen, or with two as in 'A-B-C', doesn't split
  // into exactly two parts and leaves both names empty.
  const isSearched = recommond_source === '搜索';
  const categories = recommond_source.split('-');
  const [category1_name, category2_name] = !isSearched && categories.length === 2 ? categories : ['', ''];
  return { is_selected: isSearched ? 1 : 0, category1_name, category2_name };
}

interface Params {
  companyId: Id;
}

/** The goods that salespeople have marked for a merchant. His own salesperson can take them out again. */
export default class FavouritesPage extends PageBase<Params> {
  /**
   * Fields are set up in the order they are written, so the id has to come before the merchant and
   * the favourites that are looked up by it.
   */
  private readonly companyId = this.getParam('companyId');
  private readonly merchant = merchantOf(this, this.companyId);
  private readonly favourites = favouritesOf(this, this.companyId);
  private readonly list = this.favourites.list;
  /** While the user picks some to take out; else nothing. They stay ticked when the list begins anew without them. */
  private readonly ticked = observable.box<TickedGoods | undefined>(undefined, { deep: false });

  override componentDidMount() {
    this.checkParams(['companyId'], () => {
      this.keepFresh(this.merchant.about);
      this.merchant.fetchInfoOnce();
      this.list.refresh();
    });
  }

  private readonly report = (click: number, goods?: GoodsSku) =>
    this.clickTrace(click, {
      comp_id: this.companyId,
      ...(goods && { sku_id: goods.sku_id, sales_id: sessionInfo.app.sales_id, ...originOf(goods) }),
    });

  /**
   * The box compares references only (`deep: false`), so every change has to bring a new map.
   * Altering the stored map in place would redraw nothing.
   */
  private tick(ticked: TickedGoods | undefined) {
    runInAction(() => this.ticked.set(ticked));
  }

  private readonly edit = () => {
    const isEditing = this.ticked.get() !== undefined;
    this.report(isEditing ? clicks.collectFinishEdit : clicks.collectEdit);
    // An empty map still counts as picking: it is truthy, so the bottom button shows, disabled by
    // its size of 0. Leaving the mode drops all ticks.
    this.tick(isEditing ? undefined : new Map());
  };

  private readonly toggle = (goods: GoodsSku) => {
    // Works on a copy, which is empty if the box holds nothing. `delete` answers false for goods
    // that weren't ticked, and only then are they added and reported; a second tap just unticks
    // them.
    const ticked = new Map(this.ticked.get());
    if (!ticked.delete(goods.sku_id)) {
      ticked.set(goods.sku_id, goods);
      this.report(clicks.collectSelected, goods);
    }
    this.tick(ticked);
  };

  private readonly remove = submitOnce(async (goods: readonly GoodsSku[]) => {
    await this.favourites.remove(goods);
    // Asked after the wait, as picking may have ended meanwhile, and a removal by swipe must not
    // start it. The empty map clears the ticks but stays in picking. If the server call fails,
    // this isn't reached and the ticks remain.
    if (this.ticked.get()) this.tick(new Map());
  });

  private readonly open = ({ sku_id: skuId }: GoodsSku) =>
    this.goPage('ViewGoodDetail', { companyId: this.companyId, skuId });

  private readonly historyRow = (
    <Item
      title="推荐历史"
      showArrow
      onPress={() => this.goPage('ViewRecommendHistory', { companyId: this.companyId })}
    />
  );

  /**
   * Hands each row the box and not its content. The function can then stay the same for the page's
   * whole life, while the rows still see each tick by reading the box themselves.
   */
  private readonly renderGoods = ({ item }: { item: GoodsSku }) => (
    <FavouriteRow
      goods={item}
      ticked={this.ticked}
      merchant={this.merchant}
      onPress={() => this.open(item)}
      onTick={() => this.toggle(item)}
      onSwipe={() => this.report(clicks.collectSwipe, item)}
      onRemove={() => {
        this.report(clicks.collectSwipeCancel, item);
        this.remove([item]);
      }}
    />
  );

  override render() {
    const mayEdit = this.merchant.isPrivate && !sessionInfo.app.isManager;
    const ticked = this.ticked.get();
    return (
      <SalesPage
        title="收藏清单"
        onBack={() => {
          this.report(clicks.collectBack);
          this.goBack();
        }}
        right={mayEdit ? (ticked ? '完成' : '编辑') : undefined}
        onPressRight={this.edit}
      >
        <SalesList
          list={this.list}
          emptyText="没有收藏任何商品"
          style={styles.list}
          ItemSeparatorComponent={null}
          ListHeaderComponent={ticked ? null : this.historyRow}
          renderItem={this.renderGoods}
        />
        {ticked && (
          <BottomBtn
            text="取消收藏"
            disabled={ticked.size === 0}
            onPress={() => this.remove([...ticked.values()])}
          />
        )}
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({ list: { flex: 1 } });
