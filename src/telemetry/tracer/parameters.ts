/*
 * Pipeline tasks that change the field templates from which commitEvents completes its records.
 * Booting fills the event template and ends the staging of events; later updates also rewrite
 * recent events; device fields go to a template of their own.
 */
import { type EventRecord, type Fields, quietTime, setTemplate, type TracerState, VERSION } from './state';
import { commitStoreKey } from './storage';

interface Config {
  config: Fields;
}

const isRecord = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

export function applyBootParams({ config }: Config, state: TracerState) {
  state.log(`tracer ${VERSION}`);
  setTemplate(state.dotTemplate, config);
  state.loaded = true;
  return [];
}

/** Gives new values to later events, and to those of the last moments that are still on the phone. */
export async function updateParams({ config }: Config, state: TracerState) {
  const { data } = state.dotTemplate;
  // Objects merge one level deep: old { a: 1, b: 2 } with new { b: 3 } gives { a: 1, b: 3 }.
  const fields = Object.fromEntries(
    Object.entries(config).map(([name, value]) => {
      const old = data[name];
      return [name, isRecord(old) && isRecord(value) ? { ...old, ...value } : value];
    }),
  );
  setTemplate(state.dotTemplate, fields);

  const now = Date.now();
  const update = (event: EventRecord) => {
    if (Math.abs(now - Number(event.ts)) >= quietTime(state)) return event;
    const changed = Object.entries(config).filter(
      ([name, value]) => name in event && typeof value !== 'function',
    );
    return { ...event, ...Object.fromEntries(changed) };
  };
  // Memory is updated before waiting for storage, since a write that is already queued may move
  // the pending events there.
  state.pending = state.pending.map(update);
  await state.storage.change(commitStoreKey, events => events.map(update));
  return [];
}

export function setRiskFields({ config }: Config, { riskTemplate }: TracerState) {
  setTemplate(riskTemplate, config);
  return [];
}
