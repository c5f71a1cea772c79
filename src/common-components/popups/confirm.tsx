/*
 * Turns a popup into a promise of true or false, settled by a button or by the popup's
 * disappearance.
 */
import { confirmAction, ModalAlertView } from './ModalAlertView';
import { mountPopup } from './mountPopup';

/** Asks a question with two buttons. Whoever leaves it unanswered has said no. */
export function confirm(question: string, { title = '提示', yes = '确定', no = '取消' } = {}) {
  return new Promise<boolean>(resolve => {
    const actions = [
      { text: no, onPress: () => resolve(false) },
      { ...confirmAction, text: yes, onPress: () => resolve(true) },
    ];
    mountPopup(onAnimationEnd => (
      <ModalAlertView
        title={title}
        content={question}
        actions={actions}
        onAnimationEnd={visible => {
          // A promise keeps its first answer, so after a press on yes the later `resolve(false)`
          // changes nothing.
          onAnimationEnd(visible);
          if (!visible) resolve(false);
        }}
      />
    ));
  });
}
