import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Video from 'react-native-video';
import type { VideoViewProps } from './videoContract';

/** By itself, Android loads a whole film for its first picture, and several of them end the app. */
const bufferConfig = {
  minBufferMs: 1000,
  maxBufferMs: 1000,
  bufferForPlaybackMs: 1000,
  bufferForPlaybackAfterRebufferMs: 1000,
};

/** Fills the view around it. */
export function VideoView({ uri, isPreview = false, leavesSound }: VideoViewProps) {
  // Android shows nothing of a video that has never played.
  const [hasBegun, setBegun] = useState(false);
  return (
    <Video
      source={{ uri, bufferConfig: isPreview ? bufferConfig : undefined }}
      muted={isPreview}
      // The user's music would stop.
      disableFocus={isPreview}
      disableAudioSessionManagement={leavesSound}
      paused={isPreview && hasBegun}
      controls={!isPreview}
      resizeMode={isPreview ? 'cover' : 'contain'}
      style={StyleSheet.absoluteFill}
      onReadyForDisplay={() => setBegun(true)}
    />
  );
}
