import { apiConstant } from '#/shell/driver/environment';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';

const { V2_API } = apiConstant;

const operations = {
  getMaterialManager: { path: `${V2_API}/appMaterialApi/appMaterialApi/queryUnReturnList` },
  getShouldReturnDetail: { path: `${V2_API}/appMaterialApi/appMaterialApi/queryUnReturnDetail` },
  getUseDetail: { path: `${V2_API}/appMaterialApi/appMaterialApi/queryBorrowReturnDetail` },
  getMaterialTake: { path: `${V2_API}/branchTaskbillService/branchTaskbillService/getMaterialTake` },
};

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

export const materialsFeature: DriverFeature = {
  routes: MaterialRoute,
  stores: materialStores,
  actions: materialActions,
  operations,
};
