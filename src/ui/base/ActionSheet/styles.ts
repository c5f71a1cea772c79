/*
 * Turns the theme into the named styles shared by the sheet, its header, its footer and its rows.
 * The sheet and the row both hand `createStyles` to `useStyleNew` together with their caller's
 * overrides. The exported types are derived from its result, so a name added or renamed here
 * changes what callers may override.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import type { ThemeNew } from '../theme';
import type { StyleOverrides } from '../theme/mergeStyles';

/** The named styles of the sheet and of its rows. */
export const createStyles = (theme: ThemeNew) => {
  // `satisfies` checks the object yet keeps 'bold' as a literal type; widened to a string it would
  // no longer fit a text style where it is reused below.
  const title = {
    fontSize: theme.font_size_md,
    lineHeight: theme.font_size_md_line_height,
    fontWeight: 'bold',
    color: theme.text_color,
  } satisfies TextStyle;
  const desc = {
    fontSize: theme.font_size_sm,
    lineHeight: theme.font_size_sm_line_height,
    textAlign: 'center',
    color: theme.text_color_sub,
  } satisfies TextStyle;
  // Stands on one line with the title.
  const cornerText = { fontSize: theme.font_size_md, lineHeight: 22 };
  // Taken out of the flow, the corners don't push the title off centre, however wide they are.
  const corner = { position: 'absolute', top: 16 } satisfies ViewStyle;
  // `overflow: 'hidden'` on the wrapper cuts the header's own background to the rounded corners.
  // The footer's confirm title names a colour alone, since the row lays it over `cellTitleStyle`,
  // which brings size and weight. The hit slop of 20 on each side widens the press area of a 16
  // wide icon to as much as 56.
  return {
    wrapper: {
      borderTopLeftRadius: theme.action_sheet_radius,
      borderTopRightRadius: theme.action_sheet_radius,
      overflow: 'hidden',
      backgroundColor: theme.page_bg_color,
    } satisfies ViewStyle,
    headerWrapper: {
      minHeight: theme.action_sheet_header_height,
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: theme.action_sheet_header_padding_v,
      borderBottomWidth: theme.action_sheet_header_seperator,
      borderBottomColor: 'rgba(0, 0, 0, 0.09)',
      backgroundColor: theme.container_bg_color,
    } satisfies ViewStyle,
    headerTitleStyle: title,
    headerDescStyle: {
      ...desc,
      paddingHorizontal: theme.action_sheet_header_desc_padding_h,
      marginTop: theme.action_sheet_header_desc_padding_t,
    },
    headerLeftWrapper: { ...corner, left: 16 },
    headerRightWrapper: { ...corner, right: 16 },
    headerActionHitSlop: { top: 20, left: 20, bottom: 20, right: 20 },
    headerConfirmText: { ...cornerText, color: theme.primary_color },
    headerCancelText: { ...cornerText, color: theme.text_color_secondary },
    contentWrapper: { backgroundColor: theme.container_bg_color },
    footerWrapper: {
      marginTop: theme.action_sheet_footer_margin_t,
      backgroundColor: theme.container_bg_color,
    },
    footerTitleStyle: title,
    footerInnerWrapper: { backgroundColor: theme.container_bg_color },
    footerConfirmTitleStyle: { color: theme.text_color_revert },
    footerConfirmWrapper: { backgroundColor: theme.primary_color },
    cellWrapper: {
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: theme.action_sheet_cell_padding_v,
      backgroundColor: theme.container_bg_color,
    } satisfies ViewStyle,
    cellTitleStyle: title,
    cellDescStyle: {
      ...desc,
      paddingHorizontal: theme.action_sheet_cell_desc_padding_h,
      marginTop: theme.action_sheet_cell_desc_padding_t,
    },
  };
};

export type Styles = ReturnType<typeof createStyles>;
export type ActionSheetStyles = StyleOverrides<Styles>;
