import dayjs from 'dayjs';
import type { UserInfo, UserLevel } from '#/features/sales/blocks/userLevel';
import { growthOperations } from '#/features/sales/earnings/growth/operations';
import type { LadderLevel } from '#/features/sales/earnings/growth/records';
import { dayOfMonth, daysAgo } from '#dev/samples/dates';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { type Handlers, type SampleRun, salesAnswersTo } from '../../sample';

const page = (jump_content: string) => ({ jump_type: 'Page', jump_content });
const isManager = ({ positions }: SampleSalesperson) => positions[0].role_code !== 112;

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

const HELD = 3;

function ladder(person: SampleSalesperson): LadderLevel[] {
  const levels = isManager(person) ? managerLevels : salesLevels;
  return levels.map(([level_name, level_title, exp_require], index) => ({
    level_name,
    level_title,
    exp_require,
    is_draft: index === HELD + 1 ? 1 : 0,
    c_t:
      index <= HELD
        ? dayjs()
            .subtract(3 * (HELD - index), 'month')
            .startOf('month')
            .unix()
        : 0,
  }));
}

function levelOf(person: SampleSalesperson): UserLevel {
  const [held, draft, next] = ladder(person).slice(HELD);
  return {
    level_name: held.level_name,
    level_title: held.level_title,
    draft_level_name: draft.level_name,
    draft_level_title: draft.level_title,
    cur_exp: Number(draft.exp_require) + 48,
    cur_level_exp_require: draft.exp_require,
    next_level_exp_require: next.exp_require,
    next_level_name: next.level_name,
    is_promotion_month: '1',
  };
}

export const userInfoOf = (person: SampleSalesperson): UserInfo => ({
  user_info: { head_img: 'icon/avatar_1', sales_name: person.sales_name },
  level_info: levelOf(person),
  level_open: 1,
});

const categories = [
  { name: '过程管理', cur: 86, increase: 12, tag: 1 },
  { name: '佣金积分', cur: 120, increase: 20, tag: 2 },
  { name: '学习任务', cur: 30, increase: 0, tag: 3 },
  { name: '投诉违规', cur: -8, increase: -3, tag: 4 },
  { name: '额外积分', cur: 20, increase: 5 },
];
const team = { name: '团队管理', cur: 40, increase: 10, tag: 5 };
/** Its bookings have a tab, but no figure leads there. */
const EXTRA = 6;

/** What has brought points, by category: name, points and what leads to the cause. */
const bookings: Record<string, [name: string, points: number, cause?: string][]> = {
  1: [
    ['拜访计划全部完成', 5],
    ['漏拜访', -2],
  ],
  2: [['上月佣金折算', 20]],
  3: [['商品知识考试满分', 10]],
  4: [['客服投诉', -3, 'V-IRE/ViewComplaintDetailed?enum_key=1&month=']],
  5: [
    ['下属晋级', 10, 'V-IRE/ViewSubordinatePromoteDetailed?promote_type=1&month='],
    ['下属离职', -5, 'V-IRE/ViewSubordinateDimissionDetailed?change_type=1&month='],
  ],
  [EXTRA]: [['分享优秀案例', 5]],
};

export default ({ companies }: SampleRun): Handlers => {
  const told = new Set<number>();
  return salesAnswersTo(growthOperations, {
    getPromoteList: (_, { sales_id }) => ({
      info: {
        need_notice: told.has(sales_id) ? 0 : 1,
        notice_type: 2,
        promote_level_id: 3101,
        rule_knowledge_url: '/gateway/sales-h5/knowledges/723',
      },
      quota_list: [
        { target_name: '积分达标', desc: '当前积分高于下一序列的要求', is_complete: 0 },
        { target_name: '考试通过', desc: '商品知识考试不低于80分', is_complete: 1 },
        { target_name: '无重大违规', desc: '近三个月没有书面警告', is_complete: 1 },
      ],
    }),
    levelHasNotice(_, { sales_id }) {
      told.add(sales_id);
      return {};
    },
    getLevelList(_, person) {
      const exp_list = isManager(person) ? [...categories, team] : categories;
      return {
        level_list: ladder(person),
        level_info: { cur_exp: levelOf(person).cur_exp, exp_increase: 34 },
        exp_list,
        exp_info: [
          { tab_name: '全部', action: 0 },
          ...exp_list.map(({ name, tag = EXTRA }) => ({ tab_name: name, action: tag })),
        ],
      };
    },
    getPointList({ month, tag_key, offset, limit }) {
      const lastDay = month === daysAgo(0, 'YYYY-MM') ? dayjs().date() : 28;
      const kinds = Number(tag_key) ? (bookings[tag_key] ?? []) : Object.values(bookings).flat();
      const all = Array.from({ length: 3 * kinds.length }, (_, index) => {
        const [name, points, cause] = kinds[index % kinds.length];
        const day = Math.max(1, lastDay - Math.floor(index / 2));
        const date = `${month}-${String(day).padStart(2, '0')}`;
        return { name, points, date, ...(cause && page(cause + month)) };
      });
      return {
        data_list: all.slice(offset, offset + limit),
        total_count: all.length,
        total_point: all.reduce((sum, { points }) => sum + points, 0),
      };
    },
    listPromoteDetail: ({ offset }) => ({
      cols: { before: '原薪级', after: '现薪级', date: '生效日期' },
      list: [
        {
          bd_name: '刘洋',
          promote_type: '晋级',
          before: 'P2-1',
          after: 'P2-2',
          date: dayOfMonth(1, 'YYYY-MM-DD'),
        },
        {
          bd_name: '陈志强',
          promote_type: '降级',
          before: 'P2-2',
          after: 'P2-1',
          date: dayOfMonth(1, 'YYYY-MM-DD'),
        },
      ].slice(offset),
    }),
    listDimissionDetail: ({ offset }) => ({
      cols: { post: '岗位', date: '离职日期' },
      list: [{ bd_name: '王丽', change_type: '离职', post: '销售', date: daysAgo(16) }].slice(offset),
    }),
    listComplaintDetail: ({ offset, limit }) => ({
      cols: { reason: '投诉原因', date: '投诉时间' },
      list: companies.slice(offset, Math.min(offset + limit, 12)).map(({ id, name }, index) => ({
        company_id: id,
        company_name: name,
        reason: index % 2 ? '送货迟到后联系不上销售' : '报价与实际价格不符',
        date: dayjs().subtract(index, 'day').format('YYYY-MM-DD HH:mm'),
      })),
    }),
  });
};
