import type { SearchQuery } from './shared/operations';
import { type FoundRow, type GroupNumber, searchGroup } from './shared/searchGroups';

/** How many rows of each group show where several are searched. */
const PREVIEW = 2;

/** A group's rows stand below its name and, in a preview, above a link to all of them. */
export type ListRow =
  FoundRow | { type: 'title'; name?: string } | { type: 'more'; name?: string; group: GroupNumber };

/** A page of what one group holds. */
export async function searchOneGroup(group: GroupNumber, query: SearchQuery): Promise<ListRow[]> {
  const { name, rows } = await searchGroup(group, query);
  return query.offset || rows.length === 0 ? rows : [{ type: 'title', name }, ...rows];
}

/** The first rows of several groups, all at once. What is found first stands first. */
export async function searchGroups(groups: readonly GroupNumber[], query: SearchQuery) {
  const rows: ListRow[] = [];
  const failures: unknown[] = [];
  await Promise.all(
    groups.map(async group => {
      const found = await searchGroup(group, query).catch(failure => {
        failures.push(failure);
      });
      if (!found?.rows.length) return;
      const { name, subName } = found;
      rows.push({ type: 'title', name }, ...found.rows.slice(0, PREVIEW));
      rows.push({ type: 'more', name: subName, group });
    }),
  );
  // Nothing found is another thing than not answered.
  if (rows.length === 0 && failures.length > 0) throw failures[0];
  return rows;
}
