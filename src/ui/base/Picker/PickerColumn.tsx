/*
 * Draws one column of choices as a wheel, with two lines that mark the band where the chosen row
 * rests. The column keeps no state: the parent passes in the value, the column looks up its row,
 * and a settled row goes back through `onChange` together with `colIndex`. The bolder text
 * therefore moves only once the parent has passed the new value down.
 */
import type { Ref } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { WheelColumn, type WheelHandle } from '../core/WheelColumn';
import type { ThemeNew } from '../theme';
import { useStyleNew, useThemeNew } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';
import type { PickerOption } from './choice';

const createStyles = (theme: ThemeNew) => {
  // Both lines share this object. Their `top` is added when they are drawn, as it depends on
  // `visibleItemCount`.
  const line: ViewStyle = {
    position: 'absolute',
    left: 0,
    right: 0,
    height: theme.picker_line_width,
    backgroundColor: '#E8EEF0',
  };
  return {
    pickerWrapper: {},
    pickerTopLine: line,
    pickerBottomLine: line,
    pickerRows: {},
    pickerItem: { maxWidth: '100%', paddingHorizontal: 4 } satisfies ViewStyle,
    pickerItemText: {
      fontSize: theme.font_size,
      color: theme.text_color,
      fontWeight: '600',
    } satisfies TextStyle,
    defaultItemText: {
      fontSize: theme.font_size_sm,
      color: theme.text_color_sub,
      fontWeight: 'normal',
    } satisfies TextStyle,
  };
};

interface PickerColumnProps<Value> {
  value: Value | undefined;
  data: readonly PickerOption<Value>[];
  colIndex: number;
  visibleItemCount: number;
  /** The wheel came to rest, perhaps on the value that it had. */
  onChange: (value: Value, option: PickerOption<Value>, colIndex: number) => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
  ref?: Ref<WheelHandle>;
}

export function PickerColumn<Value>(props: PickerColumnProps<Value>) {
  const { value, data, colIndex, visibleItemCount, onChange } = props;
  const { picker_item_height: rowHeight, container_bg_color } = useThemeNew();
  const styles = useStyleNew(createStyles, props.styles);
  // The first match wins when values repeat. Without a match, as with empty data, this is -1 and
  // no row gets the bolder text.
  const index = data.findIndex(option => option.value === value);
  // Half of the rows outside the band lie above it. With rows 40 high and 5 visible, the band
  // starts at 80 and its lower line lies at 120.
  const bandTop = (rowHeight * (visibleItemCount - 1)) / 2;
  return (
    <WheelColumn
      ref={props.ref}
      options={data}
      index={index}
      rowHeight={rowHeight}
      visibleRows={visibleItemCount}
      onSettle={row => onChange(data[row].value, data[row], colIndex)}
      ground={container_bg_color}
      style={[styles.pickerWrapper, props.style]}
      rowsStyle={styles.pickerRows}
      renderRow={({ label }, row) => (
        <View style={styles.pickerItem}>
          <Text numberOfLines={1} style={row === index ? styles.pickerItemText : styles.defaultItemText}>
            {label}
          </Text>
        </View>
      )}
    >
      <View style={[styles.pickerTopLine, { top: bandTop }]} />
      <View style={[styles.pickerBottomLine, { top: bandTop + rowHeight }]} />
    </WheelColumn>
  );
}
