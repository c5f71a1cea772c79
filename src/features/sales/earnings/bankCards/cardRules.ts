import { isEmpty } from '#/platform/functions';
import type { CardFields } from './operations';

interface Rule {
  field: keyof CardFields;
  /** Without one the field must not be empty. */
  pattern?: RegExp;
  message: string;
}

/** Checked in this order. A bank and a branch count once they were picked. */
const bankCardRules: readonly Rule[] = [
  { field: 'accountName', message: '请输入姓名' },
  { field: 'identifyNumber', message: '请输入身份证号' },
  { field: 'identifyNumber', pattern: /^[0-9]{17}[0-9xX]$/, message: '身份证号格式不正确' },
  { field: 'accountNumber', message: '请输入银行卡号' },
  { field: 'accountNumber', pattern: /^\d{15,19}$/, message: '银行卡号格式不正确' },
  { field: 'depositBank', message: '请输入银行名称' },
  { field: 'branchBank', message: '请输入开户行' },
  { field: 'depositBankCode', message: '请选择有效银行名称' },
  { field: 'depositBankProvince', message: '请选择有效开户行' },
  { field: 'depositBankCity', message: '请选择有效开户行' },
  { field: 'cityId', message: '请选择有效开户行' },
  { field: 'emergencyContactPhone', pattern: /^1\d{10}$/, message: '紧急联系人手机号格式不正确' },
];

/** What is wrong with a card; only a missing field fails where none is typed. */
export const faultOf = (card: CardFields) =>
  bankCardRules.find(({ field, pattern }) =>
    pattern ? card[field] !== '' && !pattern.test(card[field]) : isEmpty(card[field]),
  )?.message;
