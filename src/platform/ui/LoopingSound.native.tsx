import Video from 'react-native-video';
import type { LoopingSoundProps } from './LoopingSound';

export function LoopingSound({ uri, paused }: LoopingSoundProps) {
  return <Video source={{ uri }} paused={paused} repeat />;
}
