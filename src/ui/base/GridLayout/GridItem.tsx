/*
 * Draws one cell of a grid, with its content before or above its text. Column count, direction,
 * lines and gaps come from the surrounding grid through useProps, so cells of one grid agree
 * without being told one by one. The outer box takes the cell's share of the row, and the inner
 * one carries background, lines and press.
 */
import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { TouchableWithoutFeedback } from '../core/touchables';
import type { ThemeNew } from '../theme';
import { useStyleNew, useThemeNew } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useProps } from './GridLayout';

const createStyles = (theme: ThemeNew) => ({
  wrapper: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: theme.grid_item_padding_v,
    backgroundColor: theme.container_bg_color,
  } satisfies ViewStyle,
  textStyle: {
    fontSize: theme.font_size_sm,
    lineHeight: theme.font_size_sm_line_height,
    color: theme.text_color_secondary,
  },
});

interface GridItemProps {
  /** An element, such as an icon, that stands before the text. */
  renderContent?: ReactNode;
  text?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

export function GridItem({ renderContent, text, onPress, style, styles }: GridItemProps) {
  const theme = useThemeNew();
  const { columnNum = 4, direction = 'column', border = 0, borderColor, gutter = 0 } = useProps();
  const { wrapper, textStyle } = useStyleNew(createStyles, styles);
  // Lines run along the right and bottom, so neighbours do not double them. A gap of any size
  // switches them off.
  const lines = !gutter && {
    borderRightWidth: border,
    borderBottomWidth: border,
    borderColor: borderColor ?? theme.border_color,
  };
  const beside = direction === 'row';
  const space = beside
    ? { marginLeft: theme.grid_item_text_margin_l }
    : { marginTop: theme.grid_item_text_margin_t };
  // The gap is taken out of the share: of 312 with 3 columns a cell gets 104, and a gap of 8
  // leaves 96 for the box.
  return (
    <View style={{ width: `${100 / columnNum}%`, paddingRight: gutter, marginTop: gutter }}>
      <TouchableWithoutFeedback onPress={onPress}>
        <View style={[wrapper, beside && { flexDirection: 'row' }, lines, style]}>
          {renderContent}
          {text && <Text style={[textStyle, Boolean(renderContent) && space]}>{text}</Text>}
        </View>
      </TouchableWithoutFeedback>
    </View>
  );
}
