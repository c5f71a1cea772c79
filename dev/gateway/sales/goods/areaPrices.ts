/*
 * Answers requests about prices that are changed for a whole sales area, working from the first
 * unit of each priced goods. Each call of the default export makes its own prices and twenty
 * earlier requests, which the handlers share. A submitted change goes to the head of the requests;
 * with adjust_type 1 it also changes the area's price at once, so goods read later through goodsIn
 * show it, while other changes wait as pending and leave the price alone.
 */
import dayjs from 'dayjs';
import { areaPricesOperations } from '#/features/sales/goods/areaPrices/operations';
import type { AreaGoods, AreaRequest } from '#/features/sales/goods/areaPrices/records';
import { currentPrices, type PricedSample, pricedGoods } from '#dev/samples/pricedGoods';
import { type Handlers, Refusal, salesAnswersTo } from '../../sample';

const areas = [
  { area_id: 81, city_id: 1, area_name: '朝阳售卖区' },
  { area_id: 82, city_id: 1, area_name: '海淀售卖区' },
];

/**
 * The position is the state number that request takes: 0 is awaiting review, 1 is in force, 2 is
 * refused.
 */
const states = [
  { label: '待审核', color: '#3072F6' },
  { label: '已生效', color: '#999999' },
  { label: '已拒绝', color: '#FD615B' },
];

/**
 * The picture is found by the distance from the first sku_id, so pricedGoods has to keep
 * consecutive ids in list order. With a gap, a goods would get another one's picture, or the
 * lookup would throw past the end.
 */
const goodsOf = (sample: PricedSample): AreaGoods => ({
  sku_id: sample.sku_id,
  ssu_id: sample.ssu_id,
  title: sample.name,
  desc: sample.packagePrice,
  image: pricedGoods[sample.sku_id - pricedGoods[0].sku_id].picture,
  price: [{ label: sample.unitPrice, color: '#FF5615', tags: [{ name: '原价' }] }],
  tags: [{ name: '时令' }],
  ssu_unitname: sample.unit,
  ssu_fp: sample.size,
  ssu_format: `${sample.size}${sample.unit}`,
  original_price: sample.price,
  price_upper_limit: sample.limit,
});
const samples = pricedGoods.map(({ units: [sample] }) => sample);
/**
 * Goods at their starting prices, good enough for the earlier requests and the screen parameters.
 * Handlers use goodsIn instead, which computes them anew per request and so takes in changed
 * prices.
 */
const all = samples.map(goodsOf);
const inEntries = <Row>(rows: Row[]) => rows.map(main => ({ main }));

