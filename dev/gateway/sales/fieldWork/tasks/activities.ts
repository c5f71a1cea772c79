import dayjs from 'dayjs';
import { leaderboardOperations } from '#/features/sales/competitions/leaderboard/operations';
import { activityOperations } from '#/features/sales/fieldWork/tasks/activities/operations';
import type { TakenTarget } from '#/features/sales/fieldWork/tasks/activities/records';
import {
  type Handlers,
  Refusal,
  type RequestBody,
  type SampleRun,
  salesAnswersTo,
} from '#dev/gateway/sample';

const targets = [
  { name: '铜牌目标', value: 3000, reward: '20元话费', volume: 100, remain: 42 },
  { name: '银牌目标', value: 6000, reward: '50元购物卡', volume: 50, remain: 5 },
  { name: '金牌目标', value: 12000, reward: '蓝牙耳机', volume: 10, remain: 0 },
];

const taken = (target_id: number, index: number, status: number, daysAgo: number): TakenTarget => {
  const { name, value, reward } = targets[index];
  const reached = status >= 3 ? value * 1.08 : value * 0.6;
  return {
    target_id,
    status,
    target_name: name,
    target_desc: `当日GMV达到${value}元`,
    worth_desc: `奖励${reward}`,
    worth_name: reward,
    worth_thumb_img: 'icon/icon_gift',
    target_value: value,
    current_value: reached,
    complete_percent: String(Math.round((reached / value) * 100)),
    target_start_date: dayjs().subtract(daysAgo, 'day').format('YYYY-MM-DD'),
  };
};

const rules =
  '活动期间，商户每日首单满100元即记为达标一天，连续达标可获得奖金。\n奖金在活动结束后三个工作日内发放。';

const bonuses = ['米类达标奖', '蛋类达标奖', '冻品新开奖'].map((class_desc, index) => ({
  class_desc,
  date: dayjs()
    .subtract(index * 2, 'day')
    .format('YYYY-MM-DD'),
  salary: 15 + index * 5,
}));
const earned = ({ page_num }: RequestBody) => ({ list: page_num === 1 ? bonuses : [] });
/** One step was reached, the next one is under way. */
const steps = () => ({ process_list: [{ status: 2 }, { status: 1 }, { status: 4 }] });

export default (run: SampleRun): Handlers => {
  const { companies } = run;
  const merchants = companies.slice(0, 8).map(({ id, name }) => ({ company_id: id, company_name: name }));
  const offered = targets.map(target => ({ ...target }));
  const history = [taken(71, 0, 3, 1), taken(70, 1, 4, 2), taken(69, 2, 2, 3)];
  const today: TakenTarget[] = [];

  const targetOf = ({ target_id }: RequestBody) => {
    const target = [...today, ...history].find(known => known.target_id === Number(target_id));
    if (!target) throw new Refusal('目标不存在');
    return target;
  };

  return salesAnswersTo(activityOperations, {
    grabTakeList: () => ({
      page_status: today.length ? 2 : 1,
      take_start_time: dayjs().startOf('day').unix(),
      take_start_hour: 0,
      take_end_time: dayjs().endOf('day').unix(),
      target_types: offered.map(({ name, value, reward, volume, remain }, index) => ({
        target_ident: `level_${index}`,
        target_name: name,
        target_desc: `当日GMV达到${value}元`,
        worth_desc: `奖励${reward}`,
        status: remain ? 2 : 3,
        volume,
        remain,
      })),
      current: today,
      history,
      has_to_receive: history.some(({ status }) => status === 3) ? 1 : 0,
      next_tip: '明日0点开启新一轮抢任务',
    }),
    grabMsgList: () => ['赵敏刚刚抢到了银牌目标', '郑伟领取了20元话费', '孙海涛达成了金牌目标'],
    grabTake({ target_ident }) {
      const index = Number(String(target_ident).split('_')[1]);
      if (today.length) throw new Refusal('今日已抢过任务');
      if (!offered[index]?.remain) throw new Refusal('名额已抢完');
      offered[index].remain -= 1;
      // Reached at once, so that its reward can be tried.
      today.push(taken(80, index, 3, 0));
      return '抢任务成功';
    },
    grabReceive(body) {
      const target = targetOf(body);
      if (target.status !== 3) throw new Refusal('没有可领取的奖励');
      target.status = 4;
      return `${target.worth_name}领取成功`;
    },
    grabTakeHistory: () => ({ list: [...today, ...history] }),
    async grabShare(body, person) {
      const ranking = { ...body, ranking_id: 1, time_dim: 1 };
      const { self } = await run.ask(leaderboardOperations, 'rankingList', ranking, person);
      const target = targetOf(body);
      return {
        start_at: dayjs(target.target_start_date).unix(),
        rank: Number(self?.rank_no),
        target_name: target.target_name,
        current_value: target.current_value,
        share_img: 'icon/glab_task_share',
        worth_thumb_img: target.worth_thumb_img,
        user_name: person.sales_name,
        org_name: String(person.positions[0].org_path_name),
      };
    },

    actCompanyCalendar: () => ({
      activity_name: '米类达标奖',
      remain_num: 18,
      remain_desc: '仅剩s%个名额',
      salary_money: 15,
      assess_target: 300,
      assess_actual: 100,
      quota_unit: '¥',
      quota_desc: '每日“米类”下单满300元可得奖金',
      rule_desc: rules,
      list: Array.from({ length: 14 }, (_, index) => {
        const day = dayjs().add(index - 6, 'day');
        const isPast = index < 6;
        return {
          date: day.format('YYYYMMDD'),
          status: isPast ? 3 : 2,
          status_desc: index === 4 ? '已下单' : '',
          is_order: index === 4 ? 1 : 0,
          is_grey: isPast ? 1 : 0,
        };
      }),
    }),
    actCompanyList: ({ offset, limit }) => ({
      companies: merchants.slice(offset, offset + limit),
      total: merchants.length,
      privateSeaNum: 42,
    }),
    getBdSalaryList: earned,
    getBdSalaryListV2: earned,
    getCompanyOpenDetail: steps,
    getCompanyOpenDetailV2: steps,
    getPopData: () => ({ title: '恭喜获得奖金', salary: 15 }),
    getPopDataV2: () => ({ title: '恭喜获得奖金', salary: 15 }),
    ruleList: () => ({ list: [{ rule_desc: rules }] }),
    activityRuleInfo: () => ({ rule_desc: rules }),
    companyRewardItems: () => ({ list: bonuses }),
  });
};

export const sampleParams = {
  ViewGrabTaskShare: { target_id: 70 },
  ViewFoxHunt: { companyId: 800100, activity_rule_id: 5 },
  ViewFoxHuntBonus: { activity_rule_id: 5 },
  ViewFoxHuntRule: { activity_rule_id: 5 },
};
