import { lazyPage } from '#/shell/common/lazyPage';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const MaterialRoute = {
  ViewMaterialManager: lazyPage(() => import('./MaterialsPage')),
  ViewShouldReturnDetail: lazyPage(() => import('./DueMaterialsPage')),
  ViewMaterialUseDetail: lazyPage(() => import('./UseRecordsPage')),
  ViewMaterialTakeSearch: lazyPage(() => import('./TakeMaterialsPage')),
};

export const materialStores = { materialStore: {} };

export const materialActions = {
  materialManagerAction: callsOf(operations, 'Promise'),
};

export type MaterialActions = typeof materialActions;

export const materialsFeature = {
  routes: MaterialRoute,
  stores: materialStores,
  actions: materialActions,
  operations,
} satisfies DriverFeature;
