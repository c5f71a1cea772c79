/*
 * Searches goods by keyword for one merchant and lets salespeople mark the results as favourites.
 * The keyword search holds the text and the results, the frame draws them, and the favourites
 * store decides how each result is marked. A search without results offers a button that leads to
 * a request for the goods. The floating button stands outside the frame and leads to the
 * favourites whatever the search shows.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { GoodsSku } from '#/features/sales/blocks/goods/records';
import { KeywordSearch } from '#/features/sales/blocks/search/KeywordSearch';
import { merchantOf } from '#/features/sales/merchants/merchantDetail/shared/merchants';
import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { FavouriteItem } from './FavouriteItem';
import { favouritesOf } from './Favourites';
import { FavouritesButton } from './FavouritesButton';
import { GoodsSearchFrame } from './GoodsSearchFrame';
import { goodsRecommendOperations } from './operations';

const { searchRecommed } = callsOf(goodsRecommendOperations);
const clicks = salesClickIds.ViewGoodRecommend;

interface Params {
  companyId: Id;
}

/** Finds goods for a merchant. What isn't sold yet can be asked for. */
export default class GoodsSearch extends PageBase<Params> {
  /**
   * Set first, because the two lookups below and the search's requests need it.
   */
  private readonly companyId = this.getParam('companyId');
  private readonly merchant = merchantOf(this, this.companyId);
  private readonly favourites = favouritesOf(this, this.companyId);
  private readonly search = new KeywordSearch<GoodsSku>({
    scope: undefined,
    // The best matches are all that is shown.
    end: 'first answer',
    // Only renames: the list's `pageSize` and `keyword` become the server's `limit` and
    // `keywords`.
    load: ({ pageSize: limit, offset }, { keyword: keywords }) =>
      searchRecommed({ company_id: this.companyId, keywords, limit, offset }),
  });

  override componentDidMount() {
    this.checkParams(['companyId'], () => {
      this.keepFresh(this.merchant.about);
      this.merchant.fetchInfoOnce();
      // The badge on the floating button shows this list's total. Managers get no marks here, so
      // the list isn't loaded for them.
      if (!sessionInfo.app.isManager) this.favourites.list.refresh();
    });
  }

  /**
   * The extra values are spread last, so a `comp_id` among them would replace the page's own.
   */
  private readonly report = (click: number, params?: object) =>
    this.clickTrace(click, { comp_id: this.companyId, ...params });

  private readonly ask = () => {
    this.report(clicks.addNewGood);
    // The merchant's type is read at the press, not when the page is drawn, so it is whatever his
    // info holds by then.
    this.goPage('DemandCommodityNew', {
      companyId: this.companyId,
      comp_type: this.merchant.info.comp_type,
      from: 'ViewRecommendSearch',
    });
  };

  private readonly openFavourites = () => {
    this.report(clicks.searchCollectIcon);
    this.goPage('ViewRecommendSubmit', { companyId: this.companyId });
  };

  /**
   * For a manager the item gets no store and is drawn without a mark. The word '搜索' is stored as
   * the source of a new favourite, and `originOf` in `FavouritesPage` compares with the same word,
   * so the two must stay equal. The click is reported from the callback, which runs once the
   * server has accepted the change: its argument is the new state and picks between the two click
   * ids.
   */
  private renderGoods(goods: GoodsSku) {
    const { sku_id } = goods;
    return (
      <FavouriteItem
        goods={goods}
        favourites={sessionInfo.app.isManager ? undefined : this.favourites}
        showLine
        onPress={() => this.goPage('ViewGoodDetail', { companyId: this.companyId, skuId: sku_id })}
        onToggle={() =>
          this.favourites.toggle(goods, '搜索', isFavourite =>
            this.report(isFavourite ? clicks.searchCollect : clicks.searchCancelCollect, { sku_id }),
          )
        }
      />
    );
  }

  override render() {
    return (
      <>
        <GoodsSearchFrame
          companyId={this.companyId}
          search={this.search}
          emptyText={
            <View style={styles.empty}>
              <Text style={styles.sigh}>啊欧~</Text>
              <Text style={styles.hint}>Fenmarl还没有这个商品，赶紧告诉采购小哥</Text>
              <Button type="primary" width={160} height={44} style={styles.ask} onPress={this.ask}>
                提交寻品
              </Button>
            </View>
          }
          renderItem={({ item }) => this.renderGoods(item)}
        />
        <FavouritesButton favourites={this.favourites} onPress={this.openFavourites} />
      </>
    );
  }
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', paddingTop: 120, paddingHorizontal: 24 },
  sigh: { fontSize: 18, fontWeight: 'bold', color: colors.ink },
  hint: { marginTop: 8, marginBottom: 24, fontSize: 14, textAlign: 'center', color: colors.grey },
  ask: { borderRadius: 4 },
});
