/*
 * Answers the pages on a salesperson's points and level. bookingsOf lists what brought or cost
 * points, and the sums, the level ladder and the point list are all drawn from it, so they agree
 * with each other. userInfoOf makes the level card from the same list for use elsewhere. Whether
 * somebody has seen his promotion notice is remembered between requests, and the check for
 * violations asks the violation handlers.
 */
import dayjs from 'dayjs';
import type { UserInfo } from '#/features/sales/blocks/userLevel';
import { growthOperations } from '#/features/sales/earnings/growth/operations';
import { violationOperations } from '#/features/sales/teams/violations/operations';
import { sharePoints } from '#dev/samples/commission';
import type { SampleCompany } from '#dev/samples/companies';
import { dayOfMonth, daysAgo, pastMoment } from '#dev/samples/dates';
import { isOwn } from '#dev/samples/performance';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { type Handlers, type SampleRun, salesAnswersTo } from '../../sample';
import { sellersFor } from '../whose';

const page = (jump_content: string) => ({ jump_type: 'Page', jump_content });
/**
 * Only the first position decides. A manager gets the other ladder, the team bookings and the team
 * category.
 */
const isManager = ({ positions }: SampleSalesperson) => positions[0].role_code !== 112;

/** The kinds of points. */
const [PROCESS, COMMISSION, LEARNING, COMPLAINT, TEAM, EXTRA] = [1, 2, 3, 4, 5, 6];
/**
 * TEAM is left out because getLevelList adds it for managers alone.
 */
const categories = [
  { name: '过程管理', tag: PROCESS },
  { name: '佣金积分', tag: COMMISSION },
  { name: '学习任务', tag: LEARNING },
  { name: '投诉违规', tag: COMPLAINT },
  { name: '额外积分', tag: EXTRA },
];

/**
 * Name, title and the points required. The rows must rise by points, as ladder takes the last one
 * that the points suffice for, and neighbours in the list are treated as neighbouring levels.
 */
const salesLevels = [
  ['P1-1', '见习销售', -100],
  ['P1-2', '初级销售', 0],
  ['P1-3', '初级销售', 60],
  ['P2-0', '中级销售', 120],
  ['P2-1', '中级销售', 200],
  ['P2-2', '中级销售', 300],
  ['P2-3', '中级销售', 420],
  ['P3-1', '高级销售', 560],
  ['P3-2', '高级销售', 720],
] as const;
const managerLevels = [
  ['M0-1', '储备主管', -100],
  ['M0-2', '储备主管', 0],
  ['M0-3', '储备主管', 100],
  ['M1-1', '销售主管', 240],
  ['M1-2', '销售主管', 400],
  ['M1-3', '销售主管', 600],
] as const;

/** What brings points again and again, and how many days ago it did. */
const regular: [tag: number, name: string, points: number, days: number[]][] = [
  [PROCESS, '拜访计划全部完成', 8, Array.from({ length: 20 }, (_, index) => index + 1)],
  [PROCESS, '漏拜访', -2, [4, 11]],
  [LEARNING, '商品知识考试满分', 10, [0, 9, 16]],
  [EXTRA, '分享优秀案例', 5, [3, 10, 17, 24]],
];
/**
 * Days ago. bookingsOf and listComplaintDetail both read it, so each complaint that costs points
 * is also found on the page that explains it.
 */
const COMPLAINTS = [0, 8];

/**
 * The date must begin with year and month and sort as text, as inMonth compares its beginning and
 * bookingsOf sorts by it. A cause ends in "month=", and getPointList appends the month asked for.
 */
interface Booking {
  tag: number;
  name: string;
  points: number;
  date: string;
  /** The page that tells of it. */
  cause?: string;
}

