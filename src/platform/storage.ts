import { host } from './host';
import { createQueue } from './queue';

/** The stored text; empty when there is none. */
export const getText = async (key: string) => (await host.storage.getItem(key)) ?? '';

export const setText = (key: string, text: string) => host.storage.setItem(key, text);

/** The stored value, undefined when there is none or when its text can't be read. */
export async function getRecord<Value>(key: string): Promise<Value | undefined> {
  const text = await getText(key);
  if (!text) return undefined;
  try {
    return JSON.parse(text) ?? undefined;
  } catch {
    return undefined;
  }
}

export const setRecord = (key: string, value: unknown) => setText(key, JSON.stringify(value ?? null));

export const removeItem = (key: string) => host.storage.removeItem(key);

const inTurn = createQueue();

/** Stores a text and tells whether it is new there: for what is told once, also to pages that ask at the same time. */
export const setNewText = (key: string, text: string) =>
  inTurn(async () => {
    const isNew = (await getText(key)) !== text;
    if (isNew) await setText(key, text);
    return isNew;
  });

const LIFETIME = 30 * 24 * 60 * 60 * 1000;
const LIMIT = 1000;
const KEYS = 'storage.keys';
const entryKey = (key: string) => `storage.entry.${key}`;

interface Entry {
  data: unknown;
  until: number;
}

async function forget(keys: string[]) {
  for (const key of keys) await removeItem(entryKey(key));
}

/** Values that expire 30 days after they were saved; of more than a thousand, the one saved longest ago goes. */
export const storage = {
  /** `expires` is the lifetime in milliseconds. */
  save: ({ key, data, expires = LIFETIME }: { key: string; data: unknown; expires?: number }) =>
    inTurn(async () => {
      const others = ((await getRecord<string[]>(KEYS)) ?? []).filter(other => other !== key);
      const keys = [...others, key];
      await setRecord(entryKey(key), { data, until: Date.now() + expires } satisfies Entry);
      await setRecord(KEYS, keys.slice(-LIMIT));
      await forget(keys.slice(0, -LIMIT));
    }),

  /** Rejects when the value is missing or has expired. */
  async load<Value>({ key }: { key: string }): Promise<Value> {
    const entry = await getRecord<Entry>(entryKey(key));
    if (!entry || entry.until < Date.now()) throw new Error(`nothing stored under "${key}"`);
    return entry.data as Value;
  },

  remove: ({ key }: { key: string }) =>
    inTurn(async () => {
      const keys = (await getRecord<string[]>(KEYS)) ?? [];
      await setRecord(
        KEYS,
        keys.filter(other => other !== key),
      );
      await forget([key]);
    }),
};
