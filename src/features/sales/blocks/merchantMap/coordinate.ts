import type { Coordinate } from '#/platform/host/contract';

interface Place {
  lat?: number | string;
  lon?: number | string;
}

/** Where maps begin when nobody knows where the user is. */
export const BEIJING: Coordinate = { latitude: 39.9087, longitude: 116.3975 };

/** A corner of a map as the gateway wants it. */
export const cornerText = ({ longitude, latitude }: Coordinate) => `${longitude},${latitude}`;

/** Where a map shows a place of the gateway; nowhere when it has no position. */
export function coordinateOf(place?: Place): Coordinate | undefined {
  const [latitude, longitude] = [Number(place?.lat), Number(place?.lon)];
  return latitude && longitude ? { latitude, longitude } : undefined;
}
