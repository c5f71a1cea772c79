import { readFileSync } from 'node:fs';
import { createContext, runInContext, Script } from 'node:vm';
import type { Clock } from './clock';

/** The flags that React Native's native half is built with. */
const header = 'node_modules/react-native/ReactCommon/react/featureflags/ReactNativeFeatureFlagsDefaults.h';
const flags = Object.fromEntries(
  Array.from(
    readFileSync(header, 'utf8').matchAll(/(?:bool|double) (\w+)\(\) override {\s+return ([^;]+);/g),
    ([, name, value]) => [name, () => JSON.parse(value)],
  ),
);
const featureFlags = {
  ...flags,
  enableBridgelessArchitecture: () => true,
  enableFabricRenderer: () => true,
  useTurboModules: () => true,
};

/** React's work queue on phones, here without priorities. */
const createScheduler = (clock: Clock) => ({
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
  unstable_now: clock.now,
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_shouldYield: () => false,
  unstable_requestPaint() {},
  unstable_scheduleCallback(_priority: number, callback: unknown) {
    const task = { callback };
    const run = () => {
      task.callback = typeof task.callback === 'function' && task.callback(false);
      if (task.callback) clock.after(0, run);
    };
    clock.after(0, run);
    return task;
  },
  unstable_cancelCallback(task: { callback: unknown }) {
    task.callback = undefined;
  },
});

interface Settings {
  clock: Clock;
  fabric: object;
  nativeModule: (name: string) => object;
  /** Hears of what the app logs as an error. */
  onError: (error: unknown) => void;
}

type Timed = (...args: unknown[]) => void;
type Define = (factory: unknown, id: number, needed: number[], ...names: string[]) => void;

interface Engine {
  __r(id: number): unknown;
  __rctDeviceEventEmitter: { emit(event: string, ...args: unknown[]): void };
  RN$stopSurface(root: number): void;
}

const scripts = new Map<string, Script>();

/** Takes away what Node's engine has and the phones' lacks. */
const withoutNewMembers = `
  const lacking = [
    [Array.prototype, 'toSorted', 'toReversed', 'toSpliced', 'with'],
    [Object, 'groupBy'],
    [Map, 'groupBy'],
    [Promise, 'withResolvers', 'try'],
    [
      Set.prototype,
      'union',
      'intersection',
      'difference',
      'symmetricDifference',
      'isSubsetOf',
      'isSupersetOf',
      'isDisjointFrom',
    ],
    [
      Object.getPrototypeOf(Object.getPrototypeOf([][Symbol.iterator]())),
      ...['map', 'filter', 'take', 'drop', 'flatMap', 'reduce', 'toArray', 'forEach', 'some', 'every', 'find'],
    ],
  ];
  for (const [owner, ...names] of lacking) for (const name of names) delete owner[name];
`;

/** The views that the host and its linked packages draw. */
const hostViews = ['ScanView', 'HostCameraView', 'HostMapView', 'HostMapMarker', 'RCTVideo'];

/** A bundle as phones keep it: compiled once, run whenever the app starts. */
function bundle(filename: string) {
  const script = scripts.get(filename) ?? new Script(readFileSync(filename, 'utf8'), { filename });
  scripts.set(filename, script);
  return script;
}

/** A bare script engine, prepared as React Native's native half does it, that runs the bundles. */
export function createEngine(files: string[], { clock, fabric, nativeModule, onError }: Settings) {
  const callable = new Map<string, () => unknown>();
  /** The modules that the bundles hold, with those that each needs. */
  const modules = new Map<number, number[]>();
  let define: Define;
  const ignore = () => {};

  const engine = createContext({
    console: { log: ignore, info: ignore, debug: ignore, warn: ignore, error: onError },
    performance: { now: clock.now },
    queueMicrotask,
    setTimeout: (action: Timed, delay: number, ...args: unknown[]) =>
      clock.after(delay, () => action(...args)),
    clearTimeout: clock.stop,
    setInterval: (action: Timed, delay: number, ...args: unknown[]) =>
      clock.every(delay, () => action(...args)),
    clearInterval: clock.stop,
    requestAnimationFrame: (action: Timed) => clock.after(16, () => action(clock.now())),
    cancelAnimationFrame: clock.stop,
    RN$Bridgeless: true,
    HermesInternal: { hasPromise: () => true },
    RN$registerCallableModule: (name: string, module: () => unknown) => callable.set(name, module),
    RN$LegacyInterop_UIManager_getConstants: () =>
      Object.fromEntries(hostViews.map(name => [name, { NativeProps: {} }])),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({ NativeProps: {} }),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    __nativeComponentRegistry__hasComponent: (name: string) => name !== 'DebuggingOverlay',
    nativeFabricUIManager: fabric,
    nativeRuntimeScheduler: createScheduler(clock),
    __turboModuleProxy: (name: string) =>
      name === 'NativeReactNativeFeatureFlagsCxx' ? featureFlags : nativeModule(name),
    nativeModuleProxy: new Proxy({}, { get: (_, name) => nativeModule(String(name)) }),
    set __d(real: Define) {
      define = real;
    },
    get __d(): Define {
      return (factory, id, needed, ...names) => {
        modules.set(id, needed);
        define(factory, id, needed, ...names);
      };
    },
  }) as unknown as Engine & { Date: DateConstructor };
  runInContext('var global = globalThis;', engine);
  runInContext(`{${withoutNewMembers}}`, engine);
  engine.Date = new Proxy(runInContext('Date', engine) as DateConstructor, {
    construct: (RealDate, args, target) =>
      Reflect.construct(RealDate, args.length ? args : [clock.now()], target),
    get: (RealDate, name) => (name === 'now' ? clock.now : Reflect.get(RealDate, name)),
  });

  for (const file of files) bundle(file).runInContext(engine);
  return { engine, modules, callable };
}
