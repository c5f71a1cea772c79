import { within } from '#/platform/functions';
import { riskFields } from './encoding';
import { type EventRecord, type Fields, isRisk, quietTime, type TracerState, valuesNow } from './state';
import { commitStoreKey, stageStoreKey } from './storage';
import { uploadPipeline } from './upload';

/** How long an event waits for further fields, such as the position. */
const SUPPLIER_LIMIT = 3000;

const withoutEmpty = (event: EventRecord): EventRecord =>
  Object.fromEntries(Object.entries(event).filter(([, value]) => value));

/** Keeps events on the phone until the tracer is started. */
export async function stageEvents(events: EventRecord[], { loaded, log, storage }: TracerState) {
  log('task: stage', events);
  if (loaded) return events;
  const staged = events.map(event => withoutEmpty({ ...event, ts: Date.now() }));
  if (staged.length) await storage.change(stageStoreKey, earlier => [...earlier, ...staged]);
  return false;
}

export async function takeStagedEvents(_: unknown, { storage }: TracerState) {
  let events: EventRecord[] = [];
  await storage.change(stageStoreKey, staged => {
    events = staged;
    return [];
  });
  return events;
}

async function suppliedFields({ settings }: TracerState): Promise<Fields> {
  try {
    return (await within(SUPPLIER_LIMIT, settings.promiseParams())) ?? {};
  } catch {
    return {};
  }
}

function complete(event: EventRecord, state: TracerState) {
  const { dotTemplate } = state;
  const template = isRisk(event) ? riskFields(state) : { ...dotTemplate.data, ...valuesNow(dotTemplate) };
  const { commonParams, ...record }: EventRecord = { ...template, ...event };
  return withoutEmpty({ ...record, params: { ...(commonParams as Fields), ...record.params } });
}

/** Clicks need a click id; page views and requests may have no code at all. */
function hasValidSpm(event: EventRecord, { log }: TracerState) {
  if (!event.spm || isRisk(event)) return true;
  const [, , click, fourth] = event.spm.split('.');
  const valid = fourth !== undefined && !(click === '0' && fourth === '0');
  if (!valid) log('spm 参数错误!!!', event.spm);
  return valid;
}

async function writePending(state: TracerState) {
  const { pushLimit, storeLimit } = state.settings;
  let taken: EventRecord[] = [];
  const write = state.storage.change(commitStoreKey, earlier => {
    taken = state.pending;
    state.pending = [];
    return [...taken, ...earlier].slice(0, storeLimit);
  });
  const stored = await write.catch(failure => {
    // They stay in memory for the next write.
    state.pending = [...state.pending, ...taken].slice(0, storeLimit);
    throw failure;
  });
  const waiting = stored.filter(event => !state.storage.uploading.has(event.seq_id));
  if (waiting.length > pushLimit && state.bufferCall) await uploadPipeline.swim([], state);
}

/** Completes events, writes them to the phone's storage and sees to their upload. */
export async function commitEvents(events: EventRecord[], state: TracerState) {
  state.log('task: commit', events);
  if (!events.length) return [];
  const ts = Date.now();
  const supplied = await suppliedFields(state);
  const records: EventRecord[] = [];
  for (const event of events) {
    const seq_id = await state.storage.getSeqId();
    // The event's time is when it happened, not when its position was found.
    records.push(complete({ ...supplied, ts, ...event, seq_id }, state));
  }
  state.pending.unshift(...records.filter(record => hasValidSpm(record, state)));

  clearTimeout(state.writeTimer);
  state.writeTimer = setTimeout(() => {
    writePending(state).catch(failure => state.log('task: write failed', String(failure)));
  }, 0);
  clearTimeout(state.uploadTimer);
  state.uploadTimer = setTimeout(() => {
    state.bufferCall = true;
    uploadPipeline.swim([], state);
  }, quietTime(state));
  return [];
}
