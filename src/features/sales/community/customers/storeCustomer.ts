import { same } from '#/platform/functions';
import { callsOf } from '#/shell/sales/feature';
import { customerOperations } from './operations';
import type { Customer, SentCustomer } from './records';

const { clueSaveClue, searchClue } = callsOf(customerOperations);

/** Stores a new customer and gives his id. `mayBeStored`: the phone has ended the app since he was typed, perhaps on the way. */
export function storeCustomer(customer: SentCustomer, mayBeStored: boolean) {
  const { company_name = '', person_name, phone } = customer;
  const find = async () => {
    const { clueLists = [] } = await searchClue({ key_word: company_name });
    const isHe = (other: Customer) =>
      other.company_name === company_name && other.person_name === person_name && same(other.phone, phone);
    return clueLists.find(isHe)?.id;
  };
  return clueSaveClue(customer, { find, mayBeStored });
}
