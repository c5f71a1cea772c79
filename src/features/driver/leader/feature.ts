import { lazyPage } from '#/shell/common/lazyPage';
import type { DriverFeature } from '#/shell/driver/feature';
import { managerOperations, monitorOperations } from './operations';
import { sortingOperations } from './sorting/operations';

export const leaderFeature = {
  routes: {
    ViewMonitor: lazyPage(() => import('./MonitorPage')),
    ViewMonitorDetail: lazyPage(() => import('./shared/TaskbillMerchantsPage')),
    ViewLeaderManager: lazyPage(() => import('./LeaderManagerPage')),
    ViewTaskMonitorDetail: lazyPage(() => import('./TaskMonitorPage')),
    ViewTaskWarningMonitor: lazyPage(() => import('./TaskWarningPage')),
    ViewPageDeveloping: lazyPage(() => import('./PageDevelopingPage')),
    ViewTaskRealtimeMonitor: lazyPage(() => import('./TaskRealtimePage')),
    ViewSortManager: lazyPage(() => import('./sorting/SortManagerPage')),
    ViewSortDetail: lazyPage(() => import('./sorting/SortDetailPage')),
  },
  operations: { ...monitorOperations, ...managerOperations, ...sortingOperations },
} satisfies DriverFeature;
