/*
 * Turns a theme into the named styles of the uploader's grid, its add cells, the video mark and
 * the delete button of the single type. Sizes that depend on the props are missing here, because
 * `Uploader` adds them after these styles.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import type { ThemeNew } from '../theme';

export const createStyles = (theme: ThemeNew) => {
  // Shared by the add cells of both types, which differ only in their corners.
  const frame = {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: theme.text_color_hint,
  } satisfies ViewStyle;
  // The grid's top padding is half a delete badge, just as far as the badges stand out above the
  // first row: a badge of 20 needs 10. Change it together with the badge's place in `Uploader`.
  return {
    wrapper: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      paddingTop: theme.uploader_delete_button_size / 2,
    },
    uploaderWrapper: { ...frame, borderRadius: theme.uploader_radius },
    thumbnailWrapper: { flexDirection: 'row', alignItems: 'flex-end' },
    hintText: {
      color: theme.text_color_secondary,
      fontSize: theme.font_size_hint,
      marginTop: theme.uploader_hint_margin_t,
    },
    videoPreview: {
      position: 'absolute',
      top: 0,
      left: 0,
      zIndex: 1,
      alignItems: 'center',
      justifyContent: 'center',
    },
    singleUploaderWrapper: { ...frame, borderRadius: theme.uploader_single_radius },
    singleDeleteButton: {
      position: 'absolute',
      right: 8,
      bottom: 8,
      zIndex: 1,
      height: theme.uploader_single_delete_height,
      paddingHorizontal: theme.uploader_single_delete_padding_h,
      borderRadius: theme.uploader_single_delete_radius,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'rgba(0, 0, 0, 0.5)',
    },
    singleDeleteButtonText: { color: theme.text_color_revert, fontSize: theme.font_size_md },
    singleHintText: {
      color: theme.text_color_secondary,
      fontSize: theme.font_size,
      marginTop: theme.uploader_single_hint_margin_t,
    },
  } satisfies Record<string, ViewStyle | TextStyle>;
};
