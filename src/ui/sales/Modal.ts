import type { StyleProp, TextStyle } from 'react-native';
import { DialogManager } from '../base/Dialog/DialogManager';
import { theme } from '../common/theme/plainTheme';

export interface ModalAction {
  text: string;
  /** Of the button's text. */
  style?: StyleProp<TextStyle>;
  onPress?: () => void;
}

interface AlertOptions {
  /** "column" puts the buttons one under the other. */
  footerDirection?: 'row' | 'column';
}

export const Modal = {
  /** A question in the middle of the page. Each of its buttons closes it. */
  alert(title: string, content: string, actions: readonly ModalAction[], options: AlertOptions = {}) {
    DialogManager.show({
      title,
      content,
      maskClosable: false,
      optionsDirection: options.footerDirection === 'column' ? 'vertical' : 'horizontal',
      options: actions.map(({ text, style, onPress }) => ({
        title: text,
        titleStyle: [{ color: theme.$global_base }, style],
        onPress,
      })),
    });
  },
};
