/*
 * Holds the themed styles that the list and its rows share, so one set of names serves the header,
 * the body, each row and its brief. Callers override entries by these names.
 */
import { StyleSheet } from 'react-native';
import type { StyleOverrides, Theme } from '../../common/theme/plainStyles';

/**
 * item carries the background and the left padding, line the border, so the border starts at the
 * content and not at the edge. A row picks its arrow size by building the name from arrowSize,
 * "small" giving smallSizeArrow, so those two keys must keep their form. multipleThumb follows
 * thumb and replaces its width and height with 72.
 */
export const createStyles = (theme: Theme) =>
  StyleSheet.create({
    header: {
      paddingHorizontal: theme.$h_spacing_lg,
      paddingTop: theme.$v_spacing_lg,
      paddingBottom: theme.$v_spacing_md,
      fontSize: theme.$font_size_md,
      color: theme.$global_base,
      backgroundColor: theme.$fill_body,
    },
    body: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: theme.$border_color_secondary },
    item: {
      flexGrow: 1,
      flexDirection: 'row',
      alignItems: 'center',
      paddingLeft: theme.$h_spacing_lg,
      backgroundColor: theme.$fill_base,
    },
    line: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      height: 49,
      marginBottom: 1,
      paddingRight: theme.$h_spacing_lg,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: theme.$border_color_secondary,
    },
    thumb: { width: theme.$icon_size_md, height: theme.$icon_size_md, marginRight: theme.$h_spacing_lg },
    multipleThumb: { width: 72, height: 72 },
    content: { fontSize: theme.$font_size_base, color: theme.$color_text_base, textAlignVertical: 'center' },
    extra: { fontSize: theme.$font_size_base, color: theme.$color_text_third, textAlign: 'right' },
    multipleLine: { paddingVertical: theme.$v_spacing_sm },
    columnFlex: { flex: 1, flexDirection: 'column' },
    column: { flexDirection: 'column' },
    arrow: { marginLeft: 4 },
    normalSizeArrow: { width: 7, height: 12 },
    smallSizeArrow: { width: 6, height: 10 },
    brief: { minHeight: 10 },
    briefText: {
      paddingTop: theme.$v_spacing_xs,
      fontSize: theme.$font_size_sm,
      color: theme.$color_text_third,
    },
  });

export type ListStyles = StyleOverrides<ReturnType<typeof createStyles>>;
