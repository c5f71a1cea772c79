import type { ReactNode } from 'react';
import {
  type StyleProp,
  type TextStyle,
  type TouchableHighlightProps,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import type { Placement } from '#/ui/base/core/anchored';
import { Popover } from '#/ui/base/Popover/Popover';
import { CStyleSheet, ScrollView, Text, TouchableHighlight } from '../../common/primitives';
import { colors } from '../../common/theme/colors';

export interface PopoverOption<Value extends string | number> {
  value: Value;
  title: string;
}

interface PopoverMenuProps<Value extends string | number> {
  dataList: readonly PopoverOption<Value>[];
  onSelect: (value: Value) => void;
  /** Where it opens, if there is room. */
  placement?: Placement;
  /** Of the panel and its arrow. */
  popoverStyle?: StyleProp<ViewStyle>;
  /** Around the list, and the list itself. */
  optionsStyle?: { optionsWrapper?: StyleProp<ViewStyle>; optionsContainer?: StyleProp<ViewStyle> };
  /** These take the places of an option's box, of its text and of its look while it is pressed. */
  optionStyle?: {
    optionWrapper?: StyleProp<ViewStyle>;
    optionText?: StyleProp<TextStyle>;
    optionTouchable?: Pick<TouchableHighlightProps, 'underlayColor' | 'activeOpacity'>;
  };
  /** What is tapped to open the menu. */
  children: ReactNode;
}

const GROUND = '#454257';

/** A small dark menu beside its trigger. */
export const PopoverMenu = <Value extends string | number>(props: PopoverMenuProps<Value>) => (
  <Popover
    placement={props.placement ?? 'left'}
    color={(CStyleSheet.flatten(props.popoverStyle)?.backgroundColor as string | undefined) ?? GROUND}
    overlayStyle={props.popoverStyle}
    overlay={<Options {...props} />}
  >
    {props.children}
  </Popover>
);

interface OptionsProps<Value extends string | number>
  extends Pick<PopoverMenuProps<Value>, 'dataList' | 'onSelect' | 'optionsStyle' | 'optionStyle'> {
  /** Closes the popover, which gives it. */
  onPress?: () => void;
}

function Options<Value extends string | number>(props: OptionsProps<Value>) {
  const { dataList, onSelect, optionsStyle, optionStyle = {}, onPress: close } = props;
  const { height } = useWindowDimensions();
  return (
    <ScrollView
      style={[{ maxHeight: height / 2 }, optionsStyle?.optionsWrapper]}
      contentContainerStyle={optionsStyle?.optionsContainer}
    >
      {dataList.map(({ value, title }) => (
        <TouchableHighlight
          key={value}
          accessibilityRole="button"
          activeOpacity={1}
          underlayColor={colors.lightGrey}
          {...optionStyle.optionTouchable}
          style={optionStyle.optionWrapper ?? styles.option}
          onPress={() => {
            onSelect(value);
            close?.();
          }}
        >
          <Text style={optionStyle.optionText ?? styles.text}>{title}</Text>
        </TouchableHighlight>
      ))}
    </ScrollView>
  );
}

const styles = CStyleSheet.create({
  option: { paddingVertical: 14, paddingHorizontal: 30, backgroundColor: GROUND },
  text: { fontSize: 14, color: colors.white },
});
