/*
 * Answers the commission pages with figures reckoned from the sample run. sellersFor settles whose
 * figures are meant, reckonedMonth the period, and commissionOf gives the orders, shares and goals
 * that the handlers shape into rows. The one thing kept between requests is the status of the
 * commission document.
 */
import { commissionOperations } from '#/features/sales/earnings/commission/operations';
import { commissionOf, type Goal, pointsOf, reckonedMonth } from '#dev/samples/commission';
import { isCore } from '#dev/samples/companies';
import { classes } from '#dev/samples/goods';
import { type Handlers, pageOf, type SampleRun, salesAnswersTo } from '../../sample';
import { sellersFor } from '../whose';

export const sampleParams = {
  ViewCommissionHistory: {
    thisMonthSalary: '5230.50',
    lastMonthSalery: '6120.00',
    beforeLastMonthSalery: '4876.20',
  },
  ViewCategoryNewOpen: { query_type: 'new_open' },
};

/** The days that are counted. */
const soFar = () => {
  // The year stands only before the first day, so both days are expected to lie in the same year.
  const [from, to] = reckonedMonth();
  return `${from.format('YYYY.MM.DD')}-${to.format('MM.DD')}`;
};

export default (run: SampleRun): Handlers => {
  // setDoucmentStatus writes it and getBdVisualizationDetail reports it, so a confirmed document
  // stays confirmed for as long as these handlers live.
  let document_status = 1;
  return salesAnswersTo(commissionOperations, {
    getCommissionByBd(body, person) {
      // Index 0 is the current period and 1 the one before. Of the earlier one only the daily
      // average is used below.
      const months = [0, 1].map(back => {
        const period = reckonedMonth(back);
        const { orders, amount, share } = commissionOf(run, sellersFor(body, person), period);
        // Adds 1 because the first day counts too: the 1st to the 20th is 20 days.
        const days = period[1].diff(period[0], 'day') + 1;
        // Counts orders of core companies, not the companies: 45 such orders in 20 days make 2.25,
        // rounded to 2.
        const active = Math.round(orders.filter(({ company }) => isCore(company)).length / days);
        return { amount, share, active };
      });
      const [{ amount, share }] = months;
      return [
        {
          salary_money: share,
          commission_days: soFar(),
          pre_money: share,
          rec_money: amount,
          protect_ration: 1,
          core_alive_threshold_count_1: months[0].active,
          core_alive_threshold_count_2: months[1].active,
        },
      ];
    },
    getBdVisualizationDetail(body, person) {
      const own = sellersFor(body, person);
      const [now, last, beforeLast] = [0, 1, 2].map(back => commissionOf(run, own, reckonedMonth(back)));
      // Narrows this month's reached goals to some kinds, so that each reward below is the points
      // of its own kinds.
      const of = (...kinds: Goal['kind'][]) => now.reached.filter(({ kind }) => kinds.includes(kind));
      // Gives the value as text with two decimals. The number of new categories is written without
      // it, to stay a whole number.
      const figure = (group: number, quota_desc: string, value: number, more?: object) => ({
        group,
        quota_desc,
        quota_value: value.toFixed(2),
        ...more,
      });
      return {
        this_interval_desc: soFar(),
        this_month_number: now.total,
        this_month_salary: now.total,
        last_month_salary: last.total,
        before_last_salary: beforeLast.total,
        document_status,
        document_desc: '佣金制度已更新，请及时查看',
        show_history: 1,
        salary_json: [
          figure(1, 'GMV提成(元)', now.share, { quota_message: '有效GMV乘以提成比例' }),
          figure(1, '新开奖励(元)', pointsOf(of('opened')), { new_desc: '新' }),
          figure(1, '复活奖励(元)', pointsOf(of('back'))),
          figure(1, '维护奖励(元)', pointsOf(of('visit', 'orders'))),
          figure(2, '品类新开奖励(元)', pointsOf(of('category'))),
          { group: 2, quota_desc: '新开品类(个)', quota_value: of('category').length },
        ],
        header_list: [
          {
            group: 2,
            header_name: '品类新开',
            header_desc: '查看明细',
            jump_content: 'V-IRE/ViewCategoryNewOpen?query_type=new_open',
          },
        ],
      };
    },
    getRollingText: () => '本月佣金将于次月15日发放，如有疑问请联系区域人事。',
    getDocumentUrl: () => '/gateway/sales-h5/knowledges/723',
    setDoucmentStatus({ status }) {
      document_status = status;
      return {};
    },
    // Types start at 1, which leaves 0 or none free to mean all classes in getOpenComDetail.
    getCategoryEnum: () => classes.map((class_name, index) => ({ class_name, class_type: index + 1 })),
    getOpenComDetail({ page_num, page_size, class_type, query_type, ...body }, person) {
      // Nothing has been taken back.
      if (query_type === 'negative') return [];
      const { reached, opened } = commissionOf(run, sellersFor(body, person));
      // Turns the type back into a class: type 2 is classes[1]. Without a type all classes are
      // wanted.
      const wanted = class_type ? [classes[class_type - 1]] : classes;
      const merchants = opened.map(company => ({
        company_name: company.name,
        company_id: company.id,
        class_list: reached
          .filter(goal => goal.company === company && goal.category && wanted.includes(goal.category))
          .map(goal => ({
            class_name: goal.category,
            date: goal.date?.slice(0, 10),
            money: `+${pointsOf([goal])}元`,
          })),
      }));
      // Merchants without a matching category go before the pages are cut; otherwise a page could
      // come out short or empty.
      return pageOf(
        merchants.filter(({ class_list }) => class_list.length > 0),
        { pageNum: page_num, pageSize: page_size },
      );
    },
  });
};
