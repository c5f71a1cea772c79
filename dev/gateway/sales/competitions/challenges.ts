import dayjs from 'dayjs';
import { challengeOperations } from '#/features/sales/competitions/challenges/operations';
import type { Challenge, Rival } from '#/features/sales/competitions/league/shared/records';
import { type Handlers, Refusal, salesAnswersTo } from '../../sample';

const league = { event_name_en: 'spring_league' };
const SCENE = 804;
const scene = { ...league, pk_scene_id: SCENE };

export const sampleParams = {
  ViewPKChoseScene: league,
  ViewPKChoseOpponent: scene,
  ViewPKChallenge: scene,
  ViewPKChalleageSuccess: { ...scene, org: '海淀一组' },
  ViewPKChallengeMsg: scene,
};

const PENDING = 1;
const ACCEPTED = 2;
const REFUSED = 3;
const WITHDRAWN = 5;

/** A rival takes so long to accept. */
const ACCEPT_MS = 20_000;

const names = ['海淀一组', '丰台二组', '通州一组', '顺义组', '大兴二组', '昌平三组', '房山组'];
const rivals: Rival[] = names.map((object_name, place) => ({
  object_id: 900 + place,
  object_name,
  leader_org_name: place === 1 ? '丰台大区' : undefined,
  is_team_pk: 3,
  rank: place + 2,
  win_num: 9 - place,
}));

/** Teams meet each other as well. */
const team: Rival = {
  object_id: 6,
  object_name: '昌平飞毛腿',
  is_team_pk: 1,
  team_member_nums: 3,
  pk_team_combat_value: 4680,
};

interface SampleChallenge extends Challenge {
  sentAt?: number;
}

const challenge = (games_id: number, rival: Rival, games_status: number, hours: number): SampleChallenge => ({
  ...rival,
  games_id,
  games_status,
  end_time_stamp: dayjs().add(hours, 'hour').unix(),
});

export default (): Handlers => {
  const received = [
    challenge(71, rivals[4], PENDING, 6),
    challenge(72, team, PENDING, 30),
    challenge(73, rivals[6], 4, -2),
  ];
  const sent = [challenge(81, rivals[3], REFUSED, -5)];

  /** How a challenge stands by now. */
  const settled = (each: SampleChallenge) => {
    if (each.games_status === PENDING && each.sentAt && Date.now() > each.sentAt + ACCEPT_MS)
      each.games_status = ACCEPTED;
    return each;
  };
  const isOpen = (rival: Rival) =>
    sent.some(each => each.object_id === rival.object_id && settled(each).games_status === PENDING);
  const settle = (list: SampleChallenge[], id: unknown, status: number) => {
    const found = list.find(each => String(each.games_id) === String(id));
    if (!found || settled(found).games_status !== PENDING) throw new Refusal('该挑战已处理');
    found.games_status = status;
    return { msg: '操作成功' };
  };

  return salesAnswersTo(challengeOperations, {
    getPKSceneList: () => [
      { id: SCENE, name_cn: '第四场' },
      { id: 803, name_cn: '第三场' },
    ],
    getSceneIsSelectRival: ({ pk_scene_id }) =>
      Number(pk_scene_id) === SCENE ? { is_rival: 1 } : { is_rival: 0, msg: '该场次已结束，不能选择对手' },
    getPKOrgInfo: () => ({
      season_name: '第八赛季',
      scene_name: '第四场',
      org_name: '朝阳一组',
      org_rank: 3,
      win_num: 6,
      select_rival_end_time: dayjs().add(27, 'hour').unix(),
    }),
    getPKReceiveList: () => received,
    getPKInitiateList: () => sent.map(settled),
    getPKRivalPool: () => rivals.slice(0, 4).map(rival => ({ ...rival, is_able: isOpen(rival) ? 0 : 1 })),
    getSuccessPkGamesByOrgId() {
      const found = [...sent, ...received].find(each => settled(each).games_status === ACCEPTED);
      return {
        season_name: '第八赛季',
        scene_name: '第四场',
        time_str: `${dayjs().format('MM.DD')}-${dayjs().add(6, 'day').format('MM.DD')}`,
        desc_str: '对手已确定，加油！',
        list: found
          ? [
              { self: 1, object_id: 1, object_name: '朝阳一组', rank: 3, win_num: 6 },
              { ...found, self: 0 },
            ]
          : [],
      };
    },
    initiatePK({ rival_id }) {
      const rival = rivals.find(each => String(each.object_id) === String(rival_id));
      if (!rival || isOpen(rival)) throw new Refusal('不可重复发起');
      sent.unshift({ ...challenge(82 + sent.length, rival, PENDING, 12), sentAt: Date.now() });
      return { msg: '发起成功' };
    },
    receivePK: ({ pk_games_id }) => settle(received, pk_games_id, ACCEPTED),
    refusePK: ({ pk_games_id }) => settle(received, pk_games_id, REFUSED),
    clearPK: ({ pk_games_id }) => settle(sent, pk_games_id, WITHDRAWN),
  });
};
