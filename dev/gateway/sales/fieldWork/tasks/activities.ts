/*
 * Answers requests about two bonus activities. In the first, a salesperson grabs one of a few
 * daily targets and later collects its reward; places left are shared by the whole run, while
 * taken targets are kept per person. In the second, newly opened merchants bring bonuses, which
 * are not stored but worked out from the commission on each request. A target must be grabbed
 * before it can be received or shared, and its status tells how far it has come.
 */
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
import { commissionOf, describe, goals } from '#dev/samples/commission';
import { isOwn } from '#dev/samples/performance';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { ownOf, sellersFor } from '../../whose';

/**
 * The position in this list is the target's identity: it is sent out as level_0, level_1 and so
 * on, and taken uses it as index. Reordering changes which target an ident means.
 */
const targets = [
  { name: '铜牌目标', value: 3000, reward: '20元话费', volume: 100, remain: 42 },
  { name: '银牌目标', value: 6000, reward: '50元购物卡', volume: 50, remain: 5 },
  { name: '金牌目标', value: 12000, reward: '蓝牙耳机', volume: 10, remain: 0 },
];

const taken = (target_id: number, index: number, status: number, daysAgo: number): TakenTarget => {
  const { name, value, reward } = targets[index];
  // From status 3 on the target counts as reached. 3000 then gives 3240 and 108 percent; with
  // status 2 it gives 1800 and 60 percent.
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

/** How many merchants bring a bonus in a month. */
const PLACES = 20;

const rules = '活动期间，每新开一家商户可获得奖金。\n奖金在次月随佣金一起发放。';

/** One step was reached, the next one is under way. */
const steps = () => ({ process_list: [{ status: 2 }, { status: 1 }, { status: 4 }] });

/**
 * The state made in here lasts as long as the handlers of one run. bonusesOf is the one source of
 * bonuses for the list, the popup, the calendar and the rewards, so their figures agree.
 */
export default (run: SampleRun): Handlers => {
  /** For the new merchants of the salesperson whom a request means; his commission counts them as well. */
  const bonusesOf = (body: RequestBody, person: SampleSalesperson) =>
    commissionOf(run, sellersFor(body, person))
      .reached.filter(({ kind }) => kind === 'opened')
      .map(goal => ({
        class_desc: goal.company.name,
        date: goal.date?.slice(0, 10),
        salary: describe(goal).points,
      }));
  // The whole list goes out as page 1 and further pages are empty, which ends the paging. page_num
  // must be the number 1; a string would give an empty list.
  const earned = ({ page_num, ...body }: RequestBody, person: SampleSalesperson) => ({
    list: page_num === 1 ? bonusesOf(body, person) : [],
  });
  // Takes the first bonus in the order of commissionOf; with none, salary is undefined while the
  // title stays.
  const newest = (body: RequestBody, person: SampleSalesperson) => ({
    title: '恭喜获得奖金',
    salary: bonusesOf(body, person)[0]?.salary,
  });
  // Copies, because grabTake lowers remain; the constants keep their start values for the next
  // run.
  const offered = targets.map(target => ({ ...target }));
  // The history starts with one target to collect (status 3), one already collected (4) and one
  // not reached (2).
  const takenBy = ownOf(() => ({
    today: [] as TakenTarget[],
    history: [taken(71, 0, 3, 1), taken(70, 1, 4, 2), taken(69, 2, 2, 3)],
  }));

  // Returns the stored object, not a copy, so grabReceive can change its status and the lists show
  // it. Today's targets are searched before the history.
  const targetOf = ({ target_id }: RequestBody, person: SampleSalesperson) => {
    const { today, history } = takenBy(person);
    const target = [...today, ...history].find(known => known.target_id === Number(target_id));
    if (!target) throw new Refusal('目标不存在');
    return target;
  };

  return salesAnswersTo(activityOperations, {
    grabTakeList(_, person) {
      const { today, history } = takenBy(person);
      // page_status depends on whether this person has already grabbed, while a target's status
      // depends on the places left for everybody: 3 once remain is 0.
      return {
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
      };
    },
    grabMsgList: () => ['赵敏刚刚抢到了银牌目标', '郑伟领取了20元话费', '孙海涛达成了金牌目标'],
    grabTake({ target_ident }, person) {
      const { today } = takenBy(person);
      // level_1 gives 1. An ident without a number gives NaN, which finds no target and is refused
      // below like one without places.
      const index = Number(String(target_ident).split('_')[1]);
      // Both refusals come before the count is lowered, so a refused request uses up no place.
      if (today.length) throw new Refusal('今日已抢过任务');
      if (!offered[index]?.remain) throw new Refusal('名额已抢完');
      // Silver goes from 5 to 4 for everybody. The fixed id 80 below is enough because a person's
      // today never holds more than one target.
      offered[index].remain -= 1;
      // Reached at once, so that its reward can be tried.
      today.push(taken(80, index, 3, 0));
      return '抢任务成功';
    },
    grabReceive(body, person) {
      const target = targetOf(body, person);
      // Only a reached target that is not yet collected has status 3. Setting 4 makes a second
      // request for the same reward fail here.
      if (target.status !== 3) throw new Refusal('没有可领取的奖励');
      target.status = 4;
      return `${target.worth_name}领取成功`;
    },
    grabTakeHistory(_, person) {
      const { today, history } = takenBy(person);
      return { list: [...today, ...history] };
    },
    async grabShare(body, person) {
      const ranking = { ...body, ranking_id: 1, time_dim: 1 };
      // The rank comes from the leaderboard handlers, asked on behalf of the same person, with the
      // fixed ranking and period put over any sent in the body.
      const { self } = await run.ask(leaderboardOperations, 'rankingList', ranking, person);
      const target = targetOf(body, person);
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

    actCompanyCalendar(body, person) {
      const bonuses = bonusesOf(body, person);
      return {
        activity_name: '新客寻宝',
        remain_num: PLACES - bonuses.length,
        remain_desc: '仅剩s%个名额',
        salary_money: goals.opened.points,
        assess_target: PLACES,
        assess_actual: bonuses.length,
        quota_desc: '每“新开”一家商户可得奖金',
        rule_desc: rules,
        list: Array.from({ length: 14 }, (_, index) => {
          // Fourteen days with today at index 6: index 0 is six days ago, index 13 a week ahead.
          // Indexes below 6 are past and greyed.
          const day = dayjs().add(index - 6, 'day');
          // Compared with dashes, as bonusesOf cuts its dates to the first ten characters; the
          // answer itself uses the form without dashes.
          const isWon = bonuses.some(({ date }) => date === day.format('YYYY-MM-DD'));
          return {
            date: day.format('YYYYMMDD'),
            status: index < 6 ? 3 : 2,
            status_desc: isWon ? '已新开' : '',
            is_order: isWon ? 1 : 0,
            is_grey: index < 6 ? 1 : 0,
          };
        }),
      };
    },
    // offset and limit are taken out of the body before it selects the sellers. The totals count
    // all their merchants, not just the slice.
    actCompanyList({ offset, limit, ...body }, person) {
      const merchants = run.companies.filter(isOwn(sellersFor(body, person)));
      return {
        companies: merchants
          .slice(offset, offset + limit)
          .map(({ id, name }) => ({ company_id: id, company_name: name })),
        total: merchants.length,
        privateSeaNum: merchants.length,
      };
    },
    getBdSalaryList: earned,
    getBdSalaryListV2: earned,
    getCompanyOpenDetail: steps,
    getCompanyOpenDetailV2: steps,
    getPopData: newest,
    getPopDataV2: newest,
    ruleList: () => ({ list: [{ rule_desc: rules }] }),
    activityRuleInfo: () => ({ rule_desc: rules }),
    companyRewardItems: (body, person) => ({ list: bonusesOf(body, person) }),
  });
};

/**
 * Target 70 is in the starting history, so the share page finds it without a grab first.
 */
export const sampleParams = {
  ViewGrabTaskShare: { target_id: 70 },
  ViewFoxHunt: { companyId: 800100, activity_rule_id: 5 },
  ViewFoxHuntBonus: { activity_rule_id: 5 },
  ViewFoxHuntRule: { activity_rule_id: 5 },
};
