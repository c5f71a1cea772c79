/*
 * Stands in for the native camera view. One effect connects it to the simulated camera service,
 * which reports a taken picture and supplies the one to show; the other asks for permission and
 * then reports that the camera is ready.
 */
import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { CameraViewProps } from '#/platform/host/contract';
import { phoneState } from './phoneState';
import { openFinder } from './services/camera';
import { requestPermission } from './services/device';

const isAllowed = () => phoneState.get().options.camera === '1';

/** The live picture of the phone's camera: dark, until a picture was taken. */
export function CameraView({ style, side, flash, ...reports }: CameraViewProps) {
  const [picture, setPicture] = useState<string>();
  const latest = useRef(reports);
  // The effects run only on mount, so they reach the newest callbacks through this ref.
  latest.current = reports;
  useEffect(() => openFinder({ onTaken: () => latest.current.onPictureTaken(), show: setPicture }), []);
  useEffect(() => {
    async function start() {
      if (!isAllowed()) await requestPermission('camera');
      // Checked again because the request may be refused; then onReady isn't called.
      if (isAllowed()) latest.current.onReady();
    }
    start();
  }, []);
  return (
    <View style={[styles.view, style]}>
      {picture ? (
        <Image source={{ uri: picture }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      ) : (
        <Text style={styles.state}>
          {`${side === 'back' ? '后置' : '前置'}摄像头 · 闪光灯 ${{ off: '关', auto: '自动', on: '开' }[flash]}`}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#16181d' },
  state: { color: '#888', fontSize: 14 },
});
