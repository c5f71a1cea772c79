/*
 * Stands in for the native scanner. A typed code goes to the scanner service through `scan` and
 * comes back through the listener registered with `onCode`, which passes it to the app only while
 * the view is scanning. Codes scanned from elsewhere, such as the panel, take the same way.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, TextInput, TouchableOpacity, View } from 'react-native';
import type { ScanViewProps } from '#/platform/host/contract';
import { onCode, scan } from './services/scanner';

/** The camera picture of the scanner: dark, with a field for what is held before it. */
export function ScanView({ style, openCamera, isScanning, onScanValue }: ScanViewProps) {
  const [text, setText] = useState('');
  const takes = openCamera && isScanning;
  // The listener is registered once, on mount. Without this ref it would keep the first render's
  // callback and go on judging by whether scanning was on then.
  const latest = useRef({ takes, onScanValue });
  latest.current = { takes, onScanValue };
  useEffect(
    () =>
      onCode(value => {
        if (latest.current.takes) latest.current.onScanValue({ nativeEvent: { value } });
        // Tells the service whether this view took the code: false while the camera is closed or
        // scanning is paused.
        return latest.current.takes;
      }),
    [],
  );
  const send = () => {
    // An empty field sends nothing. The text stays after sending, so the same code can be scanned
    // again.
    if (text) scan(text);
  };
  return (
    <View style={[styles.camera, style]}>
      <View style={styles.frame} />
      <Text style={styles.state}>{openCamera ? (isScanning ? '对准条码' : '识别暂停') : '相机已关闭'}</Text>
      <View style={styles.entry}>
        <TextInput
          style={styles.field}
          value={text}
          onChangeText={setText}
          onSubmitEditing={send}
          placeholder="模拟扫描的条码"
          placeholderTextColor="#888"
        />
        <TouchableOpacity style={styles.button} onPress={send}>
          <Text style={styles.buttonText}>扫描</Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  camera: { backgroundColor: '#16181d', alignItems: 'center', justifyContent: 'center' },
  frame: { width: 220, height: 220, borderWidth: 2, borderColor: '#0dbe5b', borderRadius: 12 },
  state: { marginVertical: 16, color: '#ddd', fontSize: 14 },
  entry: { flexDirection: 'row', gap: 8 },
  field: {
    width: 190,
    height: 40,
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: '#2a2e36',
    color: '#fff',
  },
  button: {
    height: 40,
    paddingHorizontal: 16,
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: '#0dbe5b',
  },
  buttonText: { color: '#fff', fontSize: 15 },
});
