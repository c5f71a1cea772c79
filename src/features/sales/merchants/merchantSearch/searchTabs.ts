import { isEmpty } from '#/platform/functions';
import { isYes } from '#/platform/numbers';
import { sessionInfo } from '#/shell/sales/session';
import { Group, type GroupNumber } from './shared/searchGroups';

/** `group` is missing where several are searched at once. */
export interface SearchTab {
  key: number;
  title: string;
  group?: GroupNumber;
  click: 'all' | 'myPrivate' | 'public' | 'otherPrivate' | 'toBeExpanded' | 'private' | 'saler';
}

const forSalespeople: SearchTab[] = [
  { key: 0, title: '全部', click: 'all' },
  { key: 1, title: '我的商户', group: Group.own, click: 'myPrivate' },
  { key: 2, title: '公海', group: Group.public, click: 'public' },
  { key: 3, title: '他人私海', group: Group.colleagues, click: 'otherPrivate' },
  { key: 4, title: '待拓展', group: Group.places, click: 'toBeExpanded' },
];
const forManagers: SearchTab[] = [
  { key: 0, title: '全部', click: 'all' },
  { key: 1, title: '销售商户', group: Group.team, click: 'private' },
  { key: 2, title: '公海', group: Group.public, click: 'public' },
  { key: 3, title: '销售', group: Group.salespeople, click: 'saler' },
];

/** Under which tab the results of one group show, also where the group isn't the tab's own. */
export const tabOfGroup: Record<GroupNumber, number> = {
  [Group.own]: 1,
  [Group.team]: 1,
  [Group.public]: 2,
  [Group.colleagues]: 3,
  [Group.salespeople]: 3,
  [Group.places]: 4,
  [Group.deliveries]: 0,
};

const isPublicOpen = () => isYes(sessionInfo.app.manageModel.show_public);

/** The groups under "全部": those that the opening page names, as far as the salesperson may see them. */
export function groupsOf(jumpGroup: unknown): GroupNumber[] {
  const named = String(isEmpty(jumpGroup) ? '0,6,1,2' : jumpGroup)
    .split(',')
    .map(Number) as GroupNumber[];
  return named.filter(group => group !== Group.public || isPublicOpen());
}

export const isPublicOnly = (groups: GroupNumber[]) => groups.length === 1 && groups[0] === Group.public;

export function tabsFor(groups: GroupNumber[]) {
  const { isManager } = sessionInfo.app;
  const tabs = isManager ? forManagers : forSalespeople;
  if (isManager && isPublicOnly(groups)) return tabs.filter(({ group }) => group === Group.public);
  return tabs.filter(({ group }) => group !== Group.public || isPublicOpen());
}
