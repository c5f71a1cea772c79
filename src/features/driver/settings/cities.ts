import { pinyin } from 'pinyin-pro';
import type { City, Region } from './operations';

export interface CityEntry {
  cityObj: City;
  /** The first sounds of the name's characters. */
  pinyin: string;
}

export interface CitySection {
  indexBarTitle: string;
  data: CityEntry[];
}

const OTHERS = '#';

/** The cities under their first letters; those without one come last. */
export function citySections(regions: Region[]): CitySection[] {
  const cities = regions.flatMap(({ children = [] }) => children);
  const sections = new Map<string, CityEntry[]>(cities.length > 0 ? [[OTHERS, []]] : []);
  for (const cityObj of cities) {
    const initials = pinyin(cityObj.label, { pattern: 'initial', toneType: 'none' });
    const letter = initials.charAt(0).toUpperCase();
    const title = /[A-Z]/.test(letter) ? letter : OTHERS;
    sections.set(title, [...(sections.get(title) ?? []), { cityObj, pinyin: initials }]);
  }
  return [...sections]
    .sort(([a], [b]) => Number(a === OTHERS) - Number(b === OTHERS) || a.localeCompare(b))
    .map(([indexBarTitle, data]) => ({ indexBarTitle, data }));
}
