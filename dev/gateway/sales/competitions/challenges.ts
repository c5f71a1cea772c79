/*
 * Lets groups challenge each other for the coming scene and shows each side what it sent and
 * received. The standings give the rivals once per run, and `challenges` is the one shared list
 * that requests read and change. Reads go through `challengesOf`, which first brings old pending
 * challenges up to date, so every answer sees the same state. A pending challenge ends by
 * acceptance, refusal or withdrawal, and `settle` lets no other one change.
 */
import dayjs from 'dayjs';
import { challengeOperations } from '#/features/sales/competitions/challenges/operations';
import type { Challenge, Rival } from '#/features/sales/competitions/league/shared/records';
import { monday } from '#dev/samples/dates';
import { organisations } from '#dev/samples/organisations';
import { type SampleSalesperson, salespeople } from '#dev/samples/salespeople';
import { type Handlers, Refusal, type SampleRun, salesAnswersTo } from '../../sample';
import { groupOf, scenes, season_name, standings } from './league/contest';

const league = { event_name_en: 'spring_league' };
/** The next one, for which rivals are chosen. */
const SCENE = 805;
const scene_name = '第五场';
const scene = { ...league, pk_scene_id: SCENE };

export const sampleParams = {
  ViewPKChoseScene: league,
  ViewPKChoseOpponent: scene,
  ViewPKChallenge: scene,
  ViewPKChalleageSuccess: { ...scene, org: '国贸组' },
  ViewPKChallengeMsg: scene,
};

/** When the scene begins. */
const nextWeek = monday().add(1, 'week');

/**
 * The single status from which a challenge can still be answered or withdrawn.
 */
const PENDING = 1;
const ACCEPTED = 2;
const REFUSED = 3;
const WITHDRAWN = 5;

/** A challenge that nobody answers is accepted after so long, so that one tester alone sees how it goes on. */
const ACCEPT_MS = 120_000;

/** Teams meet each other as well. */
const team: Rival = {
  object_id: 6,
  object_name: '昌平飞毛腿',
  is_team_pk: 1,
  team_member_nums: 3,
  pk_team_combat_value: 4680,
};

interface SampleChallenge {
  games_id: number;
  from: Rival;
  to: Rival;
  games_status: number;
  end_time_stamp: number;
  /**
   * In milliseconds, and set only by `initiatePK`. The sample challenges have none, so they wait
   * for an answer however long it takes.
   */
  sentAt?: number;
}

/**
 * Negative hours put the end in the past, as for a challenge already over. The end is in seconds,
 * unlike `sentAt`.
 */
const challenge = (
  games_id: number,
  [from, to]: [from: Rival, to: Rival],
  games_status: number,
  hours: number,
): SampleChallenge => ({
  games_id,
  from,
  to,
  games_status,
  end_time_stamp: dayjs().add(hours, 'hour').unix(),
});

