export { type CaptureOptions, captureRef as captureView } from 'react-native-view-shot';
