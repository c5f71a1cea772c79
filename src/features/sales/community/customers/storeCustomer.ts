import dayjs from 'dayjs';
import { same } from '#/platform/functions';
import { callsOf } from '#/shell/sales/feature';
import { customerOperations } from './operations';
import type { SentCustomer } from './records';

const { clueSaveClue, changeClue, searchClue } = callsOf(customerOperations);

/** Finds a customer whose answer got lost by the name and number that he was sent with. */
async function find({ company_name = '', phone }: SentCustomer, since: number) {
  const { clueLists = [] } = await searchClue({ key_word: company_name });
  return clueLists.find(other => same(other.phone, phone) && !dayjs(other.c_t).isBefore(since, 'day'))?.id;
}

/** Stores a customer and gives his id. What may be stored of him already is changed. */
export async function storeCustomer(customer: SentCustomer) {
  const known = customer.kp_id || (await clueSaveClue(customer, { find, onlyLooks: true }));
  if (!known) return clueSaveClue(customer, { find });
  await changeClue({ ...customer, kp_id: known });
  return known;
}
