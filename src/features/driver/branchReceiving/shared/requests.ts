import type { PageParams } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';
import { cardIds } from '#/shell/driver/cardIds';
import type { ServerActionFields } from '#/shell/driver/widgets/serverRecords';
import type { QuantityLimits } from './limits';

/** What a button says of its goods line, and a receipt names of it. */
export interface LineContent extends QuantityLimits {
  checkOpNo?: string;
  taskbillNo?: string;
  waybillNos?: string;
  receiveType?: number | string;
  itemType?: number | string;
  checkType?: number | string;
}

/** A goods line that the driver has received, or a part of it. */
export interface Receipt extends Omit<LineContent, keyof QuantityLimits> {
  checkNum: number | undefined;
}

/** How much of a line lacks: 0 withdraws an earlier report. */
export type LackReport = PageParams & { checkNum: number };

/** Reporting a shortage and withdrawing it share a path, and undo each other. */
export const lackReport = (path: string, undoes: string) =>
  operation<ServerActionFields, LackReport>(path, { once: cardIds, undoes });
