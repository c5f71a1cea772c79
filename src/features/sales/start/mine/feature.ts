import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { mineOperations } from './operations';

export const mineFeature = {
  routes: {
    Mine: lazyPage(() => import('./MinePage')),
    EditMineData: lazyPage(() => import('./figures/FigureEditorPage')),
    ViewHeadPortraitSet: lazyPage(() => import('./HeadImagePage')),
    ViewSettings: lazyPage(() => import('./SettingsPage')),
  },
  operations: mineOperations,
} satisfies SalesFeature;
