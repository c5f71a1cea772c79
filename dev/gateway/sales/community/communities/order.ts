import type { FilterMenuRecord } from '#/features/sales/blocks/merchantFilter/menus';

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

export function sorted<Row extends { distance?: string; create_time?: string }>(
  rows: Row[],
  { sort_id, sort_type }: Order,
) {
  if (!sort_id) return rows;
  const way = sort_type === 2 ? -1 : 1;
  return [...rows].sort((one, other) =>
    sort_id === 1
      ? (Number.parseFloat(one.distance ?? '0') - Number.parseFloat(other.distance ?? '0')) * way
      : (one.create_time ?? '').localeCompare(other.create_time ?? '') * way,
  );
}
