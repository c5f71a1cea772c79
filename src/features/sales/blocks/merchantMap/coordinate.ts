import type { Coordinate } from '#/platform/host/contract';

interface Place {
  lat?: number | string;
  lon?: number | string;
}

/** Where a map shows a place of the gateway; nowhere when it has no position. */
export function coordinateOf(place?: Place): Coordinate | undefined {
  const [latitude, longitude] = [Number(place?.lat), Number(place?.lon)];
  return latitude && longitude ? { latitude, longitude } : undefined;
}
