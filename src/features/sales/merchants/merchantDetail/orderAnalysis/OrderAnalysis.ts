import { imageURL, resizeImageUrl } from '#/platform/images';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { merchantDetailOperations } from '../operations';
import { categoryShare } from '../shared/orderRecords';
import { purchaseDays } from '../shared/purchaseDays';
import { orderAnalysisOperations } from './operations';
import type { AnalysisGoods, AnalysisPeriod } from './records';

const calls = callsOf({
  ...orderAnalysisOperations,
  getOrderCategory: merchantDetailOperations.getOrderCategory,
});

/** Goods that he bought in the period, that he bought for the first time, and that he didn't buy. */
export const GOODS_TABS = [
  { label: '购买', value: 1, count: 'ordered_sku_nums' },
  { label: '新增', value: 2, count: 'ordered_new_sku_nums' },
  { label: '未购买', value: 3, count: 'ordered_non_sku_nums' },
] as const;
type GoodsFilter = (typeof GOODS_TABS)[number]['value'];

const goodsRow = ({ sku_id, sku_name, sku_pic, sku_days = 0 }: AnalysisGoods) => ({
  id: sku_id,
  title: sku_name,
  image: sku_pic && resizeImageUrl(imageURL(sku_pic), 60, 60),
  desc: `购买天数：${sku_days}`,
});
export type AnalysisGoodsRow = ReturnType<typeof goodsRow>;

/** What a page shows of a merchant's orders in a period. */
export class OrderAnalysis {
  readonly trending = new Answer((period: AnalysisPeriod) =>
    calls.getStoreTrending({ ...this.id, ...period }),
  );
  readonly category = new Answer(async (period: AnalysisPeriod) =>
    (await calls.getOrderCategory({ ...this.id, ...period })).map(categoryShare),
  );
  private readonly skuCount = new Answer((period: AnalysisPeriod) =>
    calls.getSkuCountNew({ ...this.compId, ...period }),
  );
  private readonly claim = new Answer(() => calls.getClaimOpTime(this.compId));
  readonly goods = new PagedList<AnalysisGoodsRow, AnalysisPeriod & { filter_type: GoodsFilter }>({
    idOf: ({ id }) => id,
    load: async ({ pageNum: page, pageSize: size }, choice) => {
      const { sku_list = [] } = await calls.getSkuListNew({ ...this.compId, ...choice, page, size });
      return sku_list.map(goodsRow);
    },
  });

  constructor(private readonly companyId: number | string) {}

  private get compId() {
    return { comp_id: this.companyId };
  }

  private get id() {
    return { company_id: this.companyId };
  }

  /** When he became the salesperson's own, in seconds. */
  get joinDate() {
    return Number(this.claim.value?.op_time) || 0;
  }
  /** The tabs above the goods, with how many there are of each. */
  get tabs() {
    const { value: counts } = this.skuCount;
    return GOODS_TABS.map(({ label, value, count }) => ({
      value,
      label: counts ? `${label}(${counts[count] ?? 0})` : label,
    }));
  }

  /** Loads all that belongs to the period. */
  show(period: AnalysisPeriod, filter_type: GoodsFilter) {
    for (const answer of [this.trending, this.category, this.skuCount]) answer.show(period);
    this.claim.refresh();
    this.goods.show({ ...period, filter_type });
  }

  showGoods(filter_type: GoodsFilter) {
    this.goods.show({ ...this.goods.choice, filter_type });
  }

  /** The days on which he bought the goods, in this month and the last one. */
  calendarOf(skuId: number | string) {
    return purchaseDays(this.companyId, skuId);
  }
}
