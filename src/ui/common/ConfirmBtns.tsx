import type { StyleProp } from 'react-native';
import { Button, type ButtonProps } from './Button';
import { CStyleSheet, View, type ViewStyle } from './primitives';

interface ConfirmBtnsProps {
  leftLabel?: string;
  rightLabel?: string;
  leftType?: ButtonProps['type'];
  /** Only the look of the right button: `rightDisable` alone decides whether it can be pressed. */
  rightType?: ButtonProps['type'];
  rightDisable?: boolean;
  style?: StyleProp<ViewStyle>;
  onItemPress?: (kind: 'reset' | 'confirm') => void;
}

/** The bar at the foot of a panel where one chooses something: start again, or take the choice. */
export function ConfirmBtns({
  leftLabel = '重置筛选',
  rightLabel = '确认筛选',
  leftType = 'ghost-primary',
  rightType = 'primary',
  rightDisable = false,
  style,
  onItemPress,
}: ConfirmBtnsProps) {
  const look = { style: styles.button, textStyle: styles.label };
  return (
    <View style={[styles.bar, style]}>
      <Button {...look} type={leftType} onPress={() => onItemPress?.('reset')}>
        {leftLabel}
      </Button>
      <Button {...look} type={rightType} disabled={rightDisable} onPress={() => onItemPress?.('confirm')}>
        {rightLabel}
      </Button>
    </View>
  );
}

const styles = CStyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: 11,
    width: '100%',
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: '$container_bg_color',
    borderWidth: 0.5,
    borderTopWidth: 1,
    borderColor: '$border_color',
  },
  button: { flex: 1, height: 40 },
  label: { fontSize: '$font_size_md' },
});
