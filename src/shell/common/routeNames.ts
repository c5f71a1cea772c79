/**
 * The routes that an app can show. Pages and services ask here, since the app's table of routes itself imports them.
 */
export function createRouteNames<Name extends string>() {
  let table = () => ({});
  const has = (name: string): name is Name => Object.hasOwn(table(), name);
  return {
    /** Called once at start. The app's table of routes is read when the first name is asked for. */
    install(routes: () => object) {
      table = routes;
    },
    has,
    or404: (name: string | undefined) => (name && has(name) ? name : 'ViewPage404') as Name,
  };
}
