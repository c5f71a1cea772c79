/** What packages get as the screen framework in the browser. */
export * from 'react-native-web';
/** The drawing package asks for it while loading; no module is native in a browser. */
export const TurboModuleRegistry = { get: () => null, getEnforcing: () => null };
