import PhoneClipboard from '@react-native-clipboard/clipboard';

export const Clipboard = {
  /** Services send numbers, too, which would end the app on an iPhone. */
  setString: (text: string) => PhoneClipboard.setString(String(text)),
};
