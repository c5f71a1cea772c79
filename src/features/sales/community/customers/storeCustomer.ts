import { same } from '#/platform/functions';
import { callsOf } from '#/shell/sales/feature';
import { customerOperations } from './operations';
import type { SentCustomer } from './records';

const { clueSaveClue, searchClue } = callsOf(customerOperations);

/** Stores a new customer and gives his id. `mayBeStored`: the phone has ended the app since he was typed, perhaps on the way. */
export async function storeCustomer(customer: SentCustomer, mayBeStored: boolean) {
  const { company_name = '', person_name, phone } = customer;
  const { clueLists = [] } = mayBeStored ? await searchClue({ key_word: company_name }) : {};
  const known = clueLists.find(
    other =>
      other.company_name === company_name && other.person_name === person_name && same(other.phone, phone),
  );
  return known?.id ?? clueSaveClue(customer);
}
