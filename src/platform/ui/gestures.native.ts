export {
  GestureHandlerRootView as GestureRoot,
  ScrollView as GestureScrollView,
} from 'react-native-gesture-handler';