/** What has brought points since the last month began, the latest first. All figures of points add it up. */
function bookingsOf(companies: SampleCompany[], person: SampleSalesperson): Booking[] {
  // The person's own first position is passed rather than a request's, so his points don't depend
  // on whom a page is looking at.
  const own = sellersFor({ positionId: person.positions[0].position_id }, person);
  const firstDay = dayOfMonth(1, 'YYYY-MM-DD');
  return [
    ...regular.flatMap(([tag, name, points, days]) =>
      days.map(day => ({ tag, name, points, date: daysAgo(day) })),
    ),
    ...COMPLAINTS.map(day => ({
      tag: COMPLAINT,
      name: '客服投诉',
      points: -3,
      date: daysAgo(day),
      cause: 'V-IRE/ViewComplaintDetailed?enum_key=1&month=',
    })),
    { tag: COMMISSION, name: '上月佣金折算', points: sharePoints(companies, own, 1), date: firstDay },
    ...(isManager(person)
      ? [
          {
            tag: TEAM,
            name: '下属晋级',
            points: 10,
            date: firstDay,
            cause: 'V-IRE/ViewSubordinatePromoteDetailed?promote_type=1&month=',
          },
          {
            tag: TEAM,
            name: '下属离职',
            points: -5,
            date: daysAgo(16),
            cause: 'V-IRE/ViewSubordinateDimissionDetailed?change_type=1&month=',
          },
        ]
      : []),
  ].sort((one, other) => other.date.localeCompare(one.date));
}

const sumOf = (bookings: Booking[]) => bookings.reduce((sum, { points }) => sum + points, 0);
/**
 * Compares the beginning of the text, so "2024-05" fits both a plain date and a date with a time.
 */
const inMonth = (month: string) => (booking: { date: string }) => booking.date.startsWith(month);
/**
 * cur adds up all the bookings given, increase only those of the current month. An empty list
 * gives 0 for both.
 */
const figuresOf = (bookings: Booking[]) => ({
  cur: sumOf(bookings),
  increase: sumOf(bookings.filter(inMonth(daysAgo(0, 'YYYY-MM')))),
});

/** The level that the user's points are enough for is proposed; he still holds the one before it. */
function ladder(person: SampleSalesperson, points: number) {
  const levels = isManager(person) ? managerLevels : salesLevels;
  // With 250 points a salesperson's draft is P2-1, which needs 200, as P2-2 needs 300.
  const draft = levels.findLastIndex(([, , required]) => required <= points);
  // c_t is the start of a level, in Unix seconds. The level held, just before the draft, starts
  // this month, and each one below it three months earlier: with the draft at index 4, index 3
  // gets this month and index 1 six months ago. The draft and those above get 0, as they haven't
  // been reached.
  return levels.map(([level_name, level_title, exp_require], index) => ({
    level_name,
    level_title,
    exp_require,
    is_draft: index === draft ? 1 : 0,
    c_t:
      index < draft
        ? dayjs()
            .subtract(3 * (draft - 1 - index), 'month')
            .startOf('month')
            .unix()
        : 0,
  }));
}

export function userInfoOf(companies: SampleCompany[], person: SampleSalesperson): UserInfo {
  const cur_exp = sumOf(bookingsOf(companies, person));
  const levels = ladder(person, cur_exp);
  const place = levels.findIndex(({ is_draft }) => is_draft);
  // Takes the level before the draft, the draft and the one after it, so the draft must be neither
  // the first nor the last of the ladder. With 250 points a salesperson holds P2-0, is proposed
  // for P2-1 and sees P2-2 as next.
  const [held, draft, next] = levels.slice(place - 1);
  return {
    user_info: { head_img: 'icon/avatar_1', sales_name: person.sales_name },
    level_info: {
      level_name: held.level_name,
      level_title: held.level_title,
      draft_level_name: draft.level_name,
      draft_level_title: draft.level_title,
      cur_exp,
      cur_level_exp_require: draft.exp_require,
      next_level_exp_require: next.exp_require,
      next_level_name: next.level_name,
      is_promotion_month: '1',
    },
    level_open: 1,
  };
}

