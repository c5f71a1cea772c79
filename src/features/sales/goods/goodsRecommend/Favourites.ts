import { makeAutoObservable } from 'mobx';
import type { GoodsSku } from '#/features/sales/blocks/goods/records';
import { keyedStores } from '#/features/sales/blocks/keyedStores';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { goodsRecommendOperations } from './operations';

const { getSkuRecommondList, addSkuRecommond, removeSkuRecommond, addSSURecommend, removeSSURecommend } =
  callsOf(goodsRecommendOperations);

/** The goods that salespeople have marked for a merchant, the same on all of his open pages. */
export class Favourites {
  readonly list = new PagedList<GoodsSku>({
    idOf: ({ sku_id }) => sku_id,
    load: async ({ offset, pageSize: limit }) => {
      const answer = await getSkuRecommondList({ company_id: this.companyId, limit, offset });
      return { rows: answer.list, total: answer.count };
    },
  });
  /** What has been marked or given up meanwhile: the records of the pages are older. */
  private readonly changes = new Map<string, boolean>();

  constructor(private readonly companyId: Id) {
    makeAutoObservable(this, { list: false, has: false, toggle: false }, { autoBind: true });
  }

  has({ sku_id, is_sale_recommond }: GoodsSku) {
    return this.changes.get(String(sku_id)) ?? Number(is_sale_recommond) === 1;
  }

  /** `source` tells where the salesperson found the goods. */
  readonly toggle = submitOnce(
    async (goods: GoodsSku, source: string, onChanged: (isFavourite: boolean) => void) => {
      const isFavourite = !this.has(goods);
      if (isFavourite) {
        await addSkuRecommond({ company_id: this.companyId, sku_id: goods.sku_id, source });
        this.mark([goods], true);
        this.list.reload();
        nativeBridge.showToast('收藏成功', 'success');
      } else await this.remove([goods]);
      onChanged(isFavourite);
    },
  );

  async remove(goods: readonly GoodsSku[]) {
    await removeSkuRecommond({ company_id: this.companyId, sku_ids: goods.map(({ sku_id }) => sku_id) });
    this.mark(goods, false);
    for (const item of goods) this.list.remove(item);
    nativeBridge.showToast('取消收藏', 'success');
  }

  /** A favourite can also be one sale unit of goods. */
  async addUnit(ssu_id: Id, source = '搜索') {
    await addSSURecommend({ company_id: this.companyId, ssu_id, source });
    this.list.reload();
    nativeBridge.showToast('收藏成功', 'success');
  }

  async removeUnits(ssu_ids: Id[]) {
    await removeSSURecommend({ company_id: this.companyId, ssu_ids });
    this.list.reload();
    nativeBridge.showToast('取消成功', 'success');
  }

  private mark(goods: readonly GoodsSku[], isFavourite: boolean) {
    for (const { sku_id } of goods) this.changes.set(String(sku_id), isFavourite);
  }
}

const stores = keyedStores((key, companyId = key) => new Favourites(companyId));

/** Those of a merchant, until the page closes. */
export const favouritesOf = stores.of;
