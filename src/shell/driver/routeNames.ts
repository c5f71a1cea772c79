import { createRouteNames } from '#/shell/common/routeNames';

/** Filled in where the app gathers its features. */
// biome-ignore lint/suspicious/noEmptyInterface: see above
export interface KnownRoutes {}

export type RouteName = keyof KnownRoutes & string;

export const routeNames = createRouteNames<RouteName>();
