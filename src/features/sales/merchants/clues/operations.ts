import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { ClueContact, ClueOption, ClueRecord } from './shared/records';

const quiet = { loading: false };

export const clueOperations = {
  /** Compares places with those that are known already. */
  checkPoiSim: operation<{ tips?: string; list?: { repeat?: number }[] }>(),
  addPoi: operation<{ poi_id: Id }>({ once: true }),
  getPoiV2: operation<ClueRecord>(),
  updatePoi: operation(),
  /** When a store is open, and how large it is. */
  getPoiInfoEnum: operation<{
    busDayEnum?: ClueOption[];
    busHourEnum?: ClueOption[];
    storeScaleEnum?: ClueOption[];
  }>(quiet),
  listContact: operation<ClueContact[]>(quiet),
  addContact: operation({ once: true }),
  updateContact: operation(),
  delContact: operation(),
};
