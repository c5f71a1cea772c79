/*
 * Answers the pages where requests to sell at a lower price are listed, read and decided. The
 * requests are built once per run from companies that have an owner, and the list, the detail and
 * the decision share that array. A decision is therefore visible in the next list or detail.
 * Organisations, rules and salespeople come from fixed records.
 */
import dayjs from 'dayjs';
import { priceAdjustOperations } from '#/features/sales/priceAdjust/operations';
import type { Organisation, PriceRequest } from '#/features/sales/priceAdjust/records';
import { goods } from '#dev/samples/goods';
import { salespeople } from '#dev/samples/salespeople';
import { type Handlers, Refusal, type SampleRun, salesAnswersTo } from '../sample';

/**
 * Children by parent id. Only an entry with is_leaf 0 needs a key of its own, as 312 has; a parent
 * without a key answers an empty list.
 */
const organisations: Record<number, Organisation[]> = {
  310: [
    { id: 311, name: '望京组', is_leaf: 1 },
    { id: 312, name: '双井国贸大片区', is_leaf: 0 },
  ],
  312: [
    { id: 313, name: '双井组', is_leaf: 1 },
    { id: 314, name: '国贸组', is_leaf: 1 },
  ],
};

const rules = {
  title: '调价审核规则',
  descs: ['1. 调价申请需在当日24:00前审核，逾期自动失效。', '2. 审核后调价结果不能修改。'],
};

export default ({ companies }: SampleRun): Handlers => {
  // Remainders of the index spread the cases, so the same company order gives the same mix. Index
  // 2 gets id 5202, status '2' with a refuse_reason, salesperson 0 and a day two days back. Adding
  // or dropping a company with an owner shifts the ones after it.
  const requests = companies
    .filter(({ ownerId }) => ownerId)
    .slice(0, 45)
    .map(({ id, name }, index): PriceRequest & { salesperson: number; day: string } => {
      const { name: sku_name, price, unit, picture, spec } = goods[index % goods.length];
      const salesperson = index % 3 === 0 ? 1 : 0;
      const applied = dayjs().subtract(index % 20, 'day');
      // At a price of 10 the request asks for 9.50, or 47.50 for five instead of 50.00, with a
      // bonus of 2.50. The salesperson and day fields are there for the list's filters.
      return {
        id: 5200 + index,
        salesperson,
        day: applied.format('YYYYMMDD'),
        adjust_status: String(index % 4),
        apply_time: applied.format('YYYY-MM-DD 10:mm'),
        apply_name: salespeople[salesperson].sales_name,
        company_id: id,
        company_name: name,
        company_class: '中餐馆',
        company_adjust_desc: '今日调价1次，本月调价3天',
        sku_img: picture,
        sku_name: `${sku_name} ${spec}`,
        apply_price_desc: `¥${(price * 0.95).toFixed(2)}/${unit}`,
        apply_total_price_desc: `¥${(price * 0.95 * 5).toFixed(2)}/5${unit}`,
        apply_count_desc: index % 2 ? `采购${index + 2}${unit}` : '',
        original_price_desc: `¥${price.toFixed(2)}/${unit}`,
        total_price_desc: `¥${(price * 5).toFixed(2)}/5${unit}`,
        bonus: `¥${(price * 0.25).toFixed(2)}`,
        reason: '旁边市场同款更便宜，老板要求同价',
        market_price: (price * 0.94).toFixed(2),
        img_urls: index % 3 === 0 ? [] : [picture, goods[3].picture],
        refuse_reason: index % 4 === 2 ? '凭证照片看不清价格' : '',
        bd_today_adjust_desc: '今日调价4次',
        funds_pool_desc: '剩余¥320.00',
      };
    });
  const requestOf = (id: unknown) => {
    const request = requests.find(sample => sample.id === Number(id));
    if (!request) throw new Refusal('调价申请不存在');
    return request;
  };

  return salesAnswersTo(priceAdjustOperations, {
    // A filter left undefined lets everything through. Days are compared as strings, which works
    // because YYYYMMDD has a fixed width; the bounds must come in that form and as a pair.
    // Positions 7101 and 7102 stand for salesperson 0 and 1. Paging comes last, so offset counts
    // matching requests.
    getAdjustListV2: ({ limit, offset, status, company_id, position_id, start_date, end_date }) =>
      requests
        .filter(
          request =>
            (status === undefined || request.adjust_status === String(status)) &&
            (company_id === undefined || request.company_id === Number(company_id)) &&
            (position_id === undefined || 7101 + request.salesperson === Number(position_id)) &&
            (start_date === undefined || (request.day >= start_date && request.day <= end_date)),
        )
        .slice(offset, offset + limit),
    getAdjustDetail: ({ id }) => requestOf(id),
    adjustPriceReview({ id, status }) {
      // Writes to the shared request itself. The number 1 gives '1'; anything else gives '2'.
      requestOf(id).adjust_status = status === 1 ? '1' : '2';
      return {};
    },
    getTextConfig: () => ({ adjustPrice_check: JSON.stringify(rules) }),
    getOrgInfoByParentId: ({ parent_id }) => organisations[parent_id] ?? [],
    getSaleInfos: () =>
      salespeople.slice(0, 2).map(({ positions: [{ position_id }], sales_name }) => ({
        position_id: Number(position_id),
        user_name: sales_name,
      })),
  });
};

export const sampleParams = {
  ViewPriceCheckRecordList: { showTopMenu: true },
  ViewPriceAdjustDetail: { id: 5200 },
};
