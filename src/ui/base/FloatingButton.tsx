/*
 * Draws a round button with an optional element above a short label, in a dark or a light look.
 * The theme supplies size and colours, and the caller's style goes on the outer box, where the
 * button can be positioned. The press area surrounds the drawn body and takes its size from it.
 */
import { isValidElement, type ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { TouchableWithoutFeedback } from './core/touchables';
import type { ThemeNew } from './theme';
import { useStyleNew, useThemeNew } from './theme/hooks';
import type { StyleOverrides } from './theme/mergeStyles';

/**
 * Counted in code points, so an emoji made of a surrogate pair is not cut in half. "回到顶部" becomes
 * "回到顶".
 */
const LONGEST_LABEL = 3;

const createStyles = (theme: ThemeNew) => {
  // A radius as large as the width rounds the ends fully, and with a height equal to the width the
  // body is a circle.
  const body: ViewStyle = {
    width: theme.btn_size,
    borderRadius: theme.btn_size,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: theme.wrapper_padding_vertical,
  };
  // Elevation gives the light button its shadow on Android, where the shadow offset and radius
  // have no effect.
  return {
    wrapper: {},
    darkWrapper: { ...body, backgroundColor: theme.popup_mask_color },
    lightWrapper: {
      ...body,
      backgroundColor: theme.text_color_revert,
      shadowColor: '#000000',
      shadowOpacity: 0.1,
      shadowOffset: { width: 0, height: 8 },
      shadowRadius: 8,
      elevation: 8,
    },
    textStyle: { fontSize: theme.text_size },
  };
};

interface FloatingButtonProps {
  /** Without a type nothing is drawn. */
  type?: 'dark' | 'light';
  /** "block" makes a circle; otherwise the height follows the content. */
  sizeType?: 'block';
  /** Its first three characters are shown. */
  text?: string;
  /** One element above the text, usually an icon. */
  children?: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

/** A small round button that its owner places over the page. */
export function FloatingButton({ type, sizeType, text, children, ...props }: FloatingButtonProps) {
  const { btn_size } = useThemeNew();
  // On a dark button white follows textStyle in the list, so a text colour set through the
  // overrides does not show there.
  const styles = useStyleNew(createStyles, props.styles);
  const body = { dark: styles.darkWrapper, light: styles.lightWrapper };
  return (
    <View style={[styles.wrapper, props.style]}>
      <TouchableWithoutFeedback accessibilityRole="button" onPress={props.onPress}>
        <View>
          {type && (
            <View style={[body[type], sizeType === 'block' && { height: btn_size }]}>
              {isValidElement(children) && <View>{children}</View>}
              {Boolean(text) && (
                <Text style={[styles.textStyle, type === 'dark' && { color: '#ffffff' }]}>
                  {[...(text ?? '')].slice(0, LONGEST_LABEL).join('')}
                </Text>
              )}
            </View>
          )}
        </View>
      </TouchableWithoutFeedback>
    </View>
  );
}
