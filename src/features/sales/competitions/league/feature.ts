import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { leagueHomeOperations } from './operations';

export const leagueFeature = {
  routes: {
    ViewPKLeagueMsgDisplay: salesPage(24340, () => import('./LeagueHomePage')),
    ViewPKMyRecord: salesPage(24341, () => import('./RecordsPage')),
    ViewPKRecordDetail: salesPage(24342, () => import('./RecordDetailPage')),
    ViewPKLeagueRoomLevel: salesPage(24343, () => import('./RoomLevelsPage')),
    ViewPKLeagueRoomTable: salesPage(24344, () => import('./RoomsPage')),
  },
  operations: leagueHomeOperations,
} satisfies SalesFeature;
