import { lazyPage } from '#/shell/common/lazyPage';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const PhotographTaskRoute = {
  ViewPhotographTaskList: lazyPage(() => import('./PhotographTaskPage')),
};

export const photographTaskStores = { photographTaskStore: {} };

export const photographTaskActions = {
  photographTaskAction: callsOf(operations),
};

export type PhotographTaskActions = typeof photographTaskActions;

export const photoTaskFeature = {
  routes: PhotographTaskRoute,
  stores: photographTaskStores,
  actions: photographTaskActions,
  operations,
} satisfies DriverFeature;
