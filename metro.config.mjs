import { createHash } from 'node:crypto';
import { relative } from 'node:path';
import { getDefaultConfig, mergeConfig } from '@react-native/metro-config';
import { phoneSettingsPath, writePhoneSettings } from './scripts/settings.mjs';

writePhoneSettings();
const root = import.meta.dirname;
const aliases = [
  ['#config', phoneSettingsPath],
  ['#dev/', `${root}/dev/`],
  ['#/', `${root}/src/`],
];

/**
 * Our own sources draw with the repaired framework, packages and the repair itself with the plain one. The bundler takes
 * a name to mean the same in all files of a folder.
 */
const framework = `${root}/src/platform/phoneFramework/`;
const editions = { android: `${framework}android.tsx`, ios: `${framework}ios.tsx` };

function resolveRequest(context, name, platform) {
  const { originModulePath: origin } = context;
  const isRepaired = origin.startsWith(`${root}/src/`) && !origin.startsWith(framework);
  if (name === 'react-native' && isRepaired) {
    return { type: 'sourceFile', filePath: editions[platform] };
  }
  const [alias, target] = aliases.find(([start]) => name.startsWith(start)) ?? ['', ''];
  const found = context.resolveRequest(context, target + name.slice(alias.length), platform);
  if (found.filePath?.startsWith(`${root}/dev/`)) {
    throw new Error(`${relative(root, origin)} imports ${name}, which is never shipped`);
  }
  return found;
}

/** A module's number comes from its path alone: the bundles agree on it, and a build can be repeated. */
const moduleId = path => createHash('sha1').update(relative(root, path)).digest().readUIntBE(0, 6);

/** How scripts are written that the phones' engine is to compile. It makes them smaller by itself, and knows classes. */
export const forPhones = { dev: false, minify: false, unstableTransformProfile: 'hermes-stable' };

/**
 * Debug builds of the host ask the development server for scripts. They get them written as releases are, and whole: forms
 * break when classes are rewritten.
 */
const asForPhones = url =>
  url
    .replace('.bundle?', `.bundle?unstable_transformProfile=${forPhones.unstableTransformProfile}&`)
    .replace('lazy=true', 'lazy=false');

export default mergeConfig(getDefaultConfig(root), {
  resolver: { resolveRequest },
  serializer: { createModuleIdFactory: () => moduleId },
  server: { rewriteRequestUrl: asForPhones },
});
