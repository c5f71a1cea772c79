import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';

/** The bank and the branch are known by what the service suggests for their names. */
export interface CardFields {
  accountName: string;
  mobile: string;
  identifyNumber: string;
  accountNumber: string;
  depositBank: string;
  depositBankCode: string;
  branchBank: string;
  depositBankProvince: string;
  depositBankCity: string;
  cityId: string;
  emergencyContact: string;
  emergencyContactPhone: string;
}

export interface BankCard extends Partial<Record<keyof CardFields, Id>> {
  id?: Id;
  /** 3 where the salesperson keeps the card here. Others belong to drivers and are kept in the delivery system. */
  accountSource?: Id;
}

export interface Bank {
  name?: string;
  code?: string;
}

export interface Branch {
  bank_branch?: string;
  province?: string;
  city?: string;
  city_id?: Id;
}

type SentCard = CardFields & { name: string };

export const bankCardOperations = {
  isHasBankCardInfo: operation<{ flag?: Id }, void>(),
  fetchUserBankCardInfo: operation<BankCard, void>(),
  fetchUserListByIDs: operation<{ phone?: Id }, void>({ loading: false }),
  fetchBankList: operation<Bank[], { name: string }>({ loading: false }),
  fetchBranchBankList: operation<Branch[], { bank_branch: string; bank_name: string }>({ loading: false }),
  addBankCard: operation<unknown, SentCard>({ once: ['accountNumber'] }),
  updateBankCard: operation<unknown, SentCard & { id?: Id }>(),
};
