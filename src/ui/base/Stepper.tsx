import type { ReactNode } from 'react';
import {
  type StyleProp,
  TextInput,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { PressWeight } from '#/platform/takingPresses';
import { FieldArea } from './core/FieldArea';
import { type StepperRules, useStepper } from './core/useStepper';
import { Icon } from './icons/Icon';
import type { IconName } from './icons/iconSvgMap';
import type { ThemeNew } from './theme';
import { useStyleNew, useThemeNew } from './theme/hooks';
import type { StyleOverrides } from './theme/mergeStyles';

const button = (theme: ThemeNew) =>
  ({
    width: theme.stepper_button_size,
    height: theme.stepper_button_size,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: theme.border_color,
    borderTopWidth: 1,
    borderBottomWidth: 1,
  }) satisfies ViewStyle;

const createStyles = (theme: ThemeNew) => ({
  wrapper: { flexDirection: 'row' } satisfies ViewStyle,
  minusWrapper: { ...button(theme), borderLeftWidth: 1 },
  plusWrapper: { ...button(theme), borderRightWidth: 1 },
  inputWrapper: {
    width: theme.stepper_input_width,
    height: theme.stepper_button_size,
    justifyContent: 'center',
    borderColor: theme.border_color,
    borderWidth: 1,
  } satisfies ViewStyle,
  input: { fontSize: theme.font_size, textAlign: 'center' } satisfies TextStyle,
  normalText: { color: theme.text_color },
  disabledText: { color: theme.text_color_forbidden },
  minusHitSlop: { top: 10, bottom: 10, left: 20 },
  plusHitSlop: { top: 10, bottom: 10, right: 20 },
});

export interface StepperProps extends StepperRules {
  /** Of the outer corners. */
  borderRadius?: number;
  noInputBorder?: boolean;
  noButtonBorder?: boolean;
  /** These draw the faces of the buttons. */
  renderMinus?: (disabled: boolean) => ReactNode;
  renderPlus?: (disabled: boolean) => ReactNode;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

const noBorder = { borderTopWidth: 0, borderBottomWidth: 0, borderLeftWidth: 0, borderRightWidth: 0 };

/** A number between a minus and a plus, which can be typed too. Its owner keeps the number. */
export function Stepper({ borderRadius: radius = 2, noInputBorder, noButtonBorder, ...props }: StepperProps) {
  const theme = useThemeNew();
  const styles = useStyleNew(createStyles, props.styles);
  const { field, minus, plus } = useStepper(props);

  const face = (icon: IconName, disabled: boolean, box: ViewStyle[]) => (
    <View style={[box, noButtonBorder && noBorder]}>
      <Icon icon={icon} size={16} color={disabled ? theme.text_color_forbidden : theme.primary_color} />
    </View>
  );
  const leftCorners = { borderTopLeftRadius: radius, borderBottomLeftRadius: radius };
  const rightCorners = { borderTopRightRadius: radius, borderBottomRightRadius: radius };

  // The framework's own touchables: a step starts from the typed number, which isn't sent before it.
  return (
    <PressWeight value="light">
      <View style={[styles.wrapper, props.style]}>
        <TouchableOpacity accessibilityLabel="减少" hitSlop={styles.minusHitSlop} {...minus}>
          {props.renderMinus
            ? props.renderMinus(minus.disabled)
            : face('icon_minus_outlined', minus.disabled, [styles.minusWrapper, leftCorners])}
        </TouchableOpacity>
        <FieldArea
          field={props.disabled ? undefined : field.ref}
          style={[styles.inputWrapper, noInputBorder && noBorder]}
        >
          <TextInput
            {...field}
            style={[styles.input, props.disabled ? styles.disabledText : styles.normalText]}
          />
        </FieldArea>
        <TouchableOpacity accessibilityLabel="增加" hitSlop={styles.plusHitSlop} {...plus}>
          {props.renderPlus
            ? props.renderPlus(plus.disabled)
            : face('icon_plus_outlined', plus.disabled, [styles.plusWrapper, rightCorners])}
        </TouchableOpacity>
      </View>
    </PressWeight>
  );
}
