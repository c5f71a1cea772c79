import { makeAutoObservable } from 'mobx';
import type { IndicatorGroup, TargetIndicator } from './records';

/** The figures of a target that is being set: those chosen, those of the first class, and all others. */
export class Indicators {
  groups: IndicatorGroup[] = [];

  constructor() {
    makeAutoObservable(this);
  }

  show(groups: IndicatorGroup[]) {
    this.groups = groups;
  }

  /** Takes an indicator of the group over to the chosen ones, or from these back to its own group. */
  move(indicator: TargetIndicator, from: number) {
    const home = Number(indicator.class_id) === 1 ? 1 : 2;
    const to = from === 0 ? home : 0;
    this.groups = this.groups.map((group, place) => {
      const list = group.type_list ?? [];
      if (place === from) return { ...group, type_list: list.filter(other => other !== indicator) };
      return place === to ? { ...group, type_list: [...list, indicator] } : group;
    });
  }

  get chosen() {
    return this.groups[0]?.type_list ?? [];
  }
}
