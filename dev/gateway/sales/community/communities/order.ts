/*
 * Describes the sort menu and carries it out for rows that have a position and a creation time.
 * The menu's values are the numbers that `sorted` receives as `sort_id` and `sort_type`, so the
 * two must change together.
 */
import type { FilterMenuRecord } from '#/features/sales/blocks/merchantFilter/menus';
import type { Point } from '#/shell/sales/position';
import { distanceText, distanceTo } from '#dev/samples/companies';

/** The ways to sort communities and clues. */
export const sort: FilterMenuRecord['sort'] = {
  field: [
    {
      value: 1,
      sort_name: '距离',
      menu: [
        { value: 1, name: '从近到远' },
        { value: 2, name: '从远到近' },
      ],
    },
    {
      value: 2,
      sort_name: '创建时间',
      menu: [
        { value: 1, name: '从早到晚' },
        { value: 2, name: '从晚到早' },
      ],
    },
  ],
  default_value: 1,
  default_direction: 1,
};

export interface Order {
  /** 1: how far, 2: since when. */
  sort_id?: number;
  /** 2 turns it round. */
  sort_type?: number;
}

interface Located {
  location?: Point;
  create_time?: string;
}

/** From the phone, which may not know where it is. */
const kilometresTo = ({ location }: Located, { lat, lon }: Partial<Point>) =>
  location ? distanceTo({ lat: Number(location.lat), lon: Number(location.lon) }, { lat, lon }) : 0;

/**
 * The text stays empty when the row has no location or the point no latitude.
 */
export const withDistance = <Row extends Located>(row: Row, point: Partial<Point> = {}) => ({
  ...row,
  distance: row.location && point.lat ? distanceText(kilometresTo(row, point)) : '',
});

export function sorted<Row extends Located>(
  rows: Row[],
  { sort_id, sort_type }: Order,
  point: Partial<Point> = {},
) {
  // Without a `sort_id` the caller gets its own array back, otherwise a sorted copy. Rows without
  // a location count as 0 away, and rows without a time compare as empty text, so both come first
  // in ascending order.
  if (!sort_id) return rows;
  const way = sort_type === 2 ? -1 : 1;
  return [...rows].sort((one, other) =>
    sort_id === 1
      ? (kilometresTo(one, point) - kilometresTo(other, point)) * way
      : (one.create_time ?? '').localeCompare(other.create_time ?? '') * way,
  );
}
