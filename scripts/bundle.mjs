// Writes the script bundles that the phone host loads together: npm run bundle
import { existsSync, rmSync } from 'node:fs';
import { relative } from 'node:path';
import { unstable_buildBundleWithConfig as buildBundle } from '@react-native/community-cli-plugin';
import { mergeConfig } from '@react-native/metro-config';
import metroConfig from '../metro.config.mjs';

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

for (const platform of ['android', 'ios']) {
  const folder = `dist/${platform}`;
  rmSync(folder, { recursive: true, force: true });
  for (const [name, processModuleFilter] of Object.entries(bundles)) {
    const entryFile = `entry/${name}.ts`;
    if (!existsSync(entryFile)) continue;
    const config = mergeConfig(metroConfig, {
      serializer: { processModuleFilter },
      reporter: { update() {} },
    });
    await buildBundle(
      {
        entryFile,
        platform,
        dev: false,
        bundleOutput: `${folder}/${name}.js`,
        sourcemapOutput: `${folder}/${name}.js.map`,
        assetsDest: folder,
      },
      config,
    );
    console.log(`${folder}/${name}.js`);
  }
}
