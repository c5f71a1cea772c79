import { type NativeSyntheticEvent, requireNativeComponent, StyleSheet, type ViewProps } from 'react-native';
import type { Coordinate } from '../host/contract';
import type { MapViewProps } from './mapContract';

const HostMapView = requireNativeComponent<
  ViewProps & {
    center: Coordinate;
    zoom: number;
    onRegionChange?: (event: NativeSyntheticEvent<Coordinate>) => void;
  }
>('HostMapView');
const HostMapMarker = requireNativeComponent<
  ViewProps & Coordinate & { title: string; onMarkerPress?: () => void }
>('HostMapMarker');

/** The host's map, which fills the room that it has. */
export function MapView({ center, zoom, markers, onRegionChange }: MapViewProps) {
  return (
    <HostMapView
      style={styles.map}
      center={center}
      zoom={zoom}
      onRegionChange={({ nativeEvent: { latitude, longitude } }) => onRegionChange?.({ latitude, longitude })}
    >
      {markers.map(({ key, latitude, longitude, title, view, onPress }) => (
        <HostMapMarker
          key={key}
          latitude={latitude}
          longitude={longitude}
          title={title}
          onMarkerPress={onPress}
        >
          {view}
        </HostMapMarker>
      ))}
    </HostMapView>
  );
}

const styles = StyleSheet.create({ map: { flex: 1 } });
