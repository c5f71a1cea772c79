/*
 * Draws one toast: a layer over the whole window that holds a bubble with an icon, a text or both.
 * It fades in when mounted and calls `onOpen` after that. Its owner hides it through the ref, and
 * is told by `done` when the fade out has ended, so the toast can stay mounted until then. The
 * layer decides where the bubble lies and whether touches reach the page.
 */
import { type Ref, useImperativeHandle } from 'react';
import { Animated, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconSvgMap';
import { Loading } from '../Loading';
import type { Hidable } from '../popup/PopupManagerBase';
import type { ThemeNew } from '../theme';
import { useAnimate, useMount, useStyleNew, useThemeNew, useWindowDimensions } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';

/**
 * Both the top and the bottom layout measure from the window's top edge. In a window 800 high the
 * bubble begins at 160 or at 560 and grows downwards, so a long text at the bottom does not move
 * its upper edge.
 */
const createStyles = (theme: ThemeNew, windowHeight: number) => ({
  maskStyle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  } satisfies ViewStyle,
  topLayout: { justifyContent: 'flex-start', paddingTop: windowHeight * 0.2 } satisfies ViewStyle,
  bottomLayout: { justifyContent: 'flex-start', paddingTop: windowHeight * 0.7 } satisfies ViewStyle,
  baseWrapper: {
    maxWidth: theme.toast_wrapper_max_width,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: theme.toast_wrapper_padding_h,
    paddingVertical: theme.toast_wrapper_padding_v,
    borderRadius: theme.toast_wrapper_radius,
    backgroundColor: theme.popup_mask_color,
  } satisfies ViewStyle,
  textWrapper: {
    minWidth: theme.toast_wrapper_min_width,
    minHeight: theme.toast_wrapper_text_min_height,
  },
  iconWrapper: {
    minWidth: theme.toast_wrapper_icon_min_width,
    maxWidth: theme.toast_wrapper_icon_max_width,
    minHeight: theme.toast_wrapper_icon_min_height,
  },
  iconStyle: { marginTop: theme.toast_icon_margin_b, marginBottom: theme.toast_icon_margin_t },
  textStyle: {
    fontSize: theme.font_size_md,
    lineHeight: theme.font_size_md_line_height,
    textAlign: 'center' as const,
    color: theme.text_color_revert,
  },
});

export type ToastType = 'message' | 'success' | 'fail' | 'loading';

/**
 * A message has no icon of its own.
 */
const typeIcons: Partial<Record<ToastType, IconName>> = {
  success: 'icon_right_circle_outlined',
  fail: 'icon_wrong_circle_outlined',
  loading: 'icon_loading_outlined',
};

export interface ToastContentProps {
  content?: string;
  type?: ToastType;
  /** Instead of the type's own icon. */
  icon?: IconName;
  position?: 'top' | 'center' | 'bottom';
  /** Keeps touches from the page while the toast shows. */
  mask?: boolean;
  onOpen?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
  ref?: Ref<Hidable>;
}

export function ToastContent(props: ToastContentProps) {
  const { content, type = 'message', icon, position, mask = false } = props;
  const { height } = useWindowDimensions();
  // The window's height is passed in with the theme, so the top and bottom places follow a change
  // of the window's size.
  const styles = useStyleNew(theme => createStyles(theme, height), props.styles);
  const { toast_icon_size: size, text_color_revert: color } = useThemeNew();
  const fade = useAnimate('fade', 100);

  // The fade starts in a microtask, after the code that is running now has come to its end. A hide
  // asked for later queues behind it in the same way.
  useMount(() => queueMicrotask(() => fade.toggle(true).then(props.onOpen)));
  // Without a dependency list the handle is renewed at each render, so `hide` works with that
  // render's `fade`.
  useImperativeHandle(props.ref, () => ({
    hide: done => queueMicrotask(() => fade.toggle(false).then(done)),
  }));

  // A given icon wins over the type's. When neither exists, `drawing` is undefined too, and the
  // bubble takes the minimum sizes meant for text alone.
  const name = icon ?? typeIcons[type];
  const drawing = name && <Icon icon={name} size={size} color={color} />;
  // With `none` the layer and all in it let touches through, though it covers the window; with
  // `auto` it catches them everywhere, not just on the bubble. Without a position, or with
  // `center`, the layer's own centring holds. The loading icon is drawn through `Loading` only
  // when it is the type's own; a given icon is drawn as it is.
  return (
    <Animated.View
      pointerEvents={mask ? 'auto' : 'none'}
      style={[
        styles.maskStyle,
        { opacity: fade.animateValue.current },
        position === 'top' && styles.topLayout,
        position === 'bottom' && styles.bottomLayout,
      ]}
    >
      <View style={[styles.baseWrapper, name ? styles.iconWrapper : styles.textWrapper, props.style]}>
        {drawing && (
          <View style={styles.iconStyle}>
            {type === 'loading' && !icon ? <Loading size={size} renderLoading={() => drawing} /> : drawing}
          </View>
        )}
        {Boolean(content) && <Text style={styles.textStyle}>{content}</Text>}
      </View>
    </Animated.View>
  );
}
