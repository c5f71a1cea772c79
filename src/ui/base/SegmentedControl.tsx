import { useState } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { TouchableWithoutFeedback } from './core/touchables';
import type { ThemeNew } from './theme';
import { useStyleNew, useThemeNew } from './theme/hooks';
import type { StyleOverrides } from './theme/mergeStyles';

const createStyles = (theme: ThemeNew) => ({
  wrapper: {
    flexDirection: 'row',
    borderWidth: theme.segmented_control_border_w,
    borderColor: theme.primary_color,
    overflow: 'hidden',
  } satisfies ViewStyle,
  itemStyle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: theme.segmented_control_item_padding,
    backgroundColor: theme.container_bg_color,
  } satisfies ViewStyle,
  sizeMd: { height: theme.segmented_control_item_height },
  itemActiveStyle: { backgroundColor: theme.primary_color },
  itemTextStyle: { fontSize: theme.font_size_sm, color: theme.primary_color },
  itemActiveTextStyle: { color: theme.text_color_revert },
});

interface SegmentedControlProps {
  data: string[];
  /** The segment chosen at first; later changes don't count. */
  selectedIndex?: number;
  radius?: number;
  /** Another segment was chosen. */
  onChange?: (label: string, index: number) => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

/** Labels side by side, of which one is chosen. */
export function SegmentedControl({ data, selectedIndex = 0, radius = 4, ...props }: SegmentedControlProps) {
  const [selected, select] = useState(selectedIndex);
  const styles = useStyleNew(createStyles, props.styles);
  const theme = useThemeNew();
  const separator = {
    borderRightWidth: theme.segmented_control_border_w,
    borderRightColor: theme.primary_color,
  };
  const press = (index: number) => {
    if (index === selected) return;
    select(index);
    props.onChange?.(data[index], index);
  };
  return (
    <View style={[styles.wrapper, props.style, { borderRadius: radius }]}>
      {data.map((label, index) => {
        const active = index === selected;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat
          <TouchableWithoutFeedback key={index} onPress={() => press(index)}>
            <View
              style={[
                styles.itemStyle,
                styles.sizeMd,
                active && styles.itemActiveStyle,
                index < data.length - 1 && separator,
              ]}
            >
              <Text numberOfLines={1} style={[styles.itemTextStyle, active && styles.itemActiveTextStyle]}>
                {label}
              </Text>
            </View>
          </TouchableWithoutFeedback>
        );
      })}
    </View>
  );
}
