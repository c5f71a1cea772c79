import dayjs, { type Dayjs } from 'dayjs';
import type { SampleCompany } from './companies';
import { goods } from './goods';
import { amountOf, profitOf } from './orders';
import { organisations } from './organisations';
import { places } from './places';
import { type Seller, sellers } from './sellers';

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

/** Where a sample phone in the city is. */
const CENTRE = places.find(({ city }) => city === '成都市') ?? places[0];

/** Where the place with this number is. The first one can be visited from the centre. */
export const placeOf = (index: number) => ({
  lat: CENTRE.latitude + (index % 5) / 200,
  lon: CENTRE.longitude + (index % 7) / 200,
});

/** Neighbours who order together, and a leader who hands out what comes. */
export interface SampleCommunity {
  id: number;
  name: string;
  leader: string;
  phone: string;
  seller: Seller;
  address: string;
  lat: number;
  lon: number;
  opened: Dayjs;
  /** How many neighbours are in its chat. */
  users: number;
}

const districts = { 武侯区: estates, 锦江区: ['东光小区', '水井坊', '莲花新村', '三圣花乡', '春熙苑'] };

/** The salespeople of a district share its estates. */
export const communities: SampleCommunity[] = Object.entries(districts)
  .flatMap(([district, names]) => {
    const own = organisations.find(({ org_name }) => org_name === district)?.org_id;
    const team = sellers.filter(({ org_id }) => org_id === own);
    return names.flatMap((name, index) =>
      [1, 2, 3].map(phase => ({ district, name: `${name}${phase}期`, seller: team[index % team.length] })),
    );
  })
  .map(({ district, name, seller }, index) => ({
    id: 92_001 + index,
    name,
    leader: leaders[(index + 1) % leaders.length],
    phone: `139000920${String(index + 1).padStart(2, '0')}`,
    seller,
    address: `成都市${district}${name}东门`,
    ...placeOf(index),
    // The newest one is of today.
    opened: dayjs()
      .startOf('day')
      .subtract(((index * 7) % 45) * 5, 'day'),
    users: 40 + ((index * 37) % 90),
  }));

export const communitiesOf = (people: readonly Seller[]) =>
  communities.filter(({ seller }) => people.includes(seller));

/** Households don't buy by the box. */
const household = goods.filter(({ price }) => price < 100);

/** What a community's users have ordered from one day to another. Each begins some time after it has opened, and then orders every few days. */
function ordersIn(community: SampleCommunity, from: Dayjs, to: Dayjs) {
  const [first, last] = [from, to].map(day => day.startOf('day').diff(community.opened, 'day'));
  return Array.from({ length: community.users }, (_, user) => {
    const [begin, rhythm] = [(user * 7) % 61, 5 + ((user * 11) % 40)];
    const next = begin + Math.max(0, Math.ceil((first - begin) / rhythm)) * rhythm;
    return Array.from({ length: Math.max(0, Math.floor((last - next) / rhythm) + 1) }, (_, turn) => {
      const day = next + turn * rhythm;
      const line = household[(user + day) % household.length];
      return {
        community,
        user: `${community.id}-${user}`,
        isFirst: day === begin,
        line: { ...line, num: line.byWeight ? 2 + (user % 4) : 1 },
      };
    });
  }).flat();
}

/** What communities have ordered from one day to another, if it was at least so much: all lists and figures count this. */
export function communityWork(own: readonly SampleCommunity[], from: Dayjs, to: Dayjs = from, least = 0) {
  const isMuch = (orders: ReturnType<typeof ordersIn>) => amountOf(orders.map(({ line }) => line)) >= least;
  const orders = own
    .map(community => ordersIn(community, from, to))
    .filter(isMuch)
    .flat();
  const lines = orders.map(({ line }) => line);
  const users = new Set(orders.map(({ user }) => user));
  return {
    orders,
    amount: amountOf(lines),
    profit: profitOf(lines),
    active: own.filter(community => orders.some(order => order.community === community)),
    opened: own.filter(({ opened }) => !opened.isBefore(from, 'day') && !opened.isAfter(to, 'day')),
    users: users.size,
    newUsers: orders.filter(({ isFirst }) => isFirst).length,
    /** How many kinds of goods each community has ordered, added up. */
    kinds: new Set(orders.map(({ community, line }) => `${community.id} ${line.name}`)).size,
  };
}

/** Communities are visited as merchants are. */
export function communityAsCompany(id: number): SampleCompany | undefined {
  const community = communities.find(known => known.id === id);
  if (!community) return undefined;
  const { name, leader: person, phone, address, lat, lon, seller } = community;
  return {
    id,
    name,
    person,
    phone,
    address,
    lat,
    lon,
    ownerId: seller.sales_id,
    positionId: seller.position_id,
    todayAmount: communityWork([community], dayjs()).amount,
    idleDays: 0,
    isCertified: true,
    weekVisits: 0,
    mainType: 10_801,
  };
}
