import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { signInOperations } from './operations';

const pledgePage = () => import('./PledgePage');

export const signInFeature = {
  routes: {
    ViewLogin: salesRoute(10114, () => import('./LoginPage')),
    /** On the way from the login to the home tabs. */
    ViewPromise: salesRoute(24523, pledgePage),
    /** To read it again. */
    PromiseDoc: salesRoute(24524, pledgePage),
    ChooseOrg: salesRoute(10115, () => import('./ChoosePositionPage')),
    ViewFaceView: salesRoute(24525, () => import('./RegisterFacePage')),
  },
  operations: signInOperations,
} satisfies SalesFeature;
