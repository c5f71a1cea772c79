import { isValidElement, type ReactNode, type Ref, useImperativeHandle } from 'react';
import { useWindowDimensions } from 'react-native';
import {
  CStyleSheet,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from '../primitives';
import { textOrElement } from '../primitives/textOrElement';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';
import { fittingText } from './fittingText';
import { Modal } from './Modal';
import { mountPopup, type PopupContent, type PopupHandle, useOpenUntilClosed } from './mountPopup';
import { popupStyles } from './popupStyles';

/** Each does what a press on that part of the sheet does. */
export interface SheetHandle extends PopupHandle {
  onOk(): void;
  onDismiss(): void;
}

interface PopupSheetViewProps<Answer = unknown> {
  ref?: Ref<SheetHandle>;
  title?: ReactNode;
  dismissText?: ReactNode;
  okText?: ReactNode;
  content?: PopupContent<Answer>;
  leftDisable?: boolean;
  /** Takes the place of the whole header row. */
  headerEl?: ReactNode;
  maskClosable?: boolean;
  styles?: StyleOverrides<typeof popupStyles>;
  /** These run when the sheet begins to close. */
  onDismiss?: () => void;
  onOk?: () => void;
  onMaskClose?: () => void;
  onAnimationEnd?: (visible: boolean) => void;
}

/** A text's style places it, an element needs a place. */
const atSide = (content: ReactNode, textStyle: StyleProp<TextStyle>, place: ViewStyle) =>
  isValidElement(content) ? <View style={place}>{content}</View> : textOrElement(content, textStyle);

export function PopupSheetView<Answer>({
  ref,
  title = '标题',
  dismissText = '',
  okText = '确定',
  content,
  leftDisable = false,
  headerEl,
  maskClosable = true,
  styles: overrides,
  onAnimationEnd,
  ...callbacks
}: PopupSheetViewProps<Answer>) {
  const styles = useStyles(popupStyles, overrides);
  const { height } = useWindowDimensions();
  const { visible, close } = useOpenUntilClosed();
  const leave = (answer?: Answer) => close(callbacks.onMaskClose, answer);
  const handle = {
    onDismiss: () => close(callbacks.onDismiss),
    onOk: () => close(callbacks.onOk),
    onClose: () => leave(),
  };
  useImperativeHandle(ref, () => handle);

  const header = (
    <View style={styles.header}>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={1}
        style={styles.headerItem}
        disabled={leftDisable || dismissText === ''}
        onPress={handle.onDismiss}
      >
        {atSide(dismissText, [styles.actionText, styles.dismissText], sheet.left)}
      </TouchableOpacity>
      <View style={styles.headerItem}>
        {isValidElement(title) ? (
          title
        ) : (
          <View style={sheet.title}>{textOrElement(title, styles.title, 1)}</View>
        )}
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={1}
        style={styles.headerItem}
        onPress={handle.onOk}
      >
        {atSide(okText, [styles.actionText, styles.okText], sheet.right)}
      </TouchableOpacity>
    </View>
  );
  return (
    <Modal
      popup
      animationType="slide-up"
      visible={visible}
      maskClosable={maskClosable}
      wrapStyle={styles.modal}
      // The header and some of the mask stay in sight.
      style={{ maxHeight: height * 0.9 }}
      onClose={handle.onClose}
      onAnimationEnd={onAnimationEnd}
    >
      {isValidElement(headerEl) ? <View>{headerEl}</View> : header}
      {fittingText(typeof content === 'function' ? content(leave) : content, [
        styles.contentText,
        styles.actionText,
        styles.dismissText,
      ])}
    </Modal>
  );
}

export interface SheetOptions<Answer>
  extends Pick<
    PopupSheetViewProps<Answer>,
    'ref' | 'title' | 'content' | 'leftDisable' | 'maskClosable' | 'styles' | 'onMaskClose'
  > {
  left?: ReactNode;
  right?: ReactNode;
  leftAction?: () => void;
  rightAction?: () => void;
  header?: ReactNode;
  /** Pages give these; the content keeps its own height, as far as the window has room for it. */
  maxContentHeight?: number;
  minContentHeight?: number;
}

/** A sheet that slides up from the bottom, with a header row of two actions around its title. */
export function popup<Answer>(options: SheetOptions<Answer>) {
  const { left, right, leftAction, rightAction, header, ...rest } = options;
  return mountPopup<Answer>(onAnimationEnd => (
    <PopupSheetView
      {...rest}
      dismissText={left}
      okText={right}
      onDismiss={leftAction}
      onOk={rightAction}
      headerEl={header}
      onAnimationEnd={onAnimationEnd}
    />
  ));
}

const sheet = CStyleSheet.create({
  // The texts beside it leave some of their room.
  title: { marginHorizontal: -24 },
  left: { alignSelf: 'flex-start', marginLeft: 16 },
  right: { alignSelf: 'flex-end', marginRight: 16 },
});
