/*
 * Answers the requests of the group league with sample data: the home page, a season's record, one
 * scene in detail and the rooms. No score is stored. Each is worked out from the run on request by
 * the functions of contest.ts, which turn a scene id into a week and a group into its rival. The
 * helpers inside the default function build records, sides and tables from these, and the handlers
 * combine them. Only the applications to join are remembered from one request to the next.
 */
import { leagueHomeOperations } from '#/features/sales/competitions/league/operations';
import type {
  LeagueEntry,
  RoomLevel,
  SceneDetail,
  SceneRecord,
} from '#/features/sales/competitions/league/shared/records';
import { teamOperations } from '#/features/sales/competitions/teams/operations';
import { performanceOf } from '#dev/samples/performance';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { sellersIn } from '#dev/samples/sellers';
import { type Handlers, pageOf, type SampleRun, salesAnswersTo } from '../../sample';
import {
  groupOf,
  groups,
  RUNNING,
  reachedBy,
  resultOf,
  rivalOf,
  scenes,
  season_name,
  weekOf,
} from './league/contest';

/**
 * Also the request body with which the home page asks for the user's team, so it must stay without
 * a team_id.
 */
const league = { event_name_en: 'spring_league' };

/**
 * The scene ids have to be among those of contest.ts: 803 is the latest settled scene and 804 the
 * running one.
 */
export const sampleParams = {
  ViewPKLeagueMsgDisplay: { ...league, event_name_cn: '四季联赛' },
  ViewPKMyRecord: { ...league, season_id: 8 },
  ViewPKRecordDetail: { ...league, sceneId: 803 },
  ViewPKLeagueRoomLevel: league,
  ViewPKLeagueRoomTable: { ...league, team_rule_id: 1, new_pk_scene_id: 804, new_pk_group: 1 },
};

/**
 * Makes an entry that opens a page. One that should do something else spreads the result first and
 * then sets jump_type and jump_content, as the entry for the rules does.
 */
const entry = (title: string, subtitle: string, img: string, page: string): LeagueEntry => ({
  img,
  title,
  subtitle,
  jump_type: 'page',
  jump_content: `V-IRE/${page}`,
});

/**
 * Points by the result that resultOf gives: place 0 while the scene runs, 1 for a win, 2 for a
 * loss. Two wins and a loss make 100 + 100 + 40 = 240 for the season.
 */
const WORTH = [0, 100, 40];

/** Each has the pairs of one of the rounds. */
const levels: RoomLevel[] = ['王者', '钻石', '黄金'].map((name, index) => ({
  name: `${name}房间`,
  num: groups.length / 2,
  team_rule_id: index + 1,
  new_pk_scene_id: RUNNING,
  new_pk_group: index + 1,
}));

