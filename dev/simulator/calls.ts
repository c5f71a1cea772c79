import { phoneState } from './state';

const KEPT = 500;

/** Gives the members back so that every call of their functions is recorded under its path, as "dialogs.toast". */
export function recorded<Members extends object>(members: Members, path = ''): Members {
  const entries = Object.entries(Object.getOwnPropertyDescriptors(members)).map(([key, property]) => {
    const { value } = property;
    const name = path + key;
    if (typeof value === 'function') {
      property.value = (...args: unknown[]) => {
        phoneState.update({ calls: [...phoneState.current.calls, { name, args }].slice(-KEPT) });
        return value(...args);
      };
    } else if (value && typeof value === 'object') {
      property.value = recorded(value, `${name}.`);
    }
    return [key, property];
  });
  return Object.defineProperties({}, Object.fromEntries(entries)) as Members;
}

/** The recorded host calls, from the first to the last. */
export function calls(name?: string) {
  return phoneState.current.calls.filter(call => !name || call.name === name);
}
