import { useLayoutEffect, useRef } from 'react';

/** Changes a list of photos that its owner keeps. Photos that arrive at the same time all stay. */
export function usePhotoList(photos: readonly string[], onChange?: (photos: string[]) => void) {
  const latest = useRef({ photos, onChange });
  useLayoutEffect(() => {
    latest.current.onChange = onChange;
  });
  useLayoutEffect(() => {
    latest.current.photos = photos;
  }, [photos]);

  function change(changed: string[]) {
    // The owner's next drawing may come after the next photo.
    latest.current.photos = changed;
    latest.current.onChange?.(changed);
  }
  return {
    add: (photo: string) => change([...latest.current.photos, photo]),
    remove: (index: number) => change(latest.current.photos.filter((_, place) => place !== index)),
  };
}
