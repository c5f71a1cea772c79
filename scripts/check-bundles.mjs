// Loads the bundles as the phone host does, in a bare script engine, and looks for their entry modules.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { createContext, runInContext } from 'node:vm';
import metroConfig from '../metro.config.mjs';

const entryModules = ['DRIVER'];
const bundles = ['base', 'driver', 'sales'].filter(name => existsSync(`entry/${name}.ts`));
const moduleId = metroConfig.serializer.createModuleIdFactory();

const size = { width: 375, height: 812, scale: 2, fontScale: 1 };
/** Stands in for every native module; its methods never answer. */
const nativeModule = new Proxy(
  { getConstants: () => ({ Dimensions: { window: size, screen: size } }) },
  { get: (module, method) => module[method] ?? (() => new Promise(() => {})) },
);

/** An engine as the host prepares it. It notes the modules that bundles define, with those that each needs. */
function createEngine() {
  const modules = new Map();
  const callable = new Map();
  let define;
  const never = () => 0;
  const engine = createContext({
    console: { ...console, warn() {}, error() {} },
    performance,
    queueMicrotask,
    setTimeout: never,
    clearTimeout: never,
    setInterval: never,
    clearInterval: never,
    setImmediate: never,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name, module) => callable.set(name, module),
    nativeFabricUIManager: {},
    __turboModuleProxy: () => nativeModule,
    nativeModuleProxy: new Proxy({}, { get: () => nativeModule }),
    set __d(real) {
      define = real;
    },
    get __d() {
      return (factory, id, needed) => {
        modules.set(id, needed);
        define(factory, id, needed);
      };
    },
  });
  runInContext('var global = globalThis;', engine);
  return { engine, modules, callable };
}

function check(folder) {
  const { engine, modules, callable } = createEngine();
  const problems = [];
  const attempt = (file, action) => {
    try {
      action();
    } catch (error) {
      problems.push(`${file}: ${error}`);
    }
  };

  for (const name of bundles) {
    const filename = `${folder}/${name}.js`;
    attempt(filename, () => {
      runInContext(readFileSync(filename, 'utf8'), engine, { filename });
      // The app's own handler would keep errors from us.
      engine.ErrorUtils.reportFatalError = error => {
        throw error;
      };
    });
  }
  // Most modules load when they are first used: load them all, to find what works in a browser only.
  for (const file of readdirSync('src', { recursive: true })) {
    const id = moduleId(resolve('src', file));
    if (modules.has(id)) attempt(`src/${file}`, () => engine.__r(id));
  }

  const needed = new Set([...modules.values()].flat());
  const missing = [...needed].filter(id => id != null && !modules.has(id));
  if (missing.length)
    problems.push(`${missing.length} modules are in no bundle: does entry/base.ts name every app?`);

  const registered = callable.get('AppRegistry')?.().getAppKeys() ?? [];
  for (const name of entryModules) {
    if (!registered.includes(name)) problems.push(`${name} is not registered`);
  }
  return problems;
}

for (const folder of ['dist/android', 'dist/ios']) {
  const problems = check(folder);
  for (const problem of problems) console.error(`${folder}: ${problem}`);
  if (problems.length) process.exitCode = 1;
  else console.log(`${folder}: ${bundles.join(', ')} load and register ${entryModules.join(', ')}`);
}
