/*
 * Carries stored events to the log engine in two pipeline steps: the first picks and marks the
 * waiting events, the second cuts them into batches that start at intervals. An accepted event
 * leaves storage once its batch has had a non-empty answer or has proved impossible to encode.
 * Both steps share the id set `state.storage.uploading`: ids enter it before a batch is scheduled
 * and leave when that batch ends, whichever way it ends.
 */
import { handleQuery } from './encoding';
import { Pipeline } from './Pipeline';
import type { EventRecord, TracerState } from './state';
import { commitStoreKey } from './storage';
import { UPLOAD_URL } from './transport';

/** Milliseconds between two uploads. */
const SPACING = 200;

const hasApp = ({ app_id }: EventRecord) => Boolean(app_id) && app_id !== '0';

/**
 * The events that wait for upload. They stay in storage until the log engine has them, so that none is lost when
 * the app ends meanwhile.
 */
export async function takeCommittedEvents(_: unknown, state: TracerState) {
  // Events whose `app_id` is missing or '0' are filtered out of the stored list itself, not just
  // passed over for this run.
  const stored = await state.storage.change(commitStoreKey, events => events.filter(hasApp));
  const waiting = stored.filter(event => !state.storage.uploading.has(event.seq_id));
  state.log('tracer task: prepare push data', waiting);
  if (!waiting.length) return false;
  for (const { seq_id } of waiting) state.storage.uploading.add(seq_id);
  return waiting.map(event => ({ ...event, ts_offset: Date.now() - Number(event.ts) }));
}

function encodeBatch(batch: EventRecord[], state: TracerState) {
  try {
    return handleQuery(batch, state.settings.autoRisk, state);
  } catch (failure) {
    console.error('events dropped, since they can not be encoded:', failure);
    return undefined;
  }
}

async function uploadBatch(batch: EventRecord[], state: TracerState) {
  const ids = new Set<unknown>(batch.map(event => event.seq_id));
  try {
    // The first failure clears `bufferCall`, so batches that start later, while it is still false,
    // stop here without a request and their events stay stored.
    if (!state.bufferCall) throw new Error('还在失败状态');
    const body = encodeBatch(batch, state);
    // A batch that can't be encoded has no body: it skips the request but still reaches the
    // removal below, or it would come back on each run.
    if (body && !(await state.xhr.fetch({ url: UPLOAD_URL }, body))) throw new Error('no result');
    await state.storage.change(commitStoreKey, events => events.filter(event => !ids.has(event.seq_id)));
  } catch (failure) {
    const { message, cause } = failure as Error;
    state.log('task: push failed', [message, String(cause ?? '')]);
    state.bufferCall = false;
  } finally {
    for (const id of ids) state.storage.uploading.delete(id);
  }
}

export function uploadEvents(events: EventRecord[], state: TracerState) {
  const { pushLimit } = state.settings;
  state.log('task: push');
  for (let start = 0; start < events.length; start += pushLimit) {
    const batch = events.slice(start, start + pushLimit);
    // With a limit of 50, 120 events start at 0, 200 and 400 ms; a batch doesn't wait for the one
    // before it to finish.
    setTimeout(() => uploadBatch(batch, state), (start / pushLimit) * SPACING);
  }
  return false;
}

export const uploadPipeline = new Pipeline([takeCommittedEvents, uploadEvents]);
