/*
 * Makes up the punishments of salespeople and answers lists and statistics about them.
 * violationsOf derives a fixed pattern from the number of a position, so the statistics, the table
 * of people and the records agree without anything being stored. `found` narrows that pattern to a
 * quarter and to levels, countOf counts a level, and `page` cuts the rows. Only the dates move, as
 * they are counted back from today.
 */
import dayjs from 'dayjs';
import { violationOperations } from '#/features/sales/teams/violations/operations';
import type { Violation } from '#/features/sales/teams/violations/records';
import { sellers } from '#dev/samples/sellers';
import { type Handlers, pageOf, type RequestBody, salesAnswersTo } from '../../sample';
import { sellersFor } from '../whose';

/**
 * The order matters: codes are the index plus 1, violationsOf picks by index, and
 * getPunishSaleList unpacks its counts in this order.
 */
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

/** What somebody has been punished for within a year, the newest first. The higher a level, the rarer it is. */
const violationsOf = (position: unknown): Violation[] =>
  Array.from({ length: 11 }, (_, index) => {
    // Position 7101 starts at seed 1. Its third entry has seed 3, a multiple of 3, and so gets the
    // second level; its sixth has seed 6 and gets the third level, because the test for 7 comes
    // first. The position must convert to a number, since NaN would find no reason to unpack.
    const seed = index + (Number(position) % 10);
    const [break_rule_type_name, punish_reason] = reasons[seed % reasons.length];
    return {
      punish_level_name: levels[seed % 7 === 6 ? 2 : Number(seed % 3 === 0)].punish_level_name,
      break_rule_type_name,
      punish_reason,
      op_date: dayjs()
        .subtract(31 * index + (Number(position) % 3), 'day')
        .format('YYYY-MM-DD'),
    };
  });

const countOf = (violations: Violation[], name: string) =>
  violations.filter(({ punish_level_name }) => punish_level_name === name).length;

/**
 * The total counts the rows before the cut, so that a client can tell how many pages there are.
 */
const page = <Row>(rows: Row[], { curr_page, page_size }: RequestBody) => ({
  list: pageOf(rows, { pageNum: curr_page, pageSize: page_size }),
  total: rows.length,
});

/** Those of a quarter, which its first day names, and of the chosen levels. */
function found(position: unknown, { date_key, punish_level: codes = [] }: RequestBody) {
  // The end is exclusive: a quarter that starts on 1 April takes dates before 1 July. Dates in
  // this format compare correctly as text.
  const [from, to] = [dayjs(date_key), dayjs(date_key).add(3, 'month')].map(day => day.format('YYYY-MM-DD'));
  // No codes, or an empty list of them, means all levels.
  const names = levels
    .filter(({ punish_level }) => codes.length === 0 || codes.includes(punish_level))
    .map(({ punish_level_name }) => punish_level_name);
  return violationsOf(position).filter(
    ({ op_date = '', punish_level_name = '' }) =>
      op_date >= from && op_date < to && names.includes(punish_level_name),
  );
}

export default (): Handlers =>
  salesAnswersTo(violationOperations, {
    // Neither quarter nor level narrows this list, unlike the other requests for violations.
    getViolationList: body => page(violationsOf(body.positionId), body),
    getPunishLevel: () => ({ punish_level: levels }),
    getPubishMessage: () => '一个季度内三次口头警告，将升级为一次书面警告',
    getPunishStat(body, person) {
      // Dimension 2 adds up the sellers that the request covers; otherwise it's about one
      // position.
      const positions =
        body.data_dim === 2
          ? sellersFor(body, person).map(({ position_id }) => position_id)
          : [body.positionId];
      const all = positions.flatMap(position => found(position, body));
      // Going through the levels rather than the violations keeps a level with a count of 0 in the
      // answer.
      return {
        quota_list: levels.map(({ punish_level_name: name }) => ({ name, value: countOf(all, name) })),
      };
    },
    getPunishSaleList(body, person) {
      const rows = sellersFor(body, person).map(({ position_id, sales_name }) => {
        const own = found(position_id, body);
        const [warning_num, written_warning_num, record_demerit_num, delist_num] = levels.map(
          ({ punish_level_name }) => countOf(own, punish_level_name),
        );
        return {
          position_id,
          user_name: sales_name,
          warning_num,
          written_warning_num,
          record_demerit_num,
          delist_num,
        };
      });
      return page(rows, body);
    },
    // A position that was searched for takes precedence over the one of the page.
    getRecordItems: body => page(found(body.search_position_id ?? body.positionId, body), body),
  });

/**
 * Runs on loading, so the sample needs at least one seller.
 */
const [{ position_id, sales_name }] = sellers;
export const sampleParams = {
  ViewManagerViolationRecordDetail: {
    bd: { position_id, user_name: sales_name },
    levels,
    dateKey: dayjs()
      .month(3 * Math.floor(dayjs().month() / 3))
      .format('YYYYMM01'),
  },
};
