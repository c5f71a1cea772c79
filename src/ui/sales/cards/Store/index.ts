export { Category, type CategoryProps, CategoryStyles } from './Category';
export { FollowButton, PlanAdd } from './pills';
export type * from './records';
export { Store, type StoreProps } from './Store';
export { StoreAlerts } from './StoreAlerts';
export { StoreCardHeader } from './StoreCardHeader';
export { StoreGood, StoreGoods } from './StoreGoods';
export { VisitPlan } from './VisitPlan';
