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

/** Android may have ended who would have told. */
const LONGEST_WAIT_MS = 10_000;
/** Lets the form be drawn with the photo. */
const drawn = () => new Promise<void>(resolve => setTimeout(resolve, 50));

async function arrive() {
  await within(LONGEST_WAIT_MS, Promise.allSettled([...taken]));
  taken.clear();
  await drawn();
  while (stored.size > 0) {
    await Promise.allSettled([...stored]);
    await drawn();
  }
}

/** Settles once all photos are in their forms. Nothing where none is under way. */
export const photosArrived = () => (taken.size + stored.size > 0 ? loading.during(arrive()) : undefined);
