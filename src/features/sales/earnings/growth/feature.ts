/*
 * Registers the growth pages with their route names, page numbers and operations. Pages are
 * imported through functions, so a page's module loads when its function is called.
 */
import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { growthOperations } from './operations';

/**
 * Three routes share this page. It picks its texts and request by route name, so these names must
 * match the keys of `kinds` there.
 */
const causesPage = () => import('./causes/CausesPage');

export const growthFeature = {
  routes: {
    ViewGrowthArea: salesRoute(24326, () => import('./GrowthPage')),
    ViewGrowthDetailed: salesRoute(24327, () => import('./ladder/LadderPage')),
    ViewIntegralDetailed: salesRoute(24328, () => import('./PointBookingsPage')),
    ViewSubordinatePromoteDetailed: salesRoute(24329, causesPage),
    ViewSubordinateDimissionDetailed: salesRoute(24330, causesPage),
    ViewComplaintDetailed: salesRoute(24331, causesPage),
  },
  otherPages: {
    ViewManagerGrowthArea: 24332,
    ViewManagerGrowthDetailed: 24333,
    ViewManagerIntegralDetailed: 24334,
  },
  operations: growthOperations,
} satisfies SalesFeature;
