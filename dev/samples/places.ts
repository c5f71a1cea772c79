/*
 * Holds the sample addresses that other sample data borrows its positions from. The order matters:
 * taskBills.ts takes the first entry as the point around which it sets a round's merchants, so a
 * new place belongs further down.
 */
import type { Place } from '#/platform/host/contract';

/**
 * Spread into each place, which itself states only its district.
 */
const beijing = { province: '北京市', city: '北京市' };
const chengdu = { province: '四川省', city: '成都市' };

/** Sample merchants and depots with their positions. */
export const places: Place[] = [
  {
    name: '老张川菜馆',
    address: '朝阳区望京西路12号',
    area: '朝阳区',
    latitude: 39.9962,
    longitude: 116.4706,
    ...beijing,
  },
  {
    name: '朝阳分拨中心',
    address: '朝阳区王四营乡19号',
    area: '朝阳区',
    latitude: 39.8731,
    longitude: 116.5493,
    ...beijing,
  },
  {
    name: '好又多烧烤',
    address: '海淀区中关村南大街6号',
    area: '海淀区',
    latitude: 39.9719,
    longitude: 116.3239,
    ...beijing,
  },
  {
    name: '胖婶包子铺',
    address: '丰台区方庄路8号',
    area: '丰台区',
    latitude: 39.8655,
    longitude: 116.4312,
    ...beijing,
  },
  {
    name: '蜀味火锅',
    address: '武侯区人民南路四段27号',
    area: '武侯区',
    latitude: 30.6262,
    longitude: 104.0665,
    ...chengdu,
  },
];
