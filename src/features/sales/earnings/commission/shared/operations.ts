import { operation } from '#/shell/sales/operation';
import type { Commission } from '../records';

/** What the user earns by commission. */
export const commissionInfoOperations = { getBdVisualizationDetail: operation<Commission, void>() };
