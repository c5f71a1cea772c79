import type { ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import { CommonIcon } from '../icons/CommonIcon';
import { CStyleSheet, TouchableWithoutFeedback, View } from '../primitives';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';
import type { ViewStyle } from '../theme/resolve';

const radioStyles = CStyleSheet.create({
  // As high as the row: reaching further, it would take the presses on its neighbours.
  iconBox: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 16 },
});

export interface RadioItemProps {
  selected?: boolean;
  /** Gets the state that the press asks for; the owner decides. */
  onSelect?: (selected: boolean) => void;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Of the mark. */
  iconStyle?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof radioStyles>;
}

/** A row with a round mark at its left, which alone can be pressed. */
export function RadioItem({
  selected = false,
  onSelect,
  children,
  style,
  iconStyle,
  styles: overrides,
}: RadioItemProps) {
  const styles = useStyles(radioStyles, overrides);
  return (
    <View style={[{ flexDirection: 'row', alignItems: 'center' }, style]}>
      <TouchableWithoutFeedback
        accessibilityRole="checkbox"
        accessibilityState={{ checked: selected }}
        hitSlop={{ left: 20, right: 20 }}
        onPress={() => onSelect?.(!selected)}
      >
        <View style={styles.iconBox}>
          <CommonIcon
            name={selected ? 'ic_radio' : 'ic_radio_unchecked'}
            size={16}
            color={selected ? '$primary_color' : '$text_color_hint'}
            style={iconStyle}
          />
        </View>
      </TouchableWithoutFeedback>
      {children}
    </View>
  );
}
