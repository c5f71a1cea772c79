/*
 * Creates two tracers that share one TracerStorage, and with it one queue and one event numbering,
 * but keep separate settings, current page and pending events.
 */
import { host } from '#/platform/host';
import { TracerStorage } from './storage';
import { Tracer } from './Tracer';
import { TracerTransport } from './transport';

const storage = new TracerStorage();

const createTracer = () =>
  new Tracer({
    config: { app_system: host.system, app_runtime: 'rn', os: host.system },
    xhr: new TracerTransport(),
    storage,
  });

/** The driver app's tracer. */
export const tracer = createTracer();
export const salesTracer = createTracer();
