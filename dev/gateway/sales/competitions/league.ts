import dayjs from 'dayjs';
import { leagueHomeOperations } from '#/features/sales/competitions/league/operations';
import type {
  LeagueEntry,
  Room,
  RoomLevel,
  SceneDetail,
  SceneRecord,
  Side,
} from '#/features/sales/competitions/league/shared/records';
import { sellersIn } from '#dev/samples/sellers';
import { type Handlers, salesAnswersTo } from '../../sample';

const league = { event_name_en: 'spring_league' };

export const sampleParams = {
  ViewPKLeagueMsgDisplay: { ...league, event_name_cn: '四季联赛' },
  ViewPKMyRecord: { ...league, season_id: 8 },
  ViewPKRecordDetail: { ...league, sceneId: 803 },
  ViewPKLeagueRoomLevel: league,
  ViewPKLeagueRoomTable: { ...league, team_rule_id: 1, new_pk_scene_id: 804, new_pk_group: 1 },
};

const entry = (title: string, subtitle: string, img: string, page: string): LeagueEntry => ({
  img,
  title,
  subtitle,
  jump_type: 'page',
  jump_content: `V-IRE/${page}`,
});

const records: SceneRecord[] = [
  { pk_scene_id: 804, scene_name: '第四场', rival_name: '海淀一组', pk_score: 0, pk_result: 0 },
  {
    pk_scene_id: 803,
    scene_name: '第三场',
    rival_name: '朝阳三组',
    pk_score: 120,
    pk_result: 1,
    is_manual_setting: 1,
    manual_setting_reason: '对方有两笔订单退货',
  },
  { pk_scene_id: 802, scene_name: '第二场', rival_name: '丰台二组', pk_score: 40, pk_result: 2 },
  { pk_scene_id: 801, scene_name: '第一场', rival_name: '通州一组', pk_score: 110, pk_result: 1 },
];

const sides = (rival = '') => [
  { self: 1, object_name: '朝阳一组', pk_value: '3860.50' },
  { self: 0, object_name: rival, pk_value: 3140 },
];

/** As the records of scenes name them. */
const recorded = (side: Side) => ({ self: side.self, org_name: side.object_name, pk_value: side.pk_value });

/** GMV, new merchants and visits of the first three who sell in the district, and what they scored with them. */
const fighters = [
  { figures: [86_400, 3, 42], score: 1620.5 },
  { figures: [71_250, 2, 38], score: 1310 },
  { figures: [52_100, 0, 35], score: 930 },
].map((fighter, index) => ({ ...fighter, name: sellersIn(310)[index].sales_name }));

const details: SceneDetail = {
  team_games_detail: fighters.map(({ name, score }) => ({ org_name: name, pk_value: score })),
  button: [
    {
      name: '每日PK值',
      table_title: ['日期', '我方', '对方'],
      table_info: Array.from({ length: 12 }, (_, day) => [
        dayjs().subtract(day, 'day').format('MM-DD'),
        320 + day * 7,
        290 + day * 11,
      ]),
    },
    {
      name: '队员贡献',
      table_title: ['姓名', 'GMV', '新开商户', '拜访', '得分'],
      table_info: fighters.map(({ name, figures, score }) => [name, ...figures, score]),
    },
  ],
};

const levels: RoomLevel[] = ['王者', '钻石', '黄金'].map((name, index) => ({
  name: `${name}房间`,
  num: 12 - index * 4,
  team_rule_id: index + 1,
  new_pk_scene_id: 804,
  new_pk_group: index + 1,
}));

const groups = ['海淀一组', '丰台二组', '通州一组', '朝阳三组', '顺义组', '大兴二组'];

const roomsOf = (level: number): Room[] =>
  Array.from({ length: 14 }, (_, room) => ({
    room_name: `${room + 1}号房间`,
    object_info: [0, 1].map(place => ({
      object_id: level * 1000 + room * 10 + place,
      object_name: groups[(room * 2 + place) % groups.length],
      pk_value: 5200 - room * 130 - place * 40,
      has_send: 0,
      is_full: (room + place) % 4 === 3 ? 1 : 0,
    })),
  }));

export default (): Handlers => {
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
    getPkInfoByEventName: () => ({
      event_name: '四季联赛',
      season_name: '第八赛季',
      time_range: `${dayjs().subtract(20, 'day').format('MM.DD')}-${dayjs().add(10, 'day').format('MM.DD')}`,
      score: 270,
      start_time: dayjs().subtract(4, 'day').unix(),
      end_time: dayjs().add(75, 'hour').unix(),
      pk_scene_id: 804,
      games_result: 0,
      games_detail: sides('海淀一组'),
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
        entry('组建团队', '和队友一起冲榜', 'icon/pk_team', 'ViewGroupEntry'),
        entry('我的战绩', '两胜一负', 'icon/pk_rank', 'ViewPKMyRecord?season_id=8'),
        entry('组队房间', '看看谁在找队友', 'icon/pk_home', 'ViewPKLeagueRoomLevel'),
        {
          ...entry('赛事规则', '积分怎么算', 'icon/pk_list', ''),
          jump_type: 'alert',
          jump_content: '规则即将公布',
        },
      ],
      has_last: 1,
      last_pk_status: 1,
      last_pk_scene_id: 803,
      last_pk_label: '第三场胜利',
    }),
    getRecordListBySeasonId: () => ({ season_name: '第八赛季', list: records }),
    getRecordInfo({ pk_scene_id }) {
      const record = records.find(each => each.pk_scene_id === Number(pk_scene_id));
      return {
        ...details,
        scene_name: record?.scene_name,
        games_result: record?.pk_result,
        games_detail: sides(record?.rival_name).map(recorded),
      };
    },
    getRoomLimitList: () => levels,
    getPKRoom: ({ new_pk_group, page, page_size }) => ({
      list: roomsOf(Number(new_pk_group))
        .slice((page - 1) * page_size, page * page_size)
        .map(({ object_info = [], ...room }) => ({
          ...room,
          object_info: object_info.map(party => ({
            ...party,
            has_send: applied.has(party.object_id) ? 1 : 0,
          })),
        })),
    }),
    addJoinTeamMsg({ team_id }) {
      applied.add(team_id);
      return { msg: '申请已发送' };
    },
  });
};
