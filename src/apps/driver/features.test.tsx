import { expect, test } from 'vitest';
import { apiConstant } from '#/shell/driver/environment';
import { apiMap, DriverActions, DriverStore, driverRoutes, features } from './features';

const { V2_API, V4_API } = apiConstant;

test('every route, store, action and operation of the app is there', () => {
  const counts = [driverRoutes, DriverStore, DriverActions, apiMap].map(map => Object.keys(map).length);
  expect(counts).toEqual([84, 33, 33, 146]);
});

test('no feature replaces what another one adds', () => {
  const replaced: string[] = [];
  for (const part of ['routes', 'stores', 'actions', 'operations'] as const) {
    const added: Record<string, unknown> = {};
    for (const [name, value] of features.flatMap(feature => Object.entries(feature[part]))) {
      // Features may share an operation, but not give its name to another one.
      const shared = part === 'operations' && added[name] === value;
      if (name in added && !shared) replaced.push(name);
      added[name] = value;
    }
  }
  expect(replaced).toEqual([]);
});

test.each([
  ['commonQuest', '/commonQuest'],
  ['getHelpList', '/external/helpCenterService/helpCenterService/getHelpList'],
  ['confirmPickUp', `${V2_API}/pickUpInfoService/pickUpInfoService/confirmPickUp`],
  ['startDeliver', `${V4_API}/taskbillService/appTaskbillService/startDistribute`],
  ['getOssAuth', `${V2_API}/ossService/ossService/getOssAuthForApp`],
])('%s is served at %s', (name, path) => {
  expect(apiMap[name]).toBe(path);
});
