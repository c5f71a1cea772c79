import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { visitOperations } from './operations';

export const visitsFeature = {
  routes: {
    ViewInterviewedHomeList: lazyPage(() => import('./people/PeopleListPage')),
    ViewInterviewedHomeAdd: lazyPage(() => import('./people/ContactPage')),
    ViewVisitHome: lazyPage(() => import('./onSite/VisitHomePage')),
  },
  stores: {},
  actions: {},
  operations: visitOperations,
} satisfies SalesFeature;
