import { callsOf } from '#/shell/sales/feature';
import type { AnyPage } from '#/shell/sales/PageBase';
import { type BankCard, bankCardOperations } from '../operations';

const { isHasBankCardInfo, fetchUserBankCardInfo } = callsOf(bankCardOperations);

const hasBankCard = async (onRefused?: () => void) =>
  Boolean(Number((await isHasBankCardInfo(undefined, { errorAlertConfirmCb: onRefused })).flag));

/** The salesperson's card, nothing while he has none. */
export const loadBankCard = async (onRefused?: () => void) =>
  (await hasBankCard(onRefused)) ? fetchUserBankCardInfo() : undefined;

export const lastDigits = ({ accountNumber = '' }: BankCard) => String(accountNumber).slice(-4);

/** Whether there is a card to pay a reimbursement to. A salesperson without one is asked to add it first. */
export const ensureBankCard = async (page: AnyPage) =>
  (await hasBankCard()) || Boolean(await page.askPage('ViewBankCardAdd'));
