import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { teamOperations } from './operations';

export const leagueTeamsFeature = {
  routes: {
    ViewGroupDetail: salesRoute(24710, () => import('./TeamPage')),
    ViewGroupEntry: salesRoute(24711, () => import('./TeamEntryPage')),
    ViewGroupEdit: salesRoute(24712, () => import('./TeamFormPage')),
    ViewAddGroup: salesRoute(24713, () => import('./TeamInvitationsPage')),
    ViewGroupMsg: salesRoute(24714, () => import('./TeamMessagesPage')),
    ViewGroupInvite: salesRoute(24715, () => import('./InvitePage')),
  },
  operations: teamOperations,
} satisfies SalesFeature;
