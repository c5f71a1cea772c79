import { vi } from 'vitest';
import { emit, RELOAD_INFO } from '#/platform/events';
import { forgetPresses } from '#/platform/presses';
import { forgetTracers } from '#/shell/common/appTracer';
import { forgetRun } from '#/shell/common/doubts';
import { sessionInfo } from '#/shell/sales/session';
import { salesServices, setSalesServices } from '#/ui/sales/services';
import '#/platform/host';
import { shared } from '#/platform/shared';
import { salesApp, setSalesApp } from '#/telemetry/sales/tracerEvents';
import { drivers } from '#dev/samples/people';
import { allAnswered } from './gateway/testing';
import { phoneState } from './simulator/phoneState';
import { signIn } from './simulator/services/storage';

const newPhone = phoneState.get();

// Their own second is too short for a busy machine.
const { waitFor, waitUntil } = vi;
vi.waitFor = (check, options = 60_000) => waitFor(check, options);
vi.waitUntil = (check, options = 60_000) => waitUntil(check, options);
// Faked time would pass while a test waits for something to show, and more of it on a busy machine.
vi.isFakeTimers = () => false;

const nextTask = () => new Promise(resolve => setTimeout(resolve));

/** Tests share a page, so each finds the phone and the apps as the first one did. */
export async function leaveAsFound(runTest: () => Promise<void>) {
  const [services, app, { tracer }] = [salesServices(), salesApp(), shared];
  // The browser keeps no more than a few hundred, which the modules alone fill.
  performance.clearResourceTimings();
  await runTest();
  vi.useRealTimers();
  vi.restoreAllMocks();

  // Alerts that still wait for the end of a double press, or for each other, would come up in the next test.
  do {
    await vi.waitUntil(() => !shared.showAlert || phoneState.get().dialogs.length > 0);
    // What pages do after a toast or a dialog, they do before the next test begins.
    const { toast, dialogs } = phoneState.get();
    toast?.end();
    for (const dialog of dialogs) dialog.answer('');
    await nextTask();
  } while (shared.showAlert);
  // Their loading indicator would show in the next test.
  await allAnswered();

  phoneState.update(newPhone);
  // After a new login, late answers to the test's requests go nowhere.
  signIn(drivers[0]);
  emit('CRM_BIRDGE_EVENT', { name: RELOAD_INFO });
  // As if the user had come back from whatever the test has opened.
  emit('NATIVE_CONTAINER_APPEAR', { rootTag: 0 });
  await nextTask();

  sessionInfo.app.manageModel = {};
  setSalesServices(services);
  setSalesApp(app);
  forgetTracers();
  forgetPresses();
  forgetRun();
  Object.assign(shared, { tracer, isClick: true, showAlert: false, showToast: false, showLoading: false });
}
