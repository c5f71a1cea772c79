/**
 * The routes that an app can show. Pages and services ask here, since the app's table of routes itself imports them.
 */
export function createRouteNames<Name extends string>() {
  let names: ReadonlySet<string> = new Set();
  return {
    /** Called once at start, with the app's table of routes. */
    install(routes: object) {
      names = new Set(Object.keys(routes));
    },
    has: (name: string): name is Name => names.has(name),
    or404: (name: string | undefined) => (name && names.has(name) ? name : 'ViewPage404') as Name,
  };
}
