import dayjs from 'dayjs';
import type { Community } from '#/features/sales/community/communities/shared/records';
import type { SampleCompany } from './companies';
import { todayAmountOf } from './orders';

export const estates = [
  '望江苑',
  '锦绣花园',
  '玉林小区',
  '桐梓林',
  '神仙树',
  '紫荆城',
  '芳草街',
  '桂溪社区',
  '大源',
  '新北小区',
];
export const leaders = ['李阿姨', '王姐', '陈叔', '刘大哥', '周老师'];

/** Where the place with this number is. */
export const placeOf = (index: number) => ({
  lat: 30.62 + (index % 5) / 200,
  lon: 104.05 + (index % 7) / 200,
});

/** What community salespeople look after. */
export const sampleCommunities: Community[] = estates.flatMap((name, index) =>
  [1, 2].map(phase => {
    const place = index * 2 + phase;
    return {
      community_id: 92_000 + place,
      community_name: `${name}${phase}期`,
      kp_name: leaders[place % leaders.length],
      kp_phone: `139000920${String(place).padStart(2, '0')}`,
      location: placeOf(place),
      distance: `${(0.3 * place).toFixed(1)}km`,
      create_time: dayjs().subtract(place, 'week').format('YYYY-MM-DD'),
      bd_id: 60104,
      position_id: 7105,
      tag_content: [
        { val: 86 + place, desc: '群人数', detail: '社区群里的人数' },
        { val: 12 + (place % 9), desc: '今日下单', detail: '今天下单的用户数' },
        { val: `${(3.2 + place / 10).toFixed(1)}k`, desc: '本月GMV', detail: '本月的下单金额' },
        { val: `${60 + place}%`, desc: '复购率', detail: '30天内下单两次以上的用户' },
      ],
    };
  }),
);

/** Communities are visited as merchants are. */
export function communityAsCompany(id: number): SampleCompany | undefined {
  const community = sampleCommunities.find(({ community_id }) => community_id === id);
  if (!community) return undefined;
  const { community_name: name = '', kp_name: person = '', kp_phone: phone = '', location } = community;
  return {
    id,
    name,
    person,
    phone,
    address: `成都市武侯区${name}东门`,
    lat: Number(location?.lat),
    lon: Number(location?.lon),
    ownerId: Number(community.bd_id),
    positionId: Number(community.position_id),
    todayAmount: todayAmountOf({ id, idleDays: 0 }),
    idleDays: 0,
    isCertified: true,
    weekVisits: 0,
    mainType: 10_801,
  };
}
