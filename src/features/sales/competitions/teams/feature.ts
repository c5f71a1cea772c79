import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { teamOperations } from './operations';

export const leagueTeamsFeature = {
  routes: {
    ViewGroupDetail: salesPage(24710, () => import('./TeamPage')),
    ViewGroupEntry: salesPage(24711, () => import('./TeamEntryPage')),
    ViewGroupEdit: salesPage(24712, () => import('./TeamFormPage')),
    ViewAddGroup: salesPage(24713, () => import('./TeamInvitationsPage')),
    ViewGroupMsg: salesPage(24714, () => import('./TeamMessagesPage')),
    ViewGroupInvite: salesPage(24715, () => import('./InvitePage')),
  },
  operations: teamOperations,
} satisfies SalesFeature;
