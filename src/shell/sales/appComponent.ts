import type { EntryModule } from './environment';
import { sessionInfo } from './session';

/** The pages that hold the home tabs, one for each kind of user. */
export type TabRoute =
  | 'BBottomTabNavigator'
  | 'BManagerBottomTabNavigator'
  | 'CSaleBottomTabNavigator'
  | 'CManagerBottomTabNavigator'
  | 'DistrictBottomTabNavigator';

function home(): [EntryModule, TabRoute] {
  const { isManager, isCCrm, manageModel } = sessionInfo.app;
  if (isManager && isCCrm) return ['C-CRM-MANAGER', 'CManagerBottomTabNavigator'];
  if (isManager && Number(manageModel.sale_manager_app) === 1)
    return ['DISTRICT', 'DistrictBottomTabNavigator'];
  if (isManager) return ['V-IRE', 'BManagerBottomTabNavigator'];
  if (isCCrm) return ['C-CRM-SALER', 'CSaleBottomTabNavigator'];
  return ['V-IRE', 'BBottomTabNavigator'];
}

/** The module in which the signed-in user works. */
export const appComponent = () => home()[0];

/** The page that holds his home tabs. */
export const homeRoute = () => home()[1];
