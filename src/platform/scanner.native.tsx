import { requireNativeComponent } from 'react-native';
import type { ScanViewProps } from './host/contract';

/** The host's camera scanner. */
export const ScanView = requireNativeComponent<ScanViewProps>('ScanView');
