/*
 * Lays out a form row from a title part, an input and optional extras such as an error message, a
 * character count and a suffix. The type and direction decide between title beside text and title
 * above it, and a textarea moves its error up to the title. Styles are resolved once here and
 * shared with FieldTitle. The value stays with the caller; the field keeps nothing but a ref to
 * its input.
 */
import { type ReactNode, useImperativeHandle, useRef } from 'react';
import { type StyleProp, Text, type TextInput, View, type ViewStyle } from 'react-native';
import { FieldArea } from '../core/FieldArea';
import { Input, type InputProps } from '../Input';
import { useStyleNew, useThemeNew } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';
import { FieldTitle, type FieldTitleProps } from './FieldTitle';
import { createStyles } from './styles';

/**
 * Field passes these to the input one by one, so a name added here must also be added where Input
 * is rendered. Placeholder and clearable get defaults there: a missing clearable means true, while
 * an explicit false is kept.
 */
type Handed =
  | 'value'
  | 'onChange'
  | 'onFocus'
  | 'onBlur'
  | 'placeholder'
  | 'clearable'
  | 'textAlign'
  | 'maxLength'
  | 'keyboardType'
  | 'autoFocus'
  | 'ref';

export interface FieldProps extends FieldTitleProps, Pick<InputProps, Handed> {
  /**
   * The last member lets other strings through while editors still suggest the named ones. Other
   * values behave like "default".
   */
  type?: 'default' | 'textarea' | 'password' | (string & {});
  /** "column" puts the title above the text. */
  direction?: 'row' | 'column';
  /** Several lines beside the title. */
  mutiline?: boolean;
  inputIcon?: InputProps['prefixIcon'];
  /** Colours the text. The message shows with or without it. */
  error?: boolean;
  /** Counts the characters of a textarea that has a `maxLength`. */
  showLimit?: boolean;
  /** Without it the text is as high as its lines. */
  inputHeight?: number;
  /** Takes the place of icon, title and subtitle; like the suffix not over a textarea. */
  renderPrefix?: () => ReactNode;
  renderSuffix?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
  inputWrapperStyle?: StyleProp<ViewStyle>;
  /**
   * Merged key by key over the field's own: an inputInnerContent given here replaces margin,
   * height, font size and error colour together.
   */
  inputInnerStyles?: InputProps['styles'];
}

/** A row of a form: a title and the text to type. */
export function Field(props: FieldProps) {
  // The count reads the value prop, so a textarea without one stays at 0, as in 0/10. It counts
  // UTF-16 units, in which many emoji take two.
  const { value, type, mutiline = false, error, errorText, showLimit = true, maxLength, inputHeight } = props;
  const field = useRef<TextInput>(null);
  // The input is needed here as well as by the caller, so the caller's ref is filled from the
  // inner one. React attaches the input's ref before it makes this handle, which is why the cast
  // holds.
  useImperativeHandle(props.ref, () => field.current as TextInput, []);
  const theme = useThemeNew();
  // FieldTitle receives these after the spread props; in the other order the caller's raw
  // overrides would replace the resolved styles.
  const styles = useStyleNew(createStyles, props.styles);
  const textarea = type === 'textarea';
  // A textarea stands under its title even when the direction says "row".
  const column = textarea || props.direction === 'column';

  const innerContent = {
    marginRight: theme.input_margin_r,
    height: typeof inputHeight === 'number' ? inputHeight : 'auto',
    fontSize: theme.font_size_md,
    ...(error && { color: theme.error_color }),
    ...(textarea && { textAlignVertical: 'top' }),
  } as const;

  return (
    <FieldArea
      field={props.disabled ? undefined : field}
      style={[
        styles.wrapper,
        column && { flexDirection: 'column', alignItems: 'flex-start' },
        mutiline && { alignItems: 'flex-start' },
        props.style,
      ]}
    >
      <View style={styles.prefixWrapper}>
        {props.renderPrefix && !textarea ? (
          props.renderPrefix()
        ) : (
          <FieldTitle {...props} textarea={textarea} styles={styles} />
        )}
      </View>
      <View
        style={[
          column ? { alignSelf: 'stretch', marginTop: theme.input_text_margin_t } : { flex: 1 },
          props.inputWrapperStyle,
        ]}
      >
        <Input
          ref={field}
          value={value}
          onChange={props.onChange}
          onFocus={props.onFocus}
          onBlur={props.onBlur}
          placeholder={props.placeholder ?? '请输入'}
          clearable={props.clearable ?? true}
          disabled={props.disabled}
          textAlign={props.textAlign}
          maxLength={maxLength}
          keyboardType={props.keyboardType}
          autoFocus={props.autoFocus}
          hideIconOnFocus={false}
          prefixIcon={props.inputIcon}
          secureTextEntry={type === 'password'}
          multiline={textarea || mutiline}
          {...(error && { placeholderTextColor: theme.error_color, selectionColor: theme.error_color })}
          style={[{ borderWidth: 0 }, column && { width: '100%', paddingLeft: 0 }]}
          styles={{ inputInnerContent: innerContent, ...props.inputInnerStyles }}
        />
        {errorText && !textarea && <Text style={styles.errorTextStyle}>{errorText}</Text>}
        {textarea && showLimit && typeof maxLength === 'number' && (
          <Text style={styles.limitTextStyle}>{`${value?.length ?? 0}/${maxLength}`}</Text>
        )}
      </View>
      {!textarea && props.renderSuffix?.()}
    </FieldArea>
  );
}
