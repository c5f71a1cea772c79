import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { ClueContact, ClueOptions, ClueRecord, NewClue } from './shared/records';

const quiet = { loading: false };

interface OfClue {
  poi_id: Id;
}

export const clueOperations = {
  /** Compares places with those that are known already. */
  checkPoiSim: operation<
    { tips?: string; list?: { repeat?: number }[] },
    { list: { name?: string; latitude?: Id; longitude?: Id; address?: string }[] }
  >(),
  addPoi: operation<
    { poi_id: Id },
    Omit<NewClue, 'company_mainType'> & {
      company_mainType: Id[];
      /** The place under the names of `checkPoiSim`; the service reads either pair. */
      latitude?: Id;
      longitude?: Id;
      /** Where the salesperson is. */
      location_latitude: Id;
      location_longitude: Id;
    }
  >({ once: ['name'] }),
  getPoiV2: operation<ClueRecord, OfClue>(),
  updatePoi: operation<unknown, Partial<ClueRecord> & OfClue>(),
  /** What can be chosen of a place's days, hours and size. */
  getPoiInfoEnum: operation<ClueOptions, void>(quiet),
  listContact: operation<ClueContact[], OfClue>(quiet),
  addContact: operation<unknown, ClueContact & OfClue & { is_master: 0 | 1 }>({ once: ['poi_id', 'phone'] }),
  updateContact: operation<unknown, ClueContact & OfClue>(),
  delContact: operation<unknown, { id?: Id }>(),
};
