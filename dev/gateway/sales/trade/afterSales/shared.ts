import { caseOperations } from '#/features/sales/trade/afterSales/shared/operations';
import type { AfterSaleTask, CaseMenu, CaseRow } from '#/features/sales/trade/afterSales/shared/records';
import { type Handlers, pageOf, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import type { SampleCompany } from '#dev/samples/companies';
import { goods } from '#dev/samples/goods';
import { companyOf } from '../../merchants/merchantDetail/shared';
import { afterSaleRows } from '../orders/details';

export const sampleParams = { ViewAfterSaleList: { companyId: 800100 } };

const filter: CaseMenu['filter'] = {
  nearDay: {
    type: 'flat_filter',
    label: '近30天',
    data: {
      menu: [
        { key: 7, label: '近7天' },
        { key: 30, label: '近30天', isDefault: true },
        { key: 90, label: '近90天' },
      ],
    },
  },
  searchStatus: {
    type: 'flat_filter',
    label: '全部状态',
    data: {
      menu: [
        { key: 1, label: '处理中' },
        { key: 2, label: '已完成' },
      ],
    },
  },
};

const menus: CaseMenu[] = [
  { name: '退货', businessType: 2, filter },
  { name: '赔偿', businessType: 4, filter },
  { name: '换货', businessType: 5, filter },
  { name: '补货', businessType: 6, filter },
];

/** What salespeople have to do about exchanges and replenishments, by `crmStatus`. */
const states = [
  { crmStatus: 1, statusStr: '待报销', statusColor: '#FF5615', reason: '变质腐烂' },
  { crmStatus: 2, statusStr: '待收款', statusColor: '#FF5615', reason: '缺斤短两，商户要求当天补齐全部商品' },
  { crmStatus: 4, statusStr: '报销被驳回', statusColor: '#FD615B', reason: '购买凭证看不清日期' },
  { crmStatus: 5, statusStr: '已完成', statusColor: '#333333', reason: '送错商品' },
];

/** The others are seen to by the customer service. */
const reviewed = { crmStatus: 0, statusStr: '审核中', statusColor: '#3072F6', reason: '变质腐烂' };

const HOUR = 3600;

function caseOf({ id, name }: SampleCompany, index: number, menu: CaseMenu): CaseRow {
  const { name: ssuName, picture: pic, price, unit } = goods[index % goods.length];
  return {
    ...(Number(menu.businessType) < 5 ? reviewed : states[index % states.length]),
    businessType: menu.businessType,
    businessTypeStr: menu.name,
    returnId: 940000 + index,
    orderId: 920000 + index,
    oiId: 930000 + index,
    companyId: id,
    companyName: name,
    applyTime: `2026-12-${String(23 - (index % 20)).padStart(2, '0')} 14:11`,
    pic,
    ssuName,
    format: `2${unit} / ¥${(price * 2).toFixed(2)}`,
    replenishTaskNo: `HH${940000 + index}`,
    amount: 12,
    reimbursementAmount: (price * 2).toFixed(2),
    reimbursementAmountStatusStr: Number(menu.businessType) < 5 ? '' : '待审核',
    encourageFeeAmount: 5,
    goodsLogisticsMsg: '司机已取回',
    reimbursementItem: {
      reimbursement_id: 970000 + index,
      item: {
        company_id: id,
        return_id: 940000 + index,
        business_type: menu.businessType,
        name: ssuName,
        pic,
        format: `2${unit} / ¥${(price * 2).toFixed(2)}`,
      },
    },
    picAfs: [pic],
    scriptRemark: '商户发现变质后当天在附近菜场补买',
    rApproveRejectReason: '购买凭证看不清日期',
    returnNum: `2${unit}`,
    returnAmount: (price * 2).toFixed(2),
    compensateType: '优惠券',
    compensateAmount: 10,
  };
}

function taskOf({ id, name }: SampleCompany, index: number): AfterSaleTask {
  const { name: ssu_name, picture: goods_img, price, unit } = goods[index % goods.length];
  const [business, label] = index % 2 ? [5, '换货'] : [2, '退货'];
  const now = Math.floor(Date.now() / 1000);
  return {
    id: 980000 + index,
    task_id: 980000 + index,
    company_id: id,
    company_name: name,
    curr_status: index % 4 === 3 ? 3 : 2,
    valid_start_at: String(now - (index + 1) * HOUR),
    valid_end_at: now + (index + 2) * HOUR,
    ext: {
      apply_business_type: business,
      apply_business_type_name: label,
      after_sale_id: 940000 + index,
      order_item_id: 930000 + index,
      order_id: 920000 + index,
      goods_img,
      ssu_name,
      apply_amount: `2${unit} / ¥${(price * 2).toFixed(2)}`,
      tags: [{ name: '次日达', color: '#3072F6' }],
    },
  };
}

export default ({ companies }: SampleRun): Handlers => {
  const cancelled = new Set<unknown>();
  const ownedBy = (salesId: unknown) => companies.filter(({ ownerId }) => ownerId === salesId);
  return salesAnswersTo(caseOperations, {
    saleManagerTaskList: ({ curr_page, page_size }) => ({
      list: pageOf(companies.slice(0, 26).map(taskOf), { pageNum: curr_page, pageSize: page_size }),
    }),
    taskListForTeam: () => ({
      list: ['赵敏', '孙浩', '周婷'].map((user_name, person) => {
        const rows = companies.slice(person * 4, person * 4 + 4).map(taskOf);
        return { user_name, role_code: 4, curr_status_num_3: 1, curr_status_num: rows.length, rows };
      }),
    }),
    getAfterList: body => ({ rows: afterSaleRows(companyOf(companies, body)) }),
    getAfsMenu: () => menus,
    getAfsList({ page, pageSize, businessType, searchStatus }, { sales_id }) {
      const menu = menus.find(known => known.businessType === businessType) ?? menus[0];
      const rows = ownedBy(sales_id)
        .map((company, index) => caseOf(company, index, menu))
        .filter(({ replenishTaskNo }) => !cancelled.has(replenishTaskNo))
        .filter(({ crmStatus }) => !searchStatus || (crmStatus === 5) === (Number(searchStatus) === 2));
      return { list: pageOf(rows, { pageNum: page, pageSize }), tipsMsg: `共${rows.length}单` };
    },
    getAfsByReturnIds({ returnIds: [returnId], businessType }, { sales_id }) {
      const index = returnId % 1000;
      const company = ownedBy(sales_id)[index] ?? companies[0];
      const menu = menus.find(known => known.businessType === Number(businessType)) ?? menus[0];
      const row = caseOf(company, index, menu);
      return [
        cancelled.has(row.replenishTaskNo) ? { ...row, crmStatus: 3, statusStr: '已取消', reason: '' } : row,
      ];
    },
    getOiSaleInfo: ({ return_ids, company_id }) => {
      const { name, picture: pic } = goods[0];
      return [{ oiListDeail: [{ company_id, return_id: return_ids[0], business_type: 5, name, pic }] }];
    },
    cashierScanForAfs: () => ({ url: '/gateway/sales-h5/rules' }),
    cancelRo({ replenish_task_no }) {
      cancelled.add(replenish_task_no);
      return {};
    },
  });
};
