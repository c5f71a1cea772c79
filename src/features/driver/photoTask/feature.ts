import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';
import { operations } from './operations';

export const PhotographTaskRoute = {
  ViewPhotographTaskList: UnbuiltPage,
};

export const photographTaskStores = { photographTaskStore: {} };

export const photographTaskActions = {
  photographTaskAction: callsOf(operations),
};

export const photoTaskFeature = {
  routes: PhotographTaskRoute,
  stores: photographTaskStores,
  actions: photographTaskActions,
  operations,
} satisfies DriverFeature;
