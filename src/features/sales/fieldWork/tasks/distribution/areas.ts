import type { Coordinate } from '#/platform/host/contract';

/** The outline of an area: "longitude,latitude" for each corner, with ";" between them. */
export const computeBorder = (border = ''): Coordinate[] =>
  border
    .split(';')
    .map(corner => corner.split(',').map(Number))
    .filter(([longitude, latitude]) => longitude && latitude)
    .map(([longitude, latitude]) => ({ longitude, latitude }));

const middle = (values: number[]) => (Math.min(...values) + Math.max(...values)) / 2;

/** The middle of the box around an area; nothing for one without an outline. */
export function computeCenter(border?: string): Coordinate | undefined {
  const corners = computeBorder(border);
  if (corners.length === 0) return undefined;
  return {
    longitude: middle(corners.map(({ longitude }) => longitude)),
    latitude: middle(corners.map(({ latitude }) => latitude)),
  };
}
