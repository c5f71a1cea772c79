import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { homeOperations } from './operations';
import { homeCardOperations } from './shared/operations';

export const homeFeature = {
  routes: {
    HomePage: salesRoute(24202, () => import('./HomePage')),
    HomePageNew: salesRoute(24521, () => import('./CardHomePage')),
    ViewEditCustomType: salesRoute(24522, () => import('./CardEditorPage')),
  },
  operations: { ...homeOperations, ...homeCardOperations },
} satisfies SalesFeature;
