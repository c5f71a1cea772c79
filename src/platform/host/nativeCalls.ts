import { DeviceEventEmitter, NativeModules } from 'react-native';

/** Most of the host's methods are in this module. */
export const HOST = 'KZHostInterface';

const missing = new Set<string>();

/** Tells whether the host has a method; what it lacks is logged once. */
function has(module: string, method: string) {
  if (typeof NativeModules[module]?.[method] === 'function') return true;
  const name = `${module}.${method}`;
  if (!missing.has(name)) console.warn(`The host has no ${name}`);
  missing.add(name);
  return false;
}

export function call(module: string, method: string, ...args: unknown[]) {
  if (has(module, method)) NativeModules[module][method](...args);
}

/** Forwards each method that is named with the answer, or the failure, of a host that lacks it. */
export function forward<Method extends string>(module: string, nothing: Record<Method, unknown>) {
  const entries = Object.entries(nothing).map(([method, answer]) => [
    method,
    async (...args: unknown[]) => {
      if (has(module, method)) return NativeModules[module][method](...args);
      if (answer instanceof Error) throw answer;
      return answer;
    },
  ]);
  return Object.fromEntries(entries) as Record<Method, (...args: unknown[]) => Promise<never>>;
}

export function listen<Event>(name: string, listener: (event: Event) => void) {
  const subscription = DeviceEventEmitter.addListener(name, listener);
  return () => subscription.remove();
}

/** Calls a method that answers a text through its callback, its last argument. */
export function callBack(
  method: string,
  nothing: string,
  answer: (text: string) => void,
  ...args: unknown[]
) {
  if (has(HOST, method)) NativeModules[HOST][method](...args, answer);
  else answer(nothing);
}
