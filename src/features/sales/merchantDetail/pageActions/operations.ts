import { operation } from '#/shell/sales/operation';

/** What the merchant pages do beyond the merchant's own record. */
export const pageActionOperations = {
  /** The goods that the salesperson has asked for in a merchant's name. */
  getCommodityHistory: operation<{ items?: object[] }>(),
};
