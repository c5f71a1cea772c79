/*
 * Draws tabs as rounded, outlined boxes and leaves the bar around them to `UnderlineTabs`. The
 * page's properties pass through to that bar, while `drawTab` is handed over as its `renderTab`
 * and gives each tab its box, label, extra content and the gap after it. The height of a box also
 * decides how far its touch area reaches beyond it, which the drawing and the bar's styles must
 * agree on.
 */
import { isValidElement, type ReactNode, useMemo } from 'react';
import { type Labelled, labelOf } from '../labelOf';
import { CStyleSheet, Text, View } from '../primitives';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';
import type { TabBarProps } from './types';
import { UnderlineTabs } from './UnderlineTabs';

/** `backgroundColor` fills the capsules; the bar itself is transparent. */
export interface CapsuleTabsProps<Tab extends Labelled> extends TabBarProps<Tab> {
  /**
   * Height of the outlined box, 24 by default; its corner radius is half of this, so the ends are
   * round.
   */
  itemHeight?: number;
  /** Takes the place of the gap between two capsules. */
  seperator?: ReactNode;
  /**
   * These style the capsules and are not handed on to the bar.
   */
  styles?: StyleOverrides<typeof stylesDefault>;
}

/**
 * The least height that a tab drawn here offers to a finger.
 */
const TOUCH_HEIGHT = 40;

/** A scrolling row of outlined labels. */
export function CapsuleTabs<Tab extends Labelled>(props: CapsuleTabsProps<Tab>) {
  const { itemHeight = 24, backgroundColor, seperator, styles: _, ...bar } = props;
  const styles = useStyles(stylesDefault, props.styles);
  const activeColor = styles.activeItemTextStyle.color ?? props.activeTextColor ?? '$primary_color';
  const inactiveColor = styles.inactiveItemTextStyle.color ?? props.inactiveTextColor ?? '$text_color';

  // A thumb needs more than a low capsule: the tabs reach beyond the bar, above and below.
  const reach = props.renderTab ? 0 : Math.max((TOUCH_HEIGHT - itemHeight) / 2, 0);
  // Takes back the padding that `drawTab` adds: a capsule of 24 gets 8 above and below, 40 in all,
  // and the margin of -8 on each side evens that out. From a height of 40 on, or with the page's
  // own `renderTab`, both are 0. The object stays the same until `reach` changes.
  const barStyles = useMemo(() => ({ tabs: { marginVertical: -reach } }), [reach]);

  // Later styles win: the page's `renderTabStyle` comes last and can override the rest. The gap
  // belongs to the row of the tab before it, so the last tab has none. A `seperator` that is no
  // React element, such as a string, gives the plain gap.
  const drawTab = (tab: Tab, index: number, isActive: boolean) => {
    const color = isActive ? props.activeTextColor : props.inactiveTextColor;
    return (
      <View style={[styles.row, { paddingVertical: reach }]}>
        <View
          style={[
            { height: itemHeight, borderRadius: itemHeight / 2 },
            styles.defaultItemBoxStyle,
            backgroundColor && { backgroundColor },
            color && { borderColor: color },
            isActive ? styles.activeItemBoxStyle : styles.inactiveItemBoxStyle,
            props.renderTabStyle?.(index, tab, isActive),
          ]}
        >
          <Text
            numberOfLines={1}
            style={[
              styles.defaultItemTextStyle,
              { color: isActive ? activeColor : inactiveColor },
              isActive ? styles.activeItemTextStyle : styles.inactiveItemTextStyle,
              props.renderTextStyle?.(index, isActive, activeColor, inactiveColor),
            ]}
          >
            {labelOf(tab)}
          </Text>
          {props.renderExtra?.(index, tab, isActive)}
        </View>
        {index < (props.tabs?.length ?? 0) - 1 &&
          (isValidElement(seperator) ? seperator : <View style={styles.gap} />)}
      </View>
    );
  };

  // What follows `bar` overrides the page's own values, so the bar scrolls and has no line
  // whatever the page asks for.
  return (
    <UnderlineTabs
      {...bar}
      styles={barStyles}
      renderTab={props.renderTab ?? drawTab}
      backgroundColor="transparent"
      hideUnderLine
      scrollEnable
    />
  );
}

/**
 * Height and radius are missing here because they come from `itemHeight`; `defaultItemBoxStyle` is
 * applied after them and may still replace them.
 */
const stylesDefault = CStyleSheet.create({
  defaultItemBoxStyle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    backgroundColor: '$container_bg_color',
  },
  activeItemBoxStyle: { borderColor: '$primary_color' },
  inactiveItemBoxStyle: { borderColor: '$border_color' },
  defaultItemTextStyle: { fontSize: 14 },
  activeItemTextStyle: { color: '$primary_color' },
  inactiveItemTextStyle: { color: '$text_color' },
  row: { flexDirection: 'row', alignItems: 'center' },
  gap: { width: 8 },
});
