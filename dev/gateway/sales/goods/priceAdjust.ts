/*
 * Answers requests for other prices for single merchants, from filing to review. Up to 45 earlier
 * requests are made from the run's companies, and lists, counts and details all read that one
 * array. New requests enter through file, at the front: a raise changes the merchant's price at
 * once, while a reduction waits until adjustPriceReview accepts it. Changed prices are held by
 * currentPrices, so goods have to be read through prices.of to show them.
 */
import dayjs from 'dayjs';
import { priceAdjustOperations } from '#/features/sales/goods/priceAdjust/operations';
import type { MerchantGoods, MerchantUnit, PastRequest } from '#/features/sales/goods/priceAdjust/records';
import type { SampleCompany } from '#dev/samples/companies';
import { pastMoment } from '#dev/samples/dates';
import { receiptPicture } from '#dev/samples/goods';
import { ordersOf } from '#dev/samples/orders';
import { organisationsBelow } from '#dev/samples/organisations';
import { currentPrices, type PricedSample, pricedGoods } from '#dev/samples/pricedGoods';
import { SALES } from '#dev/samples/salespeople';
import { sellers, sellersIn } from '#dev/samples/sellers';
import { type Handlers, Refusal, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';
import { mainTypesOf } from '../merchants/merchantDetail/descriptions';
import { companyOf } from '../merchants/merchantDetail/shared';
import { sellersFor } from '../whose';
import { recommendedUnits } from './goodsRecommend';

/**
 * The keys are what getTextConfig looks for in tool_item_key, so renaming one here hides its text.
 */
const rules = {
  adjustPrice_check: {
    title: '调价审核规则',
    descs: ['1. 调价申请需在20天内审核，逾期自动失效。', '2. 审核后调价结果不能修改。'],
  },
  adjustPrice_apply: {
    title: '调价规则',
    descs: [
      '1. 调高价格立即生效，不得超过风险管控的最高单价。',
      '2. 调低价格需提供购买凭证，由主管审核。',
      '3. 每个商户每天最多调价5次。',
    ],
  },
};

/** What can be spent on a merchant's prices. */
const funds = { idle_funds: '320.00', total_funds: '1000.00' };

/** What merchants need some goods as. */
const needs: Record<number, string> = { 7000: '蔬菜', 7004: '水产', 7008: '粮油' };

/**
 * original_price is for a single unit and ssu_fp says how many are in the package; sums over a
 * package have to multiply the two.
 */
const unitOf = (sample: PricedSample): MerchantUnit => ({
  sku_id: sample.sku_id,
  ssu_id: sample.ssu_id,
  ssu_name: sample.name,
  sku_img: sample.picture,
  ssu_unit_name: sample.unit,
  ssu_fp: sample.size,
  original_price: sample.price,
  price_upper_limit: sample.limit,
  original_price_desc: sample.unitPrice,
  total_price_desc: sample.packagePrice,
});

/**
 * apply_price is also for a single unit. With '4.50' and a size of 10 the text for the whole
 * package shows ¥45.00.
 */
const askedFor = (sample: PricedSample, apply_price: string) => ({
  ...unitOf(sample),
  sku_name: sample.name,
  apply_price,
  apply_price_desc: `¥${apply_price}/${sample.unit}`,
  apply_total_price_desc: `¥${(Number(apply_price) * sample.size).toFixed(2)}/${sample.size}${sample.unit}`,
});

/** Whoever looks after a merchant asks for other prices. */
const applicantOf = (company?: SampleCompany) => ({
  positionId: company?.positionId,
  apply_name: sellers.find(({ position_id }) => position_id === company?.positionId)?.sales_name,
});

export default ({ companies }: SampleRun): Handlers => {
  const prices = currentPrices();
  /** How often a merchant has lately bought something. */
  function boughtBy(company_id: unknown, name: string) {
    // Counts orders and not lines, so an order with two lines of the same goods counts once. An
    // unknown merchant has no orders and gets an empty text, as does one that has not bought the
    // goods.
    const company = companies.find(({ id }) => id === Number(company_id));
    const orders = company ? ordersOf(company, 30) : [];
    const count = orders.filter(({ lines }) => lines.some(line => line.name === name)).length;
    return count ? `近30天购买${count}次` : '';
  }
  // The keywords are compared with the names of the units, and one match keeps all units of that
  // goods. Prices are looked up on each call, so a change shows at the next request.
  const goodsFor = (company_id: unknown, keywords = ''): MerchantGoods[] =>
    pricedGoods
      .filter(({ units }) => units.some(({ name }) => name.includes(keywords)))
      .map(({ sku_id, name, picture, units }) => ({
        sku_id,
        sku_img: picture,
        ssu_list: units.map(unit => ({
          ...unitOf(prices.of(company_id, unit)),
          order_buy: boughtBy(company_id, name),
        })),
        crm_need_info: sku_id in needs ? [{ need_name: needs[sku_id] }] : [],
      }));
  // Merchants without an owner are left out, since applicantOf takes the applicant from whoever
  // looks after them.
  const requests = companies
    .filter(({ ownerId }) => ownerId)
    .slice(0, 45)
    .map((company, index): PastRequest & { positionId?: number; day: string } => {
      const { picture, units } = pricedGoods[index % pricedGoods.length];
      const [{ price, unit }] = units;
      // Days repeat after twenty, so index 0, 20 and 40 were all filed today. These earlier
      // requests are therefore not sorted by date.
      const applied = dayjs().subtract(index % 20, 'day');
      return {
        ...askedFor(units[0], (price * 0.95).toFixed(2)),
        id: 5200 + index,
        adjust_type: 2,
        ...applicantOf(company),
        day: applied.format('YYYYMMDD'),
        adjust_status: String(index % 4),
        apply_time: pastMoment(applied, '10:20'),
        company_id: company.id,
        company_name: company.name,
        apply_count_desc: index % 2 ? `采购${index + 2}${unit}` : '',
        reason: '旁边市场同款更便宜，老板要求同价',
        market_price: (price * 0.94).toFixed(2),
        img_urls: index % 3 === 0 ? [] : [picture, receiptPicture],
        refuse_reason: index % 4 === 2 ? '凭证照片看不清价格' : '',
      };
    });
  // Returns the stored request itself, not a copy, so that a review can change its status in the
  // list.
  const requestOf = (id: unknown) => {
    const request = requests.find(sample => sample.id === Number(id));
    if (!request) throw new Refusal('调价申请不存在');
    return request;
  };

  // Units from the recommendation pages are included, as their prices can be changed from there
  // too. Those in pricedGoods come first and win if an ssu_id occurs in both.
  const soldAs = (id: unknown) => {
    const units = [...pricedGoods.flatMap(goods => goods.units), ...recommendedUnits];
    const sold = units.find(({ ssu_id }) => ssu_id === Number(id));
    if (!sold) throw new Refusal('商品已下架，不能调价');
    return sold;
  };

  const file = (company_id: unknown, unit: Partial<PastRequest>, kind: 1 | 2, apply_price: string) => {
    const [known] = requests;
    const sold = soldAs(unit.ssu_id);
    const company = companies.find(({ id }) => id === Number(company_id));
    // Later fields win: applicant and goods replace those of the first request, and what the
    // caller passes in unit comes last. The id is worked out before the array grows, so after 45
    // requests numbered from 5200 the next is 5245.
    requests.unshift({
      ...known,
      ...applicantOf(company),
      ...askedFor(prices.of(company_id, sold), apply_price),
      id: 5200 + requests.length,
      company_id: Number(company_id),
      company_name: company?.name,
      day: dayjs().format('YYYYMMDD'),
      adjust_type: kind,
      adjust_status: kind === 1 ? '1' : '0',
      apply_time: dayjs().format('YYYY-MM-DD HH:mm'),
      apply_count_desc: '',
      ...unit,
    });
    // Comes after the request is stored with the old price as its original_price. Only kind 1
    // takes effect here; kind 2 was filed with status '0' and still needs a review.
    if (kind === 1) prices.change(company_id, sold, apply_price);
  };
  const historyOf = (company_id: unknown) =>
    requests.filter(request => request.company_id === Number(company_id));
  /** How often prices were changed today, and on how many days of this month. */
  const changesIn = (changes: typeof requests) => {
    const [today, month] = [dayjs().format('YYYYMMDD'), dayjs().format('YYYYMM')];
    // The month counts days and not changes: two changes on the 3rd and one on the 5th give 2.
    const days = changes.map(({ day }) => day);
    return {
      today: days.filter(day => day === today).length,
      month: new Set(days.filter(day => day.startsWith(month))).size,
    };
  };
  const kindOf = (company_id: unknown) => mainTypesOf(companyOf(companies, { company_id }))[0]?.name;

  return salesAnswersTo(priceAdjustOperations, {
    getAdjustListV2(body, person) {
      // Days are compared as text in the form YYYYMMDD. The empty start sorts before any day and
      // '~' after all digits, so a missing bound leaves that side open.
      const { limit, offset, status, company_id, position_id, start_date = '', end_date = '~' } = body;
      // Salespeople name their organisation, too, but see no requests but their own.
      const org_id = Number(body.roleCode) === SALES ? undefined : body.org_id;
      // Decides whose requests are visible: one is listed only if the position that filed it
      // belongs to somebody in this team.
      const team = sellersFor({ ...body, org_id, mock_position_id: position_id }, person);
      return requests
        .filter(
          request =>
            (status === undefined || request.adjust_status === String(status)) &&
            (company_id === undefined || request.company_id === Number(company_id)) &&
            team.some(seller => seller.position_id === request.positionId) &&
            request.day >= start_date &&
            request.day <= end_date,
        )
        .slice(offset, offset + limit);
    },
    getAdjustDetail({ id }) {
      const request = requestOf(id);
      const { company_id, positionId, original_price, apply_price, ssu_fp } = request;
      const { today, month } = changesIn(historyOf(company_id));
      // Counts over all merchants of the same seller, unlike the counts above, which are for this
      // one merchant.
      const ofSeller = changesIn(requests.filter(other => other.positionId === positionId));
      // Lowering 5.00 to 4.75 for a package of 10 saves 2.50. For a raise the result is negative,
      // and bonus stays empty.
      const saved = (Number(original_price) - Number(apply_price)) * Number(ssu_fp);
      return {
        ...request,
        company_class: kindOf(company_id),
        company_adjust_desc: `今日调价${today}次，本月调价${month}天`,
        bd_today_adjust_desc: `今日调价${ofSeller.today}次`,
        funds_pool_desc: `剩余¥${funds.idle_funds}`,
        bonus: saved > 0 ? `¥${saved.toFixed(2)}` : '',
      };
    },
    adjustPriceReview({ id, status }) {
      const request = requestOf(id);
      // Only a request with status '0' can be decided, so a second review can neither reverse the
      // first nor change the price again.
      if (request.adjust_status !== '0') throw new Refusal('该申请已处理');
      // The request brings a number, but statuses are stored as text. 1 accepts, and any other
      // value is stored as '2', refused.
      request.adjust_status = status === 1 ? '1' : '2';
      if (status === 1) prices.change(request.company_id, soldAs(request.ssu_id), request.apply_price);
      return {};
    },
    getTextConfig: ({ tool_item_key }) =>
      Object.fromEntries(
        Object.entries(rules)
          .filter(([key]) => tool_item_key.includes(key))
          .map(([key, text]) => [key, JSON.stringify(text)]),
      ),
    // Looks one level further down: an organisation with none below it is a leaf.
    getOrgInfoByParentId: ({ parent_id }) =>
      organisationsBelow(Number(parent_id)).map(({ org_id: id, org_name: name }) => ({
        id,
        name,
        is_leaf: organisationsBelow(id).length ? 0 : 1,
      })),
    getSaleInfos: ({ org_id }) =>
      sellersIn(Number(org_id)).map(({ position_id, sales_name: user_name }) => ({ position_id, user_name })),

    adjustPriceHome: ({ company_id }) => ({
      ...funds,
      company_today_adjust_times: changesIn(historyOf(company_id)).today,
      company_month_adjust_times: changesIn(historyOf(company_id)).month,
      company_name: companies.find(({ id }) => id === Number(company_id))?.name,
      company_class: kindOf(company_id),
    }),
    // A filter of 0, or none at all, keeps both kinds; otherwise it has to equal adjust_type.
    getAdjustList: ({ company_id, filter = 0, limit, offset }) =>
      historyOf(company_id)
        .filter(({ adjust_type }) => filter === 0 || adjust_type === filter)
        .slice(offset, offset + limit),
    hasAdjustHistory: ({ company_id }) => historyOf(company_id).length > 0,
    getSkuRecommend: ({ company_id }) => ({ is_show: 1, sku_list: goodsFor(company_id).slice(0, 6) }),
    searchSku: ({ company_id, keywords, limit, offset }) => ({
      sku_list: goodsFor(company_id, keywords).slice(offset, offset + limit),
    }),
    // Offers one unit per goods, the first, for at most five goods.
    batchSsu: ({ company_id }) =>
      goodsFor(company_id)
        .flatMap(({ ssu_list = [] }) => ssu_list.slice(0, 1))
        .slice(0, 5),
    batchAdjust({ company_id, s_id }) {
      // Rows left at their old price are not filed. apply_price is made a number because the
      // comparison is strict: '2.00' against 2 counts as unchanged.
      const raised = s_id.filter(
        ({ apply_price, original_price }: RequestBody) => Number(apply_price) !== original_price,
      );
      for (const { ssu_id, apply_price } of raised) file(company_id, { ssu_id }, 1, apply_price);
      return `已调高${raised.length}个商品的价格`;
    },
    adjustPrice({ company_id, ssu_id, apply_price, reason, market_price, img_urls }) {
      // Filed as kind 2 with its reason and pictures, so the merchant's price stays as it is until
      // the review.
      file(company_id, { ssu_id, reason, market_price, img_urls }, 2, apply_price);
      return {};
    },
  });
};

const COMPANY = 800100;

/**
 * Request 5200 is the first of the earlier ones and has status '0', so its detail can still be
 * reviewed until somebody decides it.
 */
export const sampleParams = {
  ViewPriceCheckRecordList: { showTopMenu: true },
  ViewPriceAdjustDetail: { id: 5200 },
  ViewCapitalPoolAndHistory: { company_id: COMPANY },
  ViewPriceAdjustList: { company_id: COMPANY },
  ViewPriceSearchList: { company_id: COMPANY },
  ViewBatchTurnUp: { company_id: COMPANY },
  ViewAddSearch: { company_id: COMPANY },
  ViewPriceAdjustEdit: { company_id: COMPANY, item: unitOf(pricedGoods[0].units[0]) },
};
