import { keyedStores } from '#/features/sales/blocks/keyedStores';
import { Answer } from '#/shell/common/Answer';
import { callsOf } from '#/shell/sales/feature';
import { visitOperations } from '../operations';

const { getVisitChecks } = callsOf(visitOperations);

/** The checks of one visit. Whoever adds one loads them again, and the pages below show it at once. */
export const visitChecks = keyedStores(visit_id => new Answer(() => getVisitChecks({ visit_id })));
