import { makeAutoObservable, runInAction } from 'mobx';
import { imageURL, resizeImageUrl } from '#/platform/images';
import { PagedList } from '#/shell/common/PagedList';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { merchantDetailOperations } from '../operations';
import { type CategoryAmount, categoryShare } from '../shared/orderRecords';
import { purchaseDays } from '../shared/purchaseDays';
import { orderAnalysisOperations } from './operations';
import type { AnalysisGoods, GoodsCounts, TrendPoint } from './records';

const calls = callsOf({
  ...orderAnalysisOperations,
  getOrderCategory: merchantDetailOperations.getOrderCategory,
});

/** The days that a page of figures is about. */
interface AnalysisPeriod {
  /** Its last day, as "YYYYMMDD". */
  dateKey: string;
  /** 1 a day, 2 a week, 3 a month. */
  dateType: number;
}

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

/** What a page shows of a merchant's orders. Figures of another period go as soon as one is chosen. */
export class OrderAnalysis {
  trending: TrendPoint[] = [];
  /** Nothing until the answer is here. */
  category: CategoryAmount[] | undefined;
  skuCount: GoodsCounts | undefined;
  /** When he became the salesperson's own, in seconds. */
  joinDate = 0;
  private period: AnalysisPeriod | undefined;
  readonly goods = new PagedList<AnalysisGoodsRow, AnalysisPeriod & { filterType: GoodsFilter }>({
    idOf: ({ id }) => id,
    load: async ({ pageNum: page, pageSize: size }, { filterType: filter_type, dateKey, dateType }) => {
      const query = { date_key: dateKey, date_type: dateType, filter_type, page, size };
      const { sku_list = [] } = await calls.getSkuListNew({ ...this.compId, ...query });
      return sku_list.map(goodsRow);
    },
  });

  constructor(private readonly companyId: number | string) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false });
  }

  private get compId() {
    return { comp_id: this.companyId };
  }
  get adaptCategory() {
    return this.category?.map(categoryShare);
  }
  /** The tabs above the goods, with how many there are of each. */
  get tabs() {
    return GOODS_TABS.map(({ label, value, count }) => ({
      value,
      label: this.skuCount ? `${label}(${this.skuCount[count] ?? 0})` : label,
    }));
  }

  /** Loads all that belongs to the period; each part shows when it is here. */
  show(period: AnalysisPeriod, filterType: GoodsFilter) {
    if (JSON.stringify(period) !== JSON.stringify(this.period)) {
      this.trending = [];
      this.category = undefined;
      this.skuCount = undefined;
    }
    this.period = period;
    const days = { date_key: period.dateKey, date_type: period.dateType };
    const company = { company_id: this.companyId, ...days };
    this.take(calls.getStoreTrending(company), trending => {
      this.trending = trending;
    });
    this.take(
      calls.getOrderCategory(company),
      category => {
        this.category = category;
      },
      this.category ?? [],
    );
    this.take(calls.getSkuCountNew({ ...this.compId, ...days }), counts => {
      this.skuCount = counts;
    });
    this.take(calls.getClaimOpTime(this.compId), ({ op_time }) => {
      this.joinDate = Number(op_time) || 0;
    });
    this.showGoods(filterType);
  }

  showGoods(filterType: GoodsFilter) {
    if (this.period) this.goods.show({ ...this.period, filterType });
  }

  /** The days on which he bought the goods, in this month and the last one. */
  calendarOf(skuId: number | string) {
    return purchaseDays(this.companyId, skuId);
  }

  /** Takes over an answer, or after a failure something instead, unless another period has been chosen. */
  private async take<Answer>(question: Promise<Answer>, show: (answer: Answer) => void, instead?: Answer) {
    const { period } = this;
    const answer = await question.catch(failure => {
      reportFault(failure);
      return instead;
    });
    if (answer !== undefined && this.period === period) runInAction(() => show(answer));
  }
}
