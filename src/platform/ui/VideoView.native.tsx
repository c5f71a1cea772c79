import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Video from 'react-native-video';
import type { VideoViewProps } from './videoContract';

/** Fills the view around it. */
export function VideoView({ uri, isPreview = false }: VideoViewProps) {
  // Android shows nothing of a video that has never played.
  const [hasBegun, setBegun] = useState(false);
  return (
    <Video
      source={{ uri }}
      muted={isPreview}
      // The user's music would stop.
      disableFocus={isPreview}
      paused={isPreview && hasBegun}
      controls={!isPreview}
      resizeMode={isPreview ? 'cover' : 'contain'}
      style={StyleSheet.absoluteFill}
      onReadyForDisplay={() => setBegun(true)}
    />
  );
}
