import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { loading } from '#/shell/common/loading';
import { callsOf } from '#/shell/sales/feature';
import { clueOperations } from '../operations';
import type { ClueContact, ClueRecord } from './records';

const calls = callsOf(clueOperations);

/** What can be chosen of a place's days and hours of business, and of its size. */
export async function loadClueOptions() {
  const { busDayEnum = [], busHourEnum = [], storeScaleEnum = [] } = await calls.getPoiInfoEnum();
  const days = [...busDayEnum].sort((one, other) => Number(one.code) - Number(other.code));
  return { days, hours: busHourEnum, scales: storeScaleEnum };
}

/** What can be asked and changed about a store that may become a merchant. */
export function clueOf(poi_id: Id) {
  const listContacts = () => calls.listContact({ poi_id });
  return {
    load: () => calls.getPoiV2({ poi_id }),
    update: (fields: Partial<ClueRecord>) => calls.updatePoi({ ...fields, poi_id }),
    listContacts,
    /** Adds a contact, or changes the one with its id. The store belongs to the first one, until another is its owner. */
    async saveContact({ id, ...contact }: ClueContact, isOwner = false) {
      if (!isEmpty(id)) return calls.updateContact({ ...contact, id, poi_id });
      const is_master = isOwner || isEmpty(await loading.during(listContacts())) ? 1 : 0;
      return calls.addContact({ ...contact, poi_id, is_master });
    },
    deleteContact: ({ id }: ClueContact) => calls.delContact({ id }),
  };
}
