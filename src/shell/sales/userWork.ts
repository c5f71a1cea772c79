import { createUserWork } from '#/shell/common/userWork';

/** Of salespeople and managers. `session.ts` tells it who works in which position. */
export const userWork = createUserWork();
