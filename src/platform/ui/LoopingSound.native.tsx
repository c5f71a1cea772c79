import Video from 'react-native-video';

export function LoopingSound({ uri, paused }: { uri: string; paused: boolean }) {
  return <Video source={{ uri }} paused={paused} repeat />;
}
