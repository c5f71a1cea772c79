import { StatusBar } from 'react-native';
import { expect, test, vi } from 'vitest';
import { emit } from '#/platform/events';
import { statusBar } from '#/platform/framework/statusBar';
import { host } from '#/platform/host';
import { type AppTracer, shared } from '#/platform/shared';
import type { SalesFeature } from '#/shell/sales/feature';
import { navigatorRegistry } from '#/shell/sales/navigatorRegistry';
import { operation, operationTable } from '#/shell/sales/operation';
import { checkPages } from '#dev/pageCheck';
import { salesPhone } from '#dev/salesApp';
import { tellAppear } from '#dev/simulator/services/containers';
import { features, salesPageIds } from './features';

const files = import.meta.glob<Record<string, object>>('../../features/sales/{*,*/*}/feature.ts', {
  eager: true,
});
const folders = Object.entries(files).map(([path, exported]) => ({
  folder: path.split('/').at(-2),
  feature: features.find(feature => Object.values(exported).includes(feature)),
}));

test('every feature folder is listed', () => {
  expect(folders.filter(({ feature }) => !feature)).toEqual([]);
});

test.each(folders.filter(({ feature }) => feature && Object.keys(feature.routes).length))(
  'the pages of $folder open',
  async ({ feature }) => {
    await salesPhone();
    await checkPages('V-IRE', (feature as SalesFeature).routes, navigatorRegistry);
  },
);

test('clock and battery are readable again after a driver page', async () => {
  const { open } = await salesPhone();
  open('ViewSettings');
  await expect.poll(() => statusBar.get().barStyle).toBe('dark-content');
  open('ViewSettings');
  await expect.poll(() => navigatorRegistry.navigatorStacks()).toHaveLength(2);
  StatusBar.setBarStyle('light-content');
  host.closeContainer();
  await expect.poll(() => statusBar.get().barStyle).toBe('dark-content');
});

test('clock and battery are white on a dark page only while it shows', async () => {
  const { phone, open } = await salesPhone();
  open('StoreHistory');
  await expect.element(phone.getByText('门店数')).toBeVisible();
  expect(statusBar.get().barStyle).toBe('light-content');
  navigatorRegistry.goPage('ViewSettings');
  await expect.poll(() => statusBar.get().barStyle).toBe('dark-content');
  navigatorRegistry.goBack();
  await expect.poll(() => statusBar.get().barStyle).toBe('light-content');
  tellAppear();
  expect(statusBar.get().barStyle).toBe('light-content');
});

test('a dark page that loads below another module leaves clock and battery readable there', async () => {
  const { phone, open } = await salesPhone();
  open('StoreHistory');
  open('ViewSettings');
  await expect.element(phone.getByText('门店数')).toBeInTheDocument();
  await expect.poll(() => statusBar.get().barStyle).toBe('dark-content');
});

test('no feature replaces what another one adds', () => {
  const names = features.flatMap(({ routes }) => Object.keys(routes));
  expect(names).toHaveLength(new Set(names).size);
  // An error in the console would fail the test.
  operationTable(features.map(({ operations }) => operations));

  const tell = vi.spyOn(console, 'error').mockReturnValue();
  const later = operation();
  expect(operationTable([{ getList: operation() }, { getList: later }]).getList).toBe(later);
  expect(tell).toHaveBeenCalledExactlyOnceWith('有重复API:', 'getList', expect.any(String));
});

test('views and clicks of each page are reported under an id of its own', () => {
  const ids = features.flatMap(({ routes, otherPages = {} }) => [
    ...Object.values(routes).map(({ pageId }) => pageId),
    ...Object.values(otherPages),
  ]);
  expect(new Set(ids).size).toBe(ids.length);
  expect(Object.keys(salesPageIds)).toEqual(
    expect.arrayContaining(['searchall', 'viewvirtualstore', 'all_page']),
  );
});

test('a picture of the screen is reported with the name of the page on it', async () => {
  const { phone, open } = await salesPhone();
  open('ViewSettings');
  await expect.element(phone.getByText('设置', { exact: true })).toBeVisible();
  await expect.poll(() => shared.tracer).toBeDefined();
  const click = vi.spyOn(shared.tracer as AppTracer, 'click');
  emit('didTakeScreenshot');
  expect(click.mock.lastCall?.[1]).toMatchObject({ crm_page_name: 'ViewSettings' });
});
