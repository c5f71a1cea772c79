export { default as Clipboard } from '@react-native-clipboard/clipboard';
