import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { mineOperations } from './operations';

export const mineFeature = {
  routes: {
    Mine: salesPage(24111, () => import('./MinePage')),
    EditMineData: salesPage(24530, () => import('./figures/FigureEditorPage')),
    ViewHeadPortraitSet: salesPage(24531, () => import('./HeadImagePage')),
    ViewSettings: salesPage(24532, () => import('./SettingsPage')),
  },
  operations: mineOperations,
} satisfies SalesFeature;
