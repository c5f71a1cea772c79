const FALLBACK_ROUTE = 'ViewPage404';

/**
 * The routes that an app can show. Pages and services ask here, since the app's table of routes itself imports them.
 */
export function createRouteNames() {
  let names: ReadonlySet<string> = new Set();
  return {
    /** Called once at start, with the app's table of routes. */
    install(routes: object) {
      names = new Set(Object.keys(routes));
    },
    has: (name: string) => names.has(name),
    or404: (name: string | undefined) => (name && names.has(name) ? name : FALLBACK_ROUTE),
  };
}
