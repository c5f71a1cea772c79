/*
 * Draws streets, shapes and markers around a camera, which is a centre and a zoom, and lays them
 * out from that and the measured size. A drag or an animated move only shifts and scales the
 * finished layer through offset and growth. When it ends, a new camera is set, everything is laid
 * out for it, and offset and growth go back to rest before the picture is painted. Each new camera
 * or size is then reported as a region, once the map has a width.
 */
import { useEffect, useImperativeHandle, useLayoutEffect, useMemo, useRef, useState } from 'react';
import {
  Animated,
  PanResponder,
  StyleSheet,
  Text,
  TouchableOpacity,
  TouchableWithoutFeedback,
  View,
} from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { Coordinate } from '../host/contract';
import { clamp } from '../numbers';
import { type MapViewProps, ZOOM_LIMITS } from './mapContract';
import { type Camera, placeAt, project, regionOf, type Size, streets } from './mapProjection';

/** Stands in for the host's map: places lie where they belong, on made-up streets. */
export function MapView({ ref, center, markers, shapes = [], onPressEmpty, ...props }: MapViewProps) {
  const { minZoom = ZOOM_LIMITS.minZoom, maxZoom = ZOOM_LIMITS.maxZoom, onRegionChange } = props;
  const [size, setSize] = useState<Size>({ width: 0, height: 0 });
  // The zoom property counts only for the first render; afterwards the buttons and moveTo change
  // it.
  const [camera, setCamera] = useState<Camera>({ center, zoom: props.zoom });
  // While the map moves, only this does: all that lies on it is laid out anew when the map rests.
  const [offset] = useState(() => new Animated.ValueXY());
  const [growth] = useState(() => new Animated.Value(1));

  // The effect depends on the two numbers, not on the object: a parent that passes an equal centre
  // in a new object must not undo the user's drag.
  const { latitude, longitude } = center;
  useLayoutEffect(
    () => setCamera(({ zoom }) => ({ center: { latitude, longitude }, zoom })),
    [latitude, longitude],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: what was moved is laid out where it was moved to
  useLayoutEffect(() => {
    // This must happen before painting, or the new layout would show for a moment with the old
    // shift on top. Every camera set is a new object, so it also runs when the values stay equal.
    offset.setValue({ x: 0, y: 0 });
    growth.setValue(1);
  }, [camera]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new listener is no change of the region
  useEffect(() => {
    if (size.width > 0) onRegionChange?.(regionOf(camera, size));
  }, [camera, size]);

  const middle = project(camera.center, camera.zoom);
  // Projected points count from the map's origin, the screen's from this corner. With a middle at
  // 1000, 500 and a size of 300 by 200 it is 850, 400, so the centre is drawn at 150, 100.
  const corner = { x: middle.x - size.width / 2, y: middle.y - size.height / 2 };
  const pointOf = (place: Coordinate) => {
    const { x, y } = project(place, camera.zoom);
    return { x: x - corner.x, y: y - corner.y };
  };

  const show = (next: Camera) => setCamera({ ...next, zoom: clamp(next.zoom, minZoom, maxZoom) });
  // The pan handlers are made once and would keep the first render's camera; through this ref they
  // reach the newest one.
  const drop = useRef((_x: number, _y: number) => {});
  // The centre goes against the finger: dragged 50 to the right, a middle at 1000 becomes 950.
  drop.current = (x, y) =>
    show({ ...camera, center: placeAt({ x: middle.x - x, y: middle.y - y }, camera.zoom) });

  useImperativeHandle(ref, () => ({
    moveTo(goal, { zoom = camera.zoom, milliseconds = 0 } = {}) {
      // Both ends are projected at the new zoom because the shift is applied on top of the
      // scaling. From zoom 14 to 15 growth becomes 2, and a goal 40 to the right of the middle
      // then lies 80 away, so the layer shifts by -80.
      const [from, to] = [project(camera.center, zoom), project(goal, zoom)];
      const config = { duration: milliseconds, useNativeDriver: true };
      Animated.parallel([
        Animated.timing(offset, { ...config, toValue: { x: from.x - to.x, y: from.y - to.y } }),
        Animated.timing(growth, { ...config, toValue: 2 ** (zoom - camera.zoom) }),
      ]).start(() => show({ center: goal, zoom }));
    },
  }));

  // A new responder in the middle of a drag would lose the distance covered so far, so it is made
  // only once.
  const pan = useMemo(
    () =>
      PanResponder.create({
        // Small movements remain taps for what lies on the map: 3 by 2 is about 3.6 and is left
        // alone, 3 by 3 is about 4.2 and starts a drag.
        onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.hypot(dx, dy) > 4,
        onPanResponderMove: (_, { dx, dy }) => offset.setValue({ x: dx, y: dy }),
        onPanResponderRelease: (_, { dx, dy }) => drop.current(dx, dy),
        onPanResponderTerminate: (_, { dx, dy }) => drop.current(dx, dy),
      }),
    [offset],
  );

  const { width, height } = size;
  /** The drawing goes on beyond the edges, for a finger that moves the map. */
  const drawn = { x: -width, y: -height, width: 3 * width, height: 3 * height };
  return (
    <View
      style={styles.map}
      onLayout={({ nativeEvent: { layout } }) => {
        // A hidden map has no size, but shows the same afterwards.
        const isNew = layout.width > 0 && (layout.width !== width || layout.height !== height);
        // An equal size in a new object would render and report the region again.
        if (isNew) setSize({ width: layout.width, height: layout.height });
      }}
      {...pan.panHandlers}
    >
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          { transform: [...offset.getTranslateTransform(), { scale: growth }] },
        ]}
      >
        <Svg
          style={[styles.drawing, { left: drawn.x, top: drawn.y }]}
          width={drawn.width}
          height={drawn.height}
          viewBox={`${drawn.x} ${drawn.y} ${drawn.width} ${drawn.height}`}
        >
          <Path d={streets(drawn, corner)} stroke="#FFFFFF" strokeWidth={6} />
          {shapes.map(({ key, points, width: strokeWidth, color, fill }) => {
            const line = points.map(pointOf).map(({ x, y }) => `${x} ${y}`);
            // Three points become "M0 0L10 0L10 5"; with a fill, "Z" closes the outline, and the
            // stroke follows it.
            return (
              <Path
                key={key}
                d={`M${line.join('L')}${fill ? 'Z' : ''}`}
                stroke={color}
                strokeWidth={strokeWidth}
                fill={fill ?? 'none'}
              />
            );
          })}
        </Svg>
        <TouchableWithoutFeedback onPress={onPressEmpty}>
          <View style={StyleSheet.absoluteFill} />
        </TouchableWithoutFeedback>
        {markers.map(({ key, title, view, isCentered, onPress, ...place }) => {
          const { x, y } = pointOf(place);
          // With "box-none" the wide box lets touches through and only the marker takes them;
          // without onPress the marker lets them through too.
          return (
            <View
              key={key}
              pointerEvents={onPress ? 'box-none' : 'none'}
              style={[styles.place, { left: x, top: y }]}
            >
              <TouchableOpacity
                style={[styles.marker, isCentered && styles.centered]}
                accessibilityLabel={title}
                onPress={onPress}
              >
                {view}
              </TouchableOpacity>
            </View>
          );
        })}
      </Animated.View>
      <View style={styles.zoom}>
        {[1, -1].map(step => (
          <Text
            key={step}
            accessibilityRole="button"
            style={styles.step}
            onPress={() => show({ ...camera, zoom: camera.zoom + step })}
          >
            {step > 0 ? '+' : '−'}
          </Text>
        ))}
      </View>
    </View>
  );
}

/**
 * A place is a box without height at the marker's point: at x 200 it reaches from 50 to 350, and
 * the marker stands on it with its bottom edge at the point. A centred one is pushed down by half
 * its own height.
 */
const styles = StyleSheet.create({
  map: { flex: 1, overflow: 'hidden', backgroundColor: '#E4E7DF' },
  drawing: { position: 'absolute' },
  // As wide as a marker may grow: without room, its text would stand one letter below the other.
  place: { position: 'absolute', width: 300, height: 0, marginLeft: -150 },
  marker: { position: 'absolute', bottom: 0, alignSelf: 'center' },
  centered: { transform: [{ translateY: '50%' }] },
  zoom: { position: 'absolute', right: 12, top: '40%', backgroundColor: '#FFFFFF', borderRadius: 4 },
  step: { width: 36, height: 36, lineHeight: 36, fontSize: 20, textAlign: 'center', color: '#666666' },
});
