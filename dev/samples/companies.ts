import { todayAmountOf } from './orders';
import { places } from './places';
import { sellers } from './sellers';

/** A merchant, or a place that may become one, as all sales services know it. */
export interface SampleCompany {
  id: number;
  name: string;
  address: string;
  person: string;
  phone: string;
  lat: number;
  lon: number;
  /** Of the salesperson who looks after it; nobody does in the public pool. */
  ownerId?: number;
  positionId?: number;
  /** No merchant yet. */
  isClue?: boolean;
  /** The enterprise that it belongs to. */
  corpId?: number;
  /** What it has ordered today. */
  todayAmount: number;
  /** Days since its last order; 0 when it has ordered today. */
  idleDays: number;
  isCertified: boolean;
  /** How often salespeople were there this week. */
  weekVisits: number;
  /** Code of the kind of kitchen. */
  mainType: number;
  isPlanned?: boolean;
  /** Its business status, a key of `STORE_STATUS`; missing as long as it is open. */
  status?: number;
  /** Who looks after its deliveries, by his number. */
  steward?: string;
  /** What salespeople have changed of its description. */
  changes?: {
    types?: { code: number; name: string }[];
    /** Codes of where it is and of what is promised after a sale; 0 after they were taken away. */
    place?: number;
    promise?: number;
    /** Where it is, in words, where none of the usual places fits. */
    place_remark?: string;
    /** Codes with commas between them. */
    business_day?: string;
    business_period?: string;
    purchase_source?: string;
    store_scale?: string | number;
    per_consume_amount?: number | string;
    daily_sales_amount?: number | string;
    daily_purchase_amount?: number | string;
  };
  /** Today's orders that he has confirmed, by their ids. */
  confirmedOrders?: number[];
  /** Who has taken on what he needs of a category, by its id. */
  needOwners?: Record<number, string | undefined>;
  /** Somebody has proposed it as a community. */
  isCommunity?: boolean;
  /** Open through the Spring Festival. */
  isOpenAtFestival?: boolean;
  /** Goods whose price shall be guaranteed to him, the latest first. */
  reportedGoods?: { ssu_name?: string; total_price_desc?: string; original_price_desc?: string }[];
  /** What he was sent in this run, the latest first. */
  coupons?: {
    date: string;
    coupon: {
      name: string;
      full_value: number;
      sub_value: number;
      desc?: string;
      begin_date?: string;
      end_date?: string;
    };
  }[];
  /** Somebody has appealed against the restrictions on it. */
  hasAppealed?: boolean;
  /** Photos of its menu were submitted. */
  hasMenu?: boolean;
}

/** With the kind of kitchen that each is. */
const kitchens: [name: string, mainType: number][] = [
  ['川菜馆', 10_801],
  ['烧烤店', 10_802],
  ['火锅店', 10_803],
  ['面馆', 10_804],
  ['饺子馆', 10_805],
  ['早餐店', 10_806],
  ['快餐厅', 10_804],
  ['海鲜排档', 10_802],
  ['私房菜', 10_801],
  ['包子铺', 10_806],
];
const owners = [
  '老张',
  '胖婶',
  '蜀香园',
  '好又多',
  '小渔村',
  '阿婆',
  '四季春',
  '湘里人家',
  '金鼎轩',
  '东北大叔',
];
const streets = ['望京西路', '广渠路', '中关村南大街', '方庄路', '双井东里', '牛街', '护国寺街', '新华西街'];
const people = ['张建国', '李桂芳', '王丽', '陈志强', '刘洋', '杨秀兰'];

/** Where the sample phone is at first. */
const [HERE] = places;

/** The whole numbers below a count, one after the other in a fixed but uneven order. */
const spread = (index: number, count: number) => (index * 7 + Math.floor(index / 3) * 5) % count;

const [first, ...colleagues] = sellers.filter(
  ({ business_type, org_path_name }) => business_type === 'b_crm' && !org_path_name.includes('丰台'),
);

const ownerOf = (index: number) => {
  // Every other merchant is the first salesperson's; the rest belong to his colleagues or to nobody.
  if (index % 2 === 0) return first;
  const turn = Math.floor(index / 4) + Math.floor(index / 20);
  return index % 4 === 1 ? undefined : colleagues[turn % colleagues.length];
};

function company(index: number): SampleCompany {
  const id = 800100 + index;
  const isClue = index >= 80;
  // One merchant in five hasn't ordered today.
  const idleDays = !isClue && index % 5 === 2 ? 15 - ((index - 2) % 14) : 0;
  const owner = isClue ? undefined : ownerOf(index);
  const street = streets[(index + Math.floor(index / 8)) % streets.length];
  const isBranch = !isClue && index % 8 === 0;
  // The branches of an enterprise have its name.
  const brand = isBranch ? index % 24 : index;
  const [kitchen, mainType] = kitchens[(brand + Math.floor(brand / 10)) % kitchens.length];
  const branch = index % 9 === 0 ? `（${street}购物中心地下一层店）` : isBranch ? `（${street}店）` : '';
  return {
    id,
    name: `${owners[spread(brand, owners.length)]}${kitchen}${branch}`,
    address: `北京市朝阳区${street}${1 + ((index * 13) % 200)}号`,
    person: people[index % people.length],
    phone: `139000${30000 + index}`,
    lat: HERE.latitude + (spread(index, 21) - 10) * 0.0008,
    lon: HERE.longitude + (spread(index + 3, 23) - 11) * 0.001,
    ownerId: owner?.sales_id,
    positionId: owner?.position_id,
    isClue,
    corpId: isBranch ? 5000 + brand : undefined,
    todayAmount: isClue ? 0 : todayAmountOf({ id, idleDays }),
    idleDays,
    isCertified: index % 3 !== 0,
    weekVisits: 0,
    mainType,
  };
}

/** Who hasn't ordered for so many days may be buying elsewhere: salespeople are warned of him. */
export const LOST_AFTER = 7;
export const isLost = ({ idleDays }: SampleCompany) => idleDays >= LOST_AFTER;

/** A 核心商户, whom figures and lists tell from the others. */
export const isCore = ({ id }: SampleCompany) => id % 3 === 0;

/** Tests for the kind that lists and figures are narrowed down to: 1 the ordinary ones, 3 the others, 0 all. */
export const ofKind = (poolType: unknown) => (company: SampleCompany) =>
  !Number(poolType) || isCore(company) === (Number(poolType) === 3);

/** Sample merchants and clues of one run; what the services change shows in all of them. */
export const sampleCompanies = () => Array.from({ length: 110 }, (_, index) => company(index));

const RADIUS = 6371;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

const phonePosition = { lat: HERE.latitude, lon: HERE.longitude };

/** Kilometres between a merchant and a position as requests send it, or else the sample phone; 0 for an empty one. */
export function distanceTo(
  { lat, lon }: Pick<SampleCompany, 'lat' | 'lon'>,
  point: { lat: unknown; lon: unknown } = phonePosition,
) {
  const [fromLat, fromLon] = [Number(point.lat), Number(point.lon)];
  if (!fromLat || !fromLon) return 0;
  const x = radians(lon - fromLon) * Math.cos(radians(lat));
  return Math.hypot(x, radians(lat - fromLat)) * RADIUS;
}

export const distanceText = (kilometres: number) =>
  kilometres < 1 ? `${Math.round(kilometres * 1000)}m` : `${kilometres.toFixed(1)}km`;
