import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { leagueHomeOperations } from './operations';

export const leagueFeature = {
  routes: {
    ViewMatchCenter: salesRoute(24307, () => import('./home/LeaguesPage')),
    ViewPKLeagueMsgDisplay: salesRoute(24700, () => import('./home/LeagueHomePage')),
    ViewPKMyRecord: salesRoute(24701, () => import('./sceneRecords/RecordsPage')),
    ViewPKRecordDetail: salesRoute(24702, () => import('./sceneRecords/RecordDetailPage')),
    ViewPKLeagueRoomLevel: salesRoute(24703, () => import('./rooms/RoomLevelsPage')),
    ViewPKLeagueRoomTable: salesRoute(24704, () => import('./rooms/RoomsPage')),
  },
  operations: leagueHomeOperations,
} satisfies SalesFeature;
