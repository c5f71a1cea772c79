import dayjs from 'dayjs';
import { incomeOperations } from '#/features/sales/earnings/income/operations';
import type { AnalysedMerchant, IncomeModel } from '#/features/sales/earnings/income/records';
import { isCore, type SampleCompany } from '#dev/samples/companies';
import { type Handlers, pageOf, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';
import { companyCard, inPool } from '../companyCards';
import { companyOf } from '../merchants/merchantDetail/shared';

const page = (jump_content: string) => ({ jump_type: 'Page', jump_content });

export const sampleParams = {
  ViewProfitNoticeDetail: { notice_id: 1 },
  ViewProfitCompanyTaskDetail: { companyId: 800100 },
  ViewProfitCompanyAnalysisDetail: { companyId: 800100 },
};

const notices = [
  ['拓新奖励上调', '本月起，新商户首单奖励由50元上调至80元。'],
  ['收益发放时间调整', '上月收益将于本月15日随工资一起发放，请核对银行卡信息。'],
  ['积分规则说明', '积分每日凌晨更新，商户退货后相应积分会扣除。'],
].map(([notice_header, notice_content], index) => ({
  notice_id: index + 1,
  notice_header,
  notice_content,
  notice_date: dayjs().subtract(index, 'week').format('YYYY-MM-DD'),
}));

const models: IncomeModel[] = [
  {
    model_name: '拓新收益',
    model_income: '1280.00',
    quota_list: [
      { name: '新开商户(家)', value: 8 },
      { name: '有效商户(家)', value: 6, tip: '首单后七日内再次下单的商户' },
      { name: '奖励单价(元)', value: '160.00' },
      { name: '连锁奖励(元)', status: 2 },
    ],
    progress_list: [
      { title: '新开目标', tag: '差2家', desc: '完成后单价翻倍', value: 8, total: 10 },
      { title: '回访目标', desc: '每家至少回访一次', value: '12', total: '12' },
    ],
  },
  {
    model_name: '维护收益',
    model_income: '3560.50',
    quota_list: [
      { name: '维护商户(家)', value: 64 },
      { name: '成交额(元)', value: '186200' },
    ],
  },
];

const months = () => [1, 2, 3, 4, 5, 6].map(back => dayjs().subtract(back, 'month').format('YYYY年M月'));

const levelMenu = {
  type: 'flat_filter' as const,
  label: '商户状态',
  data: {
    menu: [
      { key: 'all', label: '全部', isDefault: true },
      { key: 'open', label: '今日已下单' },
      { key: 'idle', label: '今日未下单' },
    ],
  },
};

function chosen(companies: SampleCompany[], { filter = [] }: RequestBody) {
  const [key] = filter[0]?.data ?? [];
  if (key === 'open') return companies.filter(({ todayAmount }) => todayAmount > 0);
  return key === 'idle' ? companies.filter(({ todayAmount }) => todayAmount === 0) : companies;
}

/** What gives points at a merchant, and whether that was done. */
const pointTasks = ({ id, weekVisits, todayAmount }: SampleCompany) => [
  { title: '本周上门拜访', score: 10, isDone: weekVisits > 0, link: `V-IRE/ViewVisitHome?companyId=${id}` },
  {
    title: '今日下单满300元',
    score: 10,
    isDone: todayAmount >= 300,
    link: `V-IRE/ViewOrderList?companyId=${id}`,
  },
  {
    title: '今日下单满2000元',
    score: 20,
    isDone: todayAmount >= 2000,
    link: `V-IRE/ViewGoodRecommend?companyId=${id}`,
  },
];

function pointsOf(company: SampleCompany) {
  const sum = (tasks: { score: number }[]) => tasks.reduce((total, { score }) => total + score, 0);
  const tasks = pointTasks(company);
  return { tasks, max_score: sum(tasks), cur_score: sum(tasks.filter(({ isDone }) => isDone)) };
}

const pointMerchant = (company: SampleCompany) => {
  const { max_score, cur_score } = pointsOf(company);
  return {
    company_id: company.id,
    company_name: company.name,
    tags: [{ name: isCore(company) ? '核心商户' : '普通商户', style: { font_color: '#3072F6' } }],
    end_time: dayjs().format('YYYY-MM-DD'),
    max_score,
    cur_score,
  };
};

function analysed(company: SampleCompany, point: RequestBody['point']): AnalysedMerchant {
  const { base_info, ...card } = companyCard(company, 'A', point);
  return {
    ...card,
    base_info: {
      ...base_info,
      company_id: company.id,
      ...page(`V-IRE/ViewNewStoreDetail?companyId=${company.id}`),
    },
    op_info: [],
    data_jump: page(`V-IRE/ViewProfitCompanyAnalysisDetail?companyId=${company.id}`),
  };
}

const points = (companies: SampleCompany[], lastDay = dayjs()) =>
  companies.map(({ id, name }, index) => ({
    title: name,
    title_desc: String(id),
    item_desc: index % 2 ? '完成首次拜访' : '新开品类：蔬菜',
    value: `+${5 + (index % 4) * 5}`,
    date: lastDay.subtract(index, 'day').format('YYYY-MM-DD'),
  }));

const text = (content: string | number) => ({ content });

export default ({ companies }: SampleRun): Handlers => {
  let document_status = 1;
  const paged = <Row>(rows: Row[], { page_num, page_size }: RequestBody) =>
    pageOf(rows, { pageNum: page_num, pageSize: page_size });
  return salesAnswersTo(incomeOperations, {
    getProfitHomeTabConfig: () => [{ page: 'ViewProfitHomePage' }, { page: 'ViewProfitCompanyAnalysis' }],
    getProfitIncomeInfo: (_, { sales_name, positions: [position] }) => ({
      user_info: {
        head_img: 'icon/avatar_1',
        user_name: sales_name,
        sale_code: position.sale_code,
        org_path_name: position.org_path_name,
      },
      income_total: '4840.50',
      date_interval: `${dayjs().format('MM')}.01-${dayjs().format('MM.DD')}`,
      is_show_history: 1,
      update_time: dayjs().format('YYYY-MM-DD 06:00'),
      update_message: '每日6点更新前一日的数据',
      model_list: models.map(({ model_name, model_income }, index) => ({
        model_name,
        model_income,
        ...(index === 0 && { model_jump: page('V-IRE/ViewProfitByNew') }),
      })),
      model_detail_list: models.map(model => ({
        ...model,
        update_message: '每日6点更新前一日的数据',
        cycle_date: `${dayjs().format('YYYY.MM')}.01-${dayjs().endOf('month').format('MM.DD')}`,
      })),
      document_status,
      document_desc: '收益制度已更新，请及时查看',
      document_url: '/gateway/sales-h5/knowledges/723',
    }),
    setProfitDocumentStatus({ status }) {
      document_status = status;
      return {};
    },
    getProfitNotice: ({ notice_id }) =>
      notice_id ? notices.find(notice => notice.notice_id === Number(notice_id)) : notices,
    getProfitEnum: ({ query_type }) =>
      String(query_type).endsWith('month_enum') ? months() : { status: levelMenu },
    getProfitIncomeHistory({ income_date = '' }) {
      const base = 800 + months().indexOf(income_date) * 60;
      return {
        total_income: (base * 3).toFixed(2),
        income_list: [
          { income_name: '拓新收益(元)', income_value: base.toFixed(2) },
          { income_name: '维护收益(元)', income_value: (base * 2).toFixed(2) },
        ],
      };
    },
    getProfitActivityDetail: body =>
      paged(
        companies.slice(0, 32).map(({ name }, index) => ({
          company_name: name,
          date: dayjs().subtract(index, 'day').format('YYYY-MM-DD'),
          salary: `${(index % 5) * 10 + 20}.00`,
        })),
        body,
      ),
    getProfitPointHistory({ mon, company_id, ...body }) {
      const found = companies.filter(({ id, ownerId }) =>
        mon ? ownerId && id % 7 !== months().indexOf(mon) : String(id) === company_id,
      );
      const lastDay = mon
        ? dayjs()
            .subtract(1 + months().indexOf(mon), 'month')
            .endOf('month')
        : undefined;
      return { list: paged(points(found, lastDay), body), total_score: found.length * 12 };
    },
    getScoreCompanyList(body, { sales_id }) {
      const merchants = chosen(inPool(companies, 1, sales_id), body).map(pointMerchant);
      return {
        list: paged(merchants, body),
        total_score: merchants.reduce((sum, { cur_score }) => sum + cur_score, 0),
        salary_money: '1280.00',
        message: '积分越高，预估收益越高',
      };
    },
    getProfitCompanyScoreDetail(body) {
      const company = companyOf(companies, body);
      const { tasks, max_score, cur_score } = pointsOf(company);
      return {
        score_quotas: [
          { name: '当前积分', value: cur_score },
          { name: '最高积分', value: max_score },
        ],
        abstract_quotas: [
          { name: '商户', value: company.name },
          { name: '截止时间', value: dayjs().format('YYYY-MM-DD') },
        ],
        message: '商户退货后，相应积分会扣除',
        items: [
          {
            need_info: {
              title: '每完成一项，得相应积分',
              tags: [{ name: '进行中', style: { font_color: '#3072F6' } }],
              end_time: '今日24:00截止',
            },
            list: tasks.map(({ title, score, isDone, link }) => ({
              title,
              desc: `奖励${score}积分`,
              task_detail: isDone ? '已完成' : '去完成',
              click_action: isDone ? undefined : page(link),
            })),
          },
        ],
      };
    },
    getCompanyAnalysisInfo({ company_id, point, ...body }, { sales_id }) {
      const own = chosen(inPool(companies, 1, sales_id), body);
      const found = company_id
        ? own.filter(({ id, name }) => String(id) === company_id || name.includes(String(company_id)))
        : own;
      return { companies: paged(found, body).map(company => analysed(company, point)) };
    },
    getProfitCompanyAnalysisDetail: () => [
      ['品类', '本月成交(元)', '上月成交(元)', '下单次数', '变化'].map(text),
      ...['蔬菜', '肉类', '粮油', '冻品'].map((name, index) => [
        text(name),
        text(1200 + index * 340),
        text(1500 + index * 210),
        text(12 - index),
        {
          type: 'notice' as const,
          content: [
            { type: index % 2 ? 'up' : 'down', content: `成交${8 + index}%` },
            { type: index % 3 ? 'down' : 'up', content: `次数${3 + index}%` },
          ],
        },
      ]),
    ],
  });
};
