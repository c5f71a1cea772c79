/**
 * The screen framework in the browser: react-native-web with what it lacks or ignores repaired.
 * What only a phone has is missing here, so that importing it fails at once.
 */
export * from 'react-native-web';
export { Alert } from './framework/alert';
export { Animated } from './framework/animated';
export { AppState } from './framework/appState';
export { BackHandler } from './framework/backHandler';
export { Dimensions, PixelRatio, useWindowDimensions } from './framework/dimensions';
export { Keyboard } from './framework/keyboard';
export { Linking } from './framework/linking';
export { Modal } from './framework/Modal';
export { PanResponder } from './framework/panResponder';
export { Platform } from './framework/platform';
export { Switch } from './framework/Switch';
export { FlatList, SectionList, VirtualizedList } from './framework/scroll/lists';
export { RefreshControl } from './framework/scroll/RefreshControl';
export { ScrollView } from './framework/scroll/ScrollView';
export { StatusBar } from './framework/statusBar';
export { StyleSheet } from './framework/styleSheet';
export { TextInput } from './framework/TextInput';
export {
  Pressable,
  Text,
  TouchableHighlight,
  TouchableOpacity,
  TouchableWithoutFeedback,
} from './framework/touchables';
