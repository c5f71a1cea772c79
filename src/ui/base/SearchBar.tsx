import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { TouchableWithoutFeedback } from './core/touchables';
import { Input, type InputProps } from './Input';
import type { ThemeNew } from './theme';
import { useStyleNew, useThemeNew } from './theme/hooks';
import type { StyleOverrides } from './theme/mergeStyles';

const createStyles = (theme: ThemeNew) => ({
  wrapper: {
    flexDirection: 'row',
    alignItems: 'center',
    width: theme.search_bar_width,
    height: theme.search_bar_height,
    paddingHorizontal: theme.search_bar_hor_padding,
    backgroundColor: theme.container_bg_color,
  } satisfies ViewStyle,
  rightTextWrapper: { marginLeft: theme.right_text_margin_left },
  leftSlotWrapper: {},
  rightSlotWrapper: {},
});

type Handed =
  | 'value'
  | 'defaultValue'
  | 'placeholder'
  | 'onChange'
  | 'onFocus'
  | 'onBlur'
  | 'onSearch'
  | 'onClear'
  | 'prefixIcon'
  | 'suffixIcon'
  | 'clearable'
  | 'returnKeyType'
  | 'autoFocus'
  | 'disabled';

export interface SearchBarProps extends Pick<InputProps, Handed> {
  inputAlign?: 'left' | 'center';
  rightText?: string;
  showRightTextButton?: boolean;
  onPressRightTextButton?: () => void;
  leftSlot?: ReactNode;
  /** Takes the place of the right text. */
  rightSlot?: ReactNode;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

/** A row to search in. Its owner keeps the text and searches. */
export function SearchBar({
  placeholder = '请输入搜索关键词',
  prefixIcon = 'icon_search_outlined',
  returnKeyType = 'search',
  leftSlot,
  rightSlot,
  rightText = '取消',
  showRightTextButton,
  onPressRightTextButton,
  style,
  styles: overrides,
  ...input
}: SearchBarProps) {
  const theme = useThemeNew();
  const styles = useStyleNew(createStyles, overrides);
  const box = {
    flex: 1,
    height: theme.input_height,
    borderColor: theme.page_bg_color,
    borderRadius: theme.input_radius,
    backgroundColor: theme.page_bg_color,
  };
  return (
    <View style={[styles.wrapper, style]}>
      {!isEmpty(leftSlot) && <View style={styles.leftSlotWrapper}>{leftSlot}</View>}
      <Input
        {...input}
        placeholder={placeholder}
        prefixIcon={prefixIcon}
        returnKeyType={returnKeyType}
        hideIconOnFocus={false}
        style={box}
      />
      {showRightTextButton && isEmpty(rightSlot) && (
        <TouchableWithoutFeedback accessibilityRole="button" onPress={onPressRightTextButton}>
          <View style={styles.rightTextWrapper}>
            <Text style={{ fontSize: theme.font_size_sm, color: theme.text_color }}>{rightText}</Text>
          </View>
        </TouchableWithoutFeedback>
      )}
      {!isEmpty(rightSlot) && <View style={styles.rightSlotWrapper}>{rightSlot}</View>}
    </View>
  );
}
