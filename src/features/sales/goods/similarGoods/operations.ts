import type { GoodsSku } from '#/features/sales/blocks/goods/records';
import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';

export const similarGoodsOperations = { getSimilarDemand: operation<GoodsSku[], { id: Id }>() };
