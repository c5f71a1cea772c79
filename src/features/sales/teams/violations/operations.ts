import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { Figure, PunishedSalesperson, PunishLevel, RecordQuery, Violation } from './records';

interface Paged {
  curr_page: number;
  page_size: number;
}

interface Rows<Row> {
  list?: Row[];
  total?: number;
}

export const violationOperations = {
  getViolationList: operation<Rows<Violation>, Paged>(),
  getPunishLevel: operation<{ punish_level?: PunishLevel[] }, void>(),
  /** `data_dim` 1 is about the user himself, 2 about his team. */
  getPunishStat: operation<{ quota_list?: Figure[] }, { date_key: string; data_dim: 1 | 2 }>(),
  /** The notice above the user's own records. */
  getPubishMessage: operation<string, void>(),
  getPunishSaleList: operation<Rows<PunishedSalesperson>, RecordQuery & Paged>(),
  /** The user's own records, unless somebody is named. */
  getRecordItems: operation<Rows<Violation>, RecordQuery & Paged & { search_position_id?: Id }>(),
};
