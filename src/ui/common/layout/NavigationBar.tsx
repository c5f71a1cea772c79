/*
 * Draws a page's title bar: a title in the middle, a way back or the caller's own content at the
 * left, and an optional part at the right. `type` picks one of three prepared style sheets, over
 * which `useStyles` lays the caller's named styles. Both sides lie absolutely over the title's
 * row, so they don't push the title aside; instead their measured widths come back through
 * `measure` and set its padding.
 */
import { isValidElement, type ReactNode, useContext } from 'react';
import { type ColorValue, StyleSheet } from 'react-native';
import { WayBack } from '#/platform/navigation';
import { LightStatusBar } from '#/platform/ui/LightStatusBar';
import { useSideWidths } from '#/ui/base/core/useSideWidths';
import { CommonIcon } from '../icons/CommonIcon';
import { CStyleSheet, TouchableWithoutFeedback, View } from '../primitives';
import { textOrElement } from '../primitives/textOrElement';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';
import type { Token } from '../theme/resolve';
import { NavgationBarHeight, StatusBarHeight } from './measures';

/**
 * The least padding on either side of the title, also while the sides are narrow or not yet
 * measured.
 */
const TITLE_PADDING = 60;

/**
 * Out of the flow, so that the title is centred on the whole bar and not on what the sides leave.
 * `maxWidth` also limits how much padding a side can ask of the title.
 */
const side = {
  position: 'absolute',
  height: '100%',
  maxWidth: 100,
  paddingHorizontal: 16,
  flexDirection: 'row',
  alignItems: 'center',
} as const;

/**
 * The status bar's height is counted twice on purpose: in `minHeight`, so the background reaches
 * under it, and as the top margin of the row, so the content starts below it.
 */
const barStyles = (background: Token | 'transparent', text: Token, link: Token) =>
  CStyleSheet.create({
    style: { width: '100%', backgroundColor: background },
    wrapper: {
      width: '100%',
      minHeight: NavgationBarHeight + StatusBarHeight,
      borderBottomWidth: 1,
      borderColor: '$border_color',
    },
    navigationBarWrapper: { flexGrow: 1, flexDirection: 'row', marginTop: StatusBarHeight },
    titleWrapper: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    leftWrapper: { ...side, left: 0 },
    rightWrapper: { ...side, right: 0, justifyContent: 'flex-end' },
    titleStyle: { fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: text },
    arrow: { color: text },
    leftTextStyle: { fontSize: 16, color: text },
    rightTextStyle: { fontSize: 16, color: link },
  });

/**
 * The keys are the values `type` may take, and the style names of `default` become properties of
 * the bar, so a new style belongs in `barStyles`, where all three get it.
 */
const types = {
  default: barStyles('$container_bg_color', '$text_color', '$primary_color'),
  light: barStyles('transparent', '$text_color_revert', '$text_color_revert'),
  primary: barStyles('$primary_color', '$text_color_revert', '$text_color_revert'),
};

/** Every named style of the bar is a property too: `titleStyle`, `wrapper` and so on. */
export interface NavigationBarProps extends StyleOverrides<typeof types.default> {
  title?: ReactNode;
  numberOfTitleLines?: number;
  type?: keyof typeof types;
  /** Of the back arrow. */
  color?: ColorValue;
  /** An element or a text in place of the back arrow. */
  left?: ReactNode;
  /**
   * Unset, the left side shows when there is a way back or a `left`; `false` hides it even then.
   */
  showLeft?: boolean;
  /** Leads out of the page, unless the page says otherwise. */
  onBack?: () => void;
  right?: ReactNode;
  /**
   * Without it the right part isn't announced as a button.
   */
  onPressRight?: () => void;
  /** Drawn behind the bar and the status bar. */
  background?: ReactNode;
  showBottomBorder?: boolean;
  /** Drawn below the bar. */
  children?: ReactNode;
}

/** The title bar of a page, which begins under the status bar. */
export function NavigationBar({
  title,
  numberOfTitleLines = 1,
  type = 'default',
  color,
  left,
  onBack: ownWay,
  showLeft,
  right,
  onPressRight,
  background,
  showBottomBorder = true,
  children,
  ...overrides
}: NavigationBarProps) {
  const wayBack = useContext(WayBack);
  // The page's own handler replaces the way back from the context; it isn't called in addition to
  // it.
  const onBack = ownWay ?? wayBack;
  const hasLeft = showLeft ?? Boolean(onBack || left);
  // The fallback serves callers that pass a `type` outside the three. `overrides` holds whatever
  // properties the bar doesn't take itself.
  const styles = useStyles(types[type] ?? types.default, overrides);
  const arrow = <CommonIcon name="ic_arrow_left" size={22} color={color ?? styles.arrow.color} />;
  const leftPart = textOrElement(left, styles.leftTextStyle);
  const rightPart = textOrElement(right, styles.rightTextStyle);
  const [widths, measure] = useSideWidths();
  // In the middle of the bar, yet clear of the wider side.
  const paddingHorizontal = Math.max(hasLeft ? widths.left : 0, rightPart ? widths.right : 0, TITLE_PADDING);
  // In a bar 375 wide with a right side of 90, the title is padded by 90 on both sides and keeps
  // 195. `titleWrapper` follows the padding in the style list, so a caller may still replace it. A
  // `background` that is no element, such as a plain string, is left out.
  return (
    <View style={styles.style}>
      {type !== 'default' && <LightStatusBar />}
      {isValidElement(background) && <View style={StyleSheet.absoluteFill}>{background}</View>}
      <View style={[styles.wrapper, !showBottomBorder && { borderBottomWidth: 0 }]}>
        <View style={styles.navigationBarWrapper}>
          <View style={[{ paddingHorizontal }, styles.titleWrapper]}>
            {textOrElement(title, styles.titleStyle, numberOfTitleLines)}
          </View>
          {hasLeft && (
            <TouchableWithoutFeedback
              onPress={onBack}
              accessibilityRole="button"
              accessibilityLabel={leftPart ? undefined : '返回'}
            >
              <View style={styles.leftWrapper} onLayout={measure('left')}>
                {leftPart ?? arrow}
              </View>
            </TouchableWithoutFeedback>
          )}
          {rightPart && (
            <TouchableWithoutFeedback onPress={onPressRight} accessibilityRole={onPressRight && 'button'}>
              <View style={styles.rightWrapper} onLayout={measure('right')}>
                {rightPart}
              </View>
            </TouchableWithoutFeedback>
          )}
        </View>
      </View>
      {children}
    </View>
  );
}
