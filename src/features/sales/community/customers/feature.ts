import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { customerOperations } from './operations';

export const customersFeature = {
  routes: {
    ViewClientThread: salesRoute(24658, () => import('./CustomersPage')),
    ViewCTSearch: salesRoute(24659, () => import('./SearchPage')),
    ViewCTDetail: salesRoute(24660, () => import('./CustomerPage')),
    ViewCTInfo: salesRoute(24661, () => import('./CustomerInfoPage')),
    ViewCTAddAndedit: salesRoute(24662, () => import('./CustomerFormPage')),
    ViewCTFaceVisit: salesRoute(24663, () => import('./VisitFormPage')),
    ViewCTVisitList: salesRoute(24666, () => import('./VisitsPage')),
  },
  operations: customerOperations,
} satisfies SalesFeature;
