import { CStyleSheet } from '../primitives';

const footerText = {
  marginTop: 20,
  alignSelf: 'center',
  fontSize: '$font_size_hint',
  color: '$text_color_sub',
} as const;
const emptyText = {
  marginTop: 100,
  alignSelf: 'center',
  fontSize: '$font_size',
  color: '$text_color_sub',
} as const;

export const listStyles = CStyleSheet.create({
  contentContainerStyle: { paddingBottom: 30 },
  itemSeparator: { height: 8 },
  addLoadingActivityIndicator: { marginTop: 30, marginBottom: 20 },
  emptyLoadingActivityIndicator: { marginTop: 100 },
  textLoadMore: footerText,
  textLoadAll: footerText,
  textEmpty: emptyText,
  emptyLoadFailText: emptyText,
  addLoadFailText: { ...footerText, fontSize: '$font_size' },
});
