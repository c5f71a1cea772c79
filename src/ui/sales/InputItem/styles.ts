/*
 * Builds the themed styles of an input row and the type by which a caller overrides them by name.
 * The row merges these with its own fixed styles.
 */
import { StyleSheet } from 'react-native';
import type { StyleOverrides, Theme } from '../../common/theme/plainStyles';

/**
 * The left margin of container insets the bottom line along with the content. multipleLine comes
 * after container in the row, so its automatic height replaces the fixed 49 and 49 remains as the
 * minimum.
 */
export const createStyles = (theme: Theme) =>
  StyleSheet.create({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      height: 49,
      marginBottom: 1,
      marginLeft: theme.$h_spacing_lg,
      paddingRight: theme.$h_spacing_lg,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: theme.$border_color_secondary,
    },
    text: { marginRight: 12, fontSize: theme.$font_size_base, color: theme.$color_text_base },
    input: { flex: 1, fontSize: theme.$font_size_base, color: theme.$color_text_base },
    inputErrorColor: { color: '#f50' },
    clear: { padding: 2 },
    extra: {
      marginLeft: theme.$h_spacing_sm,
      fontSize: theme.$font_size_sm,
      color: theme.$color_text_third,
    },
    errorIcon: {
      marginLeft: theme.$h_spacing_sm,
      width: theme.$icon_size_sm,
      height: theme.$icon_size_sm,
    },
    arrow: { marginLeft: 4, width: 7, height: 12 },
    multipleLine: { height: 'auto', minHeight: 49, paddingTop: 6, paddingBottom: 6 },
    uneditable: { flex: 1, color: theme.$color_hint },
  });

export type InputItemStyles = StyleOverrides<ReturnType<typeof createStyles>>;
