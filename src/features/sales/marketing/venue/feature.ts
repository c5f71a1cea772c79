/*
 * Ties five page names of the venue to numbered routes and hands over its service calls. Each page
 * sits behind a function with a dynamic import, so listing the routes loads none of them.
 */
import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { venueOperations } from './operations';

export const venueFeature = {
  routes: {
    ViewMainMeetingPlace: salesRoute(24623, () => import('./VenuePage')),
    ViewSupportValueGuide: salesRoute(24624, () => import('./PriceGuidePage')),
    ViewVipTicketList: salesRoute(24625, () => import('./PacksPage')),
    ViewVipTicketDetail: salesRoute(24626, () => import('./PackPage')),
    ViewVipTaskList: salesRoute(24627, () => import('./MemberTaskPage')),
  },
  operations: venueOperations,
} satisfies SalesFeature;
