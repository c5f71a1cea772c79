import type { ReactNode } from 'react';
import type { Coordinate } from '../host/contract';

export interface MapMarker extends Coordinate {
  key: string | number;
  title: string;
  /** Stands with the middle of its lower edge on the place. */
  view: ReactNode;
  onPress?: () => void;
}

export interface MapViewProps {
  center: Coordinate;
  /** 3 shows a country, 18 a street. */
  zoom: number;
  markers: MapMarker[];
  /** Tells the middle of the map whenever the user has moved it. */
  onRegionChange?: (center: Coordinate) => void;
}