export default (): Handlers => {
  const prices = currentPrices();
  const goodsIn = (area_id: unknown) => samples.map(sample => goodsOf(prices.of(area_id, sample)));
  // Shared by the earlier and the newly submitted requests, and raised before use, so ids start at
  // 1 and do not repeat within a run.
  let lastId = 0;
  const request = (
    area_id: number,
    goods: AreaGoods,
    raised: number,
    state: number,
    hoursAgo = 0,
  ): AreaRequest & { area_id: number } => {
    // raised is a factor on the original price: 2.00 with 1.1 becomes '2.20'. A factor above 1
    // gives adjust_type 1, anything else 2.
    const apply_price = (Number(goods.original_price) * raised).toFixed(2);
    lastId += 1;
    const time = dayjs().subtract(hoursAgo, 'hour');
    return {
      ...goods,
      area_id,
      id: lastId,
      time: time.format('YYYY-MM-DD HH:mm'),
      status: states[state],
      adjust_type: raised > 1 ? 1 : 2,
      apply_price,
      price: [
        { label: `¥${apply_price}/${goods.ssu_unitname}`, color: '#FF5615', tags: [{ name: '调价' }] },
        ...(goods.price ?? []),
      ],
      img_urls: JSON.stringify(raised < 1 ? [goods.image] : []),
      refuse_reason: { label: state === 2 ? '照片看不清价格' : '' },
      c_t: time.unix(),
      adjust_start_time: state === 1 ? time.unix() : 0,
      area_name: areas.find(area => area.area_id === area_id)?.area_name,
      area_company_count: 120,
    };
  };
  // Every fifth request belongs to area 82, which makes 4 against 16 in area 81. Ages grow with
  // the index, so the list runs from new to old, and later submissions put in front keep that
  // order.
  const requests = Array.from({ length: 20 }, (_, index) =>
    request(index % 5 === 4 ? 82 : 81, all[index % all.length], index % 2 ? 1.1 : 0.9, index % 3, index + 1),
  );

  return salesAnswersTo(areaPricesOperations, {
    getDistrictPirceAdjustAreas: () => areas,
    distGetAdjustList({ area_id, adjust_type, page, pagesize }) {
      // Pages count from 1, and page 0 is treated as the first. Page 2 with a pagesize of 10
      // starts at row 10.
      const start = Math.max(0, page - 1) * pagesize;
      const found = requests.filter(
        row => row.area_id === area_id && (adjust_type === 0 || row.adjust_type === adjust_type),
      );
      return inEntries(found.slice(start, start + pagesize));
    },
    distGetAdjustDetail({ id }) {
      // The month is matched against the start of the formatted time, so early on the first day of
      // a month requests from a few hours ago are not counted.
      const month = dayjs().format('YYYY-MM');
      const inArea = (area_id: number) =>
        requests.filter(row => row.area_id === area_id && row.time?.startsWith(month)).length;
      return inEntries(
        requests
          .filter(row => row.id === Number(id))
          .map(row => ({ ...row, areaAdjustPriceCount: inArea(row.area_id) })),
      );
    },
    distGetSkuRecommend: ({ area_id }) => inEntries(goodsIn(area_id).slice(0, 6)),
    distSearchSku: ({ area_id, keywords, limit, offset }) =>
      inEntries(
        goodsIn(area_id)
          .filter(({ title = '' }) => title.includes(keywords))
          .slice(offset, offset + limit),
      ),
    distAdjustPrice({ area_id = 0, adjust_type, sku_list }) {
      const changes = Object.values(sku_list);
      const sizes = pricedGoods.flatMap(({ units }) => units);
      for (const { ssu_id, apply_price } of changes) {
        const sold = sizes.find(size => size.ssu_id === ssu_id);
        if (!sold) throw new Refusal('商品已下架，不能调价');
        // Read before the price is changed below, so the request keeps the price it was measured
        // against as its original_price.
        const goods = goodsOf(prices.of(area_id, sold));
        // Turns the wanted price back into the factor that request expects: 2.30 asked for 2.00
        // gives 1.15, and multiplying again yields '2.30'.
        const share = Number(apply_price) / Number(goods.original_price);
        requests.unshift(request(Number(area_id), goods, share, adjust_type === 1 ? 1 : 0));
        if (adjust_type === 1) prices.change(area_id, sold, apply_price);
      }
      return `已提交${changes.length}个商品的调价`;
    },
    distGetTextConfig: () => ({
      dist_adjustPrice_apply: JSON.stringify({
        title: '售卖区调价规则',
        descs: ['1. 调价对售卖区内所有商户生效。', '2. 调低价格需提供购买凭证，由总部审核。'],
      }),
    }),
    distGetEditConfit: () => ({ need_picture: 1 }),
  });
};

const [areaInfo] = areas;

/**
 * Request 3 comes from index 2, a refused reduction in area 81, so the detail has both a reason
 * for the refusal and a picture.
 */
export const sampleParams = {
  ViewDistPriceAdjustDetail: { id: 3, areaInfo },
  ViewDistPriceAdjustList: { areaInfo },
  ViewDistPriceSearchList: { areaInfo },
  ViewDistPriceAdjustEdit: { areaInfo, item: all[0] },
  ViewDistBatchTurnUp: { areaInfo, dataList: all.slice(0, 4) },
  ViewDistAddSearch: { areaInfo },
};
