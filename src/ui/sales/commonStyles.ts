/*
 * Builds one shared style sheet for page frames, rows, cards, texts, chips, fields, colours and
 * sizes. Entries are small and meant to be combined in style lists, where a later entry wins over
 * an earlier one. Several names hold equal values, such as `row` and `commonRow` or `bold` and
 * `fontBold`, so changing one leaves its twin as it was. Platform and screen heights are read
 * once, when the module loads. Some colours come from the palette although their names spell out a
 * value, so a palette change reaches them while the names stay.
 */
import { Platform, StyleSheet } from 'react-native';
import { bottomHeight } from '#/platform/screen';
import { colors } from '../common/theme/colors';
import { topHeight } from '../common/theme/palette';

/**
 * Shared by the three chip styles, which spread it first so that their own keys win. `selectIcon`
 * and `activeIcon` keep the radius chosen here, 15 on iOS and 18 elsewhere, whereas `disabledIcon`
 * sets 15 on each platform. A change of font size here reaches all three; a change of radius
 * reaches two.
 */
const chip = { fontSize: 14, borderRadius: Platform.OS === 'ios' ? 15 : 18 };

/** What sales pages put into their style lists again and again. */
export const commonStyles = StyleSheet.create({
  // Pages and their title bars
  page: { flex: 1, backgroundColor: colors.ground },
  section: { flex: 1, backgroundColor: colors.white },
  bgF5: { backgroundColor: colors.ground },
  tabNavigationContainer: { paddingTop: topHeight },
  navigationHeader: {
    backgroundColor: colors.white,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGrey,
  },
  navigationTitle: { fontSize: 16, fontWeight: 'normal', color: '#464646' },
  iPhonexPaddingBottom: { paddingBottom: bottomHeight || 16 },
  tabPaddingBottom: { paddingBottom: Platform.OS === 'ios' ? 24 : 60 },

  // Rows and columns
  row: { flexDirection: 'row', alignItems: 'center' },
  commonRow: { flexDirection: 'row', alignItems: 'center' },
  commonColumn: { flexDirection: 'column', alignItems: 'center' },
  commonTextCenter: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  commonTextSide: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  commonTextAround: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around' },
  commonTextStart: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start' },
  commonTextEnd: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  commonRowItem4: { width: '25%' },
  spaceBetween: { justifyContent: 'space-between' },
  justCenter: { justifyContent: 'center' },
  alignCenter: { alignItems: 'center' },

  // Cards, lines and corners
  pageCard: {
    marginTop: 20,
    marginHorizontal: 8,
    borderTopLeftRadius: 4,
    borderTopRightRadius: 4,
    backgroundColor: colors.white,
  },
  commonCardContainer: { width: '96%', alignSelf: 'center', borderRadius: 3, backgroundColor: colors.white },
  shadow: {
    borderRadius: 2,
    backgroundColor: colors.white,
    shadowColor: colors.black,
    shadowOpacity: 0.1,
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 8,
    elevation: 2,
  },
  diverLine: { width: 0.5, height: 20, backgroundColor: '#E5E5E5' },
  bottomLine: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
  border: { borderWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  borderNone: { borderTopWidth: 0, borderRightWidth: 0, borderBottomWidth: 0, borderLeftWidth: 0 },
  borderRadius: { borderRadius: 2 },
  radius2: { borderRadius: 2, overflow: 'hidden' },

  // Kinds of text
  text: { fontSize: 14, color: colors.ink },
  subText: { fontSize: 12, color: colors.grey },
  linkText: { fontSize: 14, color: colors.blue },
  importantText: { color: '#F24724' },
  successText: { color: '#25A97B' },
  priceText: { fontSize: 20, color: '#25A97B' },
  placeholder: { fontSize: 14, color: colors.hint },
  reverseText: { fontSize: 12, color: colors.white },
  headerSubText: { fontSize: 16, color: colors.ink },
  rightColor: { fontSize: 16, color: colors.blue },
  disabledBg: { backgroundColor: colors.grey },
  commonNoMoreDataText: { width: '100%', textAlign: 'center', fontSize: 14, color: colors.grey },

  // Chips and fields
  selectIcon: { ...chip, color: colors.darkGrey, backgroundColor: '#F3F3F3' },
  activeIcon: { ...chip, color: colors.white, backgroundColor: colors.green },
  disabledIcon: { ...chip, borderRadius: 15, color: '#E0E0E0', backgroundColor: '#F3F3F3' },
  textarea: {
    height: 132,
    borderRadius: 2,
    backgroundColor: '#f7f7f7',
    textAlignVertical: 'top',
  },
  commonTextArea: {
    minHeight: 64,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: '#EBEBEB',
    fontSize: 14,
    textAlignVertical: 'top',
  },
  commonSearchText: { height: 32, borderRadius: 16, color: '#5F5C6E', backgroundColor: '#454257' },

  // Colours
  color33: { color: colors.ink },
  color66: { color: colors.darkGrey },
  color99: { color: colors.grey },
  color3072F6: { color: colors.blue },
  colorFF5615: { color: colors.vermilion },
  colorFD615B: { color: colors.red },
  fontCWhite: { color: colors.white },
  fontCGrey: { color: '#9F9F9F' },
  fontCGreyExtra: { color: '#EBEBEB' },
  fontCDark: { color: colors.ink },
  fontCDarkLight: { color: colors.darkGrey },
  fontCBlackLightExtra: { color: colors.grey },
  fontCBlue: { color: '#004FFF' },
  fontCGreen: { color: colors.green },
  fontCRed: { color: '#FF4E4E' },
  fontCYellow: { color: '#FFB700' },

  // Sizes and weights
  font10: { fontSize: 10 },
  font12: { fontSize: 12 },
  font14: { fontSize: 14 },
  font16: { fontSize: 16 },
  font18: { fontSize: 18 },
  font20: { fontSize: 20 },
  line10: { lineHeight: 10 },
  line12: { lineHeight: 12 },
  line14: { lineHeight: 14 },
  line16: { lineHeight: 16 },
  line18: { lineHeight: 18 },
  line20: { lineHeight: 20 },
  line22: { lineHeight: 22 },
  line24: { lineHeight: 24 },
  bold: { fontWeight: 'bold' },
  fontBold: { fontWeight: 'bold' },
});
