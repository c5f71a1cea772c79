/*
 * Remembers for each merchant when it was marked as buying from a competitor and which goods were
 * reported, and answers requests about both. Each call of the default export starts a map from
 * merchant id to marks and groups. Marking adds to the marks alone, while submitting goods adds to
 * marks and groups together, so it shows in the history as well as in the goods list. New entries
 * go to the front.
 */
import dayjs from 'dayjs';
import { competitorOperations } from '#/features/sales/goods/competitors/operations';
import type {
  CompeteMarkEntry,
  ReportedGoodsGroup,
  ReportedGoodsRecord,
} from '#/features/sales/goods/competitors/records';
import { goods } from '#dev/samples/goods';
import { type Handlers, salesAnswersTo } from '../../sample';

/**
 * The values count from 1 and are what submit_reason refers to in commitSku.
 */
const reasons = ['价格更低', '送货更快', '账期更长', '品类更全', '老板熟人', '其他'].map((name, index) => ({
  value: index + 1,
  name,
  is_defaule: index === 0 ? 1 : 0,
}));

const allGoods = goods.map(
  ({ name, picture, spec }, index): ReportedGoodsRecord => ({
    sku_id: 9000 + index,
    sku_name: name,
    sku_brand: index % 2 ? '金穗' : '',
    sku_img: picture,
    sku_unit: spec,
    total: index + 1,
  }),
);

export const sampleParams = {
  Quaylo: { companyId: 800102 },
  ViewCompeteReport: { companyId: 800102 },
  Reason: { companyId: 800102 },
  SearchForQuayloGoods: { companyId: 800102 },
  CommitGoodsList: { companyId: 800102, companyType: 1 },
};

interface Reported {
  marks: CompeteMarkEntry[];
  groups: ReportedGoodsGroup[];
}

const now = () => dayjs().format('YYYY-MM-DD HH:mm:ss');

/** Marked and taken back by turns. */
const past = (): Reported => ({
  marks: Array.from({ length: 7 }, (_, index) => ({
    mark_flag: index % 2 ? 0 : 1,
    time: dayjs()
      .subtract(index * 9 + 2, 'day')
      .format('YYYY-MM-DD HH:mm:ss'),
    submit_reason: index % 2 ? [] : ['价格更低', '送货更快'],
    remark: index === 2 ? '每周三送货' : '无',
    op_name: '赵敏',
  })),
  groups: [{ sku_time: '上周', sku_item: allGoods.slice(0, 3) }],
});

export default (): Handlers => {
  // Only this merchant starts with a past, and it is the one that sampleParams opens.
  const reported = new Map<string, Reported>([['800102', past()]]);
  // Ids may arrive as numbers or text, so String makes one key of both. An empty entry is stored
  // on first asking; without that, what callers add to the returned lists would be lost.
  const of = (companyId: unknown) => {
    const found = reported.get(String(companyId)) ?? { marks: [], groups: [] };
    reported.set(String(companyId), found);
    return found;
  };
  return salesAnswersTo(competitorOperations, {
    getSkuReasons: () => reasons,
    getSkuHistory({ company_id }) {
      const { marks, groups } = of(company_id);
      if (marks.length === 0) return [];
      // Counts over all groups, so goods reported twice count twice.
      const sku_total = groups.reduce((count, { sku_item = [] }) => count + sku_item.length, 0);
      return [{ history_list: marks, sku_total }];
    },
    markCompanyCompete({ company_id, mark_flag, op_name }) {
      of(company_id).marks.unshift({ mark_flag, time: now(), submit_reason: [], remark: '无', op_name });
      return {};
    },
    getSkuIdByKeyWord: ({ keyword }) => allGoods.filter(({ sku_name }) => sku_name?.includes(keyword)),
    commitSku({ company_id, submit_reason, submit_desc, sku_ids }, { sales_name }) {
      const { marks, groups } = of(company_id);
      // Compares whole pieces between the commas, so 1 is not found inside '12'. A submit_reason
      // of '1,3' picks the first and the third reason.
      const has = (list: string, value: unknown) => list.split(',').includes(String(value));
      marks.unshift({
        mark_flag: 1,
        time: now(),
        submit_reason: reasons.filter(({ value }) => has(submit_reason, value)).map(({ name }) => name),
        remark: submit_desc || '无',
        op_name: sales_name,
      });
      groups.unshift({ sku_time: '今天', sku_item: allGoods.filter(({ sku_id }) => has(sku_ids, sku_id)) });
      return {};
    },
    getSkuInfoByCompanyId: ({ company_id }) => of(company_id).groups,
  });
};
