import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { signInOperations } from './operations';

const PledgePage = lazyPage(() => import('./PledgePage'));

export const signInFeature = {
  routes: {
    ViewLogin: lazyPage(() => import('./LoginPage')),
    /** On the way from the login to the home tabs. */
    ViewPromise: PledgePage,
    /** To read it again. */
    PromiseDoc: PledgePage,
    ChooseOrg: lazyPage(() => import('./ChoosePositionPage')),
    ViewFaceView: lazyPage(() => import('./RegisterFacePage')),
  },
  operations: signInOperations,
} satisfies SalesFeature;
