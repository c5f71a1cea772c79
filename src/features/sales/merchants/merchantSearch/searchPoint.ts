import { checkGPS, currentPosition, lastPosition } from '#/shell/sales/position';

/** Where the salesperson is: blank until the phone knows. Searches don't wait for it. */
export function searchPoint() {
  currentPosition().catch(checkGPS);
  return {
    get point() {
      const { lat = '', lon = '' } = lastPosition() ?? {};
      return { lat, lon };
    },
  };
}
