/*
 * Answers the requests of the season league, in which sellers earn coins for their work, with
 * sample data. A season has phases of four weekly scenes, and a scene id holds both numbers. The
 * scene in a request is turned into a range of days, performanceOf gives the work done in it, and
 * the quotas turn that into coins. Rankings, phases and the breakdown of a scene all rest on this
 * path, so they follow the same rules. The scene that runs is fixed by its id and tied to the
 * present week.
 */
import dayjs from 'dayjs';
import { seasonLeagueOperations } from '#/features/sales/competitions/seasonLeague/operations';
import { monday } from '#dev/samples/dates';
import { pathTo } from '#dev/samples/organisations';
import { performanceOf } from '#dev/samples/performance';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { type Seller, sellers } from '#dev/samples/sellers';
import { type Handlers, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';
import { sellersFor } from '../whose';

/**
 * Scene 22 is the second scene of phase 2, the one that runs.
 */
export const sampleParams = {
  ViewSalerLeagueCoin: { phasesId: 2, status: 2 },
  ViewSalerLeagueSession: { sceneId: 22, title: '第二场' },
};

const season = { sale_season_is_show: 1, season_id: 5, season_name: 'S5赛季' };
/**
 * Its length is also the number of scenes in a phase, on which the weeks in daysOf depend.
 */
const ordinals = ['一', '二', '三', '四'];

/** The scenes of a phase, which is the first digit of their ids. Each is a week. */
const scenesOf = (phase: unknown) =>
  ordinals.map((ordinal, index) => ({
    scene_id: Number(`${phase}${index + 1}`),
    scene_name: `第${ordinal}场`,
  }));

const PHASE = 2;
/**
 * Skips the first scene of the phase and takes the second, so CURRENT is 22.
 */
const [, { scene_id: CURRENT, scene_name }] = scenesOf(PHASE);

/** The days of some scenes, until today. */
function daysOf(first: number, last = first) {
  // Counts weeks from the present one, which belongs to CURRENT. Scene 21 is 0 * 4 + 1 - 2 = -1,
  // last week, and scene 11 is -1 * 4 + 1 - 2 = -5, five weeks ago.
  const weekOf = (scene: number) => {
    const [phase, place] = [Math.floor(scene / 10), scene % 10];
    return monday().add((phase - PHASE) * ordinals.length + place - (CURRENT % 10), 'week');
  };
  // Monday plus six days is the last day of the scene. The running one is cut off at today.
  const end = weekOf(last).add(6, 'day');
  return [weekOf(first), end.isAfter(dayjs()) ? dayjs() : end] as const;
}

/** Without a scene, those of the whole season. */
const daysFor = ({ scene_id }: RequestBody) =>
  Number(scene_id) ? daysOf(Number(scene_id)) : daysOf(scenesOf(1)[0].scene_id, CURRENT);

type Work = ReturnType<typeof performanceOf>;
/**
 * The only place that says what work earns. Adding a row changes the coins, the columns of the
 * rankings and the breakdown together.
 */
const quotas: [name: string, worth: number, count: (work: Work) => number][] = [
  ['新开商户', 40, ({ opened }) => opened.length],
  ['复活商户', 20, ({ back }) => back.length],
  ['有效拜访', 5, ({ valid }) => valid.length],
];
/**
 * Two new merchants, one regained and six valid visits make 2 * 40 + 20 + 6 * 5 = 130.
 */
const coinOf = (work: Work) => quotas.reduce((sum, [, worth, count]) => sum + worth * count(work), 0);

const everybody = sellers.filter(({ business_type }) => business_type === 'b_crm');
/** Who works in the same district. */
const teamOf = ({ positions: [{ org_id }] }: SampleSalesperson) => {
  // The second place on the path is taken as the district. Only the first position of the person
  // counts, and includes compares by identity, so pathTo has to give the same objects each time.
  const [, district] = pathTo(org_id);
  return everybody.filter(seller => pathTo(seller.org_id).includes(district));
};

export default (run: SampleRun): Handlers => {
  /** The best first. */
  const ranked = (team: readonly Seller[], body: RequestBody) =>
    team
      .map(seller => ({ seller, work: performanceOf(run, [seller], ...daysFor(body)) }))
      .sort((one, other) => coinOf(other.work) - coinOf(one.work))
      .map(({ seller, work }, index) => ({
        position_id: seller.position_id,
        num: index + 1,
        sale_name: seller.sales_name,
        role: seller.role_name,
        org_name: seller.org_name,
        coin: coinOf(work),
        season_process_quota_value: quotas.map(([desc, , count]) => ({ desc, value: count(work) })),
      }));

  // Ranks the given team and adds the person's own row. The growth in sales, however, is that of
  // whoever sellersFor picks for the request, which need not be the team.
  function rankingIn(team: readonly Seller[], body: RequestBody, person: SampleSalesperson) {
    const rank_list = ranked(team, body);
    const [from, to] = daysFor(body);
    // Counts both ends, so that the range before it has as many days and ends just where this one
    // starts. From Monday to Wednesday that is 3 days, compared with Friday to Sunday.
    const length = to.diff(from, 'day') + 1;
    const [now, before] = [0, length].map(
      days =>
        performanceOf(run, sellersFor(body, person), from.subtract(days, 'day'), to.subtract(days, 'day'))
          .amount,
    );
    // Who isn't in the team has no row, and coin and num are left undefined.
    const own = rank_list.find(({ sale_name }) => sale_name === person.sales_name);
    return {
      process_quota_is_show: 1,
      curr_sale_rank: {
        coin: own?.coin,
        num: own?.num,
        amount_increment_gmv: Math.round(now - before),
        scene_target: 1000,
      },
      rank_list,
    };
  }

  // Ranks the manager's sellers among themselves and looks up where each stands among everybody,
  // by position_id. In a row, num is thus the place in the team and season_num the one in the
  // season.
  function managerRanking(body: RequestBody, person: SampleSalesperson) {
    const all = ranked(everybody, body);
    const team = ranked(sellersFor(body, person), body).map(row => ({
      ...row,
      season_num: all.find(({ position_id }) => position_id === row.position_id)?.num,
    }));
    return {
      desc: '数据每日更新一次',
      total_coin: team.reduce((sum, { coin }) => sum + coin, 0),
      total_sale: team.length,
      sale_rank_list: team,
    };
  }

  function phaseOf(phases_id: number, own: readonly Seller[]) {
    const phase = { phases_id, phases_name: `第${ordinals[phases_id - 1]}赛段` };
    // A phase to come has neither totals nor coins. Whoever adds up phases has to check for
    // phases_coin, as getPhasesList does.
    if (phases_id > PHASE) return { ...phase, status: 1 };
    const scenes = scenesOf(phases_id).map(({ scene_id }) => scene_id);
    // The smaller id stops the running phase at the running scene: 21 to 22. A past phase keeps
    // its four, as 14 is below 22.
    const [from, to] = daysOf(scenes[0], Math.min(scenes[3], CURRENT));
    const work = performanceOf(run, own, from, to);
    // A merchant orders once a day at most.
    const active = Math.round(work.orders.length / (to.diff(from, 'day') + 1));
    // Half of the merchants, rounded up, should order on an average day. With 19 merchants the
    // target is 10, and 70 orders in 7 days just reach it. The coefficient is then 1.1 and turns
    // 200 coins into 220.
    const target = Math.ceil(work.companies.length / 2);
    const coefficient = active < target ? 1 : 1.1;
    return {
      ...phase,
      status: phases_id === PHASE ? 2 : 3,
      phases_total_coin: coinOf(work),
      phases_coe: coefficient,
      phases_coin: Math.round(coinOf(work) * coefficient),
      phases_active_nums_avg: active,
      phases_target: target,
    };
  }

  return salesAnswersTo(seasonLeagueOperations, {
    getUserSeasonRankDataNew: () => season,
    getUserSeasonRankData: () => season,
    getUserSeasonRankDataForManager: () => season,
    getPhasesList(body, person) {
      const phases = [1, 2, 3].map(phase => phaseOf(phase, sellersFor(body, person)));
      return {
        season_name: season.season_name,
        season_coin: phases.reduce((sum, phase) => sum + ('phases_coin' in phase ? phase.phases_coin : 0), 0),
        desc: '赛季贡献值为各赛段最终贡献值之和',
        rank_info: phases,
      };
    },
    // The running scene is named for every phase, even if it isn't in the list.
    getSceneByPhasesId: ({ phases_id }) => ({ list: scenesOf(phases_id), curr_scene_id: CURRENT }),
    // The five rankings differ only in whom they compare, the district or everybody. The scene
    // comes from the body.
    getRankInTeamBySceneId: (body, person) => rankingIn(teamOf(person), body, person),
    getRankInTeamByScene: (body, person) => rankingIn(teamOf(person), body, person),
    getRankInTeam: (body, person) => rankingIn(teamOf(person), body, person),
    getRankInSeasonByScene: (body, person) => rankingIn(everybody, body, person),
    getRankInSeason: (body, person) => rankingIn(everybody, body, person),
    getProcessQuota(body, person) {
      // One piece of work feeds the total and the single quotas, so the parts add up to the total.
      const work = performanceOf(run, sellersFor(body, person), ...daysFor(body));
      return {
        scene_info: {
          scene_quota_value: coinOf(work),
          scene_quota_title: '本场贡献值',
          desc: '由以下过程指标计算得出',
        },
        process_quota: quotas.map(([title, worth, count]) => ({
          title: `${title}贡献值`,
          value: worth * count(work),
          desc: `每个得${worth}贡献值`,
          child_info: [{ title, value: count(work) }],
        })),
      };
    },
    // The entry with the id 0 stands for the whole season: daysFor takes 0 like a missing scene
    // and starts at the first scene of phase 1.
    getSceneList: () => ({
      curr_season_id: season.season_id,
      curr_season_name: season.season_name,
      curr_scene_id: CURRENT,
      curr_scene_name: scene_name,
      scene_list: [
        { scene_id: 0, name: season.season_name },
        ...scenesOf(PHASE).map(({ scene_id, scene_name: name }) => ({ scene_id, name })),
      ],
    }),
    getRankInSeasonForManagerByScene: managerRanking,
    getRankInSeasonForManager: managerRanking,
  });
};