export default (run: SampleRun): Handlers => {
  // Challenges hold these very objects and are matched by identity, so look rivals up here and do
  // not compare copies.
  const rivals = standings(run).map(
    ({ org_id, org_name, above, rank, wins }): Rival => ({
      object_id: org_id,
      object_name: org_name,
      leader_org_name: organisations.find(({ org_id: id }) => id === above)?.org_name,
      is_team_pk: 3,
      rank,
      win_num: wins,
    }),
  );
  // The cast relies on `groupOf` giving an organisation that is in the standings.
  const ownOf = (person: SampleSalesperson) =>
    rivals.find(({ object_id }) => object_id === groupOf(person).org_id) as Rival;
  const rivalsOf = (person: SampleSalesperson) => rivals.filter(rival => rival !== ownOf(person));

  // The samples are laid around the first salesperson's group: it received three challenges and
  // sent one.
  const begun = ownOf(salespeople[0]);
  const [first, second, third] = rivalsOf(salespeople[0]);
  const challenges = [
    challenge(71, [first, begun], PENDING, 6),
    challenge(72, [team, begun], PENDING, 30),
    challenge(73, [second, begun], 4, -2),
    challenge(81, [begun, third], REFUSED, -5),
  ];

  /** What somebody's group has sent or received, as it stands by now. */
  function challengesOf(person: SampleSalesperson, side: 'from' | 'to') {
    // No timer runs: acceptance happens on the first read more than 120 seconds after sending. It
    // covers all challenges before filtering, so both sides see the change whichever asks first.
    for (const each of challenges)
      if (each.games_status === PENDING && each.sentAt && Date.now() > each.sentAt + ACCEPT_MS)
        each.games_status = ACCEPTED;
    return challenges.filter(each => each[side] === ownOf(person));
  }
  // Tells a challenge from one side: the other group's fields with the state of the challenge
  // added.
  const told = ({ games_id, games_status, end_time_stamp }: SampleChallenge, rival: Rival): Challenge => ({
    ...rival,
    games_id,
    games_status,
    end_time_stamp,
  });
  const received = (person: SampleSalesperson) =>
    challengesOf(person, 'to').map(each => told(each, each.from));
  const sent = (person: SampleSalesperson) => challengesOf(person, 'from').map(each => told(each, each.to));

  // Only a pending challenge blocks another to the same rival; after a refusal or withdrawal he
  // can be challenged again.
  const isOpen = (rival: Rival, person: SampleSalesperson) =>
    challengesOf(person, 'from').some(each => each.to === rival && each.games_status === PENDING);
  // `own` holds just the challenges on the caller's side, so an id from elsewhere is refused like
  // one already settled. A sender who waits past the automatic acceptance can no longer withdraw.
  const settle = (own: SampleChallenge[], id: unknown, status: number) => {
    const found = own.find(each => String(each.games_id) === String(id));
    if (found?.games_status !== PENDING) throw new Refusal('该挑战已处理');
    found.games_status = status;
    return { msg: '操作成功' };
  };

  return salesAnswersTo(challengeOperations, {
    getPKSceneList: () => [
      { id: SCENE, name_cn: scene_name },
      ...scenes.slice(-1).map(({ id, name }) => ({ id, name_cn: name })),
    ],
    // Rivals can be chosen only for the coming scene; the last contest scene is listed as well but
    // gets 0 and a message.
    getSceneIsSelectRival: ({ pk_scene_id }) =>
      Number(pk_scene_id) === SCENE ? { is_rival: 1 } : { is_rival: 0, msg: '该场次已开始，不能选择对手' },
    getPKOrgInfo(_, person) {
      const own = ownOf(person);
      return {
        season_name,
        scene_name,
        org_name: own.object_name,
        org_rank: Number(own.rank),
        win_num: own.win_num,
        select_rival_end_time: nextWeek.unix(),
      };
    },
    getPKReceiveList: (_, person) => received(person),
    getPKInitiateList: (_, person) => sent(person),
    getPKRivalPool: (_, person) =>
      rivalsOf(person).map(rival => ({ ...rival, is_able: isOpen(rival, person) ? 0 : 1 })),
    getSuccessPkGamesByOrgId(_, person) {
      // Sent challenges come before received ones and the newest sent is first, so that one is
      // shown if several are accepted.
      const found = [...sent(person), ...received(person)].find(
        ({ games_status }) => games_status === ACCEPTED,
      );
      return {
        season_name,
        scene_name,
        time_str: `${nextWeek.format('MM.DD')}-${nextWeek.add(6, 'day').format('MM.DD')}`,
        desc_str: '对手已确定，加油！',
        list: found
          ? [
              { ...ownOf(person), self: 1 },
              { ...found, self: 0 },
            ]
          : [],
      };
    },
    initiatePK({ rival_id }, person) {
      // `team` is not among the rivals, so it can send a challenge here but cannot be sent one.
      const rival = rivalsOf(person).find(each => String(each.object_id) === String(rival_id));
      if (!rival || isOpen(rival, person)) throw new Refusal('不可重复发起');
      const sides: [Rival, Rival] = [ownOf(person), rival];
      // Nothing is removed from the list, so its length keeps ids apart: with the four samples the
      // first new one is 82 + 4 = 86, the next 87.
      challenges.unshift({ ...challenge(82 + challenges.length, sides, PENDING, 12), sentAt: Date.now() });
      return { msg: '发起成功' };
    },
    // The receiving side may accept or refuse, the sending side may withdraw.
    receivePK: ({ pk_games_id }, person) => settle(challengesOf(person, 'to'), pk_games_id, ACCEPTED),
    refusePK: ({ pk_games_id }, person) => settle(challengesOf(person, 'to'), pk_games_id, REFUSED),
    clearPK: ({ pk_games_id }, person) => settle(challengesOf(person, 'from'), pk_games_id, WITHDRAWN),
  });
};
