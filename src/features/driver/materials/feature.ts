import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';
import { operations } from './operations';

export const MaterialRoute = {
  ViewMaterialManager: UnbuiltPage,
  ViewShouldReturnDetail: UnbuiltPage,
  ViewMaterialUseDetail: UnbuiltPage,
  ViewMaterialTakeSearch: UnbuiltPage,
};

export const materialStores = { materialStore: {} };

export const materialActions = {
  materialManagerAction: callsOf(operations),
};

export const materialsFeature = {
  routes: MaterialRoute,
  stores: materialStores,
  actions: materialActions,
  operations,
} satisfies DriverFeature;
