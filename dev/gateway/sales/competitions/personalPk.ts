/*
 * Answers the requests about duels between two sellers with sample data. A duel is no more than an
 * id: from it follow its end, the opponent, who asked whom and, by the sales in the run, who won.
 * Lists, counts and experience points all go through settled, so they agree with each other.
 * Nothing is changed by a request.
 */
import dayjs from 'dayjs';
import { personalPkOperations } from '#/features/sales/competitions/personalPk/operations';
import { soldBy } from '#dev/samples/performance';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { type Seller, sellers } from '#dev/samples/sellers';
import { type Handlers, type SampleRun, salesAnswersTo } from '../../sample';

export const sampleParams = { ViewPkResult: { type: 1, id: 21, result: 2 } };

/**
 * The name of the rule in lists and details alike.
 */
const rule = '七日GMV之争';
/**
 * An id belongs to one of these two lists, and that decides how endOf and sideOf treat it.
 */
const RUNNING = [1, 2];
const SETTLED = [20, 21, 22, 23, 24];
const [WON, LOST, DRAWN] = [1, 2, 3];
/**
 * The label and the experience points for each result. A loss costs points.
 */
const outcomes = { [WON]: ['PK胜利', 5], [LOST]: ['PK失败', -2], [DRAWN]: ['PK平局', 1] } as const;

/**
 * Only sellers who work in a group take part, judged by the end of their path.
 */
const players = sellers.filter(({ org_path_name }) => org_path_name.endsWith('组'));

export default (run: SampleRun): Handlers => {
  // Taken once, so that the end of a duel doesn't move between requests. Duel 1 ends 30 hours
  // after it and duel 2 after 60, while duel 20 ended 4 days before it and duel 24 ended 20 days
  // before.
  const begin = dayjs();
  /** Running ones end in the next days, the others a few days after each other. */
  const endOf = (id: number) =>
    RUNNING.includes(id) ? begin.add(id * 30, 'hour') : begin.subtract((id - 19) * 4, 'day').endOf('day');

  /** Who has sold more than in the seven days before wins. */
  function sideOf(seller: Seller, id: number) {
    // A running duel is measured up to now, since its end lies ahead.
    const to = RUNNING.includes(id) ? dayjs() : endOf(id);
    // Two windows of seven days that adjoin: from 6 days before the end to the end, and from 13 to
    // 7 days before it. Sales of 1200 after 1000 give the coefficient 1.2. Without earlier sales
    // it is 0, which avoids a division by zero.
    const [gmv, before] = [0, 7].map(days =>
      soldBy(run.companies, [seller], to.subtract(days + 6, 'day'), to.subtract(days, 'day')),
    );
    return {
      name: seller.sales_name,
      org_path_name: seller.org_path_name,
      role_name: seller.role_name,
      gmv,
      coefficient: before ? Number((gmv / before).toFixed(2)) : 0,
    };
  }

  /** The user and whom he meets: who asked, and who was asked. */
  function playersOf(id: number, { sales_id }: SampleSalesperson) {
    // Somebody who isn't a player gets the duels of the first one.
    const own = players.find(player => player.sales_id === sales_id) ?? players[0];
    const others = players.filter(player => player !== own);
    // The remainder keeps the place within the list: with 4 others, duel 21 is against the one at
    // place 1.
    const other = others[id % others.length];
    // In duels with an odd id the user is the one who asked.
    return { own, other, sides: id % 2 ? [own, other] : [other, own] };
  }
  function battle(id: number, person: SampleSalesperson) {
    const [promoter, receiver] = playersOf(id, person).sides;
    return {
      id,
      rule_name: rule,
      promoter_name: promoter.sales_name,
      promoter_org_path_name: promoter.org_path_name,
      receiver_name: receiver.sales_name,
      receiver_org_path_name: receiver.org_path_name,
      settle_time: endOf(id).unix(),
    };
  }
  const settled = (person: SampleSalesperson) =>
    SETTLED.map(id => {
      const { own, other } = playersOf(id, person);
      // Both coefficients are rounded to two decimals, so a smaller difference than that counts as
      // a draw.
      const lead = sideOf(own, id).coefficient - sideOf(other, id).coefficient;
      return { ...battle(id, person), result: lead ? (lead > 0 ? WON : LOST) : DRAWN };
    });
  // The month has to come without a leading zero, as in 3 for March, or nothing matches.
  const settledIn = (month: string, person: SampleSalesperson) =>
    settled(person).filter(({ id }) => endOf(id).format('YYYY-M') === month);

  // Serves running and settled duels alike. The id is converted because RUNNING.includes compares
  // strictly, and the string '1' would pass for a settled duel.
  function detail({ id }: { id?: unknown }, person: SampleSalesperson) {
    const [promoter, receiver] = playersOf(Number(id), person).sides.map(side => sideOf(side, Number(id)));
    return {
      pk_rule_name: rule,
      settle_time: endOf(Number(id)).unix(),
      quota_description: { gmv: '七日GMV(元)', coefficient: '达成系数' },
      promoter,
      receiver,
    };
  }

  const experience = (person: SampleSalesperson) =>
    settled(person).map(({ id, result }) => {
      const [name, exp] = outcomes[result];
      return { name, exp, c_t: endOf(id).format('YYYY-MM-DD HH:mm') };
    });
  // A win, a loss and a draw make 5 - 2 + 1 = 4.
  const sumOf = (person: SampleSalesperson) => experience(person).reduce((sum, { exp }) => sum + exp, 0);

  return salesAnswersTo(personalPkOperations, {
    getUserCurrentPkList: (_, person) => RUNNING.map(id => battle(id, person)),
    // Without a status, or with 0, the results aren't filtered.
    getUserClosePkList: ({ month, status }, person) =>
      settledIn(month, person).filter(({ result }) => !status || result === status),
    getUserClosePkAmount({ month }, person) {
      const results = settledIn(month, person).map(({ result }) => result);
      const [win, lose, draw] = [WON, LOST, DRAWN].map(
        wanted => results.filter(result => result === wanted).length,
      );
      return { total: results.length, win, lose, draw };
    },
    getCurrentPkById: detail,
    getClosePkById: detail,
    getUserCurrentPkAmount: (_, person) => ({
      user_exp: sumOf(person),
      current_pk_amount: RUNNING.length,
    }),
    getUserExp: (_, person) => ({ user_exp: sumOf(person) }),
    getUserExpList: (_, person) => experience(person),
  });
};
