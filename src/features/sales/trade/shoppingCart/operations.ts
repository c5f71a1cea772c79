import { operation } from '#/shell/sales/operation';
import type { Cart, CartMerchant } from './records';

export const shoppingCartOperations = {
  companyCartCompanyList: operation<CartMerchant[]>(),
  companySSUList: operation<Cart>(),
};
