/*
 * Builds a catalogue by going through the sample goods three times, and answers requests for
 * browsing, searching, details and a merchant's favourites. Ids, units, tags and offers are
 * derived from the index of a goods, so lists, details and recommendedUnits agree with each other.
 * Favourites are kept per merchant within a run and decide which goods are marked as recommended.
 * Reports on locked prices are written to the run's companies instead.
 */
import dayjs from 'dayjs';
import type { GoodsSku, UnitOffers } from '#/features/sales/blocks/goods/records';
import { goodsRecommendOperations } from '#/features/sales/goods/goodsRecommend/operations';
import type { DetailUnit, GoodsDetail } from '#/features/sales/goods/goodsRecommend/records';
import config from '#config';
import { dayOfMonth } from '#dev/samples/dates';
import { boxPicture, goods, goodsCategories } from '#dev/samples/goods';
import type { PricedSample } from '#dev/samples/pricedGoods';
import { type Handlers, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';
import { companyOf } from '../merchants/merchantDetail/shared';

/** Each category holds these, and every one of them all goods in three sections. */
const subCategories = ['时令蔬菜', '粮油米面', '冻品水产', '鲜肉禽蛋', '调味干货'];
const LAST = subCategories.length - 1;
const sections = ['热销', '产地直发', '适合后厨', '大包装', '特价', '本周上新', '长期低价'];

/**
 * The goods at index i has the id FIRST_ID + i. indexOf reverses this, so the two have to change
 * together.
 */
const FIRST_ID = 9000;

const round = (price: number) => Math.round(price * 100) / 100;

/**
 * A sale unit's id is the goods' id times ten, plus 1 for the single unit or 2 for the pack of
 * ten. Index 0 has 90001 and 90002, and skuOf gets 9000 back from either by dividing.
 */
const unitsOf = (index: number): DetailUnit[] => {
  const { name, unit, price } = goods[index % goods.length];
  // Every third goods is sold by the pack only, so index 2 has just 90022. price is for the whole
  // pack, while original_price stays that of a single unit.
  return [1, 10].slice(index % 3 === 2 ? 1 : 0).map(count => ({
    ssu_id: (FIRST_ID + index) * 10 + (count === 1 ? 1 : 2),
    ssu_name: count === 1 ? name : `${name}（${count}${unit}装）`,
    ssu_fp: count,
    ssu_unit_name: unit,
    ssu_format: `${count}${unit}`,
    price: round(price * count),
    original_price: price,
    price_upper_limit: round(price * 1.2),
    total_price_desc: `￥${round(price * count)}/${count}${unit}`,
    original_price_desc: `￥${price}/${unit}`,
    stock_flag: index % 5 === 1 && count > 1 ? 2 : 1,
  }));
};

/** The goods that a sale unit belongs to. */
const skuOf = (ssuId: unknown) => String(Math.floor(Number(ssuId) / 10));

/**
 * The index wraps around the sample goods. From the second round on a number is added to the name,
 * starting with 2, to tell the repeated goods apart.
 */
const sku = (index: number): GoodsSku => {
  const { name, picture } = goods[index % goods.length];
  return {
    sku_id: FIRST_ID + index,
    sku_name: index < goods.length ? name : `${name} ${Math.floor(index / goods.length) + 1}号`,
    sku_img: picture,
    ssu_list: unitsOf(index),
    coupons: index % 4 === 1 ? [{ patters: ['满500减30'] }] : [],
    tags: index % 4 === 1 ? ['次日达'] : [],
  };
};

/** The next evening at eight. */
function flashSale() {
  // Until eight in the evening, and at eight sharp, the sale is today's; after that it moves to
  // the same hour tomorrow.
  const today = dayjs().startOf('day').hour(20);
  const isOver = dayjs().isAfter(today);
  return {
    saleBeginTime: isOver ? '明日20:00' : '今日20:00',
    secondsKillStartTime: today.add(isOver ? 1 : 0, 'day').valueOf(),
    canBuyNum: 5,
  };
}

/**
 * A function and not a constant, because the time of the flash sale depends on when it is asked
 * for.
 */
const offers = (): UnitOffers => ({
  promotePrice: 155,
  label: '特价',
  baojiagou: { price: 160, breachRate: 200 },
  secKillInfo: [flashSale()],
  coupons: [{ patters: ['满500减30'] }, { patters: ['满1000减80'] }],
  couponsFormat: [
    {
      name: '粮油券',
      full_value: 500,
      sub_value: 30,
      begin_date: dayOfMonth(1),
      end_date: dayOfMonth(31),
      desc: '粮油类商品可用',
    },
  ],
  activityList: [
    { tag: '满减', description: '粮油满300元减20元，每单一次，可与优惠券同享', promoteType: 1 },
    { tag: '赠品', description: '满两桶赠围裙一条', promoteType: 14 },
  ],
});

/**
 * Ids below FIRST_ID fall back to index 0, so an unknown small id shows the first goods instead of
 * failing.
 */
const indexOf = (skuId: unknown) => Math.max(0, Number(skuId) - FIRST_ID);

function detail(index: number): GoodsDetail {
  const item = goods[index % goods.length];
  // Takes the storage address off, so the detail pictures carry a bare path while sku_img keeps
  // the full one.
  const picture = item.picture.replace(`${config.OSS.url}/`, '');
  return {
    ...sku(index),
    share_card_switch: 1,
    share_poster_switch: 1,
    button_config: { is_favorite: 1, goods_feedback: 1, is_show_adjust: '1' },
    marketingInfo: index % 4 === 1 ? { [String(unitsOf(index)[0].ssu_id)]: offers() } : {},
    detail: {
      loop_pics: [picture, boxPicture].join('|'),
      detail_pics: picture,
      expire_days: index % 2 ? 540 : 0,
      all_attrs: [
        ['品名', item.name],
        ['规格', item.spec],
        ['产地', '黑龙江哈尔滨'],
        ['储存方式', '置于阴凉干燥处，避免阳光直射'],
        ['包装', '整箱'],
        ['执行标准', 'GB/T 1535'],
      ].map(([type_name, attr_name]) => ({ type_name, attr_name })),
    },
    coreAttrList: [
      ['一级', '等级'],
      ['非转基因', '原料'],
      ['东北', '产地'],
      ['压榨', '工艺'],
      ['当季', '批次'],
    ].map(([attrType, attrValue]) => ({ attrType, attrValue })),
  };
}

/**
 * Built once and shared by all runs, which is why the handlers put their marks on copies.
 */
const all = Array.from({ length: 3 * goods.length }, (_, index) => sku(index));

/** What can get another price from the goods' own page. */
export const recommendedUnits: PricedSample[] = all.flatMap(({ sku_id, sku_img = '' }, index) =>
  unitsOf(index).map(unit => ({
    sku_id: Number(sku_id),
    ssu_id: Number(unit.ssu_id),
    name: unit.ssu_name ?? '',
    picture: sku_img,
    unit: unit.ssu_unit_name ?? '',
    size: unit.ssu_fp ?? 1,
    price: Number(unit.original_price),
    limit: round(Number(unit.original_price) * 1.2),
    unitPrice: unit.original_price_desc ?? '',
    packagePrice: unit.total_price_desc ?? '',
  })),
);

const pageOf = <Row>(rows: Row[], { limit, offset }: RequestBody) => rows.slice(offset, offset + limit);

export default ({ companies }: SampleRun): Handlers => {
  /** Where the favourites of each merchant were found, by the ids of the goods; the latest last. */
  const favourites = new Map<string, Map<string, string>>();
  // A merchant starts with twelve favourites on first asking. The stored map itself is returned,
  // so callers change it directly. Once emptied it still exists, so removed favourites do not come
  // back.
  const favouritesOf = ({ company_id }: RequestBody) => {
    const key = String(company_id);
    const first = all
      .slice(0, 12)
      .map(({ sku_id }, index) => [String(sku_id), index % 2 ? '搜索' : '粮油米面-热销'] as const);
    if (!favourites.has(key)) favourites.set(key, new Map(first));
    return favourites.get(key) as Map<string, string>;
  };
  const marked = (body: RequestBody) => (item: GoodsSku) => ({
    ...item,
    is_sale_recommond: favouritesOf(body).has(String(item.sku_id)) ? 1 : 0,
  });
  const found = ({ keywords }: RequestBody) => all.filter(({ sku_name }) => sku_name?.includes(keywords));

  return salesAnswersTo(goodsRecommendOperations, {
    // The first top category gets five entries, others three. The index at the end of
    // category_name_en is read back by getRecommondListByCategoryV2.
    getRecommondLv1Menu: ({ top_category_name_en }) =>
      subCategories
        .slice(0, top_category_name_en === goodsCategories[0].category_name_en ? 5 : 3)
        .map((category_name_zn, index) => ({
          category_name_zn,
          category_name_en: `${top_category_name_en}${index}`,
        })),
    getRecommondListByCategoryV2(body) {
      // Reads the index from the last character, which works for up to ten entries; without a name
      // it is 0. Index 2 leaves 7 − 2 = 5 sections of four goods each.
      const first = Number(body.lv1_category_name_en?.slice(-1) ?? 0);
      return {
        // The last one has only its campaign so far.
        recommond_list: sections.slice(0, first === LAST ? 0 : 7 - first).map((category_name_zn, index) => ({
          category_name_zn,
          sku_list: all.slice(index * 4, index * 4 + 4).map(marked(body)),
        })),
        ...((first === 0 || first === LAST) && {
          title_image_url: `${config.IMG_PREFIX}/home/campaign.png`,
          category_image_url: `${config.CRM_MOBILE}/campaign`,
        }),
      };
    },
    getSkuRecommondList(body) {
      // Follows the map's order of insertion. A favourite whose id is not in the catalogue yields
      // no row, and count is taken before paging.
      const list = [...favouritesOf(body)].flatMap(([id, recommond_source]) =>
        all.filter(({ sku_id }) => String(sku_id) === id).map(item => ({ ...item, recommond_source })),
      );
      return { list: pageOf(list, body), count: list.length };
    },
    addSkuRecommond(body) {
      // Adding a goods that is already a favourite replaces its source but leaves it at its old
      // place in the list.
      favouritesOf(body).set(String(body.sku_id), body.source);
      return {};
    },
    removeSkuRecommond(body) {
      for (const id of body.sku_ids) favouritesOf(body).delete(String(id));
      return {};
    },
    getRecommondHistory: body =>
      pageOf(
        Array.from({ length: 14 }, (_, index) => {
          // Index 1, for instance, was recommended five days ago at 10:07 and looked at five hours
          // later. Every third one, beginning with the first, has not been looked at.
          const recommended = dayjs()
            .startOf('day')
            .subtract(2 + index * 3, 'day')
            .add(10 * 60 + index * 7, 'minute');
          return {
            id: index + 1,
            recommond_time: recommended.unix(),
            look_time: index % 3 === 0 ? undefined : recommended.add(5, 'hour').unix(),
            sku_list: all.slice(index, index + 3 + (index % 4)),
          };
        }),
        body,
      ),
    addSSURecommend(body) {
      favouritesOf(body).set(skuOf(body.ssu_id), body.source);
      return {};
    },
    removeSSURecommend(body) {
      // Favourites are kept by goods, not by unit, so removing 90012 drops goods 9001 with all its
      // units.
      for (const id of body.ssu_ids) favouritesOf(body).delete(skuOf(id));
      return {};
    },
    getMergeRecommond: ({ limit }) => all.slice(0, limit),
    searchRecommed: body => pageOf(found(body), body).map(marked(body)),
    getSkuDetail: body => marked(body)(detail(indexOf(body.sku_id))),
    getSkuStat: ({ sku_id }) =>
      Array.from({ length: 30 }, (_, day) => {
        // Gives repeatable amounts from 0 to 6. For goods 9001 the first day has 9001 % 7 = 6
        // pieces, worth 213. The days run from thirty days ago up to yesterday.
        const sku_nums = (day * 3 + Number(sku_id)) % 7;
        return {
          date_key: dayjs()
            .subtract(30 - day, 'day')
            .format('MM-DD'),
          sku_nums,
          sku_amount: round(sku_nums * 35.5),
        };
      }),
    searchLockPriceSku: body => pageOf(found(body), body),
    lockPriceReport(body) {
      const company = companyOf(companies, body);
      // Stored on the company, newest first, so that other handlers given the same companies can
      // read it.
      company.reportedGoods = [...body.data_list, ...(company.reportedGoods ?? [])];
    },
  });
};

const merchant = { companyId: 800100 };
/**
 * Goods FIRST_ID + 1 has index 1, one of those with offers and coupons, and its pack of ten
 * carries stock_flag 2.
 */
export const sampleParams = {
  ViewGoodRecommend: merchant,
  ViewGoodDetail: { ...merchant, skuId: FIRST_ID + 1 },
  ViewRecommendSubmit: merchant,
  ViewRecommendHistory: merchant,
  ViewRecommendSearch: merchant,
};
