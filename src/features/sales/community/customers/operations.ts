import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';
import { operation } from '#/shell/sales/operation';
import type { Customer, CustomerCall, CustomerVisit, SentCustomer, VisitSwitches } from './records';

interface Visits {
  list?: CustomerVisit[];
  total?: Figure;
}

interface OfSalesperson {
  mock_position_id?: Id;
}

export const customerOperations = {
  getClueLists: operation<
    { clueLists?: Customer[] },
    OfSalesperson & { position_id?: Id; page: number; status: number }
  >(),
  searchClue: operation<{ clueLists?: Customer[] }, { key_word: string; org_id?: Id }>(),
  clueGetClueDetail: operation<Customer, OfSalesperson & { kp_id?: Id }>(),
  /** Answers the customer's id. */
  clueSaveClue: operation<Id, SentCustomer>({ once: ['phone'] }),
  changeClue: operation<Id, SentCustomer>({ path: '/app/clueSaveClue' }),
  /** Answers what the user is told. */
  closeClue: operation<string, { kp_id?: Id }>({ once: ['kp_id'] }),
  getClueVisitStatus: operation<VisitSwitches, void>({ loading: false }),
  getClueListByParams: operation<Visits, OfSalesperson & { kp_id?: Id; page: number }>(),
  getClueTeleListByParams: operation<Visits, OfSalesperson & { kp_id?: Id; page: number }>(),
  /** The reasons for visits, by their codes. */
  getClueFaceReasonMenu: operation<Record<string, string>, void>({ loading: false }),
  getClueTelReasonMenu: operation<Record<string, string>, void>({ loading: false }),
  vistSaveKp: operation<
    unknown,
    { kp_id?: Id; visit_content: string; position_id?: Id; gis: { lat?: Id; lng?: Id } }
  >({ once: ['kp_id'] }),
  /** How long a call took tells it from the next one: however it is written down, that stays. */
  saveKPTelVisitRecord: operation<unknown, CustomerCall>({ once: ['kp_id', 'duration'] }),
};
