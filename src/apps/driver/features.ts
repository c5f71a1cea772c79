import { attendanceFeature } from '#/features/driver/attendance/feature';
import { branchReceivingFeature } from '#/features/driver/branchReceiving/feature';
import { cashHandInFeature } from '#/features/driver/cashHandIn/feature';
import { deliveryFeature } from '#/features/driver/delivery/feature';
import { efficiencyFeature } from '#/features/driver/efficiency/feature';
import { experienceFeature } from '#/features/driver/experience/feature';
import { goodsCheckFeature } from '#/features/driver/goodsCheck/feature';
import { grabOrderFeature } from '#/features/driver/grabOrder/feature';
import { homeFeature } from '#/features/driver/home/feature';
import { knowledgeFeature } from '#/features/driver/knowledge/feature';
import { lateReasonFeature } from '#/features/driver/lateReason/feature';
import { leaderFeature } from '#/features/driver/leader/feature';
import { linesFeature } from '#/features/driver/lines/feature';
import { materialsFeature } from '#/features/driver/materials/feature';
import { photoTaskFeature } from '#/features/driver/photoTask/feature';
import { pickUpFeature } from '#/features/driver/pickUp/feature';
import { pickUpCodeFeature } from '#/features/driver/pickUpCode/feature';
import { punishmentFeature } from '#/features/driver/punishment/feature';
import { roadMasterFeature } from '#/features/driver/roadMaster/feature';
import { settingsFeature } from '#/features/driver/settings/feature';
import { userCenterFeature } from '#/features/driver/userCenter/feature';
import { walletFeature } from '#/features/driver/wallet/feature';
import { yearSummaryFeature } from '#/features/driver/yearSummary/feature';
import type { RoutesOf } from '#/shell/common/lazyPage';
import { ENV_NAME } from '#/shell/driver/environment';
import type { DriverFeature } from '#/shell/driver/feature';
import { shellFeature } from './shellFeature';

const all = [
  shellFeature,
  knowledgeFeature,
  leaderFeature,
  branchReceivingFeature,
  walletFeature,
  yearSummaryFeature,
  roadMasterFeature,
  userCenterFeature,
  pickUpFeature,
  homeFeature,
  deliveryFeature,
  settingsFeature,
  cashHandInFeature,
  goodsCheckFeature,
  punishmentFeature,
  experienceFeature,
  linesFeature,
  lateReasonFeature,
  photoTaskFeature,
  materialsFeature,
  grabOrderFeature,
  efficiencyFeature,
  pickUpCodeFeature,
  attendanceFeature,
];

/** The names that pages open each other by. */
type Routes = RoutesOf<(typeof all)[number]['routes']>;
declare module '#/shell/driver/routeNames' {
  interface KnownRoutes extends Routes {}
}

export const features: DriverFeature[] = all;

function merged<Part extends keyof DriverFeature>(part: Part): DriverFeature[Part] {
  return Object.assign({}, ...features.map(feature => feature[part]));
}

/** For developers. Links must not lead drivers there. */
const testPages = ['TestRoute', 'TestIndexBarPage', 'TestCalendarPage'] satisfies (keyof Routes)[];

/** Every page that the app can show, by its route name. */
export const driverRoutes = merged('routes');
if (ENV_NAME === 'production') for (const name of testPages) delete driverRoutes[name];

/** Every service operation. */
export const driverOperations = merged('operations');
