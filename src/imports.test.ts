import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { expect, test } from 'vitest';

const shared = ['platform', 'telemetry', 'ui/common'];
const driver = [...shared, 'shell/common', 'shell/driver', 'features/driver'];
const sales = [...shared, 'ui/sales', 'shell/common', 'shell/sales', 'features/sales'];

/** What each folder may import, besides itself. */
const below: Record<string, string[]> = {
  platform: ['#dev'],
  telemetry: ['platform'],
  'ui/base': ['platform'],
  'ui/common': ['platform', 'telemetry', 'ui/base'],
  'ui/sales': ['platform', 'telemetry', 'ui/base', 'ui/common'],
  'shell/common': shared,
  'shell/driver': driver.slice(0, -2),
  'shell/sales': sales.slice(0, -2),
  'features/driver': driver.slice(0, -1),
  'features/sales': sales.slice(0, -1),
  'apps/driver': driver,
  'apps/sales': sales,
};

/** What the sales apps have another build of, in `ui/sales`. */
const driversOnly = /^ui\/common\/(Button|KZModal|filter|forms|quotas|tabs\/Tabs)\b/;

const layerOf = (path: string) => Object.keys(below).find(layer => path.startsWith(`${layer}/`));
/** Sales features lie in areas, but for the blocks that all of them share. */
const featureOf = (path: string) => path.match(/^features\/(sales\/blocks|sales\/\w+\/\w+|driver\/\w+)/)?.[0];

/** Why a file may not import another one; paths without `src/`. */
function objection(file: string, imported: string) {
  if (imported.startsWith('#dev/'))
    return below[layerOf(file) ?? '']?.includes('#dev') ? '' : 'is never shipped';
  const [own, other] = [layerOf(file), layerOf(`${imported}/`)];
  if (!own || !other) return 'belongs to no layer';
  if (own !== other && !below[own].includes(other)) return 'stands above';
  const feature = featureOf(imported);
  if (feature && feature !== featureOf(file)) {
    if (own.startsWith('apps/')) return imported === `${feature}/feature` ? '' : 'is inside a feature';
    const open = feature === 'features/sales/blocks' || imported.startsWith(`${feature}/shared/`);
    return open ? '' : "is inside a feature: what others may use lies in its folder 'shared'";
  }
  const salesPage = /^(features|apps)\/(?!driver)/.test(file);
  if (salesPage && driversOnly.test(imported)) return "has another build in '#/ui/sales'";
  return '';
}

function importsOf(file: string) {
  const text = readFileSync(`src/${file}`, 'utf8');
  return [...text.matchAll(/(?:\bfrom|\bimport)\s*\(?\s*'([#.][^']+)'/g)]
    .map(([, name]) => (name.startsWith('.') ? join(dirname(file), name) : name.replace(/^#\//, '')))
    .filter(name => !/^(#config|\.\.)/.test(name));
}

test('imports run from apps over features, shell and kits down to the platform', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' });
  const wrong = files
    .filter(file => /\.tsx?$/.test(file) && !/\.test\.|\.d\.ts$/.test(file))
    .flatMap(file =>
      importsOf(file)
        .map(imported => ({ imported, reason: objection(file, imported) }))
        .filter(({ reason }) => reason)
        .map(({ imported, reason }) => `${file}: ${imported} ${reason}`),
    );
  expect(wrong).toEqual([]);
});

test.each([
  ['ui/base/Cell/Cell', 'shell/common/text'],
  ['shell/common/text', 'shell/driver/nativeBridge'],
  ['features/driver/lines/Page', 'features/driver/pickUp/quantity'],
  ['apps/driver/features', 'features/driver/pickUp/quantity'],
  ['features/sales/fieldWork/visits/Page', 'shell/driver/session'],
  ['features/sales/fieldWork/visits/Page', 'ui/common/forms'],
  ['shell/common/text', '#dev/testing'],
])('%s may not import %s', (file, imported) => {
  expect(objection(file, imported)).not.toBe('');
});

test('no two modules differ in capital letters alone, which Macs and Windows take for the same', () => {
  const modules = ['src', 'dev'].flatMap(folder =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter(file => /\.tsx?$/.test(file))
      .map(file => `${folder}/${file.replace(/(\.native)?\.tsx?$/, '')}`),
  );
  const known = new Map<string, string>();
  const alike = modules.filter(module => {
    const other = known.get(module.toLowerCase());
    known.set(module.toLowerCase(), module);
    return other !== undefined && other !== module;
  });
  expect(alike).toEqual([]);
});
