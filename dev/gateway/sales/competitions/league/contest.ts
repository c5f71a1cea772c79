import dayjs, { type Dayjs } from 'dayjs';
import { monday } from '#dev/samples/dates';
import { ordersBetween } from '#dev/samples/orders';
import { organisations, pathTo } from '#dev/samples/organisations';
import { isOwn, soldBy } from '#dev/samples/performance';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { type Seller, sellersIn } from '#dev/samples/sellers';
import type { SampleRun } from '../../../sample';

type Group = (typeof organisations)[number];

export const season_name = '第八赛季';
/** A scene is a week. The last one still runs. */
export const scenes = ['第一场', '第二场', '第三场', '第四场'].map((name, index) => ({
  id: 801 + index,
  name,
}));
export const RUNNING = 804;

/** Those who meet each other, and the one that somebody belongs to or leads. */
export const groups = organisations.filter(({ org_name }) => org_name.endsWith('组'));
export const groupOf = ({ positions }: SampleSalesperson) =>
  groups.find(({ org_id }) =>
    pathTo(org_id).some(above => positions.some(position => position.org_id === above.org_id)),
  ) ?? groups[0];

/** Each meets all others before it meets one again. */
export const rivalOf = (group: Group, scene: number) => {
  const round = 1 + ((scene - 801) % 3);
  return groups[groups.indexOf(group) ^ round];
};

export function weekOf(scene: number) {
  const from = monday().subtract(RUNNING - scene, 'week');
  return [from, scene === RUNNING ? dayjs() : from.add(6, 'day')] as const;
}

/**
 * What a group has reached in a scene, or some of its members on some of the days: how much was bought, shared by all who
 * ordered in the scene.
 */
export function reachedBy(
  { companies }: SampleRun,
  { org_id }: Group,
  scene: number,
  {
    members = sellersIn(org_id),
    days = weekOf(scene),
  }: { members?: Seller[]; days?: readonly [Dayjs, Dayjs] } = {},
) {
  const merchants = companies
    .filter(isOwn(sellersIn(org_id)))
    .filter(company => ordersBetween(company, ...weekOf(scene)).length > 0);
  return Number((soldBy(merchants, members, ...days) / merchants.length).toFixed(2));
}

/** How a scene ends for a group: 0 while it runs, 1 won, 2 lost. */
export function resultOf(run: SampleRun, group: Group, scene: number) {
  if (scene === RUNNING) return 0;
  return reachedBy(run, group, scene) > reachedBy(run, rivalOf(group, scene), scene) ? 1 : 2;
}

/** All groups with the scenes that they have won and their ranks. */
export const standings = (run: SampleRun) =>
  groups
    .map(group => ({ ...group, wins: scenes.filter(({ id }) => resultOf(run, group, id) === 1).length }))
    .sort((one, other) => other.wins - one.wins)
    .map((group, index) => ({ ...group, rank: index + 1 }))
    .sort((one, other) => one.org_id - other.org_id);
