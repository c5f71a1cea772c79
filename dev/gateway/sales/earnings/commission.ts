import dayjs from 'dayjs';
import { commissionOperations } from '#/features/sales/earnings/commission/operations';
import { daysAgo } from '#dev/samples/dates';
import type { SampleRun } from '../../sample';
import { type Handlers, salesAnswersTo } from '../../sample';

export const sampleParams = {
  ViewCommissionHistory: {
    thisMonthSalary: '5230.50',
    lastMonthSalery: '6120.00',
    beforeLastMonthSalery: '4876.20',
  },
  ViewCategoryNewOpen: { query_type: 'new_open' },
};

/** The days that are counted until today. */
const soFar = `${daysAgo(1, 'YYYY.MM.01')}-${daysAgo(1, 'MM.DD')}`;

const categories = ['蔬菜', '肉类', '粮油', '冻品', '水产', '调味品'];

const figures = [
  { group: 1, quota_value: '2860.00', quota_desc: 'GMV提成(元)', quota_message: '有效GMV乘以提成比例' },
  { group: 1, quota_value: '1200.00', quota_desc: '新开奖励(元)', new_desc: '新' },
  { group: 2, quota_value: '860.50', quota_desc: '品类新开奖励(元)' },
  { group: 2, quota_value: 12, quota_desc: '新开品类(个)' },
  { group: 1, quota_value: '310.00', quota_desc: '复活奖励(元)' },
];

export default ({ companies }: SampleRun): Handlers => {
  let document_status = 1;
  return salesAnswersTo(commissionOperations, {
    getCommissionByBd: () => [
      {
        salary_money: 5230.5,
        commission_days: soFar,
        pre_money: '4754.99',
        rec_money: '186320.00',
        protect_ration: 1.1,
        core_alive_threshold_count_1: 46,
        core_alive_threshold_count_2: 42,
      },
    ],
    getBdVisualizationDetail: () => ({
      this_interval_desc: soFar,
      this_month_number: '5230.50',
      this_month_salary: '5230.50',
      last_month_salary: '6120.00',
      before_last_salary: '4876.20',
      document_status,
      document_desc: '佣金制度已更新，请及时查看',
      show_history: 1,
      salary_json: figures,
      header_list: [
        {
          group: 2,
          header_name: '品类新开',
          header_desc: '查看明细',
          jump_content: 'V-IRE/ViewCategoryNewOpen?query_type=new_open',
        },
      ],
    }),
    getRollingText: () => '本月佣金将于次月15日发放，如有疑问请联系区域人事。',
    getDocumentUrl: () => '/gateway/sales-h5/knowledges/723',
    setDoucmentStatus({ status }) {
      document_status = status;
      return {};
    },
    getCategoryEnum: () => categories.map((class_name, index) => ({ class_name, class_type: index + 1 })),
    getOpenComDetail: ({ page_num, page_size, class_type, query_type }) =>
      companies
        .slice((page_num - 1) * page_size, Math.min(page_num * page_size, 12))
        .map((company, index) => ({
          company_name: company.name,
          company_id: company.id,
          class_list: categories
            .map((class_name, category) => ({
              class_name,
              date: dayjs()
                .subtract(index + category, 'day')
                .format('YYYY-MM-DD'),
              money: `${query_type === 'negative' ? '-' : '+'}${20 + 10 * category}元`,
            }))
            .filter((_, category) => (class_type ? category === class_type - 1 : category % 3 === index % 3)),
        })),
  });
};
