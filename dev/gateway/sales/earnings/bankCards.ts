/*
 * Answers bank card requests from a map in memory that holds one card per salesperson. Adding and
 * updating write to the map, and the two card queries read it; banks and branches are searched in
 * fixed lists.
 */
import { type BankCard, bankCardOperations } from '#/features/sales/earnings/bankCards/operations';
import { type Handlers, salesAnswersTo } from '../../sample';

const banks = [
  { name: '招商银行', code: 'CMB' },
  { name: '中国工商银行', code: 'ICBC' },
  { name: '中国农业银行', code: 'ABC' },
  { name: '中国建设银行', code: 'CCB' },
  { name: '北京银行', code: 'BOB' },
];
const places = ['望京', '国贸', '中关村', '上地', '亦庄', '通州', '大兴'];

/** Nobody has a card until he adds one. */
export default (): Handlers => {
  const cards = new Map<unknown, BankCard>();
  return salesAnswersTo(bankCardOperations, {
    isHasBankCardInfo: (_, person) => ({ flag: cards.has(person?.sales_id) ? 1 : 0 }),
    fetchUserBankCardInfo: (_, person) => cards.get(person?.sales_id) ?? {},
    fetchUserListByIDs: (_, person) => ({ phone: person?.phone }),
    fetchBankList: ({ name }) => banks.filter(bank => bank.name.includes(name)),
    // Branch names are put together before the search, so text from the bank's name matches too:
    // 招商银行 with 国贸 finds 招商银行国贸支行.
    fetchBranchBankList: ({ bank_name, bank_branch }) =>
      places
        .map(place => ({
          bank_branch: `${bank_name}${place}支行`,
          province: '北京',
          city: '北京市',
          city_id: 1,
        }))
        .filter(branch => branch.bank_branch.includes(bank_branch)),
    addBankCard(card, person) {
      cards.set(person?.sales_id, { ...card, id: 5100, accountSource: 3 });
    },
    // Replaces the whole card; the id is the one sent along, whereas adding sets it.
    updateBankCard(card, person) {
      cards.set(person?.sales_id, { ...card, accountSource: 3 });
    },
  });
};
