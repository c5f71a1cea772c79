import {
  isValidElement,
  type ReactElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useRef,
} from 'react';
import {
  type ImageStyle,
  Platform,
  type StyleProp,
  StyleSheet,
  Text,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { isEmpty } from '#/platform/functions';
import { FieldArea } from '../../base/core/FieldArea';
import { TouchableWithoutFeedback } from '../../base/core/touchables';
import { Input } from '../../base/Input';
import { useStyles, useTheme } from '../../common/theme/plainStyles';
import { ImageIcon } from '../ImageIcon';
import { type RowHeight, rowHeight } from '../rowHeight';
import { createStyles, type InputItemStyles } from './styles';
import { type InputKind, isGrouped, keyboardFor, readTyped } from './typed';

type Replaced = 'value' | 'style' | 'onChange' | 'onFocus' | 'onBlur' | 'onPress' | 'children';
type Value = string | number | null | ReactElement;

/** What isn't named here reaches the text field. */
interface InputItemProps extends Omit<TextInputProps, Replaced>, RowHeight {
  type?: InputKind;
  /** Without this property the field keeps its text itself. Only a row that isn't `editable` shows an element. */
  value?: Value;
  /** The text as it is to be shown, and the digits alone of a phone or card number. */
  onChange?: (text: string, raw: string) => void;
  /** Told `value`, not the text of the field. */
  onFocus?: (value?: Value) => void;
  onBlur?: (value?: Value) => void;
  /** A press on a row that isn't `editable`. */
  onPress?: () => void;
  /** Goes before `onPress`. */
  onClick?: () => void;
  /** Offers to clear the text. */
  clear?: boolean;
  extra?: string | ReactElement;
  onExtraClick?: () => void;
  /** "right" marks a row that leads to another page. */
  arrow?: 'right' | (string & {}) | false;
  error?: boolean;
  onErrorClick?: () => void;
  /** The width of the label in characters. */
  labelNumber?: number;
  textAlign?: 'left' | 'center' | 'right';
  /** The last row of a group has no line under it, like one without `border`. */
  last?: boolean;
  border?: boolean;
  unEditableStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  styles?: InputItemStyles;
  /** The label. */
  children?: ReactNode;
  ref?: Ref<TextInput>;
}

const around = { top: 10, bottom: 10, left: 10, right: 10 };
const textOf = (value: Value | undefined) => (isValidElement(value) ? '' : String(value ?? ''));

/** A row of a form: a label and a text to type, or a value that another page chooses. */
export function InputItem(props: InputItemProps) {
  const { type = 'text', value, editable = true, clear = false, maxLength, ref, ...rest } = props;
  const { onChange, onChangeText, onFocus, onBlur, onPress, onClick, ...row } = rest;
  const { extra = '', onExtraClick, arrow, error = false, onErrorClick, labelNumber = 4, ...frame } = row;
  const { last, border = true, height, autoHeight, unEditableStyle, style, ...content } = frame;
  const { styles: overrides, children, textAlign = 'left', ...field } = content;
  const fieldRef = useRef<TextInput>(null);
  useImperativeHandle(ref, () => fieldRef.current as TextInput, []);
  const theme = useTheme();
  const styles = useStyles(createStyles, overrides);

  const input = () => (
    <Input
      keyboardType={keyboardFor(type)}
      secureTextEntry={type === 'password'}
      {...field}
      {...('value' in props && { value: textOf(value) })}
      ref={fieldRef}
      textAlign={textAlign}
      // Blanks between the groups would take the place of the last digits.
      maxLength={isGrouped(type) ? undefined : maxLength}
      onChange={typed => {
        onChangeText?.(typed);
        onChange?.(...readTyped(typed, type, maxLength));
      }}
      onFocus={() => onFocus?.(value)}
      onBlur={() => onBlur?.(value)}
      clearButtonMode={clear ? 'while-editing' : 'never'}
      clearable={clear && Platform.OS !== 'ios'}
      suffixIcon={() => (
        <View collapsable={false} hitSlop={around} style={styles.clear}>
          <ImageIcon icon="/icon/new/icon_close_circle" size={12} />
        </View>
      )}
      style={own.field}
      styles={{
        inputInnerContent: {
          marginRight: 0,
          ...StyleSheet.flatten([styles.input, error && styles.inputErrorColor]),
        },
      }}
    />
  );
  const chosen = () =>
    typeof value === 'string' || typeof value === 'number' ? (
      <Text style={[styles.uneditable, { textAlign }, unEditableStyle]}>
        {textOf(value) || field.placeholder}
      </Text>
    ) : (
      value
    );

  const item = (
    <FieldArea
      field={editable ? fieldRef : undefined}
      style={[
        styles.container,
        (last || !border) && own.noBorder,
        field.multiline && styles.multipleLine,
        rowHeight({ height, autoHeight }),
        style,
      ]}
    >
      {isValidElement(children)
        ? children
        : !isEmpty(children) && (
            <Text
              allowFontScaling={false}
              style={[styles.text, { width: theme.$font_size_base * labelNumber * 1.05 }]}
            >
              {children}
            </Text>
          )}
      {editable ? input() : chosen()}
      {!isEmpty(extra) && (
        <TouchableWithoutFeedback onPress={onExtraClick}>
          <View style={own.extra}>
            {isValidElement(extra) ? (
              extra
            ) : (
              <Text style={[styles.extra, { width: extra.length * theme.$font_size_md }]}>{extra}</Text>
            )}
          </View>
        </TouchableWithoutFeedback>
      )}
      {arrow === 'right' && (
        <ImageIcon icon="/icon/new/icon_grey_arrow_right" style={styles.arrow as StyleProp<ImageStyle>} />
      )}
      {error && (
        <TouchableWithoutFeedback accessibilityLabel="错误" onPress={onErrorClick}>
          <View style={styles.errorIcon} />
        </TouchableWithoutFeedback>
      )}
    </FieldArea>
  );
  if (editable) return item;
  return (
    <TouchableWithoutFeedback accessibilityRole="button" onPress={onClick ?? onPress}>
      {item}
    </TouchableWithoutFeedback>
  );
}

const own = StyleSheet.create({
  noBorder: { borderBottomWidth: 0 },
  field: { flex: 1, borderWidth: 0, paddingLeft: 0 },
  // A line of text is too low for a finger.
  extra: { alignSelf: 'stretch', justifyContent: 'center' },
});
