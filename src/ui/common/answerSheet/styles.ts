/*
 * Holds the default looks of an answer sheet: its buttons, header, content areas, question texts
 * and the small field for a range. Most colours are names that begin with $, one of them with a
 * number after a bar, rather than plain values. The sums with bottomHeight are worked out once,
 * when the module loads: with 34, contentViewStyle would get 16 + 34 = 50 and pageContentViewStyle
 * 12 + 34 = 46. Where paddingBottom stands beside padding, the more specific key wins. Some looks
 * are split over entries: contentQuestionTextStyle has no font size, which the page and dialog
 * entries bring.
 */
import { bottomHeight } from '#/platform/screen';
import { fontNamed } from '#/platform/ui/fontNamed';
import { CStyleSheet } from '../primitives';
import type { PlainStyles } from '../theme/resolve';

/**
 * The shape that the filled and the outlined button share, so that both keep the same height, gap
 * and corners; a change here reaches both. It is spread first, so a key written after it in an
 * entry would win over the one from here.
 */
const button = { height: 44, marginTop: 16, borderRadius: 4 } as const;

/** Callers lay theirs over these by name. */
export const defaultStyle = CStyleSheet.create({
  buttonViewStyle: { ...button, backgroundColor: '$primary_color' },
  buttonAggViewStyle: {
    ...button,
    borderWidth: 1,
    borderColor: '$primary_color',
    backgroundColor: '$container_bg_color',
  },
  buttonEnableStyle: { backgroundColor: '$primary_color' },
  buttonDisableStyle: { backgroundColor: '$primary_color | 0.3' },
  buttonTextStyle: { fontSize: 16, color: '$text_color_revert' },
  buttonAggTextStyle: { fontSize: 16, color: '$primary_color' },
  /** Between the fields of a page. */
  borderStyle: { width: '100%', height: 0.5, marginTop: 16, backgroundColor: '$border_color' },
  header: {
    height: 55,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: '$page_bg_color',
  },
  titleLeftViewStyle: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  titleLeftTextStyle: { flexShrink: 1, fontSize: 18, fontWeight: 'bold', color: '$text_color' },
  closeViewStyle: { height: '100%', paddingLeft: 24, alignItems: 'flex-end', justifyContent: 'center' },
  noTitleCloseViewStyle: { position: 'absolute', top: 0, right: 0, zIndex: 1, padding: 16 },
  contentViewStyle: {
    paddingHorizontal: 16,
    paddingBottom: 16 + bottomHeight,
    backgroundColor: '$page_bg_color',
  },
  contentDescViewStyle: {
    height: 48,
    marginBottom: 12,
    paddingHorizontal: 16,
    justifyContent: 'center',
    borderRadius: 8,
    // The picture in it has corners of its own.
    overflow: 'hidden',
  },
  contentDescTextStyle: {
    fontFamily: fontNamed('AlibabaPuHuiTiH'),
    fontSize: 16,
    fontWeight: 'bold',
    color: '#FBECD0',
  },
  contentQuestionViewStyle: { padding: 16, borderRadius: 8, backgroundColor: '$container_bg_color' },
  noTitleContentViewStyle: {
    padding: 16,
    paddingBottom: 16 + bottomHeight,
    backgroundColor: '$container_bg_color',
  },
  pageContentViewStyle: {
    padding: 12,
    paddingBottom: 12 + bottomHeight,
    gap: 12,
    backgroundColor: '$page_bg_color',
  },
  pageSelectorViewStyle: { padding: 16, borderRadius: 8, backgroundColor: '$container_bg_color' },
  dialogSelectorViewStyle: {},
  contentSelectorViewStyle: { paddingHorizontal: 0, paddingVertical: 0 },
  pageContentSelectorViewStyle: { paddingHorizontal: 0, paddingVertical: 0 },
  optionStyle: {},
  contentQuestionTextStyle: { marginBottom: 12, fontWeight: 'bold', color: '$text_color' },
  contentPageQuestionTextStyle: { fontSize: 16, lineHeight: 22 },
  contentDialogQuestionTextStyle: { fontSize: 18, lineHeight: 24 },
  /** The close mark stands beside it. */
  noTitleContentQuestionTextStyle: { paddingRight: 32, textAlignVertical: 'top' },
  contentQuestionTipsTextStyle: {
    marginTop: -4,
    marginBottom: 12,
    fontSize: 12,
    lineHeight: 16,
    color: '$text_color_sub',
  },
  /** Places the centred popup. */
  modal: { flex: 1, height: '100%', flexDirection: 'column', justifyContent: 'center' },
  formCard: { marginTop: 8, paddingLeft: 0 },
  formCardTitle: { fontSize: '$font_size_md', lineHeight: 22 },
  rangeTextInput: {
    width: 64,
    height: 32,
    paddingVertical: 0,
    paddingHorizontal: 4,
    borderRadius: 4,
    fontSize: 14,
    textAlign: 'center',
    color: '$text_color',
    backgroundColor: '$page_bg_color',
  },
});

/**
 * Taken from the object above, so a new entry needs no second list of names. The empty entries
 * matter for this: without them their names would be gone from the type, though they set no style
 * of their own.
 */
export type SheetStyles = PlainStyles<typeof defaultStyle>;
