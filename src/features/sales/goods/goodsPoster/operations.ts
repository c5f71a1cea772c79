import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { GoodsShare } from './records';

export const goodsPosterOperations = { getGoodsShare: operation<GoodsShare, { ssu_id?: Id }>() };
