import { useEffect, useRef } from 'react';
import { useIsShown } from './useIsShown';

/** Plays a sound again and again while its page shows. */
export function LoopingSound({ uri, paused }: { uri: string; paused: boolean }) {
  const audio = useRef<HTMLAudioElement>(null);
  const isHeard = useIsShown() && !paused;
  useEffect(() => {
    // Browsers refuse sound before the user has touched the page.
    if (isHeard) audio.current?.play().catch(() => {});
    else audio.current?.pause();
  }, [isHeard]);
  // biome-ignore lint/a11y/useMediaCaption: music without words
  return <audio ref={audio} src={uri} loop />;
}
