import type { Point } from '#/shell/sales/position';
import type { SearchField } from './searchFields';
import { type FoundRow, type GroupNumber, searchGroup } from './shared/searchGroups';

/** What "全部" shows of each group. */
const PREVIEW = 2;
const LONGEST_GROUP = 20;

/** A group's rows stand below its name and, in a preview, above a link to all of them. */
export type ListRow =
  FoundRow | { type: 'title'; name?: string } | { type: 'more'; name?: string; group: GroupNumber };

interface Query {
  keyword: string;
  groups: readonly GroupNumber[];
  /** Shows but the first rows of each group. */
  isPreview: boolean;
  field: SearchField;
  point: Point;
}

/** Searches groups at once. What is found first stands first. */
export async function searchGroups({ keyword, groups, isPreview, field, point }: Query) {
  const rows: ListRow[] = [];
  const failures: unknown[] = [];
  const query = { keywords: keyword, point, search_field: field.field, limit: LONGEST_GROUP };
  await Promise.all(
    groups.map(async group => {
      const found = await searchGroup(group, query).catch(failure => {
        failures.push(failure);
      });
      if (!found?.rows.length) return;
      rows.push({ type: 'title', name: found.name });
      if (isPreview) rows.push(...found.rows.slice(0, PREVIEW), { type: 'more', name: found.subName, group });
      else rows.push(...found.rows);
    }),
  );
  // Nothing found is another thing than nothing answered.
  if (failures.length === groups.length) throw failures[0];
  return rows;
}
