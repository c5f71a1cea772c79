import { within } from '#/platform/functions';
import { loading } from './loading';

const taken = new Set<Promise<unknown>>();
const stored = new Set<Promise<unknown>>();

function follow<Result>(underWay: Set<Promise<unknown>>, work: Promise<Result>) {
  underWay.add(work);
  const end = () => void underWay.delete(work);
  work.then(end, end);
  return work;
}

/** For a photo that the phone is asked for. It needs a moment until it hands over what was taken. */
export const takingPhoto = <Photo>(photo: Promise<Photo>) => follow(taken, photo);
/** For a photo that is on its way to its store. */
export const storingPhoto = <Photo>(photo: Promise<Photo>) => follow(stored, photo);

/** Who has opened the camera again needs longer, and Android may have ended who would have told. */
const LONGEST_WAIT_MS = 10_000;
/** Lets the form be drawn with the photo. */
const drawn = () => new Promise<void>(resolve => setTimeout(resolve, 50));

async function arrive() {
  if (taken.size > 0) {
    const isHandedOver = Promise.allSettled([...taken]).then(() => true);
    if (!(await loading.during(within(LONGEST_WAIT_MS, isHandedOver)))) {
      taken.clear();
      return false;
    }
  }
  await drawn();
  // Storing has an indicator of its own, which goes while it asks whether to try again.
  while (stored.size > 0) {
    await Promise.allSettled([...stored]);
    await drawn();
  }
  return true;
}

/** Tells whether all photos have come into their forms. Nothing where none is under way. */
export const photosArrived = () => (taken.size + stored.size > 0 ? arrive() : undefined);
