/*
 * Shows a bubble of rows next to its trigger, in two passes. A tap first draws the rows unseen in
 * a portal; their layout gives the bubble's size, the trigger's frame is then read, and only after
 * that does the popup become visible. Both passes draw the same `rows`, so the measured size fits
 * what is shown. Pressing a row runs its own handler and closes the menu.
 */
import { Children, cloneElement, isValidElement, type ReactNode, useRef, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Frame, frameOf } from '#/platform/ui/frameOf';
import { usePopupRoom } from '#/platform/ui/portal';
import { Arrow, fittingPlacement, type Placement, placeBeside } from '../core/anchored';
import { Separated } from '../core/Separated';
import { TapView } from '../core/TapView';
import { Popup, type PopupProps } from '../popup/Popup';
import { usePortal, useThemeNew } from '../theme/hooks';
import type { PopoverItemProps } from './PopoverItem';

interface PopoverProps extends Pick<PopupProps, 'mask' | 'duration' | 'style'> {
  /** What is tapped to open the menu. */
  children?: ReactNode;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** The menu's rows, usually `PopoverItem`s. */
  overlay?: ReactNode;
  placement?: Placement;
  mode?: 'light' | 'dark';
  /** Of the bubble, in place of the mode's own. */
  color?: string;
  overlayRadius?: number;
  /** Of the bubble, over all else. */
  overlayStyle?: StyleProp<ViewStyle>;
  showDivider?: boolean;
  onVisibleChange?: (visible: boolean) => void;
}

/**
 * Stands in until something is measured. It also fills `x` and `y` of the bubble's frame, of which
 * only the size is taken.
 */
const nowhere: Frame = { x: 0, y: 0, w: 0, h: 0 };

/** A small menu beside the thing that opens it. */
export function Popover(props: PopoverProps) {
  const { mode = 'light', onVisibleChange } = props;
  const { mask = false, duration = 200, overlayRadius = 2, showDivider = true } = props;
  const theme = useThemeNew();
  const { width, height } = usePopupRoom();
  const trigger = useRef<View>(null);
  // A tap leads to `measuring`, the layout of the unseen rows to `open`. The popup is visible in
  // `open` alone.
  const [phase, setPhase] = useState<'closed' | 'measuring' | 'open'>('closed');
  // Closing does not reset the frames, so the bubble keeps its place while the popup goes away.
  const [frames, setFrames] = useState({ trigger: nowhere, bubble: nowhere });

  const change = (visible: boolean) => {
    setPhase(visible ? 'open' : 'closed');
    onVisibleChange?.(visible);
  };
  // Outside `open` this does nothing, so no `false` is reported for a menu that was not showing.
  const close = () => phase === 'open' && change(false);
  const open = async ({ nativeEvent }: LayoutChangeEvent) => {
    const { width: w, height: h } = nativeEvent.layout;
    // The frames are set before the phase changes, so the popup is never drawn open with the old
    // place.
    setFrames({ trigger: await frameOf(trigger.current), bubble: { ...nowhere, w, h } });
    change(true);
  };

  const divider = { height: theme.popover_divider_h, backgroundColor: theme.border_color };
  // `Children.toArray` drops `false` and `null`, and the filter drops bare text, so rows can be
  // given conditionally. The clone's `mode` replaces one set on the row itself.
  const rows = (
    <Separated divider={showDivider && <View style={divider} />}>
      {Children.toArray(props.overlay)
        .filter(isValidElement<PopoverItemProps>)
        .map(row =>
          cloneElement(row, {
            mode,
            // The row's handler runs first, so its effects come before `onVisibleChange(false)`. A
            // row without a handler still closes the menu.
            onPress() {
              row.props.onPress?.();
              close();
            },
          }),
        )}
    </Separated>
  );
  // The bubble's place depends on its size, which only a drawing tells.
  usePortal(
    phase === 'measuring' && (
      <View style={styles.measured} pointerEvents="none" onLayout={open}>
        {rows}
      </View>
    ),
  );

  const color = props.color ?? (mode === 'light' ? theme.container_bg_color : 'rgb(43,43,43)');
  const gap = theme.popover_overlay_d;
  const { trigger: anchor, bubble } = frames;
  // The wanted placement may give way to one that fits the room. The arrow gets the same result as
  // the bubble, so the two agree.
  const placement = fittingPlacement(props.placement ?? 'bottomRight', anchor, bubble, {
    gap,
    width,
    height,
  });
  const place = placeBeside(placement, anchor, bubble, { gap, windowWidth: width });
  return (
    <>
      <TapView ref={trigger} style={props.wrapperStyle} onPress={() => setPhase('measuring')}>
        {props.children}
      </TapView>
      <Popup
        visible={phase === 'open'}
        mask={mask}
        duration={duration}
        style={props.style}
        contentStyle={[
          styles.bubble,
          { backgroundColor: color, borderRadius: overlayRadius },
          props.overlayStyle,
          place,
        ]}
        onOpen={() => change(true)}
        onClose={close}
      >
        <Arrow placement={placement} color={color} />
        <View style={{ minWidth: frames.bubble.w }}>{rows}</View>
      </Popup>
    </>
  );
}

const styles = StyleSheet.create({
  measured: { position: 'absolute', opacity: 0 },
  bubble: { position: 'relative', elevation: 2, boxShadow: '0 2px 8px rgba(0, 0, 0, 0.16)' },
});
