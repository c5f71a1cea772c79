import { screenChanged } from '#/platform/presses';
import { awaitedPhotos } from './photosUnderWay';
import { reportFault } from './reportFault';
import { tellInVain } from './sendOnce';

/** For what a press sends: further presses are ignored while it runs, and a refusal ends it quietly. */
export function submitOnce<Args extends unknown[]>(submit: (...args: Args) => Promise<unknown>) {
  let running = false;

  return async (...args: Args) => {
    if (running) return;
    running = true;
    try {
      // Who presses before the photo just taken is in its form presses again once he sees it.
      const photos = awaitedPhotos();
      await (photos ?? submit(...args));
    } catch (failure) {
      reportFault(failure);
      tellInVain(failure);
    } finally {
      running = false;
      screenChanged();
    }
  };
}

/** The same for a press on one of many rows: only further presses on the same one are ignored. */
export function submitOnceFor<Args extends unknown[]>(
  idOf: (...args: [...Args]) => unknown,
  submit: (...args: Args) => Promise<unknown>,
) {
  const running = new Set<unknown>();

  return async (...args: Args) => {
    const id = idOf(...args);
    if (running.has(id)) return;
    running.add(id);
    await submitOnce(submit)(...args);
    running.delete(id);
  };
}
