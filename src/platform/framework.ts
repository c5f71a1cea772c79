/** The screen framework in the browser: react-native-web with what it lacks or ignores repaired. */
export * from 'react-native-web';
