/*
 * Checks faultOf with a valid card, of which each row changes at most one field, against the first
 * message expected.
 */
import { expect, test } from 'vitest';
import { faultOf } from './cardRules';

const card = {
  accountName: '王磊',
  mobile: '13800000001',
  identifyNumber: '11010119900307123X',
  accountNumber: '6214830123456612',
  depositBank: '招商银行',
  depositBankCode: 'CMB',
  branchBank: '招商银行望京支行',
  depositBankProvince: '北京',
  depositBankCity: '北京市',
  cityId: '1',
  emergencyContact: '',
  emergencyContactPhone: '',
};

// A blank name counts as missing. The short account number has 14 digits where 15 are the least,
// and the empty emergency phone of the first row passes.
test.each([
  [{}, undefined],
  [{ accountName: ' ' }, '请输入姓名'],
  [{ identifyNumber: '11010119900307123Y' }, '身份证号格式不正确'],
  [{ accountNumber: '62148301234566' }, '银行卡号格式不正确'],
  [{ depositBankCode: '' }, '请选择有效银行名称'],
  [{ cityId: '' }, '请选择有效开户行'],
  [{ emergencyContactPhone: '23800000001' }, '紧急联系人手机号格式不正确'],
])('a card with %o: %s', (changes, fault) => {
  expect(faultOf({ ...card, ...changes })).toBe(fault);
});
