import { operation } from '#/shell/sales/operation';

type Id = number | string;

/** Who a merchant of nobody is handed to. */
export interface AssignedSalesperson {
  bd_id?: Id;
  bd_name?: string;
  position_id?: Id;
}

/** What the merchant pages do beyond the merchant's own record. */
export const pageActionOperations = {
  assignCompany: operation(),
  /** Hands over what merchants need by category, not the merchants themselves. */
  batchAssignNeed: operation(),
  /** The goods that the salesperson has asked for in a merchant's name. */
  getCommodityHistory: operation<{ items?: object[] }>(),
};
