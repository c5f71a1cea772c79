import { useEffect, useState } from 'react';
import { requireNativeComponent, StyleSheet, Text, View } from 'react-native';
import { askCameraPermission, askSoundPermission } from './cameraPermission';
import type { CameraViewProps } from './host/contract';

const HostCameraView = requireNativeComponent<CameraViewProps>('HostCameraView');

async function askPermissions() {
  const isAllowed = await askCameraPermission();
  await askSoundPermission();
  return isAllowed;
}

/** The host's camera, once the user allows it. */
export function CameraView(props: CameraViewProps) {
  const [isAllowed, setIsAllowed] = useState<boolean>();
  useEffect(() => {
    askPermissions().then(setIsAllowed, () => setIsAllowed(false));
  }, []);
  if (isAllowed) return <HostCameraView {...props} />;
  return (
    <View style={[styles.refused, props.style]}>
      {isAllowed === false && <Text style={styles.why}>系统需要获取拍照权限</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  refused: { alignItems: 'center', justifyContent: 'center' },
  why: { fontSize: 16, color: '#FFFFFF' },
});