export default ({ companies, ask }: SampleRun): Handlers => {
  // The sales_id of everyone who has seen the notice; getPromoteList then stops asking for it.
  const told = new Set<number>();
  return salesAnswersTo(growthOperations, {
    async getPromoteList(body, person) {
      // The paging is set after the body so that it overrides what came in: the check needs the
      // violations together, not one page of them.
      const query = { ...body, curr_page: 1, page_size: 1000 };
      const { list: violations = [] } = await ask(violationOperations, 'getViolationList', query, person);
      const since = dayjs().subtract(3, 'month').format('YYYY-MM-DD');
      // Passes if each violation is older than three months or only a verbal warning. Dates are
      // compared as text, and a missing one is empty, sorts first and so counts as old.
      const isClean = violations.every(
        ({ op_date = '', punish_level_name }) => op_date < since || punish_level_name === '口头警告',
      );
      return {
        info: {
          need_notice: told.has(person.sales_id) ? 0 : 1,
          notice_type: 2,
          promote_level_id: 3101,
          rule_knowledge_url: '/gateway/sales-h5/knowledges/723',
        },
        quota_list: [
          { target_name: '积分达标', desc: '当前积分高于下一序列的要求', is_complete: 0 },
          { target_name: '考试通过', desc: '商品知识考试不低于80分', is_complete: 1 },
          {
            target_name: '无重大违规',
            desc: '近三个月没有书面警告或更重的处罚',
            is_complete: isClean ? 1 : 0,
          },
        ],
      };
    },
    levelHasNotice(_, { sales_id }) {
      told.add(sales_id);
      return {};
    },
    getLevelList(_, person) {
      const bookings = bookingsOf(companies, person);
      const { cur, increase } = figuresOf(bookings);
      // The same kinds make both the figures and the tabs, so a manager gets his team category in
      // both.
      const kinds = isManager(person) ? [...categories, { name: '团队管理', tag: TEAM }] : categories;
      return {
        level_list: ladder(person, cur),
        level_info: { cur_exp: cur, exp_increase: increase },
        exp_list: kinds.map(({ name, tag }) => ({
          name,
          ...figuresOf(bookings.filter(booking => booking.tag === tag)),
          // No figure leads to these; they have a tab.
          tag: tag === EXTRA ? undefined : tag,
        })),
        exp_info: [
          { tab_name: '全部', action: 0 },
          ...kinds.map(({ name, tag }) => ({ tab_name: name, action: tag })),
        ],
      };
    },
    getPointList({ month, tag_key, offset, limit }, person) {
      // A tag_key of 0, as the tab for everything has, or none at all lets each kind through.
      const found = bookingsOf(companies, person)
        .filter(inMonth(month))
        .filter(({ tag }) => !Number(tag_key) || tag === Number(tag_key));
      // Only the rows are cut to the page. The count and the points cover everything found, so
      // they stay the same from page to page.
      return {
        data_list: found.slice(offset, offset + limit).map(({ name, points, date, cause }) => ({
          name,
          points,
          date,
          ...(cause && page(cause + month)),
        })),
        total_count: found.length,
        total_point: sumOf(found),
      };
    },
    // Holds at most one row, that of the first seller. The offset is applied last, so asking for
    // more gives an empty list.
    listPromoteDetail: ({ offset, ...body }, person) => ({
      cols: { before: '原薪级', after: '现薪级', date: '生效日期' },
      list: sellersFor(body, person)
        .slice(0, 1)
        .map(({ sales_name }) => ({
          bd_name: sales_name,
          promote_type: '晋级',
          before: 'P2-1',
          after: 'P2-2',
          date: dayOfMonth(1, 'YYYY-MM-DD'),
        }))
        .slice(offset),
    }),
    // The 16 days match the booking for a subordinate's leaving in bookingsOf; change both
    // together, or the points and the page that explains them show different dates.
    listDimissionDetail: ({ offset }) => ({
      cols: { post: '岗位', date: '离职日期' },
      list: [{ bd_name: '王丽', change_type: '离职', post: '销售', date: daysAgo(16) }].slice(offset),
    }),
    // Complaints are paired with merchants by position before the month is filtered. Filtering
    // first would shift the positions and give a complaint another merchant and reason. With fewer
    // than two merchants a row simply lacks its company.
    listComplaintDetail({ offset, month, ...body }, person) {
      const merchants = companies.filter(isOwn(sellersFor(body, person)));
      return {
        cols: { reason: '投诉原因', date: '投诉时间' },
        list: COMPLAINTS.map((day, index) => ({
          company_id: merchants[index]?.id,
          company_name: merchants[index]?.name,
          reason: index % 2 ? '送货迟到后联系不上销售' : '报价与实际价格不符',
          date: pastMoment(dayjs().subtract(day, 'day'), '10:20'),
        }))
          .filter(inMonth(month))
          .slice(offset),
      };
    },
  });
};
