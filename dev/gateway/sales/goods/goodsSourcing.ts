/*
 * Answers requests for goods that merchants miss in the range, and keeps lists of what places
 * need. Some requests are made up from the run's companies; new ones join them at the front, so
 * history and detail find both alike. Each remembers its merchant and who filed it, which is what
 * the history filters by. The needs of places live in a map of their own and do not touch the
 * requests.
 */
import dayjs from 'dayjs';
import { goodsSourcingOperations } from '#/features/sales/goods/goodsSourcing/operations';
import type { SourcingRequestRecord } from '#/features/sales/goods/goodsSourcing/records';
import { goods } from '#dev/samples/goods';
import { type Handlers, pageOf, Refusal, type SampleRun, salesAnswersTo } from '../../sample';
import { sellerOf } from '../fieldWork/visits/records';

const classes = ['蔬菜', '肉禽', '水产', '米面粮油', '调料', '酒水饮料', '厨房用品'];
/**
 * The number is a position in classes: 4 makes the pepper oil a seasoning. Reordering classes
 * would shift these.
 */
const wishes = [
  ['有机番茄', 0],
  ['藤椒油', 4],
  ['手打鱼丸', 2],
  ['精酿小麦啤酒（易拉罐，冷链配送到店）', 5],
  ['黑猪五花肉', 1],
] as const;
const states = [
  { status: 1, status_desc: '已上架' },
  { status: -1, status_desc: '未通过', status_cause: '同类商品已在售，请参考相似品' },
  { status: 0 },
];

interface SampleRequest extends SourcingRequestRecord {
  companyId: number;
  /** Who has filed it. */
  salesId?: number;
}

const soldGoods = goods.map(({ name, picture }, index) => ({
  sku_id: 9000 + index,
  sku_name: name,
  sku_img: picture,
}));

export const sampleParams = {
  ViewDemandGoods: { poi_id: 800185 },
  DemandCommodityList: { companyId: 800102 },
  DemandCommodityNew: { companyId: 800102 },
};

export default ({ companies }: SampleRun): Handlers => {
  // For every second merchant something has been asked for already.
  const requests = companies
    .filter(({ isClue, id }) => !isClue && id % 4 === 2)
    .flatMap(({ id: companyId, ownerId: salesId }, place) =>
      Array.from({ length: place === 0 ? 12 : 2 }, (_, index): SampleRequest => {
        // Each merchant starts one wish further along, so neighbours differ. Ids step by 20 per
        // merchant while at most 12 are used, so the ids made here do not overlap.
        const [commodity_name, sale_class] = wishes[(place + index) % wishes.length];
        return {
          id: 700 + place * 20 + index,
          companyId,
          salesId,
          commodity_name,
          sale_class1_name: classes[sale_class],
          u_t: dayjs()
            .subtract(1 + place + index * 3, 'day')
            .unix(),
          ...states[index % states.length],
        };
      }),
    );
  /** What places need, by their ids. */
  const demand = new Map<string, typeof soldGoods>();
  // A place that was never changed shows the first three goods. Once a list is stored it counts
  // even when empty, so deleting everything does not bring these back.
  const demandOf = (poi_id: unknown) => demand.get(String(poi_id)) ?? soldGoods.slice(0, 3);

  return salesAnswersTo(goodsSourcingOperations, {
    // Without a claimer_id the requests for all merchants are listed, but creater_id always has to
    // match the filer.
    getCommodityHistory: ({ claimer_id, creater_id, current_page, page_size }) => ({
      items: pageOf(
        requests.filter(
          ({ companyId, salesId }) =>
            (!claimer_id || companyId === Number(claimer_id)) && salesId === Number(creater_id),
        ),
        { pageNum: current_page, pageSize: page_size },
      ),
    }),
    getCommodityDetail({ id }) {
      const request = requests.find(sample => sample.id === Number(id));
      if (!request) throw new Refusal('寻品申请不存在');
      // Takes merchant and filer out of the copied fields, since the answer gives them as
      // claimer_id, company_info and creater_name.
      const { companyId, salesId, ...known } = request;
      const company = companies.find(sample => sample.id === companyId);
      return {
        ...known,
        brand: '云山',
        specifications: '每箱10斤',
        monthly_demand: '120',
        pictures: [goods[0].picture],
        claimer_id: companyId,
        company_info: { id: companyId, name: company?.name },
        creater_name: sellerOf(salesId)?.sales_name,
      };
    },
    getSaleClassList: () => classes.map((name, id) => ({ id, name })),
    // The ids are positions in classes; addNewnGood uses pms_class1_id as such a position to find
    // the name again.
    getPmsClassAll: () => classes.map((name, id) => ({ id, name })),
    addNewnGood({ claimer_id, items: [{ commodity_name, pms_class1_id }] }, { sales_id: salesId }) {
      // Requests are never removed, so the growing length gives each new one another id.
      const id = 5000 + requests.length;
      requests.unshift({
        id,
        companyId: Number(claimer_id),
        salesId,
        commodity_name,
        sale_class1_name: classes[Number(pms_class1_id)],
        u_t: dayjs().unix(),
        status: 1,
        status_desc: '寻品中',
      });
      return { ids: [id] };
    },

    listDemandSku: ({ poi_id }) => demandOf(poi_id),
    addDemandSku({ poi_id, sku_ids }) {
      // Added goods follow the order of soldGoods, not that of sku_ids, and go before what the
      // place needed already.
      const added = soldGoods.filter(({ sku_id }) => sku_ids.includes(sku_id));
      demand.set(String(poi_id), [...added, ...demandOf(poi_id)]);
      return {};
    },
    delDemandSku({ poi_id, sku_ids }) {
      demand.set(
        String(poi_id),
        demandOf(poi_id).filter(({ sku_id }) => !sku_ids.includes(sku_id)),
      );
      return {};
    },
    searchGoods: ({ keyword }) => soldGoods.filter(({ sku_name }) => sku_name.includes(keyword)),
  });
};
