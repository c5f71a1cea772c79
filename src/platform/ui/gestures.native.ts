/*
 * Passes on the gesture library's root view and wraps its scroll view.
 */
import { ScrollView } from 'react-native-gesture-handler';
import { passingPresses } from '../phoneFramework/lists';

export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
export const GestureScrollView = passingPresses(ScrollView);
