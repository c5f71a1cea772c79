/*
 * Draws a label that can be pressed, with a mark to its left or right, and leaves the state to its
 * caller. `Choice` gets `active` and `onPress` from outside and holds nothing itself. It takes the
 * mark from the caller's `icon` function or else from `Mark`, which picks a shape by type,
 * activity and whether it is disabled.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TouchableWithoutFeedback } from '../core/touchables';
import { Icon } from '../icons/Icon';
import { useStyleNew, useThemeNew } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';

const createStyles = () => ({
  wrapper: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' } satisfies ViewStyle,
});

export type MarkSide = 'left' | 'right' | '';
/** A disc with a tick, or a tick alone. */
export type MarkType = 'check_fill' | 'check_outlined' | '';

/** What check boxes and radios have in common for their callers. */
export interface ChoiceProps {
  /**
   * A disabled choice ignores presses but still shows whether it is active.
   */
  disabled?: boolean;
  /** Draws the mark. */
  icon?: (active: boolean) => ReactNode;
  /** The size and side of the mark; without them the group decides. */
  iconSize?: number;
  position?: MarkSide;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
  /** The label. */
  children?: ReactNode;
}

interface MarkProps {
  type?: MarkType;
  active: boolean;
  disabled: boolean;
  size: number;
}

/**
 * An active mark is an icon in either type. An inactive disc is an icon too unless it is disabled;
 * then it is built from views, to have a grey filling inside its border.
 */
function Mark({ type, active, disabled, size }: MarkProps) {
  const theme = useThemeNew();
  // An empty type means no mark and takes no room.
  if (!type) return null;
  const color = disabled ? theme.text_color_forbidden : theme.primary_color;
  const filled = type === 'check_fill';
  if (active) {
    return (
      <Icon icon={filled ? 'icon_check_circle_filled' : 'icon_check_outlined'} size={size} color={color} />
    );
  }
  if (filled && !disabled)
    return <Icon icon="icon_circle_outlined" size={size} color={theme.text_color_sub} />;
  // The disc is a little smaller than its square: size 16 gives 16 - 1.33, rounded down to 14. An
  // inactive tick leaves the square empty but keeps its width, so the label does not shift when
  // the tick appears.
  const diameter = Math.floor(size - size / 12);
  return (
    <View style={{ width: size, height: size, alignItems: 'center', justifyContent: 'center' }}>
      {filled && (
        <View
          style={{
            width: diameter,
            height: diameter,
            borderRadius: diameter / 2,
            borderWidth: 1,
            borderColor: theme.text_color_sub,
            backgroundColor: theme.text_color_forbidden,
          }}
        />
      )}
    </View>
  );
}

interface OwnProps extends ChoiceProps {
  role: 'checkbox' | 'radio';
  active: boolean;
  iconType?: MarkType;
  onPress: () => void;
}

/** A label that can be pressed, with a mark on one of its sides. */
export function Choice(props: OwnProps) {
  const { active, disabled = false, icon, iconSize = 16, position } = props;
  const { wrapper } = useStyleNew(createStyles, props.styles);
  // `icon` replaces the mark whatever the type, but it too needs a `position` of left or right to
  // be drawn.
  const mark = icon ? (
    icon(active)
  ) : (
    <Mark type={props.iconType} active={active} disabled={disabled} size={iconSize} />
  );
  return (
    <TouchableWithoutFeedback
      accessibilityRole={props.role}
      aria-checked={active}
      disabled={disabled}
      onPress={props.onPress}
    >
      <View style={[wrapper, props.style]}>
        {position === 'left' && mark}
        {props.children}
        {position === 'right' && mark}
      </View>
    </TouchableWithoutFeedback>
  );
}
