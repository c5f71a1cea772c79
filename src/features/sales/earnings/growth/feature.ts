import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { growthOperations } from './operations';

const causesPage = () => import('./causes/CausesPage');

export const growthFeature = {
  routes: {
    ViewGrowthArea: salesPage(24326, () => import('./GrowthPage')),
    ViewGrowthDetailed: salesPage(24327, () => import('./ladder/LadderPage')),
    ViewIntegralDetailed: salesPage(24328, () => import('./PointBookingsPage')),
    ViewSubordinatePromoteDetailed: salesPage(24329, causesPage),
    ViewSubordinateDimissionDetailed: salesPage(24330, causesPage),
    ViewComplaintDetailed: salesPage(24331, causesPage),
  },
  otherPages: {
    ViewManagerGrowthArea: 24332,
    ViewManagerGrowthDetailed: 24333,
    ViewManagerIntegralDetailed: 24334,
  },
  operations: growthOperations,
} satisfies SalesFeature;
