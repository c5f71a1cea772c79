import type { GoodsSku } from '#/features/sales/blocks/goods/records';
import { operation } from '#/shell/sales/operation';

export const similarGoodsOperations = { getSimilarDemand: operation<GoodsSku[]>() };
