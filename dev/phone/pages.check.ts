import { expect, test } from 'vitest';
import type * as driverApp from '#/apps/driver/features';
import type * as salesApp from '#/apps/sales/features';
import { appPhone } from './appPhone';

const phone = appPhone();

/** The pages of each entry module, as the app itself lists them. */
const sales = phone.load<typeof salesApp>('src/apps/sales/features.ts');
const pages: Record<string, string[]> = {
  DRIVER: Object.keys(phone.load<typeof driverApp>('src/apps/driver/features.ts').driverRoutes),
  'V-IRE': Object.keys(sales.salesRoutes),
  // Their pages are the same.
  'C-CRM-SALER': ['CSaleBottomTabNavigator'],
  'C-CRM-MANAGER': ['CManagerBottomTabNavigator'],
  DISTRICT: ['DistrictBottomTabNavigator'],
};

test('the pages of every entry module are checked', () => {
  expect(phone.entryModules()).toEqual(Object.keys(pages));
});

test.each(Object.entries(pages).flatMap(([module, names]) => names.map(page => [module, page])))(
  '%s opens %s',
  async (module, page) => {
    const close = await phone.openPage(module, page);
    await phone.pass(1000);
    const texts = phone.texts();
    close();
    expect(texts).not.toEqual([]);
  },
);
