import { within } from '#/platform/functions';
import { loading } from './loading';

const awaited = new Set<Promise<unknown>>();

/** For a photo that the phone is asked for. It needs a moment until it hands over what was taken. */
export function takingPhoto<Photo>(photo: Promise<Photo>) {
  awaited.add(photo);
  const end = () => void awaited.delete(photo);
  photo.then(end, end);
  return photo;
}

/** Android may have ended who would have told. */
const LONGEST_WAIT_MS = 10_000;

/** Shows the indicator until the photos just taken are there. Nothing where none is awaited. */
export const awaitedPhotos = () =>
  awaited.size > 0
    ? loading.during(within(LONGEST_WAIT_MS, Promise.allSettled([...awaited]))).then(() => awaited.clear())
    : undefined;
