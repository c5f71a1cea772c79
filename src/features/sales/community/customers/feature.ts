import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { customerOperations } from './operations';

export const customersFeature = {
  routes: {
    ViewClientThread: salesPage(24658, () => import('./CustomersPage')),
    ViewCTSearch: salesPage(24659, () => import('./SearchPage')),
    ViewCTDetail: salesPage(24660, () => import('./CustomerPage')),
    ViewCTInfo: salesPage(24661, () => import('./CustomerInfoPage')),
    ViewCTAddAndedit: salesPage(24662, () => import('./CustomerFormPage')),
    ViewCTFaceVisit: salesPage(24663, () => import('./VisitFormPage')),
    ViewCTVisitList: salesPage(24666, () => import('./VisitsPage')),
  },
  operations: customerOperations,
} satisfies SalesFeature;
