import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { leagueHomeOperations } from './operations';

export const leagueFeature = {
  routes: {
    ViewPKLeagueMsgDisplay: salesPage(24700, () => import('./LeagueHomePage')),
    ViewPKMyRecord: salesPage(24701, () => import('./RecordsPage')),
    ViewPKRecordDetail: salesPage(24702, () => import('./RecordDetailPage')),
    ViewPKLeagueRoomLevel: salesPage(24703, () => import('./RoomLevelsPage')),
    ViewPKLeagueRoomTable: salesPage(24704, () => import('./RoomsPage')),
  },
  operations: leagueHomeOperations,
} satisfies SalesFeature;
