import { host } from '#/platform/host';
import type { Coordinate } from '#/platform/host/contract';

/** A place as the picker hands it back. */
export interface PoiItem extends Coordinate {
  name: string;
  address: string;
  province: string;
  city: string;
  /** The district. Some places have none. */
  region: string;
}

interface Search {
  center: Coordinate;
  /** Nothing finds places to eat at, which are everywhere. */
  keyword?: string;
  /** Salespeople of restaurants see those first, all others everyday services. */
  isBRole: boolean;
}

/** The places around a point, the nearest first. */
export async function searchPlaces({ center, keyword, isBRole }: Search): Promise<PoiItem[]> {
  const places = await host.location.searchNearby({
    ...center,
    keyword: keyword || '小吃',
    radius: 1_000_000,
    pageSize: 100,
    industry: isBRole ? 'restaurants' : 'services',
  });
  return places.map(({ area, ...place }) => ({ ...place, region: area }));
}

export async function currentPlace(center: Coordinate): Promise<PoiItem> {
  const { address, province, city, district } = await host.location.reverse(center);
  return { ...center, name: '【当前位置】', address, province, city, region: district };
}
