/**
 * Gives types to two module names used in imports.
 */
declare module 'react-native-web' {
  export * from 'react-native';
}
declare module '#config' {
  import type config from '../../config/development.json';

  const values: typeof config;
  export default values;
}
