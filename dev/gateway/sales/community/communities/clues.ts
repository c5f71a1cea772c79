/*
 * Keeps a sample book of leaders and places in memory, seeded from the sample estates, and answers
 * reads and changes on it. Two lists share the state: places point to leaders by `kp_id`, and the
 * two are joined when relations or a detail are asked for. Changes build new arrays instead of
 * altering records, so a list handed out earlier stays as it was. Each call of `clueBook` starts
 * from fresh lists.
 */
import dayjs from 'dayjs';
import {
  leaderFieldsOf,
  placeFieldsOf,
  type SentLeader,
  type SentPlace,
} from '#/features/sales/community/communities/opening/records';
import type { ClueRecord } from '#/features/sales/community/communities/shared/records';
import { same } from '#/platform/functions';
import { Refusal } from '#dev/gateway/sample';
import { estates, leaders as names, placeOf } from '#dev/samples/communities';

/**
 * Order matters: a type number is a position counted from 1, so type 2 reads `types[1]`, '写字楼'.
 */
export const types = ['居民区', '写字楼', '学校周边'];

type Keys = Pick<ClueRecord, 'kp_id' | 'poi_id'>;

const daysAgo = (days: number) => dayjs().subtract(days, 'day').format('YYYY-MM-DD HH:mm');

/**
 * Leader 8100 + index belongs to the place that `firstPlaces` builds from the same index, so both
 * must walk `estates` in the same order. Names start over when there are more estates than names.
 */
const firstLeaders = () =>
  estates.map(
    (name, index): ClueRecord => ({
      kp_id: 8100 + index,
      person_name: names[index % names.length],
      phone: `139000810${String(index).padStart(2, '0')}`,
      id_card: '510107198001012345',
      wx_name: `wx_${8100 + index}`,
      wx_num: 60 + index,
      kp_address: `武侯区${name}路${index + 8}号2栋`,
      ...(index === 4 && { status_code: 4, status: '已是合伙人' }),
      create_time: daysAgo(index),
    }),
  );

const firstPlaces = () =>
  estates.map((name, index): ClueRecord => {
    // Statuses go round: indexes 0, 1 and 2 get 0, 1 and 3, and index 3 gets 0 again. Only status
    // 3 comes with a reason.
    const status = [0, 1, 3][index % 3];
    return {
      poi_id: 8200 + index,
      kp_id: 8100 + index,
      poi_name: `${name}东门`,
      poi_address: `武侯区${name}路${index + 8}号`,
      type_name: types[0],
      type: 1,
      org_name: '武侯区',
      org_id: 410,
      province: '四川省',
      city: '成都市',
      region: '武侯区',
      location: placeOf(index),
      status,
      operator_reason: status === 3 ? '门头照片看不清，请重新拍摄' : '',
      create_time: daysAgo(index),
    };
  });

/** Where communities could open, and who could lead them: a leader may have several places, a place has one leader. */
export function clueBook() {
  let leaders = firstLeaders();
  let places = firstPlaces();
  const leaderOf = ({ kp_id }: Keys) => leaders.find(leader => same(leader.kp_id, kp_id));
  const placeWith = ({ poi_id }: Keys) => places.find(place => same(place.poi_id, poi_id));
  /** As services tell it without its leader. */
  const alone = ({ kp_id: _, ...place }: ClueRecord): ClueRecord => place;

  return {
    leaders: () => leaders,
    places: () => places.map(alone),
    /** The places with their leaders. */
    relations: () => places.map((place): ClueRecord => ({ ...leaderOf(place), ...alone(place) })),
    // One half is enough: a leader without a place, or a place without a leader, leaves the other
    // half undefined.
    detail(keys: Keys) {
      const [leader, place] = [leaderOf(keys), placeWith(keys)];
      if (!leader && !place) throw new Refusal('线索已被删除');
      return { kp_info: leader, poi_info: place && alone(place) };
    },
    storeLeader(sent: SentLeader) {
      const known = leaderOf(sent);
      // Later spreads win, so today's date is just a default for a leader who brings no
      // `create_time`.
      const leader = { create_time: daysAgo(0), ...known, ...leaderFieldsOf(sent), kp_id: sent.kp_id };
      leaders = known ? leaders.map(other => (other === known ? leader : other)) : [leader, ...leaders];
    },
    storePlace(sent: SentPlace) {
      const known = placeWith(sent);
      // The position goes in as `location` and comes back as `target_location`, which is renamed
      // here to the name that records use.
      const { target_location: location, ...fields } = placeFieldsOf({
        ...sent,
        location: sent.target_location,
      });
      // A place sent without a `kp_id` keeps the leader it had. Status 0 is a default that the
      // known record overrides.
      const place = {
        status: 0,
        create_time: daysAgo(0),
        ...known,
        ...fields,
        location,
        type_name: types[Number(sent.type) - 1],
        poi_id: sent.poi_id,
        kp_id: sent.kp_id ?? known?.kp_id,
      };
      places = known ? places.map(other => (other === known ? place : other)) : [place, ...places];
    },
    submit(keys: Keys) {
      const known = placeWith(keys);
      if (!known) throw new Refusal('线索已被删除');
      if (known.status === 1) throw new Refusal('该社群已提交审核');
      places = places.map(other =>
        other === known ? { ...known, status: 1, operator_reason: undefined } : other,
      );
    },
    /** The leader stays who goes with a place and has others. */
    remove(keys: Keys) {
      // The place goes first; otherwise it would itself count among the leader's remaining places
      // and keep him. Keys that match no place drop the leader straight away.
      const place = placeWith(keys);
      places = places.filter(other => other !== place);
      const leader = leaderOf(keys);
      if (place && places.some(({ kp_id }) => same(kp_id, leader?.kp_id))) return;
      leaders = leaders.filter(other => other !== leader);
    },
  };
}
