/*
 * Shows recommended goods under a menu of categories and lets the merchant's own salesperson mark
 * them as favourites. The menu is loaded first; its entries go to the categories view, which calls
 * back to this page to draw each product and says where it stands. That place travels on into the
 * click reports and into the source of a new favourite. The search and the favourites are reached
 * from here with the same company id.
 */
import type { GoodsSku } from '#/features/sales/blocks/goods/records';
import { blockOperations } from '#/features/sales/blocks/operations';
import { merchantOf } from '#/features/sales/merchants/merchantDetail/shared/merchants';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { IconButton } from '#/ui/sales/IconButton';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { FavouriteItem } from './FavouriteItem';
import { favouritesOf } from './Favourites';
import { FavouritesButton } from './FavouritesButton';
import { type GoodsPlace, TopCategories } from './TopCategories';

const { getRecommondTopMenu } = callsOf(blockOperations);
const clicks = salesClickIds.ViewGoodRecommend;

interface Params {
  companyId: Id;
}

/** The goods that are recommended to a merchant, by categories. */
export default class RecommendPage extends PageBase<Params> {
  /**
   * Comes before the two fields below, which are looked up by it while the page is being built.
   */
  private readonly companyId = this.getParam('companyId');
  private readonly merchant = merchantOf(this, this.companyId);
  private readonly favourites = favouritesOf(this, this.companyId);

  override componentDidMount() {
    this.checkParams(['companyId'], () => {
      // Unlike the search page, this one also hands over the list of favourites to be kept fresh.
      this.keepFresh(this.merchant.about, this.favourites.list);
      this.merchant.fetchInfoOnce();
      // Fills the total on the floating button's badge. For managers, who can't mark goods, the
      // request is spared.
      if (!sessionInfo.app.isManager) this.favourites.list.refresh();
    });
  }

  /**
   * Values given by the caller come last and win over the two common ones if they share a name.
   */
  private readonly report = (click: number, params?: object) =>
    this.clickTrace(click, { comp_id: this.companyId, sale_id: sessionInfo.app.sales_id, ...params });

  /**
   * One path for both ways out of the page, so that the click is reported before the page is left.
   */
  private readonly open = (route: 'ViewRecommendSearch' | 'ViewRecommendSubmit', click: number) => {
    this.report(click);
    this.goPage(route, { companyId: this.companyId });
  };

  /**
   * Without `canMark` the item gets no store and shows no mark. The report of a toggle waits for
   * the callback, which runs only after the server has accepted the change: true reports a new
   * favourite, false one given up. A failed call reports nothing.
   */
  private renderGoods(goods: GoodsSku, { source, traces }: GoodsPlace, canMark: boolean) {
    const { sku_id } = goods;
    return (
      <FavouriteItem
        goods={goods}
        favourites={canMark ? this.favourites : undefined}
        onPress={() => {
          this.report(clicks.skuDetail, { sku_id, ...traces });
          this.goPage('ViewGoodDetail', { companyId: this.companyId, skuId: sku_id });
        }}
        onToggle={() =>
          this.favourites.toggle(goods, source, isFavourite =>
            this.report(isFavourite ? clicks.collect : clicks.cancel, { sku_id, ...traces }),
          )
        }
      />
    );
  }

  override render() {
    // Worked out in the page's own render and handed down through the closure, so all products of
    // one pass follow the same answer. Both parts are needed: a manager can't mark even for a
    // private merchant.
    const canMark = this.merchant.isPrivate && !sessionInfo.app.isManager;
    return (
      <SalesPage
        title="商品推荐"
        onBack={() => {
          this.report(clicks.recommendBack);
          this.goBack();
        }}
        right={
          <IconButton
            label="搜索"
            icon="icon/rec_search"
            size={22}
            onPress={() => this.open('ViewRecommendSearch', clicks.recommendSearch)}
          />
        }
      >
        <AnswerView isLasting load={getRecommondTopMenu}>
          {menus =>
            menus.length > 0 ? (
              <TopCategories
                companyId={this.companyId}
                menus={menus}
                report={this.report}
                renderGoods={(goods, place) => this.renderGoods(goods, place, canMark)}
              />
            ) : (
              <EmptyPlaceholder tip="没有商品推荐数据" />
            )
          }
        </AnswerView>
        <FavouritesButton
          favourites={this.favourites}
          onPress={() => this.open('ViewRecommendSubmit', clicks.recommendCollectIcon)}
        />
      </SalesPage>
    );
  }
}
