import type { SearchQuery } from './shared/operations';
import { type FoundRow, foundKey, type GroupNumber, searchGroup } from './shared/searchGroups';

/** How many rows of each group show where several are searched. */
const PREVIEW = 2;

/** What a preview of a group ends with: a link to all of it. */
interface MoreRow {
  type: 'more';
  name?: string;
  group: GroupNumber;
}
/** The group's name stands above its first row, and is no row of its own: a page is as long as was asked for. */
export type ListRow = (FoundRow & { heading?: string }) | MoreRow;

const headed = (heading: string | undefined, rows: FoundRow[]) => rows.map(row => ({ ...row, heading }));

/** A page of what one group holds. */
export async function searchOneGroup(group: GroupNumber, query: SearchQuery): Promise<ListRow[]> {
  const { name, rows } = await searchGroup(group, query);
  return headed(name, rows);
}

export const rowKey = (row: ListRow) => ('group' in row ? `${row.type} ${row.group}` : foundKey(row));

/**
 * The first rows of several groups, all at once. What is found first stands first, but for groups that are on `shown`
 * already: they keep their order.
 */
export async function searchGroups(
  groups: readonly GroupNumber[],
  query: SearchQuery,
  shown: readonly ListRow[],
) {
  const found: { group: GroupNumber; rows: ListRow[] }[] = [];
  const failures: unknown[] = [];
  await Promise.all(
    groups.map(async group => {
      const answer = await searchGroup(group, query).catch(failure => {
        failures.push(failure);
      });
      if (!answer?.rows.length) return;
      const { name, subName } = answer;
      const rows: ListRow[] = headed(name, answer.rows.slice(0, PREVIEW));
      found.push({ group, rows: [...rows, { type: 'more', name: subName, group }] });
    }),
  );
  // Nothing found is another thing than not answered.
  if (found.length === 0 && failures.length > 0) throw failures[0];
  const known = shown.flatMap(row => (row.type === 'more' ? row.group : []));
  const placeOf = (group: GroupNumber) => (known.includes(group) ? known.indexOf(group) : known.length);
  return found.sort((a, b) => placeOf(a.group) - placeOf(b.group)).flatMap(({ rows }) => rows);
}
