import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { signInOperations } from './operations';

const pledgePage = () => import('./PledgePage');

export const signInFeature = {
  routes: {
    ViewLogin: salesPage(10114, () => import('./LoginPage')),
    /** On the way from the login to the home tabs. */
    ViewPromise: salesPage(24523, pledgePage),
    /** To read it again. */
    PromiseDoc: salesPage(24524, pledgePage),
    ChooseOrg: salesPage(10115, () => import('./ChoosePositionPage')),
    ViewFaceView: salesPage(24525, () => import('./RegisterFacePage')),
  },
  operations: signInOperations,
} satisfies SalesFeature;
