import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';
import { operations } from './operations';

export const PickUpNoRoute = {
  ViewPickUpNo: UnbuiltPage,
};

export const pickUpNoStores = { pickUpNoStore: {} };

export const pickUpNoActions = {
  pickUpNoAction: callsOf(operations, 'Promise'),
};

export const pickUpCodeFeature = {
  routes: PickUpNoRoute,
  stores: pickUpNoStores,
  actions: pickUpNoActions,
  operations,
} satisfies DriverFeature;
