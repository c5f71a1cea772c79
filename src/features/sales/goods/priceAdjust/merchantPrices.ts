import { laidOver } from '#/platform/functions';
import { imageURL, resizeImageUrl } from '#/platform/images';
import { callsOf } from '#/shell/sales/feature';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { priceAdjustOperations } from './operations';
import type { MerchantGoods, MerchantUnit } from './records';
import { rulesOf } from './rules';
import { money, type PricedUnit, type PricesOf } from './shared/prices';

const { getSkuRecommend, searchSku, batchSsu, batchAdjust } = callsOf(priceAdjustOperations);
const ids = salesClickIds;

const purchaseTag = { bg_color: '#FFC30026', font_color: colors.orange, border_color: '#FFC30026' };
const needTag = { bg_color: colors.blue, font_color: colors.white };

function pricedUnit(record: MerchantUnit, needs: MerchantGoods['crm_need_info'] = []): PricedUnit {
  const { sku_img, order_buy, ssu_fp = 1, ssu_unit_name: unitName = '斤' } = record;
  const price = { label: record.original_price_desc, color: colors.vermilion };
  const tags = order_buy ? [{ name: order_buy, style: purchaseTag }] : [];
  return {
    sku_id: record.sku_id,
    ssu_id: record.ssu_id,
    card: {
      image: sku_img && resizeImageUrl(imageURL(sku_img), 72, 72),
      title: record.ssu_name,
      mainTag: needs.map(({ need_name }) => ({ name: need_name, style: needTag })),
      desc: record.total_price_desc,
      // Lists show the tags in one of the two places.
      price: [{ ...price, tags }],
      tags,
    },
    currentPrices: [price],
    price: Number(record.original_price),
    // Who may raise prices is told how far.
    maxPrice: Number(record.price_upper_limit ?? record.original_price),
    unitName,
    size: Number(ssu_fp),
    packageName: `${ssu_fp}${unitName}`,
    record,
  };
}

const goodsOf = ({ sku_id, sku_img, ssu_list = [] }: MerchantGoods, needs?: MerchantGoods['crm_need_info']) =>
  ssu_list.map(unit => pricedUnit(laidOver({ sku_id, sku_img }, unit), needs));

/** What one merchant pays. */
export const merchantPrices: PricesOf = ({ company_id = '', skuId }) => ({
  params: { company_id },
  routes: {
    choice: 'ViewPriceAdjustList',
    search: 'ViewPriceSearchList',
    request: 'ViewPriceAdjustEdit',
    batch: 'ViewBatchTurnUp',
    addition: 'ViewAddSearch',
  },
  clicks: {
    openSearch: ids.ViewPriceAdjustList.searchClick,
    search: ids.ViewPriceSearchList.search,
    adjust: ids.ViewPriceSearchList.goAdjust,
    raiseAll: ids.ViewBatchTurnUp.navRightBtn,
    typePercent: ids.ViewBatchTurnUp.alertInput,
    refusePercent: ids.ViewBatchTurnUp.alertCancel,
    takePercent: ids.ViewBatchTurnUp.alertOk,
    focusPrice: ids.ViewBatchTurnUp.turnUpTo,
    typePrice: ids.ViewBatchTurnUp.turnUpTo,
    addGoods: ids.ViewBatchTurnUp.add,
    submitBatch: ids.ViewBatchTurnUp.submit,
    tick: ids.ViewAddSearch.select,
    takeTicked: ids.ViewAddSearch.add,
  },
  clickFields: (click, about) => ({
    ...(click === 'openSearch' || click === 'search'
      ? { comp_id: company_id }
      : { sale_id: sessionInfo.app.sales_id }),
    ...about,
  }),
  key: 'ssu_id',
  // The goods' own page opens the request with a unit that doesn't name them.
  unitOf: record => pricedUnit(laidOver({ sku_id: skuId }, record)),
  loadRules: () => rulesOf('adjustPrice_apply'),
  async offered() {
    const { is_show, sku_list = [] } = await getSkuRecommend({ company_id });
    return Number(is_show) === 1 ? sku_list.map(goods => goodsOf(goods)) : undefined;
  },
  async search(asked) {
    const { sku_list = [] } = await searchSku({ ...asked, company_id });
    return sku_list.map(goods => goodsOf(goods, goods.crm_need_info));
  },
  batch: async () => (await batchSsu({ company_id })).map(unit => pricedUnit(unit)),
  raise: prices =>
    batchAdjust({
      company_id,
      s_id: prices.map(({ unit, price }) => ({
        sku_id: unit.sku_id,
        ssu_id: unit.ssu_id,
        original_price: unit.price,
        apply_price: price,
      })),
    }),
  shownPrice: ({ unitName }, price) => `${money(price)}/${unitName}`,
});