export default (run: SampleRun): Handlers => {
  /** How the season went for the user's group, the latest scene first. */
  const recordsOf = (person: SampleSalesperson) =>
    scenes.toReversed().map(({ id, name }): SceneRecord => {
      // Kept in a variable because it is both sent and used as the place in WORTH.
      const pk_result = resultOf(run, groupOf(person), id);
      return {
        pk_scene_id: id,
        scene_name: name,
        rival_name: rivalOf(groupOf(person), id).org_name,
        pk_score: WORTH[pk_result],
        pk_result,
        ...(id === 803 && { is_manual_setting: 1, manual_setting_reason: '我方有两笔订单退货' }),
      };
    });
  // The user's group comes first, so 1 - index marks it with 1 and the rival with 0.
  const sidesIn = (scene: number, person: SampleSalesperson) =>
    [groupOf(person), rivalOf(groupOf(person), scene)].map((group, index) => ({
      self: 1 - index,
      org_name: group.org_name,
      pk_value: reachedBy(run, group, scene),
    }));

  /** What the members have done for it, and how both sides did each day. */
  function tablesOf(scene: number, person: SampleSalesperson): SceneDetail {
    const own = groupOf(person);
    const [from, to] = weekOf(scene);
    // Each seller is measured alone, but reachedBy still divides by all merchants of the group who
    // ordered in the scene. The members' values are therefore shares of the group's value and not
    // averages of their own.
    const members = sellersIn(own.org_id).map(seller => ({
      name: seller.sales_name,
      work: performanceOf(run, [seller], from, to),
      value: reachedBy(run, own, scene, { members: [seller] }),
    }));
    // Counts back from the last day, so the newest is on top. The + 1 includes both ends: a
    // settled scene has 6 days between its ends and gives 7 rows. The running scene ends now and
    // gets no rows for days to come.
    const days = Array.from({ length: to.diff(from, 'day') + 1 }, (_, index) => to.subtract(index, 'day'));
    return {
      team_games_detail: members.map(({ name, value }) => ({ org_name: name, pk_value: value })),
      button: [
        {
          name: '每日PK值',
          table_title: ['日期', '我方', '对方'],
          table_info: days.map(day => [
            day.format('MM-DD'),
            ...[own, rivalOf(own, scene)].map(group => reachedBy(run, group, scene, { days: [day, day] })),
          ]),
        },
        {
          name: '队员贡献',
          table_title: ['姓名', 'GMV', '新开商户', '拜访', '得分'],
          table_info: members.map(({ name, work, value }) => [
            name,
            work.amount,
            work.opened.length,
            work.onSite.length,
            value,
          ]),
        },
      ],
    };
  }

  // Ids of the groups that were applied to, written by addJoinTeamMsg and read by getPKRoom. It
  // lives as long as these handlers. A Set compares without conversion, so the number 1005 and the
  // string '1005' would be two entries.
  const applied = new Set<unknown>();
  return salesAnswersTo(leagueHomeOperations, {
    getMatchList: () => ({
      participate_league_list: [
        {
          event_name_en: 'spring_league',
          event_name_cn: '四季联赛',
          event_img: 'icon/spring_league',
          status_desc: '进行中',
          is_click: true,
        },
      ],
      no_participate_league_list: [
        {
          event_name_en: 'star_league',
          event_name_cn: '明星争霸赛',
          event_img: 'icon/summer_league',
          status_desc: '未参加',
          is_click: false,
          tips: '您所在的团队未参加该赛事',
        },
      ],
    }),
    async getPkInfoByEventName(_, person) {
      const records = recordsOf(person);
      // The running scene has the result 0 and counts as neither.
      const [wins, losses] = [1, 2].map(
        wanted => records.filter(({ pk_result }) => pk_result === wanted).length,
      );
      // The records start with the latest scene, which still runs, so the second one is the last
      // that is settled. That is why last_pk_label needs no third case besides won and lost.
      const [, last] = records;
      // Without a team_id the team operations look for the person's own team and give an empty
      // object if there is none. The missing team_id then turns the second button into the one for
      // founding a team.
      const team = await run.ask(teamOperations, 'getTeamInfo', league, person);
      const [begin] = weekOf(RUNNING);
      // weekOf ends the running scene at the present moment, so the planned end is counted from
      // its first day instead: six days later, at the end of that day.
      const end = begin.add(6, 'day').endOf('day');
      return {
        event_name: '四季联赛',
        season_name,
        time_range: `${weekOf(scenes[0].id)[0].format('MM.DD')}-${end.format('MM.DD')}`,
        score: records.reduce((sum, { pk_score }) => sum + Number(pk_score), 0),
        start_time: begin.unix(),
        end_time: end.unix(),
        pk_scene_id: RUNNING,
        games_result: 0,
        games_detail: sidesIn(RUNNING, person).map(({ org_name, ...side }) => ({
          ...side,
          object_name: org_name,
        })),
        activity: [
          {
            img: 'icon/pk_flash',
            title: '新开商户双倍积分',
            subtitle: '周五前有效',
            jump_type: 'alert',
            jump_content: '周五前新开的商户按双倍计算',
          },
        ],
        button: [
          entry('选择对手', '本场对手由你定', 'icon/pk_switch', 'ViewPKChoseScene'),
          team.team_id
            ? entry('我的团队', team.team_name ?? '', 'icon/pk_team', 'ViewGroupDetail')
            : entry('组建团队', '和队友一起冲榜', 'icon/pk_team', 'ViewGroupEntry'),
          entry('我的战绩', `${wins}胜${losses}负`, 'icon/pk_rank', 'ViewPKMyRecord?season_id=8'),
          entry('组队房间', '看看谁在找队友', 'icon/pk_home', 'ViewPKLeagueRoomLevel'),
          {
            ...entry('赛事规则', '积分怎么算', 'icon/pk_list', ''),
            jump_type: 'alert',
            jump_content: '规则即将公布',
          },
        ],
        has_last: 1,
        last_pk_status: last.pk_result,
        last_pk_scene_id: last.pk_scene_id,
        last_pk_label: `${last.scene_name}${last.pk_result === 1 ? '胜利' : '失败'}`,
      };
    },
    getRecordListBySeasonId: (_, person) => ({ season_name, list: recordsOf(person) }),
    getRecordInfo({ pk_scene_id }, person) {
      // Ids in the records are numbers and find compares strictly, so an id that comes as a string
      // has to be converted first.
      const scene = Number(pk_scene_id);
      // Stays undefined for a scene that isn't in the season, and the name and result are then
      // left undefined too.
      const record = recordsOf(person).find(each => each.pk_scene_id === scene);
      return {
        ...tablesOf(scene, person),
        scene_name: record?.scene_name,
        games_result: record?.pk_result,
        games_detail: sidesIn(scene, person),
      };
    },
    getRoomLimitList: () => levels,
    getPKRoom({ new_pk_group, page, page_size }) {
      // The levels number their groups from 1 to 3, and 800 + round is the scene with that
      // pairing. In round 2 rivalOf flips the second bit of a group's place, so places 0 and 2
      // meet, and 1 and 3.
      const round = Number(new_pk_group);
      const pairs = groups
        .map(group => [group, rivalOf(group, 800 + round)])
        .filter(([one, other]) => one.org_id < other.org_id);
      // Every pair turns up twice, once from each side. The comparison of org_id above keeps the
      // one that starts with the smaller id, so each room appears once.
      const rooms = pairs.map((pair, index) => ({
        room_name: `${index + 1}号房间`,
        object_info: pair.map(group => {
          // Puts the round into the id, so that an application in one round doesn't mark the same
          // group in another: org_id 12 becomes 1012 in round 1 and 2012 in round 2.
          const object_id = round * 1000 + group.org_id;
          return {
            object_id,
            object_name: group.org_name,
            pk_value: reachedBy(run, group, RUNNING),
            has_send: applied.has(object_id) ? 1 : 0,
            is_full: sellersIn(group.org_id).length > 1 ? 1 : 0,
          };
        }),
      }));
      return { list: pageOf(rooms, { pageNum: page, pageSize: page_size }) };
    },
    // Has an effect on getPKRoom only if team_id is an object_id from there. Applying twice
    // changes nothing, as a Set holds a value once.
    addJoinTeamMsg({ team_id }) {
      applied.add(team_id);
      return { msg: '申请已发送' };
    },
  });
};
