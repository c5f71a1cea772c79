import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { callsOf } from '#/shell/sales/feature';
import { visitOperations } from '../operations';

const { getVisitChecks } = callsOf(visitOperations);

/** The checks of one visit, for a page that keeps them fresh: they are added on another one. */
export const visitChecks = (visit_id: Id) => new Answer(() => getVisitChecks({ visit_id }));
