import type { Coordinate } from '#/platform/host/contract';

interface Place {
  lat?: number | string;
  lon?: number | string;
}

/** A corner of a map as the gateway wants it. */
export const cornerText = ({ longitude, latitude }: Coordinate) => `${longitude},${latitude}`;

/** Where a map shows a place of the gateway; nowhere when it has no position. */
export function coordinateOf(place?: Place): Coordinate | undefined {
  const [latitude, longitude] = [Number(place?.lat), Number(place?.lon)];
  return latitude && longitude ? { latitude, longitude } : undefined;
}
