import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { ClueContact, ClueRecord } from './shared/records';

const quiet = { loading: false };

export const clueOperations = {
  /** Compares places with those that are known already. */
  checkPoiSim: operation<{ tips?: string; list?: { repeat?: number }[] }>(),
  addPoi: operation<{ poi_id: Id }>({ once: true }),
  getPoiV2: operation<ClueRecord>(),
  updatePoi: operation(),
  listContact: operation<ClueContact[]>(quiet),
  addContact: operation({ once: true }),
  updateContact: operation(),
  delContact: operation(),
};
