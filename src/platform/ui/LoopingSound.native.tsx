import Video from 'react-native-video';
import { useIsShown } from './useIsShown';

/** Plays a sound again and again while its page shows. */
export function LoopingSound({ uri, paused }: { uri: string; paused: boolean }) {
  const isShown = useIsShown();
  return <Video source={{ uri }} paused={paused || !isShown} repeat />;
}
