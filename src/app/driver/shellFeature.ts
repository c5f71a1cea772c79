/*
 * Describes the shell's own part in the shape of a driver feature. Both of its routes show the
 * placeholder page, and its operations are named paths, one of them under the V2 prefix.
 */
import { apiConstant } from './environment';
import type { DriverFeature } from './feature';
import { UnbuiltPage } from './UnbuiltPage';

const { V2_API } = apiConstant;

/** What the shell itself adds to the features. */
export const shellFeature: DriverFeature = {
  routes: { TestRoute: UnbuiltPage, ViewPage404: UnbuiltPage },
  stores: {},
  actions: {},
  operations: {
    commonQuest: { path: '/commonQuest' },
    getSecretPhone: { path: `${V2_API}/virtualNumberService/virtualNumberService/bingding` },
  },
};
