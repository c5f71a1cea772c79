/** A browser decides by itself which of two nested scroll views a finger moves. */
export { ScrollView as GestureScrollView, View as GestureRoot } from 'react-native';
