import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { invitationOperations } from './operations';

export const invitationFeature = {
  routes: {
    ViewRegisterShare: salesPage(24452, () => import('./InvitationPage')),
    ViewCommonPosterPage: salesPage(24453, () => import('./InvitationPosterPage')),
  },
  operations: invitationOperations,
} satisfies SalesFeature;
