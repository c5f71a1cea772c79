import { useEffect, useState } from 'react';

/**
 * The state of a popup that is open from the start and closes itself, once. What is to follow the closing runs as soon
 * as the popup has been told to hide.
 */
export function useOpenUntilClosed() {
  const [followUp, setFollowUp] = useState<() => void>();
  useEffect(() => {
    followUp?.();
  }, [followUp]);
  const close = (then = () => {}) => setFollowUp((earlier?: () => void) => earlier ?? then);
  return { visible: !followUp, close };
}
