import { reportFault } from '#/shell/common/reportFault';
import { type Point, positionOrAlert } from '#/shell/sales/position';

/** Where the salesperson is: blank until the phone knows. Searches don't wait for it. */
export function searchPoint() {
  const held: { point: Point } = { point: { lat: '', lon: '' } };
  positionOrAlert()
    .then(({ lat, lon }) => {
      held.point = { lat, lon };
    })
    .catch(reportFault);
  return held;
}
