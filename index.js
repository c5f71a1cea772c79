// What the development server serves to debug builds. Releases load the scripts of scripts/bundle.mjs.
import { LogBox } from 'react-native';
import './entry/driver';
import './entry/sales';

// Fast refresh looks at all that a module exports, and React Native warns of each old part of its own.
LogBox.ignoreLogs([/has been (extracted|deprecated)/]);
