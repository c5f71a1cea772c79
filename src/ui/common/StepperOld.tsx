/*
 * Draws a field between two buttons and leaves the counting to `useStepper`, which returns the
 * props for each of the three. What this code adds is the looks and a number of its own for owners
 * that keep none. A change goes through the wrapped `onChange`, which stores the number first and
 * then tells the owner.
 */
import { useState } from 'react';
import { type ColorValue, Pressable, type StyleProp } from 'react-native';
import { PressWeight } from '#/platform/takingPresses';
import { type StepperRules, useStepper } from '#/ui/base/core/useStepper';
import { CStyleSheet, Text, TextInput, View } from './primitives';
import type { StyleOverrides } from './theme/mergeStyles';
import { useStyles } from './theme/Provider';
import type { ViewStyle } from './theme/resolve';

const stepperStyles = CStyleSheet.create({
  container: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  input: {
    flex: 1,
    minWidth: 0,
    paddingHorizontal: 8,
    textAlign: 'center',
    fontSize: '$font_size_md',
    color: '$text_color',
  },
  stepWrap: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '$border_color',
    borderRadius: '$borderRadius_l',
    backgroundColor: '$container_bg_color',
  },
  stepText: { textAlign: 'center', fontSize: 20, lineHeight: 24, color: '$text_color_sub' },
  // Lighter than the sign, which would vanish otherwise.
  stepDisabled: { borderColor: '$border_color', backgroundColor: '$border_color' },
});

const stepperColours = {
  disabledStepTextColor: '$text_color_sub',
  /** While a finger is on the button. */
  highlightStepTextColor: '$primary_color',
  highlightStepBorderColor: '$primary_color',
} satisfies Record<string, ColorValue>;

interface StepperOldProps extends StepperRules {
  /** The first number, for owners that don't keep it themselves. */
  defaultValue?: number;
  style?: StyleProp<ViewStyle>;
  /**
   * Takes two kinds of entries side by side: styles for the parts, and plain colours under the
   * names in `stepperColours`.
   */
  styles?: StyleOverrides<typeof stepperStyles> & { [Name in keyof typeof stepperColours]?: ColorValue };
}

/** A number between two square buttons, which can be typed too. */
export function StepperOld({ defaultValue, style, styles: overrides, ...rules }: StepperOldProps) {
  const styles = useStyles(stepperStyles, overrides as StyleOverrides);
  // Also picks up the style entries of `overrides`, which does no harm because only the three
  // colour names are read from it.
  const colours = { ...stepperColours, ...overrides };
  // `defaultValue` counts at the first drawing only; a later change of it has no effect.
  const [own, setOwn] = useState(defaultValue);
  // `value` and `onChange` must follow the spread, or the owner's would replace them. The owner's
  // number goes before the own one, which steps in when `value` is absent.
  const { field, minus, plus } = useStepper({
    ...rules,
    value: rules.value ?? own,
    onChange(value, source) {
      setOwn(value);
      rules.onChange?.(value, source);
    },
  });

  // The disabled styles come after the pressed ones and so win if both apply. With `hitSlop` the
  // square of 28 takes presses over 48.
  const button = (sign: string, label: string, step: typeof minus) => (
    <Pressable accessibilityRole="button" accessibilityLabel={label} hitSlop={10} {...step}>
      {({ pressed }) => (
        <View
          style={[
            styles.stepWrap,
            pressed && { borderColor: colours.highlightStepBorderColor },
            step.disabled && styles.stepDisabled,
          ]}
        >
          <Text
            style={[
              styles.stepText,
              pressed && { color: colours.highlightStepTextColor },
              step.disabled && { color: colours.disabledStepTextColor },
            ]}
          >
            {sign}
          </Text>
        </View>
      )}
    </Pressable>
  );
  return (
    <PressWeight value="light">
      <View style={[styles.container, style]}>
        {button('−', '减少', minus)}
        <TextInput {...field} style={styles.input} />
        {button('+', '增加', plus)}
      </View>
    </PressWeight>
  );
}
