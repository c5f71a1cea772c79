import type { ReactNode, Ref } from 'react';
import type { Coordinate } from '../host/contract';

export interface MapMarker extends Coordinate {
  key: string | number;
  title: string;
  view: ReactNode;
  /** Stands with its middle on the place, not with the middle of its lower edge. */
  isCentered?: boolean;
  /** Without it a press goes to what lies below. */
  onPress?: () => void;
}

/** A line or, with a colour that fills it, an area. */
export interface MapShape {
  key: string | number;
  points: Coordinate[];
  width: number;
  color: string;
  fill?: string;
}

/** What a map shows. */
export interface MapRegion {
  center: Coordinate;
  /** 3 shows a country, 18 a street; steps between whole numbers count too. */
  zoom: number;
  leftTop: Coordinate;
  rightTop: Coordinate;
  leftBottom: Coordinate;
  rightBottom: Coordinate;
}

export interface MapHandle {
  /** Keeps the zoom unless it gets another one. */
  moveTo(center: Coordinate, options?: { zoom?: number; milliseconds?: number }): void;
}

export interface MapViewProps {
  ref?: Ref<MapHandle>;
  /** A new one moves the map there. */
  center: Coordinate;
  /** At first. */
  zoom: number;
  minZoom?: number;
  maxZoom?: number;
  /** Later ones lie on top. */
  markers: MapMarker[];
  shapes?: MapShape[];
  /** Tells what the map shows: at first, and whenever the user or the app has moved it. */
  onRegionChange?: (region: MapRegion) => void;
  /** A press that meets no marker. */
  onPressEmpty?: () => void;
}

export const ZOOM_LIMITS = { minZoom: 3, maxZoom: 21 };
