/*
 * Draws a spinner with a hint around it, or whatever the owner draws instead, according to a state
 * text. The owner sets that text through the ref, and each change draws the indicator anew with
 * the owner's functions called for the new state. The state lives in the component, so a newly
 * mounted indicator starts at "idle" again.
 */
import { isValidElement, type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconSvgMap';
import { Loading } from '../Loading';
import type { ThemeNew } from '../theme';
import { useStyleNew, useThemeNew } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';

const createStyles = (theme: ThemeNew) => ({
  wrapper: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' } satisfies ViewStyle,
  hintStyle: { fontSize: theme.font_size_tag, color: theme.text_color_sub },
});

export interface RefreshIndicatorHandle {
  /** The functions below are given this text, "idle" at first. */
  setState: (state: string) => void;
}

export interface RefreshIndicatorProps {
  height?: number;
  /**
   * Left out, it gives the default text; `null` gives no hint at all.
   */
  hint?: ((state: string) => ReactNode) | null;
  hintPosition?: 'left' | 'right' | 'top' | 'bottom';
  /** Takes the place of the whole indicator in the states for which it gives an element. */
  renderRefreshView?: (state: string) => ReactNode;
  /** An icon over the spinner. */
  background?: (state: string) => IconName | undefined;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
  ref?: Ref<RefreshIndicatorHandle>;
}

/**
 * Ignores the state, so the default text is the same in all of them.
 */
const refreshing = () => '正在刷新';

/** A small spinner with a text beside it. */
export function RefreshIndicator(props: RefreshIndicatorProps) {
  const { height, hint = refreshing, hintPosition = 'right', style, ref } = props;
  const { wrapper, hintStyle } = useStyleNew(createStyles, props.styles);
  const { text_color_hint } = useThemeNew();
  const [state, setState] = useState('idle');
  // React keeps `setState` the same between renders, so the handle needs no dependencies.
  useImperativeHandle(ref, () => ({ setState }), []);

  const view = props.renderRefreshView?.(state);
  // This return must stay below the hooks, which have to run in every render. The owner's element
  // replaces the wrapper too, so `height` and `style` do not apply to it.
  if (view) return view;
  const text = hint?.(state);
  // An element keeps its own look; plain text needs a `Text` around it and gets `hintStyle`.
  const drawnHint = text && (isValidElement(text) ? text : <Text style={hintStyle}>{text}</Text>);
  const icon = props.background?.(state);
  return (
    <View style={[wrapper, { height }, style]}>
      {hintPosition === 'left' && drawnHint}
      <View style={own.column}>
        {hintPosition === 'top' && drawnHint}
        <View style={own.spinner}>
          <Loading size={16} indicatorWidth={1} />
          {icon && <Icon icon={icon} size={16} color={text_color_hint} style={own.icon} />}
        </View>
        {hintPosition === 'bottom' && drawnHint}
      </View>
      {hintPosition === 'right' && drawnHint}
    </View>
  );
}

/**
 * The icon is as large as the spinner's box of 16 and is taken out of the layout, so it covers the
 * spinner without moving the hint.
 */
const own = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center' },
  spinner: { width: 16, height: 16, margin: 8 },
  icon: { position: 'absolute', top: 0, right: 0 },
});
