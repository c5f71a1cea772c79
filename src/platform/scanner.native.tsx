import { requireNativeComponent } from 'react-native';
import { AllowedCamera } from './AllowedCamera';
import { askCameraPermission } from './cameraPermission';
import type { ScannerProps, ScanViewProps } from './host/contract';

const HostScanView = requireNativeComponent<ScanViewProps>('ScanView');

/** The host's camera scanner. */
export const ScanView = ({ isActive, ...props }: ScannerProps) => (
  // Android covers the app while it asks: what asks has to stay.
  <AllowedCamera ask={askCameraPermission} style={props.style}>
    {isActive && <HostScanView {...props} />}
  </AllowedCamera>
);
