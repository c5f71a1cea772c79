/*
 * Wraps the base kit's `Field` with this theme's defaults and a filter for what is typed. On the
 * way in a string value is grouped for display; on the way out the typed text passes through
 * `validTextOnChange` before the owner sees it. The owner holds the value, and props that aren't
 * picked out go to `Field` untouched.
 */
import type { StyleProp } from 'react-native';
import { groupedText, type TypedText, validTextOnChange } from '#/ui/base/core/validTextOnChange';
import { Field, type FieldProps } from '#/ui/base/Field/Field';
import { CStyleSheet, View } from '../primitives';
import { rowLine } from '../rowLine';
import { useStyles, useTheme } from '../theme/Provider';
import { getTransFormedStyle, type ThemeStyle, type ViewStyle } from '../theme/resolve';

type NamedStyles<Styles> = { [Name in keyof Styles]?: StyleProp<ThemeStyle> };
/**
 * These are taken out of the base type because they are declared again below with styles that may
 * hold theme tokens.
 */
type Replaced = 'style' | 'styles' | 'inputInnerStyles' | 'inputWrapperStyle';

/** What isn't named here reaches the base kit's field. */
export interface TextInputProps extends Omit<FieldProps, Replaced> {
  /** Other names of `title` and `require`, which go before them. */
  prefix?: string;
  required?: FieldProps['require'];
  /** What may be typed. The filter also cuts the text to `maxLength`. */
  inputType?: TypedText['inputType'];
  styles?: NamedStyles<NonNullable<FieldProps['styles']>>;
  inputInnerStyles?: NamedStyles<NonNullable<FieldProps['inputInnerStyles']>>;
  inputWrapperStyle?: StyleProp<ViewStyle>;
  lineStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A row of a form to type in, with a line under it. */
export function TextInput({
  title,
  prefix,
  require,
  required,
  inputType,
  maxLength,
  value,
  onChange,
  styles,
  inputInnerStyles,
  inputWrapperStyle,
  lineStyle,
  style,
  ...field
}: TextInputProps) {
  // Read from `field` without being removed, so `Field` receives these three as well.
  const { type, inputHeight, error } = field;
  const { theme } = useTheme();
  const innerDefaults = {
    inputInnerContent: {
      height: typeof inputHeight === 'number' ? inputHeight : 'auto',
      marginRight: 4,
      color: error ? '$error_color' : '$text_color',
      fontSize: '$font_size',
      ...(type === 'textarea' && { textAlignVertical: 'top' }),
    },
  } satisfies Record<string, ThemeStyle>;

  // `title` and `require` win unless they are null or undefined, so an empty title or a `require`
  // of false still beats the other name. `maxLength` is left to the filter and not passed on,
  // since grouping lengthens the shown text: 138 5613 8000 has 13 characters for 11 digits.
  return (
    <View style={[own.row, style]}>
      <Field
        {...field}
        title={title ?? prefix}
        require={require ?? required}
        value={typeof value === 'string' ? groupedText(value, inputType) : value}
        onChange={onChange && (text => onChange(validTextOnChange({ text, inputType, maxLength })))}
        styles={useStyles(fieldDefaults, styles)}
        inputInnerStyles={useStyles(innerDefaults, inputInnerStyles)}
        inputWrapperStyle={getTransFormedStyle(theme, inputWrapperStyle)}
      />
      <View style={[rowLine, lineStyle]} />
    </View>
  );
}

const fieldDefaults = CStyleSheet.create({ titleStyle: { fontSize: '$font_size', fontWeight: 'bold' } });

const own = CStyleSheet.create({ row: { backgroundColor: '$container_bg_color' } });
