/** Filled in where the app gathers its features. */
// biome-ignore lint/suspicious/noEmptyInterface: see above
export interface KnownRoutes {}

export type RouteName = keyof KnownRoutes;

/** The routes that the app can show. Pages ask here, since the routes table itself imports them. */
let names: ReadonlySet<string> = new Set();

export function installRouteNames(routes: object) {
  names = new Set(Object.keys(routes));
}

export const FALLBACK_ROUTE = 'ViewPage404';

export const routeOr404 = (name: string | undefined) => (name && names.has(name) ? name : FALLBACK_ROUTE);
