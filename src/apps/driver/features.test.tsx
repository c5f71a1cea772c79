import { expect, test } from 'vitest';
import type { Operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import type { DriverFeature } from '#/shell/driver/feature';
import { apiMap, features } from './features';

const { V2_API, V4_API } = apiConstant;

test('every feature folder is listed', () => {
  const folders = import.meta.glob<Record<string, unknown>>('../../features/driver/*/feature.ts', {
    eager: true,
  });
  const unlisted = Object.entries(folders).filter(
    ([, module]) => !Object.values(module).some(exported => features.includes(exported as DriverFeature)),
  );
  expect(unlisted.map(([folder]) => folder)).toEqual([]);
});

const pathOf = (operation: unknown) => (operation as Operation | undefined)?.path;

test('no feature replaces what another one adds', () => {
  const replaced: string[] = [];
  for (const part of ['routes', 'stores', 'actions', 'operations'] as const) {
    const added: Record<string, unknown> = {};
    for (const [name, value] of features.flatMap(feature => Object.entries(feature[part]))) {
      // Features may share an operation, but not give its name to another one.
      const shared = part === 'operations' && pathOf(added[name]) === pathOf(value);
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
