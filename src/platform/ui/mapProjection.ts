import type { Coordinate } from '../host/contract';
import type { MapRegion } from './mapContract';

export type Camera = Pick<MapRegion, 'center' | 'zoom'>;

export interface Size {
  width: number;
  height: number;
}

interface Point {
  x: number;
  y: number;
}

const TILE = 256;
/** Points between two crossings of the sample streets. */
const BLOCK = 80;

/** Where a place lies on the flat map of the world, in points. */
export function project({ latitude, longitude }: Coordinate, zoom: number): Point {
  const size = TILE * 2 ** zoom;
  const sine = Math.sin((latitude * Math.PI) / 180);
  return {
    x: ((longitude + 180) / 360) * size,
    y: (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * size,
  };
}

/** The place at a point of that map. */
export function placeAt({ x, y }: Point, zoom: number): Coordinate {
  const size = TILE * 2 ** zoom;
  const latitude = Math.atan(Math.sinh(Math.PI * (1 - (2 * y) / size)));
  return { latitude: (latitude * 180) / Math.PI, longitude: (x / size) * 360 - 180 };
}

/** What a camera sees through a window of this size. */
export function regionOf({ center, zoom }: Camera, { width, height }: Size): MapRegion {
  const { x, y } = project(center, zoom);
  const corner = (right: number, down: number) =>
    placeAt({ x: x + (right * width) / 2, y: y + (down * height) / 2 }, zoom);
  return {
    center,
    zoom,
    leftTop: corner(-1, -1),
    rightTop: corner(1, -1),
    leftBottom: corner(-1, 1),
    rightBottom: corner(1, 1),
  };
}

const CLOSEST_ZOOM = 16;

/** What a camera has to look at to see all places in a window of this size; nothing without any. */
export function cameraFor(places: readonly Coordinate[], { width, height }: Size): Camera | undefined {
  if (places.length === 0) return undefined;
  const points = places.map(place => project(place, 0));
  const [xs, ys] = [points.map(({ x }) => x), points.map(({ y }) => y)];
  const [left, right] = [Math.min(...xs), Math.max(...xs)];
  const [top, bottom] = [Math.min(...ys), Math.max(...ys)];
  const growth = Math.min(width / (right - left), height / (bottom - top));
  return {
    center: placeAt({ x: (left + right) / 2, y: (top + bottom) / 2 }, 0),
    zoom: Math.min(CLOSEST_ZOOM, Math.log2(growth)),
  };
}

/** Lines through a part of a window whose left upper corner lies at a point of the world's map. */
export function streets({ x, y, width, height }: Point & Size, corner: Point) {
  const lines: string[] = [];
  const [right, bottom] = [x + width, y + height];
  for (let at = x - ((corner.x + x) % BLOCK); at < right; at += BLOCK) lines.push(`M${at} ${y}V${bottom}`);
  for (let at = y - ((corner.y + y) % BLOCK); at < bottom; at += BLOCK) lines.push(`M${x} ${at}H${right}`);
  return lines.join('');
}
