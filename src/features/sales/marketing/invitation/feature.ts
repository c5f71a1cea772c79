import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { invitationOperations } from './operations';

export const invitationFeature = {
  routes: {
    ViewRegisterShare: lazyPage(() => import('./InvitationPage')),
    ViewCommonPosterPage: lazyPage(() => import('./InvitationPosterPage')),
  },
  operations: invitationOperations,
} satisfies SalesFeature;
