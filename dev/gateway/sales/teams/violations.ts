import dayjs from 'dayjs';
import { violationOperations } from '#/features/sales/teams/violations/operations';
import type { Violation } from '#/features/sales/teams/violations/records';
import { type Handlers, pageOf, salesAnswersTo } from '../../sample';

const levels = ['口头警告', '书面警告', '记过', '除名'].map((punish_level_name, index) => ({
  punish_level: index + 1,
  punish_level_name,
}));
const reasons = [
  ['虚假拜访', '拜访照片与商户门头不符'],
  ['私收货款', '向商户收取现金后未在当日上交'],
  ['违规发券', '向风险商户发放优惠券'],
  ['迟到', '未按时参加早会'],
];
const people = ['陈立', '吴倩', '刘洋', '韩雪', '罗刚'].map((user_name, index) => ({
  position_id: 7201 + index,
  user_name,
}));

/** Each quarter has others. The higher a level, the rarer it is. */
function violationsIn(quarter: string, person: unknown): Violation[] {
  const seed = Number(quarter.slice(4, 6)) + Number(person ?? 0);
  return Array.from({ length: 4 + (seed % 24) }, (_, index) => {
    const [break_rule_type_name, punish_reason] = reasons[(index + seed) % reasons.length];
    return {
      punish_level_name: levels[index % 7 === 6 ? 2 : index % 2].punish_level_name,
      break_rule_type_name,
      punish_reason,
      op_date: dayjs(quarter)
        .add(80 - 3 * index, 'day')
        .format('YYYY-MM-DD'),
    };
  });
}

const ofLevels = (violations: Violation[], codes: readonly unknown[] = []) =>
  violations.filter(
    ({ punish_level_name }) =>
      codes.length === 0 ||
      levels.some(
        level => level.punish_level_name === punish_level_name && codes.includes(level.punish_level),
      ),
  );

const countOf = (violations: Violation[], name: string) =>
  violations.filter(({ punish_level_name }) => punish_level_name === name).length;

const page = <Row>(rows: Row[], { curr_page, page_size }: { curr_page: number; page_size: number }) => ({
  list: pageOf(rows, { pageNum: curr_page, pageSize: page_size }),
  total: rows.length,
});

export default (): Handlers =>
  salesAnswersTo(violationOperations, {
    getViolationList: body => page(violationsIn('20261001', 11), body),
    getPunishLevel: () => ({ punish_level: levels }),
    getPubishMessage: () => '一个季度内三次口头警告，将升级为一次书面警告',
    getPunishStat({ date_key, data_dim }) {
      const all =
        data_dim === 2
          ? people.flatMap(({ position_id }) => violationsIn(date_key, position_id))
          : violationsIn(date_key, 0);
      return {
        quota_list: levels.map(({ punish_level_name: name }) => ({ name, value: countOf(all, name) })),
      };
    },
    getPunishSaleList(body) {
      const rows = people.map(person => {
        const own = ofLevels(violationsIn(body.date_key, person.position_id), body.punish_level);
        const [warning_num, written_warning_num, record_demerit_num, delist_num] = levels.map(
          ({ punish_level_name }) => countOf(own, punish_level_name),
        );
        return { ...person, warning_num, written_warning_num, record_demerit_num, delist_num };
      });
      return page(rows, body);
    },
    getRecordItems: body =>
      page(ofLevels(violationsIn(body.date_key, body.search_position_id), body.punish_level), body),
  });

export const sampleParams = {
  ViewManagerViolationRecordDetail: { bd: people[0], levels, dateKey: '20261001' },
};
