import { requireNativeComponent } from 'react-native';
import { AllowedCamera } from './AllowedCamera';
import { askCameraPermission, askSoundPermission } from './cameraPermission';
import type { CameraViewProps } from './host/contract';

const HostCameraView = requireNativeComponent<CameraViewProps>('HostCameraView');

async function askPermissions() {
  const isAllowed = await askCameraPermission();
  await askSoundPermission();
  return isAllowed;
}

/** The host's camera. */
export const CameraView = (props: CameraViewProps) => (
  <AllowedCamera ask={askPermissions} style={props.style}>
    <HostCameraView {...props} />
  </AllowedCamera>
);
