import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { teamOperations } from './operations';

export const leagueTeamsFeature = {
  routes: {
    ViewGroupDetail: salesPage(24350, () => import('./TeamPage')),
    ViewGroupEntry: salesPage(24351, () => import('./TeamEntryPage')),
    ViewGroupEdit: salesPage(24352, () => import('./TeamFormPage')),
    ViewAddGroup: salesPage(24353, () => import('./TeamInvitationsPage')),
    ViewGroupMsg: salesPage(24354, () => import('./TeamMessagesPage')),
    ViewGroupInvite: salesPage(24355, () => import('./InvitePage')),
  },
  operations: teamOperations,
} satisfies SalesFeature;
