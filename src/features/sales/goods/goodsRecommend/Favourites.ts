import { makeAutoObservable } from 'mobx';
import type { GoodsSku } from '#/features/sales/blocks/goods/records';
import { keyedStores } from '#/features/sales/blocks/keyedStores';
import { reportFault } from '#/shell/common/reportFault';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { goodsRecommendOperations } from './operations';

const { getSkuRecommondList, addSkuRecommond, removeSkuRecommond } = callsOf(goodsRecommendOperations);

/** The goods that salespeople have marked for a merchant, the same on all of his open pages. */
export class Favourites {
  count = 0;
  /** What has been marked or given up meanwhile: the records of the pages are older. */
  private readonly changes = new Map<string, boolean>();

  constructor(private readonly companyId: string) {
    makeAutoObservable(this, { has: false, toggle: false }, { autoBind: true });
  }

  has({ sku_id, is_sale_recommond }: GoodsSku) {
    return this.changes.get(String(sku_id)) ?? Number(is_sale_recommond) === 1;
  }

  loadCount() {
    getSkuRecommondList({ company_id: this.companyId, limit: 1, offset: 0 })
      .then(({ count = 0 }) => this.setCount(count))
      .catch(reportFault);
  }

  /** `source` tells where the salesperson found the goods. */
  readonly toggle = submitOnce(
    async (goods: GoodsSku, source: string, onChanged: (isFavourite: boolean) => void) => {
      const isFavourite = !this.has(goods);
      if (isFavourite) {
        await addSkuRecommond({ company_id: this.companyId, sku_id: goods.sku_id, source });
        this.change([goods], true);
        nativeBridge.showToast('收藏成功', 'success');
      } else await this.remove([goods]);
      onChanged(isFavourite);
    },
  );

  async remove(goods: readonly GoodsSku[]) {
    await removeSkuRecommond({ company_id: this.companyId, sku_ids: goods.map(({ sku_id }) => sku_id) });
    this.change(goods, false);
    nativeBridge.showToast('取消收藏', 'success');
  }

  private setCount(count: number) {
    this.count = count;
  }

  private change(goods: readonly GoodsSku[], isFavourite: boolean) {
    for (const { sku_id } of goods) this.changes.set(String(sku_id), isFavourite);
    this.count = Math.max(0, this.count + (isFavourite ? goods.length : -goods.length));
  }
}

const stores = keyedStores(companyId => new Favourites(companyId));

/** Those of a merchant, until the page closes. */
export const favouritesOf = stores.of;
