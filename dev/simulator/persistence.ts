import { initialOptions, phoneState } from './phoneState';

const OPTIONS = 'phone options';
const ENTRY = 'phone storage: ';

/** Keeps the phone's storage and the chosen options in the browser, so that a restart finds them. */
export function keepPhone() {
  const entries = Object.entries<string>(localStorage)
    .filter(([key]) => key.startsWith(ENTRY))
    .map(([key, value]) => [key.slice(ENTRY.length), value]);
  // The host writes the device's record anew at each start.
  const { deviceInfo } = phoneState.get().storage;
  phoneState.update({
    options: { ...initialOptions, ...JSON.parse(localStorage.getItem(OPTIONS) ?? '{}') },
    storage: { ...phoneState.get().storage, ...Object.fromEntries(entries), deviceInfo },
  });

  let kept: Readonly<Record<string, string>> = {};
  phoneState.watch(() => {
    const { options, storage } = phoneState.get();
    localStorage.setItem(OPTIONS, JSON.stringify(options));
    for (const key of Object.keys({ ...kept, ...storage })) {
      if (!(key in storage)) localStorage.removeItem(ENTRY + key);
      else if (storage[key] !== kept[key]) localStorage.setItem(ENTRY + key, storage[key]);
    }
    kept = storage;
  });
}
