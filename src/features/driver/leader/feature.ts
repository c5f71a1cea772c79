import { lazyPage } from '#/shell/common/lazyPage';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { managerOperations, monitorOperations } from './operations';
import { sortingOperations } from './sorting/operations';

export const LeaderRoute = {
  ViewMonitor: lazyPage(() => import('./MonitorPage')),
  ViewMonitorDetail: lazyPage(() => import('./MonitorMerchantsPage')),
  ViewLeaderManager: lazyPage(() => import('./LeaderManagerPage')),
  ViewTaskMonitorDetail: lazyPage(() => import('./TaskMonitorPage')),
  ViewTaskWarningMonitor: lazyPage(() => import('./TaskWarningPage')),
  ViewPageDeveloping: lazyPage(() => import('./PageDevelopingPage')),
  ViewTaskRealtimeMonitor: lazyPage(() => import('./TaskRealtimePage')),
  ViewSortManager: lazyPage(() => import('./sorting/SortManagerPage')),
  ViewSortDetail: lazyPage(() => import('./sorting/SortDetailPage')),
};

export const leaderStores = { monitorStore: {}, managerStore: {} };

export const leaderActions = {
  monitorAction: callsOf(monitorOperations),
  managerAction: callsOf({ ...managerOperations, ...sortingOperations }, 'Promise'),
};

export type LeaderActions = typeof leaderActions;

export const leaderFeature = {
  routes: LeaderRoute,
  stores: leaderStores,
  actions: leaderActions,
  operations: { ...monitorOperations, ...managerOperations, ...sortingOperations },
} satisfies DriverFeature;
