/*
 * Guards the list of driver features against the folders on disk. It loads each folder's feature
 * file, pairs it with its entry in the list, and opens the pages of each in the simulated phone.
 * Further tests look for names that two features both claim, and pin some operations to their full
 * service paths.
 */
import { expect, test } from 'vitest';
import type { Operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import type { DriverFeature } from '#/shell/driver/feature';
import { navigatorRegistry } from '#/shell/driver/navigatorRegistry';
import { driverPhone } from '#dev/driverApp';
import { checkPages } from '#dev/pageCheck';
import { driverOperations, features } from './features';

const { V2_API, V4_API } = apiConstant;

/**
 * Vite expands the pattern when it transforms the module, and eager loads the files at once, so
 * the list is complete before test.each needs it.
 */
const files = import.meta.glob<Record<string, object>>('../../features/driver/*/feature.ts', { eager: true });
/**
 * The folder is the last part but one of the path: "../../features/driver/x/feature.ts" gives "x".
 * The feature is found by identity among the file's exports, whatever its export name, and stays
 * undefined when it is not listed.
 */
const folders = Object.entries(files).map(([path, exported]) => ({
  folder: path.split('/').at(-2),
  feature: features.find(feature => Object.values(exported).includes(feature)),
}));

test('every feature folder is listed', () => {
  // Compares the unlisted entries themselves, so a failure shows the names of the forgotten
  // folders.
  expect(folders.filter(({ feature }) => !feature)).toEqual([]);
});

test.each(folders)('the pages of $folder open', async ({ feature }) => {
  await driverPhone();
  await checkPages('DRIVER', (feature as DriverFeature).routes, navigatorRegistry);
});

const pathOf = (operation: unknown) => (operation as Operation | undefined)?.path;

test('no feature replaces what another one adds', () => {
  const replaced: string[] = [];
  // Routes and operations are merged by name, where a second entry would silently hide the first.
  // A route name used twice is always reported; an operation only when the paths differ, so two
  // features may both list one with the path "/commonQuest".
  for (const part of ['routes', 'operations'] as const) {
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

// Samples paths with and without a version prefix, so a wrong prefix or a renamed operation shows
// up here.
test.each([
  ['commonQuest', '/commonQuest'],
  ['getHelpList', '/external/helpCenterService/helpCenterService/getHelpList'],
  ['confirmPickUp', `${V2_API}/pickUpInfoService/pickUpInfoService/confirmPickUp`],
  ['startDeliver', `${V4_API}/taskbillService/appTaskbillService/startDistribute`],
  ['getOssAuth', `${V2_API}/ossService/ossService/getOssAuthForApp`],
])('%s is served at %s', (name, path) => {
  expect(driverOperations[name].path).toBe(path);
});
