/*
 * Draws an alert as a card in the centre and lets plain code open one and wait for the answer.
 * `alert` hands the view to mountPopup, whose `onAnimationEnd` travels through the remaining props
 * down to Modal. Pressed actions and the back key both end in the same `close`, which clears the
 * `visible` that Modal follows.
 */
import type { ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import type { PageNavigation } from '#/platform/navigation';
import { CStyleSheet, ScrollView } from '../primitives';
import { textOrElement } from '../primitives/textOrElement';
import type { ViewStyle } from '../theme/resolve';
import { Modal, type ModalProps } from './Modal';
import type { ModalAction } from './ModalCard';
import { mountPopup, useOpenUntilClosed } from './mountPopup';
import { useClosingActions } from './useClosingActions';

interface ModalAlertViewProps extends Pick<ModalProps, 'closable' | 'onAnimationEnd' | 'footerDirection'> {
  title?: ReactNode;
  content?: ReactNode;
  /**
   * Used as given; only `alert` puts a confirm button in place of an empty list.
   */
  actions: ModalAction[];
  style?: StyleProp<ViewStyle>;
  hideFooter?: boolean;
  contentCanScroll?: boolean;
  /** The back key does nothing: one of the actions has to be pressed. */
  insists?: boolean;
  /** Decides whether the back key closes the alert. If not, the key goes on to the page. */
  onBackHandler?: () => boolean;
}

export function ModalAlertView(props: ModalAlertViewProps) {
  const {
    content,
    actions,
    style,
    hideFooter,
    contentCanScroll = true,
    insists,
    onBackHandler,
    ...rest
  } = props;
  const { visible, close } = useOpenUntilClosed();
  // The second argument tells an answer from a dismissal: Modal's onClose and the back key call
  // `close` without it.
  const footer = useClosingActions(actions, pressed => close(undefined, pressed));
  // True means that the key has done its work. `insists` comes first, so the key is swallowed and
  // onBackHandler isn't even asked. Without a handler the alert closes; a handler that gives false
  // leaves it open and passes the key on.
  const onBack = () => {
    if (insists) return true;
    const closes = onBackHandler?.() ?? true;
    if (closes) close();
    return closes;
  };
  const body = textOrElement(content, styles.text);

  return (
    <Modal
      {...rest}
      transparent
      visible={visible}
      onClose={close}
      onBack={onBack}
      style={style}
      bodyStyle={styles.body}
      footer={hideFooter ? undefined : footer}
    >
      {contentCanScroll ? (
        <ScrollView style={styles.scroll} contentContainerStyle={styles.scrolled}>
          {body}
        </ScrollView>
      ) : (
        body
      )}
    </Modal>
  );
}

/**
 * One object shared by the alerts that bring no actions, so it must not be changed in place.
 */
export const confirmAction: ModalAction = { text: '确定', style: { color: '$primary_color' } };

/** A card in the centre that waits for an answer. Gives the pressed action's text, or nothing when it was dismissed. */
export function alert(
  title?: ReactNode,
  content?: ReactNode,
  actions: ModalAction[] = [],
  options?: Pick<ModalAlertViewProps, 'footerDirection' | 'insists' | 'onBackHandler'>,
  page?: PageNavigation,
) {
  // An empty list becomes one confirm button; with `insists` the back key couldn't close a card
  // without buttons.
  return mountPopup<string>(
    onAnimationEnd => (
      <ModalAlertView
        {...options}
        title={title}
        content={content}
        actions={actions.length > 0 ? actions : [confirmAction]}
        onAnimationEnd={onAnimationEnd}
      />
    ),
    page,
  );
}

/**
 * `body` centres its children, so `scroll` has to stretch itself to the full width, and `scrolled`
 * centres the text again inside it.
 */
const styles = CStyleSheet.create({
  body: { marginTop: 8, alignItems: 'center' },
  text: { color: '$text_color_sub', fontSize: '$font_size', lineHeight: 22, textAlign: 'center' },
  scroll: { alignSelf: 'stretch' },
  scrolled: { alignItems: 'center' },
});
