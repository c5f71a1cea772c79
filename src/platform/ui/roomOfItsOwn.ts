import { useEffect } from 'react';
import { useIsShown } from './useIsShown';

const makers = new Set<object>();

/** Whether what shows makes room for an iPhone's keyboard by itself, as web pages do. */
export const makesRoom = () => makers.size > 0;

export function useRoomOfItsOwn() {
  const isShown = useIsShown();
  useEffect(() => {
    if (!isShown) return undefined;
    const maker = {};
    makers.add(maker);
    return () => void makers.delete(maker);
  }, [isShown]);
}
