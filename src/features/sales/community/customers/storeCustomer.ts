import { callsOf } from '#/shell/sales/feature';
import { customerOperations } from './operations';
import type { SentCustomer } from './records';

const { clueSaveClue, changeClue } = callsOf(customerOperations);

/** Stores a new customer, or changes one, and gives his id. */
export async function storeCustomer(customer: SentCustomer) {
  if (!customer.kp_id) return clueSaveClue(customer);
  await changeClue(customer);
  return customer.kp_id;
}
