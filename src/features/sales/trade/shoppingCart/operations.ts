import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { Cart, CartMerchant } from './records';

export const shoppingCartOperations = {
  companyCartCompanyList: operation<CartMerchant[], { pageNo: number; pageSize: number }>(),
  companySSUList: operation<Cart, { company_id?: Id }>(),
};
