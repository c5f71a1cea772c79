export interface VideoViewProps {
  uri: string;
  /** Shows the first picture, and neither plays nor sounds. */
  isPreview?: boolean;
}
