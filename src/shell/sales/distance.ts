const EARTH_RADIUS_KM = 6378.137;

type Degrees = number | string;

const radians = (degrees: Degrees) => (Number(degrees) * Math.PI) / 180;

/** Whole metres between two places. */
export function getDistance(lat1: Degrees, lon1: Degrees, lat2: Degrees, lon2: Degrees) {
  const [from, to] = [radians(lat1), radians(lat2)];
  const chord =
    Math.sin((from - to) / 2) ** 2 +
    Math.cos(from) * Math.cos(to) * Math.sin((radians(lon1) - radians(lon2)) / 2) ** 2;
  const kilometres = 2 * Math.asin(Math.sqrt(chord)) * EARTH_RADIUS_KM;
  // Merchants at the edge of a range are judged by this figure: it is rounded in the same two steps everywhere.
  return Math.round((Math.round(kilometres * 10_000) / 10_000) * 1000);
}

/** A distance in words; nothing for none. */
export function distanceToUnit(metres: unknown) {
  const distance = Number(metres);
  if (!distance) return '';
  if (distance > 99_000) return '>99km';
  return distance > 1000 ? `${(distance / 1000).toFixed(2)}km` : `${distance}m`;
}

export const getDistanceWithUnit = (...places: Parameters<typeof getDistance>) =>
  distanceToUnit(getDistance(...places));
