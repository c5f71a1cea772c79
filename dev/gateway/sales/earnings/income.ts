/*
 * Answers the income pages: totals, history, notices, scores and the analysis of merchants. Most
 * figures start from commissionOf, either through earnedBy for the sellers a request is about or
 * through earnedWith for a single merchant. modelsOf splits the result into the two ways to earn,
 * and other handlers list its goals, where a reached goal adds to the current score and any goal
 * to the highest possible one. The document status is the only state kept between requests.
 */
import dayjs from 'dayjs';
import { incomeOperations } from '#/features/sales/earnings/income/operations';
import type { IncomeModel } from '#/features/sales/earnings/income/records';
import { commissionOf, describe, type Goal, pointsOf, reckonedMonth } from '#dev/samples/commission';
import { isCore, type SampleCompany } from '#dev/samples/companies';
import { isOwn } from '#dev/samples/performance';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { sellers } from '#dev/samples/sellers';
import { type Handlers, pageOf, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';
import { companyOf } from '../merchants/merchantDetail/shared';
import { sellersFor } from '../whose';
import { analysed, categoryTable } from './income/merchantFigures';

const page = (jump_content: string) => ({ jump_type: 'Page', jump_content });

export const sampleParams = {
  ViewProfitNoticeDetail: { notice_id: 1 },
  ViewProfitCompanyTaskDetail: { companyId: 800100 },
  ViewProfitCompanyAnalysisDetail: { companyId: 800100 },
};

/**
 * The id is the position plus 1, so it is never 0, which getProfitNotice would take for no id.
 * Each notice is dated a week before the one above it.
 */
const notices = [
  ['拓新奖励上调', '本月起，新商户首单奖励由50元上调至80元。'],
  ['收益发放时间调整', '上月收益将于本月15日随工资一起发放，请核对银行卡信息。'],
  ['积分规则说明', '积分每日凌晨更新，每1积分计1元收益。'],
].map(([notice_header, notice_content], index) => ({
  notice_id: index + 1,
  notice_header,
  notice_content,
  notice_date: dayjs().subtract(index, 'week').format('YYYY-MM-DD'),
}));

/** The first one shows first. */
const months = (from: number) =>
  [0, 1, 2, 3, 4, 5].map(index => reckonedMonth(from + index)[0].format('YYYY年M月'));

/**
 * The keys must stay those that chosen looks for; it treats an unknown key like "all".
 */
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

/**
 * Reads just the first key of the first filter. With no filter, or an empty one, the key is
 * undefined and all companies are kept.
 */
function chosen(companies: SampleCompany[], { filter = [] }: RequestBody) {
  const [key] = filter[0]?.data ?? [];
  if (key === 'open') return companies.filter(({ todayAmount }) => todayAmount > 0);
  return key === 'idle' ? companies.filter(({ todayAmount }) => todayAmount === 0) : companies;
}

/**
 * Cuts a time off the date; a goal that has not been reached has no date and gives undefined.
 */
const dateOf = ({ date }: Goal) => date?.slice(0, 10);
/**
 * Starts from the first day of the period, so it gives the last day of the calendar month even if
 * the period itself ends sooner.
 */
const monthEnd = () => reckonedMonth()[0].endOf('month').format('YYYY-MM-DD');

/** The ways to earn, and what each has brought. */
const modelsOf = (earned: ReturnType<typeof commissionOf>): IncomeModel[] => {
  // Counts visit goals as merchants, which holds as long as a merchant has at most one of them.
  const visited = earned.reached.filter(({ kind }) => kind === 'visit').length;
  // With 30 merchants and 27 visited the tag reads 差3家; at 0 it turns to 已完成.
  const missing = earned.companies.length - visited;
  return [
    {
      model_name: '拓新收益',
      model_income: earned.points.toFixed(2),
      quota_list: [
        { name: '新开商户(家)', value: earned.opened.length },
        { name: '复活商户(家)', value: earned.back.length, tip: '三十天没有下单后再次下单的商户' },
        { name: '当前积分', value: earned.points, tip: '每1积分计1元' },
        { name: '连锁奖励(元)', status: 2 },
      ],
      progress_list: [
        {
          title: '拜访目标',
          tag: missing ? `差${missing}家` : '已完成',
          desc: '每家每月至少上门一次',
          value: visited,
          total: earned.companies.length,
        },
      ],
    },
    {
      model_name: '维护收益',
      model_income: earned.share.toFixed(2),
      quota_list: [
        { name: '维护商户(家)', value: earned.companies.length },
        { name: '成交额(元)', value: earned.amount },
      ],
    },
  ];
};

export default (run: SampleRun): Handlers => {
  const { companies } = run;
  // Set by setProfitDocumentStatus and reported with the next getProfitIncomeInfo.
  let document_status = 1;
  // back is the number of months to go back, with 0 for the current one.
  const earnedBy = (body: RequestBody, person: SampleSalesperson, back = 0) =>
    commissionOf(run, sellersFor(body, person), reckonedMonth(back));
  /** What one merchant has brought, and can. */
  const earnedWith = (company: SampleCompany) => {
    // The sellers come from the merchant's own position, not from who asks, so a merchant's score
    // is the same for everybody.
    const own = sellers.filter(({ position_id }) => position_id === company.positionId);
    return commissionOf({ ...run, companies: [company] }, own);
  };
  const paged = <Row>(rows: Row[], { page_num, page_size }: RequestBody) =>
    pageOf(rows, { pageNum: page_num, pageSize: page_size });
  return salesAnswersTo(incomeOperations, {
    getProfitHomeTabConfig: () => [{ page: 'ViewProfitHomePage' }, { page: 'ViewProfitCompanyAnalysis' }],
    getProfitIncomeInfo(body, person) {
      const {
        sales_name,
        positions: [position],
      } = person;
      const earned = earnedBy(body, person);
      const models = modelsOf(earned);
      // Two ranges are made of this: date_interval ends with the period, cycle_date with the
      // calendar month.
      const [from, to] = reckonedMonth();
      return {
        user_info: {
          head_img: 'icon/avatar_1',
          user_name: sales_name,
          sale_code: position.sale_code,
          org_path_name: position.org_path_name,
        },
        income_total: earned.total,
        date_interval: `${from.format('MM.DD')}-${to.format('MM.DD')}`,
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
          cycle_date: `${from.format('YYYY.MM.DD')}-${from.endOf('month').format('MM.DD')}`,
        })),
        document_status,
        document_desc: '收益制度已更新，请及时查看',
        document_url: '/gateway/sales-h5/knowledges/723',
      };
    },
    setProfitDocumentStatus({ status }) {
      document_status = status;
      return {};
    },
    // With an id the answer is a single notice, without one the whole list. The id is made a
    // number because the comparison is strict and it may come as text.
    getProfitNotice: ({ notice_id }) =>
      notice_id ? notices.find(notice => notice.notice_id === Number(notice_id)) : notices,
    // The income history begins with last month, the point history with the current one. The
    // handlers that take a chosen month back must search the same list, or they would be a month
    // off. Any other query gets the status filter.
    getProfitEnum({ query_type }) {
      if (query_type === 'history_month_enum') return months(1);
      return query_type === 'point_history_month_enum' ? months(0) : { status: levelMenu };
    },
    // The list starts at last month, hence the 1: its third entry has index 2 and means 3 months
    // back. A month that isn't in the list gives -1, so the sum is 0 and the current month is
    // shown.
    getProfitIncomeHistory({ income_date = '', ...body }, person) {
      const earned = earnedBy(body, person, 1 + months(1).indexOf(income_date));
      return {
        total_income: earned.total,
        income_list: modelsOf(earned).map(({ model_name, model_income }) => ({
          income_name: `${model_name}(元)`,
          income_value: model_income,
        })),
      };
    },
    getProfitActivityDetail: (body, person) =>
      paged(earnedBy(body, person).reached, body).map(goal => ({
        company_name: goal.company.name,
        date: dateOf(goal),
        salary: describe(goal).points.toFixed(2),
      })),
    // A month takes precedence, and company_id is then not used. Without a month the history is
    // that of one merchant, and with neither it is empty. The total covers all that was reached,
    // not just the page.
    getProfitPointHistory({ mon, company_id, ...body }, person) {
      const company = companies.find(({ id }) => String(id) === company_id);
      const { reached } = mon
        ? earnedBy(body, person, months(0).indexOf(mon))
        : { reached: company ? earnedWith(company).reached : [] };
      return {
        list: paged(reached, body).map(goal => {
          const { title, points } = describe(goal);
          const { id, name } = goal.company;
          return {
            title: name,
            title_desc: String(id),
            item_desc: title,
            value: `+${points}`,
            date: dateOf(goal),
          };
        }),
        total_score: pointsOf(reached),
      };
    },
    getScoreCompanyList(body, person) {
      const { companies: own, goals, reached, points } = earnedBy(body, person);
      // Goals are matched to a merchant by identity, so the companies must be the very objects the
      // goals refer to; a copy would score 0.
      const scoreOf = (list: Goal[], company: SampleCompany) =>
        pointsOf(list.filter(goal => goal.company === company));
      // The filter and the page narrow the list only; total_score and salary_money stay those of
      // all his merchants.
      return {
        list: paged(chosen(own, body), body).map(company => ({
          company_id: company.id,
          company_name: company.name,
          tags: [{ name: isCore(company) ? '核心商户' : '普通商户', style: { font_color: '#3072F6' } }],
          end_time: monthEnd(),
          max_score: scoreOf(goals, company),
          cur_score: scoreOf(reached, company),
        })),
        total_score: points,
        salary_money: points.toFixed(2),
        message: '每1积分计1元，每日凌晨更新',
      };
    },
    getProfitCompanyScoreDetail(body) {
      const company = companyOf(companies, body);
      // points is what has been reached so far, while the goals include the open ones and give the
      // highest score.
      const { goals, points } = earnedWith(company);
      return {
        score_quotas: [
          { name: '当前积分', value: points },
          { name: '最高积分', value: pointsOf(goals) },
        ],
        abstract_quotas: [
          { name: '商户', value: company.name },
          { name: '截止时间', value: monthEnd() },
        ],
        message: '积分每日凌晨更新',
        items: [
          {
            need_info: {
              title: '每完成一项，得相应积分',
              tags: [{ name: '进行中', style: { font_color: '#3072F6' } }],
              end_time: '本月底截止',
            },
            list: goals.map(goal => {
              // The goal's page is renamed because page is also the helper that builds the link. A
              // goal with a date is done and gets no link.
              const { title, points, page: route } = describe(goal);
              return {
                title,
                desc: `奖励${points}积分`,
                task_detail: goal.date ? '已完成' : '去完成',
                click_action: goal.date ? undefined : page(`V-IRE/${route}?companyId=${company.id}`),
              };
            }),
          },
        ],
      };
    },
    getCompanyAnalysisInfo({ company_id, point, ...body }, person) {
      const own = chosen(companies.filter(isOwn(sellersFor(body, person))), body);
      // company_id can be a whole id or part of a name: 800100 must match the id in full, while
      // two characters of a name are enough. The search runs within his own merchants that passed
      // the filter.
      const found = company_id
        ? own.filter(({ id, name }) => String(id) === company_id || name.includes(String(company_id)))
        : own;
      return { companies: paged(found, body).map(company => analysed(company, point)) };
    },
    getProfitCompanyAnalysisDetail: body => categoryTable(companyOf(companies, body)),
  });
};
