import { useState } from 'react';
import { Animated, Modal, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { ZoomableImage } from './ZoomableImage';

interface ImageViewerProps {
  images: readonly string[];
  /** The picture that shows first. */
  index?: number;
  /** A tap, or the phone's back key. */
  onClose: () => void;
}

/** How fast a finger turns to the next picture, however short its way. */
const FLICK = 0.3;

/** Pictures over the whole window, to swipe and zoom. */
export function ImageViewer({ images, index = 0, onClose }: ImageViewerProps) {
  const { width } = useWindowDimensions();
  const [current, setCurrent] = useState(index);
  /** The place in the row of pictures, which lies between two of them while a finger drags it. */
  const [place] = useState(() => new Animated.Value(index));

  const drop = (way: number, speed: number) => {
    const turn = way / width + (Math.abs(speed) > FLICK ? Math.sign(speed) / 2 : 0);
    const next = Math.abs(turn) > 0.5 ? current - Math.sign(turn) : current;
    const shown = images[next] === undefined ? current : next;
    setCurrent(shown);
    Animated.timing(place, { toValue: shown, duration: 200, useNativeDriver: true }).start();
  };

  return (
    <Modal animationType="fade" statusBarTranslucent onRequestClose={onClose}>
      <View style={styles.window}>
        <Animated.View
          style={[StyleSheet.absoluteFill, { transform: [{ translateX: Animated.multiply(place, -width) }] }]}
        >
          {images.map(
            (uri, at) =>
              Math.abs(at - current) < 2 && (
                // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may be there twice
                <View key={at} style={[StyleSheet.absoluteFill, { left: at * width, right: -at * width }]}>
                  <ZoomableImage
                    uri={uri}
                    active={at === current}
                    onDrag={way => place.setValue(current - way / width)}
                    onDrop={drop}
                    onTap={onClose}
                  />
                </View>
              ),
          )}
        </Animated.View>
        {images.length > 1 && (
          <View style={styles.footer} pointerEvents="none">
            <Text style={styles.count}>{`${current + 1}/${images.length}`}</Text>
          </View>
        )}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden', backgroundColor: '#000' },
  footer: {
    position: 'absolute',
    bottom: 40,
    alignSelf: 'center',
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 14,
    backgroundColor: '#00000066',
  },
  count: { color: '#fff', fontSize: 14 },
});
