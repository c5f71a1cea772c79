import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { mineOperations } from './operations';

export const mineFeature = {
  routes: {
    Mine: salesRoute(24111, () => import('./MinePage')),
    EditMineData: salesRoute(24530, () => import('./figures/FigureEditorPage')),
    ViewHeadPortraitSet: salesRoute(24531, () => import('./HeadImagePage')),
    ViewSettings: salesRoute(24532, () => import('./SettingsPage')),
  },
  operations: mineOperations,
} satisfies SalesFeature;
