import { imgUrl } from '#/platform/images';
import { theme } from '#/ui/common/theme/plainTheme';
import { DEVICE_HEIGHT, DEVICE_WIDTH, StatusBarHeight } from '../layout/measures';
import { colors } from './colors';

export const deviceWidth = DEVICE_WIDTH;
export const topHeight = StatusBarHeight;
export const pageCommonHeight = DEVICE_HEIGHT - topHeight;
export const pageCardHeight = pageCommonHeight - 20;
/** Below a title bar. */
export const pageNoHeadHeight = pageCommonHeight - 44;

/** The picture behind the heads of many pages. */
export const blueGradient = { uri: imgUrl('loading/bg_linear_gradient_1', false, 'jpg') };

function remFor(width: number) {
  if (width >= 414) return 18;
  return width <= 320 ? 14 : 16;
}

/** The variables that sales pages name in their styles. */
export const appPalette = {
  $cGreen: colors.green,
  $cGreenDark: '#D69E01',
  $cGreenLight: '#66DF63',
  $cBlack: colors.ink,
  $cBlackLight: colors.darkGrey,
  $cBlackLightExtra: colors.grey,
  $cGrey: '#9F9F9F',
  $cGreyLight: colors.lightGrey,
  $cGreyLightExtra: '#EBEBEB',
  $cWhiteBack: '#F3F3F3',
  $cWhite: colors.white,
  $cYellow: '#FFAC38',
  $cRed: '#FA7070',
  $cBlue: '#004FFF',
  $cOrange: '#FF711D',
  $cSuccess: '#0BBE06',
  $cWarning: '#FFB700',
  $cDanger: '#FF4E4E',
  $cMark: '#4990E2',
  $cMark2: '#FF711D',
  $cBorder: '#EBEBEB',
  $textDark: colors.ink,
  $textTitle: '#383838',
  $text: colors.darkGrey,
  $textRemind: colors.grey,
  $textLight: colors.lightGrey,
  $rem: remFor(DEVICE_WIDTH),
  $topBarHeight: topHeight,
  ...theme,
};
