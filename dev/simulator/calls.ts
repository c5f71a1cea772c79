import { phoneState } from './phoneState';

const KEPT = 500;

/** Gives the members back so that each call of their functions is recorded under its path, as "dialogs.toast". */
export function recorded<Members extends object>(members: Members, path = ''): Members {
  const entries = Object.entries(Object.getOwnPropertyDescriptors(members)).map(([key, property]) => {
    const { value } = property;
    const name = path + key;
    if (typeof value === 'function') {
      property.value = (...args: unknown[]) => {
        phoneState.update({ calls: [...phoneState.get().calls, { name, args }].slice(-KEPT) });
        return value(...args);
      };
    } else if (value && typeof value === 'object') {
      property.value = recorded(value, `${name}.`);
    }
    return [key, property];
  });
  return Object.defineProperties({}, Object.fromEntries(entries)) as Members;
}

/** The recorded host calls, oldest first. */
export const calls = (name?: string) => phoneState.get().calls.filter(call => !name || call.name === name);
