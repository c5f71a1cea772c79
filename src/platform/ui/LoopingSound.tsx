import { useEffect, useRef } from 'react';

/** Plays a sound again and again for as long as it is mounted. */
export function LoopingSound({ uri, paused }: { uri: string; paused: boolean }) {
  const audio = useRef<HTMLAudioElement>(null);
  useEffect(() => {
    // Browsers refuse sound before the user has touched the page.
    if (!paused) audio.current?.play().catch(() => {});
    else audio.current?.pause();
  }, [paused]);
  // biome-ignore lint/a11y/useMediaCaption: music without words
  return <audio ref={audio} src={uri} loop />;
}
