/*
 * Lays a draggable content over two panels, one at each edge, whose widths grow as the content
 * moves away from them. `useSwipe` owns the offset, the widths and the gesture; the component
 * draws them and passes on the options. Drags, button presses and the owner's handle all end in
 * the same `rest`, which springs the row to a side or back and then reports it.
 */
import { type ReactElement, type ReactNode, type Ref, useImperativeHandle } from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { TouchableOpacity } from '../../base/core/touchables';
import type { ThemeNew } from '../../base/theme';
import { useStyleNew } from '../../base/theme/hooks';
import type { StyleOverrides } from '../../base/theme/mergeStyles';
import { type Side, type SwipeOptions, useSwipe } from './useSwipe';

/**
 * Pinned to top and bottom, a panel is as tall as the row and adds nothing to its height, which
 * the content alone decides.
 */
const panel: ViewStyle = { position: 'absolute', top: 0, bottom: 0 };

const createStyles = (theme: ThemeNew) =>
  ({
    contentWrapper: { flexGrow: 1, zIndex: 2 },
    leftWrapper: { ...panel, left: 0 },
    rightWrapper: { ...panel, right: 0 },
    actionsWrapper: { flex: 1, flexDirection: 'row' },
    actionBaseStyle: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: theme.page_bg_color,
    },
    actionTextBaseStyle: { color: theme.text_color, fontSize: 16, fontWeight: 'bold' },
  }) satisfies Record<string, ViewStyle | TextStyle>;

type Styles = ReturnType<typeof createStyles>;

interface SwipeActionRecord {
  text?: string;
  /** Stands in place of the text, which then tells those who can't see it. */
  icon?: ReactElement;
  /**
   * Called before the row starts to close, so it comes ahead of `onClose`.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * For an owner that moves the row without a finger. Each call animates, and `onOpen` or `onClose`
 * follows only if the row ends in another place than before.
 */
export interface SwipeActionHandle {
  openLeft: () => void;
  openRight: () => void;
  reset: () => void;
}

export interface SwipeActionProps extends Partial<SwipeOptions> {
  /** Buttons, or any element, that a drag to the other side uncovers. */
  left?: readonly SwipeActionRecord[] | ReactNode;
  right?: readonly SwipeActionRecord[] | ReactNode;
  /** Whether the row closes when one of its buttons was pressed. */
  autoClose?: boolean;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<Styles>;
  children?: ReactNode;
  ref?: Ref<SwipeActionHandle>;
}

/** A row that is dragged sideways to uncover the buttons under it. */
export function SwipeAction(props: SwipeActionProps) {
  // With these defaults a touch becomes a drag after 10 points, and 125 points of the finger's way
  // open the row, as 125 * 1.2 = 150.
  const { actionWidth = 150, damping = 1.2, faultThreshold = 10, onOpen, onClose } = props;
  const { autoClose = true, style, children, ref } = props;
  const styles = useStyleNew(createStyles, props.styles);
  // Decides which way a closed row may be dragged. An empty array is truthy and counts as a side
  // with something in it.
  const has = { left: Boolean(props.left), right: Boolean(props.right) };
  // `swipe` stays the same object for the life of the row; the options are read anew at each
  // gesture, so changed sides or callbacks take effect without rebuilding it.
  const swipe = useSwipe({ actionWidth, damping, faultThreshold, onOpen, onClose, has });
  useImperativeHandle(ref, () => ({
    openLeft: () => swipe.rest('left'),
    openRight: () => swipe.rest('right'),
    reset: () => swipe.rest('origin'),
  }));

  // An array is drawn as buttons that share the panel's width equally, anything else as it is.
  // During a drag the panel may become up to 100 wider than `actionWidth`, and the buttons stretch
  // with it.
  const drawPanel = (side: Side) => {
    const content = props[side];
    const wrapper = side === 'left' ? styles.leftWrapper : styles.rightWrapper;
    return (
      <Animated.View style={[own.clip, wrapper, { width: swipe.widths[side] }]}>
        {Array.isArray(content) ? (
          <View style={styles.actionsWrapper}>
            {content.map((action: SwipeActionRecord, index) => (
              <TouchableOpacity
                // biome-ignore lint/suspicious/noArrayIndexKey: the buttons have no other identity
                key={index}
                accessibilityRole="button"
                accessibilityLabel={action.text}
                style={[styles.actionBaseStyle, action.style]}
                onPress={() => {
                  action.onPress?.();
                  // Only starts the spring; `onClose` is told once it has ended.
                  if (autoClose) swipe.rest('origin');
                }}
              >
                {action.icon ?? (
                  <Text
                    style={[styles.actionTextBaseStyle, action.textStyle]}
                    numberOfLines={1}
                    ellipsizeMode="clip"
                  >
                    {action.text}
                  </Text>
                )}
              </TouchableOpacity>
            ))}
          </View>
        ) : (
          (content as ReactNode)
        )}
      </Animated.View>
    );
  };

  // Only the content takes the pan handlers, so a touch that begins on an uncovered panel presses
  // its buttons and doesn't drag the row.
  return (
    <View style={style}>
      {drawPanel('left')}
      <Animated.View
        style={[styles.contentWrapper, { transform: [{ translateX: swipe.offset }] }]}
        {...swipe.panHandlers}
      >
        {children}
      </Animated.View>
      {drawPanel('right')}
    </View>
  );
}

/**
 * A closed panel has a width of 0, and without the clip its buttons would spill out over the row's
 * edge.
 */
const own = StyleSheet.create({ clip: { overflow: 'hidden' } });
