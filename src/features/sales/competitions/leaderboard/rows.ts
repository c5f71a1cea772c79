import type { Leaderboard, RankEntry } from './records';

/** A place among the best, one around the user, or what stands between both parts. */
export type Row = { part: 'top' | 'around'; entry: RankEntry; isFirst: boolean } | { part: 'separator' };

const RED_PLACES = 3;

export const rowsOf = ({ top_list = [], before_after_list = [] }: Leaderboard): Row[] => [
  ...top_list.map((entry, index) => ({ part: 'top' as const, entry, isFirst: index < RED_PLACES })),
  { part: 'separator' },
  ...before_after_list.map(entry => ({ part: 'around' as const, entry, isFirst: false })),
];
