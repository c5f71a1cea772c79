/*
 * Supplies the shared price pages with all that is particular to sale areas: routes, click ids,
 * rules, lists of goods and the sending of higher prices. Records come wrapped from the service,
 * are unwrapped by `recordsOf` and become priced units in `pricedUnit`. Those units return with
 * new prices to the function made by `raiser`, which splits them into requests and sends these one
 * after another. The prices accepted so far live in a map that belongs to one `areaPrices` result,
 * so a second call of `areaPrices` starts without them.
 */
import { fromJson } from '#/platform/functions';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import {
  money,
  type NewPrice,
  type PricedUnit,
  type PricesOf,
  type Rules,
} from '../priceAdjust/shared/prices';
import { areaPricesOperations } from './operations';
import type { AreaGoods, Entry } from './records';

const { distGetSkuRecommend, distSearchSku, distAdjustPrice, distGetTextConfig } =
  callsOf(areaPricesOperations);
const ids = salesClickIds;

const RULES = 'dist_adjustPrice_apply';
const HIGHER = 1;
export const LOWER = 2;

/**
 * A function, so that the session is read at each click and not once when the module loads.
 */
export const clickFields = () => ({
  sale_id: sessionInfo.app.sales_id,
  crm_role: sessionInfo.app.role_code,
});

/**
 * Entries without `main` are dropped, so the result can be shorter than the answer.
 */
export const recordsOf = <Row>(entries: readonly Entry<Row>[]) =>
  entries.flatMap(({ main }) => (main ? [main] : []));

function pricedUnit(record: AreaGoods): PricedUnit {
  const { price = [], ssu_unitname: unitName = '斤', ssu_format = '' } = record;
  // Tags are emptied on copies, which leaves `record` as it came. For `currentPrices` the filter
  // has to run before the map, because it reads the tags that the map empties. Without an upper
  // limit `maxPrice` is infinite, and without `ssu_fp` the size is 1.
  return {
    sku_id: record.sku_id,
    ssu_id: record.ssu_id,
    card: { ...record, tags: [], price: price.map(line => ({ ...line, tags: [] })) },
    currentPrices: price
      .filter(({ tags }) => tags?.[0]?.name === '原价')
      .map(line => ({ ...line, tags: [] })),
    price: Number(record.original_price),
    maxPrice: Number(record.price_upper_limit ?? Number.POSITIVE_INFINITY),
    unitName,
    size: Number(record.ssu_fp ?? 1),
    packageName: ssu_format,
    record,
  };
}

/** A request names each goods item once. */
export const skuList = (units: readonly { unit: PricedUnit; fields: object }[]) =>
  Object.fromEntries(
    units.map(({ unit: { sku_id, ssu_id }, fields }) => [sku_id, { sku_id, ssu_id, ...fields }]),
  );

/** A further size of an item needs a request of its own. */
function inRequests(prices: readonly NewPrice[]) {
  // Each price goes into the first request that lacks its `sku_id`. With sizes A1 and A2 of one
  // item and B1 of another, A1 opens a request, A2 opens a second and B1 joins the first: [[A1,
  // B1], [A2]]. In a single request `skuList` would keep only A2, as both share a key.
  const requests: NewPrice[][] = [];
  for (const raised of prices) {
    const fitting = requests.find(others => others.every(({ unit }) => unit.sku_id !== raised.unit.sku_id));
    if (fitting) fitting.push(raised);
    else requests.push([raised]);
  }
  return requests;
}

/** Raises the prices that have changed. What was accepted before another size was refused holds from then on. */
function raiser(areaInfo: object) {
  const current = new Map<unknown, number>();
  // Compared as numbers, so "12.0" is no change from 12. The last accepted price counts before the
  // one the unit was loaded with.
  const isOpen = ({ unit, price }: NewPrice) => Number(price) !== (current.get(unit.ssu_id) ?? unit.price);
  return async (prices: readonly NewPrice[]) => {
    // A set, so that the same answer to several requests is told once.
    const answers = new Set<string>();
    try {
      for (const raised of inRequests(prices.filter(isOpen))) {
        const fields = raised.map(({ unit, price }) => ({ unit, fields: { apply_price: price } }));
        answers.add(await distAdjustPrice({ ...areaInfo, adjust_type: HIGHER, sku_list: skuList(fields) }));
        // Noted only after the answer. If 10 was raised to 12 here and a later request is refused,
        // the next attempt finds 12 equal to 12 and leaves this unit out.
        for (const { unit, price } of raised) current.set(unit.ssu_id, Number(price));
      }
    } catch (refusal) {
      // The throw would lose the answers to requests that were already accepted, so they are shown
      // first.
      nativeBridge.showToast([...answers].join('；'));
      throw refusal;
    }
    return [...answers].join('；');
  };
}

/** What all merchants of a sale area pay. */
export const areaPrices: PricesOf = ({ areaInfo = {}, dataList = [] }) => ({
  payer: areaInfo.area_name && `售卖区：${areaInfo.area_name}`,
  params: { areaInfo },
  routes: {
    choice: 'ViewDistPriceAdjustList',
    search: 'ViewDistPriceSearchList',
    request: 'ViewDistPriceAdjustEdit',
    batch: 'ViewDistBatchTurnUp',
    addition: 'ViewDistAddSearch',
  },
  clicks: {
    adjust: ids.ViewDistPriceSearchList.toAdjust,
    raiseAll: ids.ViewDistBatchTurnUp.allUp,
    focusPrice: ids.ViewDistBatchTurnUp.input,
    addGoods: ids.ViewDistBatchTurnUp.addBtn,
    submitBatch: ids.ViewDistBatchTurnUp.commit,
    searchToAdd: ids.ViewDistAddSearch.search,
    takeTicked: ids.ViewDistAddSearch.add,
    addPhoto: ids.ViewDistPriceAdjustEdit.upPhoto,
    submit: ids.ViewDistPriceAdjustEdit.commit,
  },
  clickFields,
  key: 'sku_id',
  unitOf: pricedUnit,
  async loadRules() {
    const texts = await distGetTextConfig({ tool_item_key: [RULES] });
    return fromJson<Rules>(texts[RULES]) ?? {};
  },
  // Every unit stands in a group of its own here, whereas `batch` gives a flat list.
  offered: async () => recordsOf(await distGetSkuRecommend(areaInfo)).map(goods => [pricedUnit(goods)]),
  search: async asked =>
    recordsOf(await distSearchSku({ ...areaInfo, ...asked })).map(goods => [pricedUnit(goods)]),
  batch: async () => dataList.map(pricedUnit),
  raise: raiser(areaInfo),
  // Prices are per unit and shown per package: 2.5 at size 10 is written as the money text of 25.
  shownPrice: ({ size, packageName }, price) => `${money(price * size)}/${packageName}`,
});
