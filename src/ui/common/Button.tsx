/*
 * Draws a pressable box whose background, border and label colour come together from one entry of
 * a table, picked by `type`. The entry goes whole into the box's style, and its `color` is handed
 * on to the label. The same `type` also decides whether a press counts, unless `disabled` is a
 * boolean. A child that is a React element is drawn as it stands, without the label's styles.
 */
import { isValidElement } from 'react';
import type { StyleProp } from 'react-native';
import { CStyleSheet, FittingText, Text, TouchableOpacity, type TouchableOpacityProps } from './primitives';
import type { TextStyle, Token, ViewStyle } from './theme/resolve';
import { themeSize } from './theme/sets';

/** The box of a button, with the colour of its label. */
type ButtonLook = ViewStyle & { color?: string };

const outlined = (color: Token): ButtonLook => ({ color, borderColor: color, borderWidth: 1 });

const looks = {
  normal: { backgroundColor: '$container_bg_color', color: '$primary_color' },
  primary: { backgroundColor: '$primary_color', color: '$container_bg_color' },
  disabled: { backgroundColor: '$primary_color | 4D', color: '$container_bg_color | B3' },
  'disabled-above-colored': { backgroundColor: '$container_bg_color | 4D', color: '$primary_color | B3' },
  'ghost-primary': outlined('$primary_color'),
  'ghost-primary-disabled': outlined('$primary_color | 4D'),
  'ghost-normal': outlined('$container_bg_color'),
  'ghost-normal-disabled': outlined('$container_bg_color | 4D'),
  finished: { backgroundColor: '$text_color_forbidden', color: '$text_color_revert' },
  'ghost-finished': { ...outlined('$text_color_sub'), backgroundColor: '$container_bg_color' },
} satisfies Record<string, ButtonLook>;

/**
 * Matched against `type` even if the looks come from `config`, so an entry there under one of
 * these names blocks presses too. `finished` isn't listed and stays pressable unless `disabled` is
 * true.
 */
const disabledTypes = [
  'disabled',
  'disabled-above-colored',
  'ghost-normal-disabled',
  'ghost-primary-disabled',
];

export interface ButtonProps extends Omit<TouchableOpacityProps, 'disabled'> {
  /** One of the looks above, or of `config`. Services send it too, so any text is allowed. */
  type?: keyof typeof looks | (string & {});
  /** Takes the place of all looks. */
  config?: Record<string, ButtonLook>;
  textStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  radius?: number | Token;
  /** Decides alone if it is a flag; otherwise the type does. */
  disabled?: unknown;
}

export function Button({
  type = 'primary',
  config = looks,
  children,
  textStyle,
  numberOfLines = 1,
  radius,
  activeOpacity = 0.9,
  disabled,
  style,
  ...rest
}: ButtonProps) {
  // A type that the table lacks gets the built-in primary look, even if `config` has a `primary`
  // of its own.
  const look: ButtonLook = (config as Record<string, ButtonLook>)[type] ?? looks.primary;
  const Label = numberOfLines > 1 ? Text : FittingText;
  // `rest` comes before the computed props, so those win. The owner's `style` is last and beats
  // the box: `ConfirmBtns` makes it 40 high instead of 49 this way.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...rest}
      activeOpacity={activeOpacity}
      disabled={typeof disabled === 'boolean' ? disabled : disabledTypes.includes(type)}
      style={[look, { borderRadius: radius || '$borderRadius_m' }, styles.box, style]}
    >
      {isValidElement(children) ? (
        children
      ) : (
        <Label
          numberOfLines={numberOfLines}
          style={[{ color: look.color }, styles.label, numberOfLines > 1 && styles.lines, textStyle]}
        >
          {children}
        </Label>
      )}
    </TouchableOpacity>
  );
}

const styles = CStyleSheet.create({
  box: { height: 49, paddingHorizontal: 4, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: '$font_size', textAlign: 'center' },
  lines: { lineHeight: themeSize.$font_size_line_height },
});
