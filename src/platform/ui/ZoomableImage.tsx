/*
 * Draws a picture inside an animated layer whose transform and touch handlers come from one zoom
 * object. That object outlives renders and reads its options through a getter, while a spinner or
 * an error text depends on how loading went.
 */
import { useEffect, useRef, useState } from 'react';
import {
  ActivityIndicator,
  Animated,
  Image,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';
import { createZoom, type ZoomOptions } from './zoom';

interface ZoomableImageProps extends Omit<ZoomOptions, 'window' | 'picture'> {
  uri: string;
  /** Any other picture shows whole. */
  active: boolean;
}

export function ZoomableImage({ uri, active, ...reports }: ZoomableImageProps) {
  const window = useWindowDimensions();
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  // Until the picture has loaded, the window's size stands in for its own.
  const [picture, setPicture] = useState<ZoomOptions['picture']>(window);
  const latest = useRef<ZoomOptions>({ ...reports, window, picture });
  // Rewritten at each render, since the zoom is created only once and would otherwise keep the
  // first callbacks and sizes.
  latest.current = { ...reports, window, picture };
  const [zoom] = useState(() => createZoom(() => latest.current));
  useEffect(() => {
    if (!active) zoom.showWhole();
    // As the effect's cleanup, this runs when `active` changes and on unmounting.
    return zoom.forgetTap;
  }, [active, zoom]);

  return (
    <View style={styles.frame} {...zoom.panHandlers}>
      {state === 'loading' && <ActivityIndicator color="#fff" />}
      {state === 'failed' && <Text style={styles.failed}>图片加载失败</Text>}
      <Animated.View style={[StyleSheet.absoluteFill, { transform: zoom.transform }]}>
        <Image
          source={{ uri }}
          resizeMode="contain"
          style={styles.picture}
          onLoad={({ nativeEvent }) => {
            setPicture(nativeEvent.source);
            setState('shown');
          }}
          onError={() => setState('failed')}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: '100%' },
  failed: { color: '#fff', fontSize: 14 },
});
