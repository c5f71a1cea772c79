import type { VideoViewProps } from './videoContract';

/** Fills the view around it. */
export const VideoView = ({ uri, isPreview = false }: VideoViewProps) => (
  <video
    src={uri}
    muted={isPreview}
    autoPlay={!isPreview}
    controls={!isPreview}
    playsInline
    style={{ width: '100%', height: '100%', objectFit: isPreview ? 'cover' : 'contain' }}
  />
);
