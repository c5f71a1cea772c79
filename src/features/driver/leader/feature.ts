import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';
import { managerOperations, monitorOperations } from './operations';

export const LeaderRoute = {
  ViewMonitor: UnbuiltPage,
  ViewMonitorDetail: UnbuiltPage,
  ViewLeaderManager: UnbuiltPage,
  ViewTaskMonitorDetail: UnbuiltPage,
  ViewTaskWarningMonitor: UnbuiltPage,
  ViewPageDeveloping: UnbuiltPage,
  ViewTaskRealtimeMonitor: UnbuiltPage,
  ViewSortManager: UnbuiltPage,
  ViewSortDetail: UnbuiltPage,
};

export const leaderStores = { monitorStore: {}, managerStore: {} };

export const leaderActions = {
  monitorAction: callsOf(monitorOperations),
  managerAction: callsOf(managerOperations),
};

export const leaderFeature = {
  routes: LeaderRoute,
  stores: leaderStores,
  actions: leaderActions,
  operations: { ...monitorOperations, ...managerOperations },
} satisfies DriverFeature;
