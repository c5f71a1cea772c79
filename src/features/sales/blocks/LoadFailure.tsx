import { useEffect, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import { host } from '#/platform/host';

interface Props {
  height?: number;
  onRetry: () => void;
}

/** Stands where an answer is missing. Asks again when it is pressed, and when the network is back. */
export function LoadFailure({ height = 200, onRetry }: Props) {
  const retry = useRef(onRetry);
  retry.current = onRetry;
  useEffect(() => host.device.onConnection(isConnected => isConnected && retry.current()), []);
  return (
    <Text accessibilityRole="button" style={[styles.failure, { lineHeight: height }]} onPress={onRetry}>
      加载失败，点击重试
    </Text>
  );
}

const styles = StyleSheet.create({
  failure: { fontSize: 14, textAlign: 'center', color: '#999999' },
});
