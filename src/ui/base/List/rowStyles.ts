import type { TextStyle, ViewStyle } from 'react-native';
import type { Theme } from '../theme';

const widthLg = { maxWidth: 98 };
const widthSm = { maxWidth: 86 };

export const createRowStyles = (theme: Theme) => {
  const label = { fontSize: theme.$font_size_sm, lineHeight: theme.$font_size_sm_line_height };
  const description = {
    marginTop: 4,
    color: theme.$text_color_sub,
    fontSize: theme.$font_size_hint,
    lineHeight: theme.$font_size_hint_line_height,
  };
  return {
    itemWrapper: {
      flexDirection: 'row',
      minHeight: 44,
      paddingHorizontal: theme.$list_item_padding_horizontal,
      backgroundColor: theme.$page_bg_color,
    },
    itemWrapperSm: { paddingVertical: theme.$list_item_padding_vertical_sm },
    itemWrapperLg: { paddingVertical: theme.$list_item_padding_vertical_lg },
    prefixWrapper: { flexDirection: 'row' },
    prefixIconWrapper: { justifyContent: 'center', marginRight: 4 },
    prefixInnerWrapper: { justifyContent: 'center' },
    prefixLabel: { color: theme.$text_color },
    prefixLabelLg: { ...widthLg, fontSize: theme.$font_size, lineHeight: theme.$font_size_line_height },
    prefixLabelSm: { ...widthSm, ...label },
    prefixDes: description,
    prefixDesLg: widthLg,
    prefixDesSm: widthSm,
    gutter: { width: 12 },
    contentWrapper: { flex: 1, flexDirection: 'row' },
    contentInnerWrapper: { flex: 1, justifyContent: 'center' },
    contentLabel: { ...label, color: theme.$text_color_sub, textAlign: 'right' },
    contentDes: { ...description, textAlign: 'right' },
    rightIconWrapper: { justifyContent: 'center', marginLeft: 4 },
  } satisfies Record<string, ViewStyle | TextStyle>;
};
