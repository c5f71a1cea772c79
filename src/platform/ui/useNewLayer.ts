import { useEffect } from 'react';
import { screenChanged } from '../presses';

/** For what covers the page while it is open: neither it nor what shows again below it takes a second press. */
export const useNewLayer = (isOpen: boolean) =>
  useEffect(() => {
    if (!isOpen) return undefined;
    screenChanged();
    return screenChanged;
  }, [isOpen]);
