// Writes the script bundles that the phone host loads together: npm run bundle, for one system alone npm run bundle android
import { execFileSync } from 'node:child_process';
import { existsSync, mkdirSync, rmSync } from 'node:fs';
import { relative } from 'node:path';
import { unstable_buildBundleWithConfig as buildBundle } from '@react-native/community-cli-plugin';
import { mergeConfig } from '@react-native/metro-config';
import metroConfig, { forPhones } from '../metro.config.mjs';
import { environment, isForPhones } from './settings.mjs';

const appFolders = /^(entry\/(?!base)|src\/(shell\/(?!common)|apps\/|features\/))/;

/** Every module lies in one bundle: an app's own in the app's, all others in base. */
const belongsToApp = ({ path }) =>
  // The line that runs a bundle's first module is named after that module.
  appFolders.test(relative(metroConfig.projectRoot, path.replace(/^require-/, '')));

const bundles = {
  base: module => !belongsToApp(module),
  driver: belongsToApp,
  sales: belongsToApp,
};

const compilers = { linux: 'linux64-bin/hermesc', darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe' };
const compiler = `node_modules/hermes-compiler/hermesc/${compilers[process.platform]}`;
const joinMaps = 'node_modules/react-native/scripts/compose-source-maps.js';

/** Compiles a script, and writes a map beside it that leads from the compiled bundle to our sources. */
function compile(script, bundle) {
  const ownMap = `${bundle}.map`;
  execFileSync(compiler, ['-w', '-O', '-emit-binary', '-output-source-map', '-out', bundle, script]);
  const joined = script.replace(/js$/, 'hbc.map');
  execFileSync(process.execPath, [joinMaps, `${script}.map`, ownMap, '-o', joined]);
  rmSync(ownMap);
}

const [, , ...systems] = process.argv;
for (const platform of systems.length > 0 ? systems : ['android', 'ios']) {
  const kept = `dist/debug/${platform}`;
  // Without services that a phone can reach, the bundles serve the checks alone.
  const shipped = isForPhones ? `dist/${platform}` : `${kept}/unreachable`;
  for (const folder of [`dist/${platform}`, kept]) rmSync(folder, { recursive: true, force: true });
  for (const folder of [shipped, kept]) mkdirSync(folder, { recursive: true });
  for (const [name, processModuleFilter] of Object.entries(bundles)) {
    const entryFile = `entry/${name}.ts`;
    if (!existsSync(entryFile)) continue;
    const config = mergeConfig(metroConfig, {
      serializer: { processModuleFilter },
      reporter: { update() {} },
    });
    const script = `${kept}/${name}.js`;
    await buildBundle(
      {
        ...forPhones,
        entryFile,
        platform,
        bundleOutput: script,
        sourcemapOutput: `${script}.map`,
        assetsDest: shipped,
      },
      config,
    );
    compile(script, `${shipped}/${name}.hbc`);
    console.log(`${shipped}/${name}.hbc`);
  }
}
if (!isForPhones) {
  console.error(
    'No phone can reach the services of these settings, so dist/android and dist/ios are left out.\n' +
      'With the address of a gateway they are there: PHONE_GATEWAY=http://192.168.1.5:5173 npm run build',
  );
}
console.log(`Built with the settings of config/${environment}.json`);
