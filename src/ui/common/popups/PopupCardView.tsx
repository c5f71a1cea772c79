/*
 * Shows a card in the centre of the screen around any content and hands its opener an answer.
 * popupM mounts the view through mountPopup, whose promise settles as soon as the card begins to
 * close. The button, the close mark, the handle and the content's own closer share one close, of
 * which the first call counts. What follows that close reports onAnimationEnd(false), and on this
 * mountPopup takes the card away without waiting for an animation.
 */
import { type Ref, useImperativeHandle } from 'react';
import type { StyleProp } from 'react-native';
import { CStyleSheet, Text, TouchableOpacity } from '../primitives';
import type { TextStyle, ViewStyle } from '../theme/resolve';
import { fittingText } from './fittingText';
import { Modal, type ModalProps } from './Modal';
import { mountPopup, type PopupContent, type PopupHandle, useOpenUntilClosed } from './mountPopup';

export interface CardHandle extends PopupHandle {
  onCloseRef(): void;
}

interface PopupCardViewProps<Answer = unknown>
  extends Pick<
    ModalProps,
    | 'style'
    | 'maskStyle'
    | 'maskClosable'
    | 'closable'
    | 'closeIcon'
    | 'closeWrap'
    | 'close'
    | 'onAnimationEnd'
  > {
  ref?: Ref<CardHandle>;
  content?: PopupContent<Answer>;
  contentWrapStyle?: StyleProp<ViewStyle>;
  /** Without it the card has no button. */
  buttonText?: string;
  buttonWrapStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  onButtonClick?: () => void;
}

export function PopupCardView<Answer>(props: PopupCardViewProps<Answer>) {
  const { ref, content, contentWrapStyle, buttonText, buttonWrapStyle, buttonTextStyle, style, ...rest } =
    props;
  // Both are kept out of the spread: the button's callback is no business of Modal, and the other
  // is also needed here to report the end.
  const { onButtonClick, onAnimationEnd, ...modal } = rest;
  const { visible, close } = useOpenUntilClosed();
  // A card is gone at once.
  const leave = (answer?: Answer) => close(() => onAnimationEnd?.(false), answer);
  // Takes no argument, so that whatever a caller passes, such as a press event, can't become the
  // answer.
  const onClose = () => leave();
  useImperativeHandle(ref, () => ({ onClose, onCloseRef: onClose }));

  // The button gives no answer: the promise resolves with undefined, then onButtonClick runs, and
  // the report that removes the card comes last. A second press finds the closing already recorded
  // and runs nothing.
  const pressButton = () =>
    close(() => {
      onButtonClick?.();
      onAnimationEnd?.(false);
    });
  return (
    <Modal
      {...modal}
      transparent
      visible={visible}
      onClose={onClose}
      onAnimationEnd={onAnimationEnd}
      style={[style, { paddingTop: 0 }]}
      bodyStyle={[styles.body, contentWrapStyle]}
    >
      {fittingText(typeof content === 'function' ? content(leave) : content, styles.text)}
      {buttonText ? (
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={6}
          style={[styles.buttonWrapStyle, buttonWrapStyle]}
          onPress={pressButton}
        >
          <Text style={[styles.buttonText, buttonTextStyle]}>{buttonText}</Text>
        </TouchableOpacity>
      ) : null}
    </Modal>
  );
}

/** A card in the centre around any content, closed by its button, its close mark or its owner. */
export function popupM<Answer>(options: Omit<PopupCardViewProps<Answer>, 'onAnimationEnd'>) {
  return mountPopup<Answer>(onAnimationEnd => <PopupCardView {...options} onAnimationEnd={onAnimationEnd} />);
}

/**
 * The button's radius of 14 is half its height of 28, which makes its ends round.
 */
const styles = CStyleSheet.create({
  body: { marginTop: 8, alignItems: 'center', backgroundColor: 'transparent' },
  // As far from the card's edges as from the close mark.
  text: { marginTop: 8, marginHorizontal: 24, color: '$text_color_sub', textAlign: 'center' },
  buttonWrapStyle: {
    width: 80,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$primary_color',
  },
  buttonText: { color: '$text_color_revert', fontSize: '$font_size_hint' },
});
