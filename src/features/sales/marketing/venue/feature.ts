import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { venueOperations } from './operations';

export const venueFeature = {
  routes: {
    ViewMainMeetingPlace: salesPage(24623, () => import('./VenuePage')),
    ViewSupportValueGuide: salesPage(24624, () => import('./PriceGuidePage')),
    ViewVipTicketList: salesPage(24625, () => import('./PacksPage')),
    ViewVipTicketDetail: salesPage(24626, () => import('./PackPage')),
    ViewVipTaskList: salesPage(24627, () => import('./MemberTaskPage')),
  },
  operations: venueOperations,
} satisfies SalesFeature;
