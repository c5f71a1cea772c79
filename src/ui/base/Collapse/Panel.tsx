/*
 * Draws a header with an arrow and, while open, the body beneath it. The panel keeps no open
 * state: `isActive` comes in from its parent and a press goes out through `onChange`. A change of
 * `isActive` mounts or removes the body at once, while an effect turns the arrow over 200 ms.
 */
import { isValidElement, type ReactNode, useEffect } from 'react';
import { Animated, Easing, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { TouchableWithoutFeedback } from '../core/touchables';
import { InterfaceIcon } from '../icons/InterfaceIcon';
import type { Theme } from '../theme';
import { useAnimatedValue, useStyle, useTheme } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';

/**
 * The three shared pieces are spread into several styles, so header and plain text bodies keep the
 * same background and side padding. The title's line height equals its height of 44, which centres
 * its single line.
 */
const createStyles = (theme: Theme) => {
  const line = { borderBottomWidth: 0.5, borderColor: theme.$border_color };
  const ground = { backgroundColor: theme.$page_bg_color };
  const inset = { paddingHorizontal: theme.$list_item_padding_horizontal };
  return {
    panelActiveWrapper: line,
    headerWrapper: { ...line, ...ground, ...inset },
    headerInner: {
      width: '100%',
      flexDirection: 'row',
      justifyContent: 'space-between',
      alignItems: 'center',
    },
    titleText: {
      ...ground,
      flexShrink: 1,
      height: 44,
      lineHeight: 44,
      fontSize: theme.$font_size,
      color: theme.$text_color,
    },
    panelCustomView: { ...ground, ...inset },
    panelCustomText: { lineHeight: 44, color: theme.$text_color },
  } satisfies Record<string, ViewStyle | TextStyle>;
};

export interface PanelProps {
  header?: string;
  /** Drawn while the panel is open. */
  children?: ReactNode;
  /** These two are the collapse's to set. */
  isActive?: boolean;
  /**
   * Called without arguments on each press of the header; the parent decides what follows.
   */
  onChange?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

/** A header that opens and closes what lies under it. */
export function Panel({ header, children, isActive = false, onChange, style, styles }: PanelProps) {
  const own = useStyle(createStyles, styles);
  const { $icon_color_sub } = useTheme();
  // Runs opposite to `isActive`: 0 is open and 1 is closed. `current` keeps one value across
  // renders, so the effect does not start again for a new object.
  const closed = useAnimatedValue().current;
  useEffect(() => {
    Animated.timing(closed, {
      toValue: isActive ? 0 : 1,
      duration: 200,
      easing: Easing.linear,
      useNativeDriver: true,
    }).start();
  }, [isActive, closed]);
  // Closed is a full turn, which looks like the plain up arrow, and open is half a turn, which
  // points it down. Halfway, at 0.5, it stands at 270 degrees.
  const rotate = closed.interpolate({ inputRange: [0, 1], outputRange: ['180deg', '360deg'] });

  // A single element is drawn as it is, without padding. Anything else, such as a string, goes
  // into a `Text`, since React Native does not allow bare strings in a `View`.
  return (
    <View style={[style, isActive && own.panelActiveWrapper]}>
      <View style={own.headerWrapper}>
        <TouchableWithoutFeedback onPress={onChange} aria-expanded={isActive}>
          <View style={own.headerInner}>
            <Text style={own.titleText} numberOfLines={1}>
              {header}
            </Text>
            <Animated.View style={{ transform: [{ rotate }] }}>
              <InterfaceIcon icon="icon_up_outlined" size={16} color={$icon_color_sub} />
            </Animated.View>
          </View>
        </TouchableWithoutFeedback>
      </View>
      {isActive &&
        (isValidElement(children) ? (
          children
        ) : (
          <View style={own.panelCustomView}>
            <Text style={own.panelCustomText}>{children}</Text>
          </View>
        ))}
    </View>
  );
}
