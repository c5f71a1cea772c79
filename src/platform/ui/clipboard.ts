export { Clipboard } from 'react-native-web';
