/*
 * Hands a map's props to the host's native view in the form it takes: colours go through
 * processColor, a region report is taken out of its event, and each marker becomes a native child
 * around its picture. A move goes as a command to the mounted view instead, so it needs no change
 * of props.
 */
import { type ComponentRef, useImperativeHandle, useRef } from 'react';
import {
  codegenNativeCommands,
  type NativeSyntheticEvent,
  processColor,
  requireNativeComponent,
  StyleSheet,
  type ViewProps,
} from 'react-native';
import type { Coordinate } from '../host/contract';
import { type MapRegion, type MapShape, type MapViewProps, ZOOM_LIMITS } from './mapContract';

interface HostMapProps extends ViewProps, Pick<MapViewProps, 'center' | 'zoom' | 'minZoom' | 'maxZoom'> {
  shapes: (Pick<MapShape, 'points' | 'width'> & Record<'color' | 'fill', unknown>)[];
  onRegionChange: (event: NativeSyntheticEvent<MapRegion>) => void;
  onPressEmpty?: () => void;
}

interface HostMarkerProps extends ViewProps, Coordinate {
  title: string;
  isCentered: boolean;
  isPressable: boolean;
  onMarkerPress?: () => void;
}

const HostMapView = requireNativeComponent<HostMapProps>('HostMapView');
const HostMapMarker = requireNativeComponent<HostMarkerProps>('HostMapMarker');

type HostMap = ComponentRef<typeof HostMapView>;

/**
 * The name must stand both in the type and in supportedCommands, and the arguments go by position,
 * as plain numbers.
 */
const commands = codegenNativeCommands<{
  moveTo(map: HostMap, latitude: number, longitude: number, zoom: number, milliseconds: number): void;
}>({ supportedCommands: ['moveTo'] });

/** The host's map, which fills the room that it has. */
export function MapView({ ref, markers, shapes = [], onRegionChange, ...map }: MapViewProps) {
  const view = useRef<HostMap>(null);
  useImperativeHandle(ref, () => ({
    moveTo({ latitude, longitude }, { zoom = 0, milliseconds = 0 } = {}) {
      // Until the view is mounted there is nothing to command, so an early call is dropped, not
      // kept for later.
      if (view.current) commands.moveTo(view.current, latitude, longitude, zoom, milliseconds);
    },
  }));
  // ZOOM_LIMITS comes first so that limits among the caller's props win. Markers are matched by
  // place: when the first of three goes, the first two native markers take over the props of their
  // followers and the third is removed.
  return (
    <HostMapView
      {...ZOOM_LIMITS}
      {...map}
      ref={view}
      style={styles.map}
      shapes={shapes.map(({ points, width, color, fill }) => ({
        points,
        width,
        color: processColor(color),
        fill: processColor(fill),
      }))}
      onRegionChange={({ nativeEvent }) => onRegionChange?.(nativeEvent)}
    >
      {markers.map(({ key: _, view: face, isCentered = false, onPress, ...marker }, place) => (
        <HostMapMarker
          // An iPhone's map can only take marks from its end, and add them there.
          // biome-ignore lint/suspicious/noArrayIndexKey: they keep nothing of their own
          key={place}
          {...marker}
          style={styles.marker}
          isCentered={isCentered}
          isPressable={onPress !== undefined}
          onMarkerPress={onPress}
        >
          {face}
        </HostMapMarker>
      ))}
    </HostMapView>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1 },
  // As large as what it shows, which the map puts in its place.
  marker: { position: 'absolute' },
});
