import { useLayoutEffect, useMemo, useRef, useState } from 'react';
import { type LayoutRectangle, PanResponder, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { Coordinate } from '../host/contract';
import type { MapViewProps } from './mapContract';

const TILE = 256;
/** Metres of the sample streets between two crossings, at most. */
const BLOCK = 80;

/** Where a place lies on the flat map of the world, in points. */
function project({ latitude, longitude }: Coordinate, zoom: number) {
  const size = TILE * 2 ** zoom;
  const sine = Math.sin((latitude * Math.PI) / 180);
  return {
    x: ((longitude + 180) / 360) * size,
    y: (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * size,
  };
}

/** The place at a point of that map. */
function placeAt({ x, y }: { x: number; y: number }, zoom: number): Coordinate {
  const size = TILE * 2 ** zoom;
  const latitude = Math.atan(Math.sinh(Math.PI * (1 - (2 * y) / size)));
  return { latitude: (latitude * 180) / Math.PI, longitude: (x / size) * 360 - 180 };
}

function streets({ width, height }: LayoutRectangle, left: number, top: number) {
  const lines: string[] = [];
  for (let x = -(left % BLOCK); x < width; x += BLOCK) lines.push(`M${x} 0V${height}`);
  for (let y = -(top % BLOCK); y < height; y += BLOCK) lines.push(`M0 ${y}H${width}`);
  return lines.join('');
}

/** Stands in for the host's map: places lie where they belong, on made-up streets. */
export function MapView({ center, zoom: firstZoom, markers, onRegionChange }: MapViewProps) {
  const [box, setBox] = useState<LayoutRectangle>({ x: 0, y: 0, width: 0, height: 0 });
  const [zoom, setZoom] = useState(firstZoom);
  const [moved, setMoved] = useState({ x: 0, y: 0 });
  const { latitude, longitude } = center;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new centre is shown, wherever the map was moved
  useLayoutEffect(() => setMoved({ x: 0, y: 0 }), [latitude, longitude]);

  const middle = project(center, zoom);
  const rest = useRef(() => {});
  rest.current = () => onRegionChange?.(placeAt({ x: middle.x - moved.x, y: middle.y - moved.y }, zoom));

  const pan = useMemo(() => {
    let last = { x: 0, y: 0 };
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.hypot(dx, dy) > 4,
      onPanResponderGrant: () => {
        last = { x: 0, y: 0 };
      },
      onPanResponderMove: (_, { dx, dy }) => {
        const step = { x: dx - last.x, y: dy - last.y };
        last = { x: dx, y: dy };
        setMoved(({ x, y }) => ({ x: x + step.x, y: y + step.y }));
      },
      // When the last step has been drawn.
      onPanResponderRelease: () => setTimeout(() => rest.current()),
    });
  }, []);

  const left = middle.x - box.width / 2 - moved.x;
  const top = middle.y - box.height / 2 - moved.y;
  const zoomBy = (steps: number) => () => {
    setZoom(zoom + steps);
    setMoved({ x: moved.x * 2 ** steps, y: moved.y * 2 ** steps });
  };
  return (
    <View style={styles.map} onLayout={({ nativeEvent }) => setBox(nativeEvent.layout)} {...pan.panHandlers}>
      <Svg style={StyleSheet.absoluteFill} width={box.width} height={box.height}>
        <Path d={streets(box, left, top)} stroke="#FFFFFF" strokeWidth={6} />
      </Svg>
      {markers.map(({ key, title, view, onPress, ...place }) => {
        const { x, y } = project(place, zoom);
        return (
          <View key={key} style={[styles.place, { left: x - left, top: y - top }]}>
            <TouchableOpacity style={styles.marker} accessibilityLabel={title} onPress={onPress}>
              {view}
            </TouchableOpacity>
          </View>
        );
      })}
      <View style={styles.zoom}>
        <Text accessibilityRole="button" style={styles.step} onPress={zoomBy(1)}>
          +
        </Text>
        <Text accessibilityRole="button" style={styles.step} onPress={zoomBy(-1)}>
          −
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1, overflow: 'hidden', backgroundColor: '#E4E7DF' },
  place: { position: 'absolute', width: 0, height: 0 },
  marker: { position: 'absolute', bottom: 0, alignSelf: 'center' },
  zoom: { position: 'absolute', right: 12, bottom: 32, backgroundColor: '#FFFFFF', borderRadius: 4 },
  step: { width: 36, height: 36, lineHeight: 36, fontSize: 20, textAlign: 'center', color: '#666666' },
});
