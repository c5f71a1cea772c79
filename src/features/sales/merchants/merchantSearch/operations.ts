import { operation } from '#/shell/sales/operation';
import type { Point } from '#/shell/sales/position';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';

export const merchantSearchOperations = {
  searchCompany: operation<
    { companies?: StoreCardData[]; total?: number },
    {
      keywords: string;
      comp_type: number;
      /** What the keyword is looked for in. */
      match_field: string[];
      offset: number;
      limit: number;
      point: Point | null;
      tpl_type: string;
    }
  >(),
};
