import { StyleSheet } from 'react-native';
import { bottomHeight } from '#/platform/screen';
import type { Theme } from '../theme/plainStyles';

export const ROW_HEIGHT = 44;
export const VISIBLE_ROWS = 7;

export const createStyles = (theme: Theme) =>
  StyleSheet.create({
    container: { paddingBottom: bottomHeight, backgroundColor: theme.$fill_base },
    header: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      height: 39,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: theme.$border_color_secondary,
    },
    headerBtn: { height: 39, paddingHorizontal: 16, justifyContent: 'center' },
    cancel: { fontSize: theme.$font_size_base, color: theme.$color_text_third },
    submit: { fontSize: theme.$font_size_base, color: theme.$global_base },
    body: { height: ROW_HEIGHT * VISIBLE_ROWS, flexDirection: 'row', justifyContent: 'center' },
    pickerWrap: { flex: 1 },
    selector: {
      position: 'absolute',
      left: 0,
      right: 0,
      top: (ROW_HEIGHT * (VISIBLE_ROWS - 1)) / 2,
      height: ROW_HEIGHT,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: theme.$border_color_secondary,
    },
    pickerRows: {},
    row: { maxWidth: '100%', paddingHorizontal: 4 },
    rowText: { fontSize: 16, color: theme.$color_text_base },
  });

export type PickerStyles = ReturnType<typeof createStyles>;
