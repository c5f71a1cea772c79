/**
 * Declarations for the compiler alone; the web modules borrow React Native's types.
 */
declare module 'react-native-web' {
  export * from 'react-native';
}
declare module 'react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation.js' {
  import type { Animated } from 'react-native';

  const implementation: typeof Animated;
  export default implementation;
}
/**
 * Typed by the development settings: a key found only in another environment's file is unknown to
 * the compiler.
 */
declare module '#config' {
  import type config from '../../config/development.json';

  const values: typeof config;
  export default values;
}

/** Phones have it, but React Native's types don't. */
declare function queueMicrotask(callback: () => void): void;
declare const performance: { now(): number };
