import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { homeOperations } from './operations';
import { homeCardOperations } from './shared/operations';

export const homeFeature = {
  routes: {
    HomePage: lazyPage(() => import('./HomePage')),
    HomePageNew: lazyPage(() => import('./CardHomePage')),
    ViewEditCustomType: lazyPage(() => import('./FigureEditorPage')),
  },
  operations: { ...homeOperations, ...homeCardOperations },
} satisfies SalesFeature;
