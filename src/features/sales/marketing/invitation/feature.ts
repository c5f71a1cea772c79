import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { invitationOperations } from './operations';

export const invitationFeature = {
  routes: {
    ViewRegisterShare: salesRoute(24452, () => import('./InvitationPage')),
    ViewCommonPosterPage: salesRoute(24453, () => import('./InvitationPosterPage')),
  },
  operations: invitationOperations,
} satisfies SalesFeature;
