import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  type TouchableWithoutFeedbackProps,
  View,
  type ViewStyle,
} from 'react-native';
import { TouchableWithoutFeedback } from '#/ui/base/core/touchables';
import { type StyleOverrides, type Theme, useStyles } from '../common/theme/plainStyles';

interface ButtonProps extends Omit<TouchableWithoutFeedbackProps, 'style' | 'onPress'> {
  type?: 'default' | 'primary' | 'important' | 'outlined';
  size?: 'large' | 'normal' | 'small';
  /** Round corners. */
  radius?: boolean;
  disabled?: boolean;
  /** Takes the place of the half opacity. */
  disabledStyle?: StyleProp<ViewStyle>;
  disabledTextStyle?: StyleProp<TextStyle>;
  width?: number;
  height?: number;
  fontSize?: number;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
  onPress?: () => void;
  children?: ReactNode;
}

/** The button of sales pages. */
export function Button(props: ButtonProps) {
  const { type = 'default', size = 'normal', radius = true, disabled = false, ...rest } = props;
  const { disabledStyle, disabledTextStyle, width, height, fontSize, textStyle, style, ...more } = rest;
  const { styles: overrides, children, ...touchable } = more;
  const styles = useStyles(createStyles, overrides);
  return (
    <TouchableWithoutFeedback accessibilityRole="button" {...touchable} disabled={disabled}>
      <View
        style={[
          styles.wrapper,
          styles[`${size}Raw`],
          styles[`${type}Raw`],
          disabled && (disabledStyle ?? own.disabled),
          radius && styles.radius,
          typeof height === 'number' && { height },
          typeof width === 'number' && { width },
          style,
        ]}
      >
        <Text
          style={[
            styles[`${size}RawText`],
            styles[`${type}RawText`],
            disabled && disabledTextStyle,
            typeof fontSize === 'number' && { fontSize },
            textStyle,
          ]}
        >
          {children}
        </Text>
      </View>
    </TouchableWithoutFeedback>
  );
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    wrapper: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
    radius: { borderRadius: theme.$radius_xs },
    largeRaw: { height: 49 },
    normalRaw: { height: 49 },
    smallRaw: { height: 26 },
    largeRawText: { fontSize: theme.$font_size_md },
    normalRawText: { fontSize: theme.$font_size_base },
    smallRawText: { fontSize: theme.$font_size_sm },
    defaultRaw: { backgroundColor: theme.$fill_base },
    defaultRawText: { textAlign: 'center' },
    primaryRaw: { backgroundColor: theme.$global_base },
    primaryRawText: { color: theme.$fill_base },
    importantRaw: { backgroundColor: theme.$global_important },
    importantRawText: { color: theme.$fill_base },
    outlinedRaw: { borderWidth: 1, borderColor: theme.$global_base },
    outlinedRawText: { color: theme.$global_base },
  });

const own = StyleSheet.create({ disabled: { opacity: 0.5 } });
