import { toastOnce } from './hostDialogs';

/** Presses while the request runs are ignored. A refusal ends quietly: the request layer has shown its message. */
export function submitOnce<Args extends unknown[]>(submit: (...args: Args) => Promise<unknown>) {
  let running = false;
  return async (...args: Args) => {
    if (running) return;
    running = true;
    try {
      await submit(...args);
    } catch (failure) {
      if (failure instanceof Error && !('logged' in failure)) console.error(failure);
    } finally {
      running = false;
    }
  };
}

/** Shows a toast and takes the next step when it has gone, or at once when another toast is in its way. */
export function toastThen(text: string, step: () => void) {
  if (!toastOnce({ msg: text, onClose: step })) step();
}
