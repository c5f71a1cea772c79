import type { LabelRecord, ServerButtonGrid } from '#/shell/driver/widgets/serverRecords';
import type { FilterData } from '#/ui/common/filter/model/types';

/** Goods that were short when they were sorted. */
export interface SortShortageEntry {
  header?: { name?: string; desc?: string; labels?: LabelRecord[] };
  quotas?: { data?: { key?: string; value?: string | number }[] };
  opInfo?: ServerButtonGrid;
}

export interface SortFilterAnswer {
  titleName?: string;
  filterData?: FilterData;
}

export interface SortDetailAnswer {
  titleName?: string;
  /** Who sorted, and when. */
  taskList?: { titleName?: string; time?: string }[];
}
