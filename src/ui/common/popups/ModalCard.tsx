import { isValidElement, type ReactNode } from 'react';
import { type StyleProp, useWindowDimensions } from 'react-native';
import { Text, TouchableOpacity, View } from '../primitives';
import { textOrElement } from '../primitives/textOrElement';
import type { TextStyle, ViewStyle } from '../theme/resolve';
import { modalStyles as styles } from './modalStyles';

/** A button of an alert or a line of an action list. */
export interface ModalAction {
  text: string;
  /** The popup closes after it; when it gives a promise, once that is fulfilled. */
  onPress?: () => unknown;
  style?: 'default' | 'cancel' | StyleProp<TextStyle>;
}

export interface ModalCardProps {
  title?: ReactNode;
  children?: ReactNode;
  footer?: ModalAction[];
  /** How the footer's buttons stand: up to two in a row, unless this says otherwise. */
  footerDirection?: 'row' | 'column';
  /** Lists the footer's actions below each other, aligned to the left. */
  operation?: boolean;
  /** Draws the close mark at the top right: "×" or an icon. */
  closable?: boolean;
  closeIcon?: ReactNode;
  closeWrap?: StyleProp<ViewStyle>;
  close?: StyleProp<TextStyle>;
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  bodyStyle?: StyleProp<ViewStyle>;
}

const MAX_IN_ROW = 2;

const labelStyle = ({ style }: ModalAction) => {
  if (!style || style === 'cancel') return undefined;
  return style === 'default' ? styles.defaultLabel : (style as StyleProp<TextStyle>);
};

interface ActionsProps extends Pick<ModalCardProps, 'operation' | 'footerDirection'> {
  actions: ModalAction[];
}

function Actions({ actions, operation, footerDirection }: ActionsProps) {
  const direction = footerDirection ?? (actions.length <= MAX_IN_ROW ? 'row' : 'column');
  const inRow = !operation && direction === 'row';
  return (
    <View style={inRow ? styles.buttonGroupH : styles.buttonGroupV}>
      {actions.map((action, index) => (
        <TouchableOpacity
          // biome-ignore lint/suspicious/noArrayIndexKey: labels may be equal, and the list never changes
          key={index}
          accessibilityRole="button"
          style={[
            inRow ? styles.buttonWrapH : styles.buttonWrapV,
            index === actions.length - 1 && styles.lastButton,
          ]}
          onPress={action.onPress}
        >
          <Text style={[styles.buttonText, operation && styles.buttonTextOperation, labelStyle(action)]}>
            {action.text}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

/** The white card of a modal with what belongs to it: title, body, buttons and close mark. */
export function ModalCard(props: ModalCardProps) {
  const { title, footer, closeIcon } = props;
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.innerContainer, { maxHeight: height * 0.8 }, props.style]}>
      {textOrElement(title, styles.header)}
      <View style={[styles.body, props.bodyStyle]}>{props.children}</View>
      {footer && (
        <Actions actions={footer} operation={props.operation} footerDirection={props.footerDirection} />
      )}
      {props.closable && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="关闭"
          hitSlop={10}
          style={[styles.closeWrap, props.closeWrap]}
          onPress={props.onClose}
        >
          {isValidElement(closeIcon) ? closeIcon : <Text style={[styles.close, props.close]}>×</Text>}
        </TouchableOpacity>
      )}
    </View>
  );
}
