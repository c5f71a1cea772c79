import { CStyleSheet } from '../primitives';

/** Of the sheet and the plain popup; callers lay theirs over these by name. */
export const popupStyles = CStyleSheet.create({
  modal: { flex: 1, flexDirection: 'column', justifyContent: 'flex-end' },
  slideDown: { justifyContent: 'flex-start' },
  header: {
    flexDirection: 'row',
    height: 44,
    flexGrow: 1,
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: '$border_color',
  },
  headerItem: { height: 44, flex: 1, justifyContent: 'center' },
  contentText: { marginVertical: 16 },
  actionText: { color: '$primary_color', fontSize: '$font_size_xl', textAlign: 'center' },
  okText: { textAlign: 'right', marginRight: 16, color: '$primary_color' },
  dismissText: { textAlign: 'left', marginLeft: 16, color: '$text_color_sub' },
  title: { color: '$text_color', fontSize: '$font_size_xl', textAlign: 'center' },
});
