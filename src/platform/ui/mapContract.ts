import type { ReactNode, Ref } from 'react';
import type { Coordinate } from '../host/contract';

export interface MapMarker extends Coordinate {
  key: string | number;
  /** For who has the screen read out. The map draws no bubble with it. */
  title: string;
  /** What stands on the map. It may change, also in size. */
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
  /** Of the line, in layout units. */
  width: number;
  color: string;
  fill?: string;
}

/** What a map shows. */
export interface MapRegion {
  center: Coordinate;
  /** 3 shows a country, 18 a street; steps between whole numbers count too. */
  zoom: number;
  /** The corners of what can be seen. */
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
  /**
   * Tells what the map shows: as soon as it is drawn, since pages load nothing before, and each time that it has come to rest
   * after the user or the app has moved it.
   */
  onRegionChange?: (region: MapRegion) => void;
  /** A press that meets no marker. */
  onPressEmpty?: () => void;
}

export const ZOOM_LIMITS = { minZoom: 3, maxZoom: 21 };
