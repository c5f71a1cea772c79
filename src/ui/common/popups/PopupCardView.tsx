import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import type { StyleProp } from 'react-native';
import { CStyleSheet, Text, TouchableOpacity } from '../primitives';
import type { TextStyle, ViewStyle } from '../theme/resolve';
import { fittingText } from './fittingText';
import { Modal, type ModalProps } from './Modal';
import { mountPopup, type PopupHandle, type PopupOptions } from './mountPopup';
import { useOpenUntilClosed } from './useOpenUntilClosed';

export interface CardHandle extends PopupHandle {
  onCloseRef(): void;
}

export interface PopupCardViewProps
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
  content?: ReactNode;
  contentWrapStyle?: StyleProp<ViewStyle>;
  /** Without it the card has no button. */
  buttonText?: string;
  buttonWrapStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  onButtonClick?: () => void;
}

export function PopupCardView(props: PopupCardViewProps) {
  const { ref, content, contentWrapStyle, buttonText, buttonWrapStyle, buttonTextStyle, style, ...rest } =
    props;
  const { onButtonClick, onAnimationEnd, ...modal } = rest;
  const { visible, close } = useOpenUntilClosed();
  // A card is gone at once.
  const onClose = () => close(() => onAnimationEnd?.(false));
  useImperativeHandle(ref, () => ({ onClose, onCloseRef: onClose }));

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
      {fittingText(content, styles.text)}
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

export type CardOptions = PopupOptions<CardHandle> & Omit<PopupCardViewProps, 'onAnimationEnd'>;

/** A card in the centre around any content, closed by its button, its close mark or its owner. */
export function popupM({ isBackRemove, ...rest }: CardOptions) {
  mountPopup(onAnimationEnd => <PopupCardView {...rest} onAnimationEnd={onAnimationEnd} />, isBackRemove);
}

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
