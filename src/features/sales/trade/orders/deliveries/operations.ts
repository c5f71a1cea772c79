import type { Figure } from '#/platform/numbers';
import { operation } from '#/shell/sales/operation';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';
import type { DeliveryMenu } from './menus';

export const deliveryOperations = {
  todayDispatchFilter: operation<DeliveryMenu[], void>(),
  getTmsList: operation<
    { list?: StoreCardData[]; total_unique_count?: Figure },
    { filter: Record<string, unknown>; tpl_type: string }
  >(),
};
