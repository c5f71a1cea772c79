import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { leagueHomeOperations } from './operations';

export const leagueFeature = {
  routes: {
    ViewPKLeagueMsgDisplay: salesRoute(24700, () => import('./LeagueHomePage')),
    ViewPKMyRecord: salesRoute(24701, () => import('./RecordsPage')),
    ViewPKRecordDetail: salesRoute(24702, () => import('./RecordDetailPage')),
    ViewPKLeagueRoomLevel: salesRoute(24703, () => import('./RoomLevelsPage')),
    ViewPKLeagueRoomTable: salesRoute(24704, () => import('./RoomsPage')),
  },
  operations: leagueHomeOperations,
} satisfies SalesFeature;
