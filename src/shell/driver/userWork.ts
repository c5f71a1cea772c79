import { createUserWork } from '#/shell/common/userWork';

/** Of drivers. `session.ts` tells it who is signed in. */
export const userWork = createUserWork();
