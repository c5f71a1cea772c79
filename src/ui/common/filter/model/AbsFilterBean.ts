import { logUtils } from '../../logUtils';
import type { FilterMenuItem, Key, KeyMap } from './types';

export interface BeanSource<Data, Active> {
  data: Data;
  active?: Active;
}

/** What a question or a tab of the filter bar tells about its choice. */
export abstract class AbsFilterBean<Data = unknown, Active = unknown> {
  readonly data: Data;
  readonly active: Active;
  protected readonly name: string = '';

  constructor({ data, active }: Required<BeanSource<Data, Active>>) {
    this.data = data;
    this.active = active;
  }

  /** Shown as the number of choices. */
  abstract get activeCount(): number;
  /** Shown in the header; empty for no choice. */
  abstract get activeHeaderDesc(): string;
  abstract get defaultActive(): Active;
  /** The choice in keys, in a form of its own for each type. */
  abstract get handledActiveItems(): unknown;
  /** The chosen keys by question. */
  abstract get deepestActive(): KeyMap | undefined;

  get clickParams(): Record<string, string> | undefined {
    this.warn('请实现clickParams方法');
    return undefined;
  }

  getActiveFromDeepestActive(_map: KeyMap): Active | undefined {
    this.warn('getActiveFromDeepestActive未实现，默认返回空');
    return undefined;
  }

  /** The chosen keys in the form that the service keeps, from which the choice can always be restored. */
  get serverActive(): KeyMap {
    return this.deepestActive ?? {};
  }

  getActiveFromServerActive(map: KeyMap) {
    return this.getActiveFromDeepestActive(map);
  }

  private warn(notice: string) {
    logUtils.formatLog(`Filter-${this.name}`, notice);
  }
}

export const keysOf = (items: readonly FilterMenuItem[] = []) => items.map(item => item.key);

export const joinTexts = (texts: readonly (string | undefined)[], separator: string) =>
  texts.filter(Boolean).join(separator);

export const labelsOf = (items: readonly FilterMenuItem[] = [], separator: string) =>
  joinTexts(
    items.map(item => item.label),
    separator,
  );

export const defaultsOf = (menu: readonly FilterMenuItem[] = []) => menu.filter(item => item.isDefault);

/** Keys that have been through a service may have turned into texts. */
export const itemsWithKeys = (menu: readonly FilterMenuItem[] = [], keys: readonly Key[] = []) => {
  const wanted = new Set(keys.map(String));
  return menu.filter(item => wanted.has(String(item.key)));
};

/** Lists from services may lack keys: the place stands in for them. */
export const withKeys = <Entry extends { key?: Key }>(entries: readonly Entry[] = []) =>
  entries.map((entry, index) => ({ ...entry, key: entry.key ?? `index${index}` })) as (Entry & {
    key: NonNullable<Entry['key']>;
  })[];

/** Entries of later maps go before those of earlier ones. */
export const merged = <Value>(maps: readonly (Record<string, Value> | undefined)[]): Record<string, Value> =>
  Object.assign({}, ...maps);
