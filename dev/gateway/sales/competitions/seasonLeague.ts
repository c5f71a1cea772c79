import { seasonLeagueOperations } from '#/features/sales/competitions/seasonLeague/operations';
import { salespeople } from '#dev/samples/salespeople';
import { type Handlers, salesAnswersTo } from '../../sample';

export const sampleParams = {
  ViewSalerLeagueCoin: { phasesId: 2, status: 2 },
  ViewSalerLeagueSession: { sceneId: 22, title: '第二场' },
};

const season = { sale_season_is_show: 1, season_id: 5, season_name: 'S5赛季' };
const ordinals = ['一', '二', '三', '四'];

/** The scenes of a phase, which is the first digit of their ids. */
const scenesOf = (phase: unknown) =>
  ordinals.map((ordinal, index) => ({
    scene_id: Number(`${phase}${index + 1}`),
    scene_name: `第${ordinal}场`,
  }));

const CURRENT = scenesOf(2)[1].scene_id;
const names = [...salespeople.map(({ sales_name }) => sales_name), '孙立群', '何静', '罗志远', '高翔'];

const tiles = (place: number) =>
  ['新开商户', '复活商户', '有效拜访', '客单价'].map((desc, tile) => ({
    desc,
    value: tile === 3 ? 326.5 : tile + place,
  }));

/** The salesperson is as far down as his scene is late. */
function teamRanking(sales_name: string, scene: unknown = CURRENT) {
  const own = Number(scene) % 10;
  const others = names.filter(name => name !== sales_name);
  const team = [...others.slice(0, own - 1), sales_name, ...others.slice(own - 1)];
  return {
    process_quota_is_show: 1,
    curr_sale_rank: {
      coin: 240 - own * 20,
      num: own,
      amount_increment_gmv: 1200 - own * 100,
      scene_target: 1000,
    },
    rank_list: team.map((sale_name, index) => ({
      num: index + 1,
      sale_name,
      role: '销售',
      org_name: '望京组',
      coin: 220 - index * 20,
      season_process_quota_value: sale_name === sales_name ? tiles(index) : undefined,
    })),
  };
}

function managerRanking(scene: unknown = CURRENT) {
  const people = names.map((sale_name, index) => ({
    sale_name,
    role: '销售',
    coin: 220 - index * 20 + (Number(scene) % 10),
    season_num: 3 + index * 4,
    season_process_quota_value: tiles(index),
  }));
  return {
    desc: '数据每日更新一次',
    total_coin: people.reduce((sum, { coin }) => sum + coin, 0),
    total_sale: people.length,
    sale_rank_list: people,
  };
}

export default (): Handlers =>
  salesAnswersTo(seasonLeagueOperations, {
    getUserSeasonRankDataNew: () => season,
    getUserSeasonRankData: () => season,
    getUserSeasonRankDataForManager: () => season,
    getPhasesList: () => ({
      season_name: season.season_name,
      season_coin: 1280,
      desc: '赛季贡献值为各赛段最终贡献值之和',
      rank_info: [
        {
          phases_id: 1,
          phases_name: '第一赛段',
          status: 3,
          phases_total_coin: 800,
          phases_coe: 1.1,
          phases_coin: 880,
          phases_active_nums_avg: '10',
          phases_target: '9',
        },
        {
          phases_id: 2,
          phases_name: '第二赛段',
          status: 2,
          phases_total_coin: 400,
          phases_coe: 1,
          phases_coin: 400,
          phases_active_nums_avg: 3,
          phases_target: 5,
        },
        { phases_id: 3, phases_name: '第三赛段', status: 1 },
      ],
    }),
    getSceneByPhasesId: ({ phases_id }) => ({ list: scenesOf(phases_id), curr_scene_id: CURRENT }),
    getRankInTeamBySceneId: ({ scene_id }, { sales_name }) => teamRanking(sales_name, scene_id),
    getRankInTeamByScene: ({ scene_id }, { sales_name }) => teamRanking(sales_name, scene_id),
    getRankInSeasonByScene: ({ scene_id }, { sales_name }) => teamRanking(sales_name, scene_id),
    getRankInTeam: (_, { sales_name }) => teamRanking(sales_name),
    getRankInSeason: (_, { sales_name }) => teamRanking(sales_name),
    getProcessQuota: ({ scene_id }) => ({
      scene_info: {
        scene_quota_value: 240 - (Number(scene_id) % 10) * 20,
        scene_quota_title: '本场贡献值',
        desc: '由以下过程指标计算得出',
      },
      process_quota: [
        {
          title: '新开商户贡献值',
          value: 120,
          desc: '每新开一家商户得40贡献值',
          child_info: [
            { title: '新开商户', value: 3 },
            { title: '复活商户', value: 1 },
            { title: '流失商户', value: 0 },
          ],
        },
        {
          title: '客单价',
          value: 326.5,
          child_info: [
            { title: '成交额', value: 6530 },
            { title: '订单数', value: 20 },
          ],
        },
      ],
    }),
    getSceneList: () => ({
      curr_season_id: season.season_id,
      curr_season_name: season.season_name,
      curr_scene_id: CURRENT,
      curr_scene_name: '第二场',
      scene_list: [
        { scene_id: 0, name: season.season_name },
        ...scenesOf(2).map(({ scene_id, scene_name: name }) => ({ scene_id, name })),
      ],
    }),
    getRankInSeasonForManagerByScene: ({ scene_id }) => managerRanking(scene_id),
    getRankInSeasonForManager: () => managerRanking(),
  });
