import { Keyboard } from 'react-native';
import { CStyleSheet, Text } from '../primitives';
import { confirmAction, ModalAlertView } from './ModalAlertView';
import { mountPopup } from './mountPopup';

/** Asks a question with two buttons. Whoever leaves it unanswered has said no. */
export function confirm(
  question: string,
  { title = '提示', yes = '确定', no = '取消', yesFirst = false } = {},
) {
  // The field that was typed into last would keep it open under the question.
  Keyboard.dismiss();
  return new Promise<boolean>(resolve => {
    const refuse = { text: no, onPress: () => resolve(false) };
    const agree = { ...confirmAction, text: yes, onPress: () => resolve(true) };
    const actions = yesFirst ? [agree, refuse] : [refuse, agree];
    mountPopup(onAnimationEnd => (
      <ModalAlertView
        title={title && <Text style={styles.title}>{title}</Text>}
        content={<Text style={styles.question}>{question}</Text>}
        actions={actions}
        onAnimationEnd={visible => {
          onAnimationEnd(visible);
          if (!visible) resolve(false);
        }}
      />
    ));
  });
}

const styles = CStyleSheet.create({
  title: {
    marginHorizontal: 16,
    fontSize: 20,
    fontWeight: 'bold',
    color: '$text_color',
    textAlign: 'center',
  },
  question: { fontSize: 16, lineHeight: 24, color: '$text_color', textAlign: 'center' },
});
