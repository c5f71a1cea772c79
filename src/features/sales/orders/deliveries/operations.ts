/*
 * Types the answers of the two delivery calls; the total may come as a number or as text.
 */
import type { StoreCardData } from '#/common-components/cards/Store';
import { operation } from '#/shell/sales/operation';
import type { DeliveryMenu } from './menus';

export const deliveryOperations = {
  todayDispatchFilter: operation<DeliveryMenu[]>(),
  getTmsList: operation<{ list?: StoreCardData[]; total_unique_count?: number | string }>(),
};
