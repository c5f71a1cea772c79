import { SEQUENCES } from '#/ui/sales/levels/badges';
import type { LadderLevel } from '../records';

/** The levels of a role, where the service has no ladder. */
export const plainLadder = (isManager = false): LadderLevel[] =>
  SEQUENCES.filter(level => level.startsWith('M') === isManager).map(level_name => ({ level_name }));
