import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { homeOperations } from './operations';
import { homeCardOperations } from './shared/operations';

export const homeFeature = {
  routes: {
    HomePage: salesPage(24202, () => import('./HomePage')),
    HomePageNew: salesPage(24521, () => import('./CardHomePage')),
    ViewEditCustomType: salesPage(24522, () => import('./FigureEditorPage')),
  },
  operations: { ...homeOperations, ...homeCardOperations },
} satisfies SalesFeature;
