export { ScrollView as GestureScrollView } from 'react-native-gesture-handler';
