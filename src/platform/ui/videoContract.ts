export interface VideoViewProps {
  uri: string;
  /** Shows the first picture, and neither plays nor sounds. */
  isPreview?: boolean;
  /** For a preview beside a text that is spoken: an iPhone would take the microphone away. */
  leavesSound?: boolean;
}
