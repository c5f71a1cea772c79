import {
  isValidElement,
  type ReactNode,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import type { LayoutChangeEvent, ScrollView as ScrollElement } from 'react-native';
import type { Labelled } from '../labelOf';
import { CStyleSheet, Dimensions, ScrollView, TouchableOpacity, View } from '../primitives';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';
import { TabTitle, titleStyles } from './TabTitle';
import type { TabBarProps } from './types';
import { type Span, Underline } from './Underline';

/** A colour of a label's style goes before `activeTextColor` and `inactiveTextColor`. */
export interface UnderlineTabsProps<Tab extends Labelled> extends TabBarProps<Tab> {
  /** So many tabs share the bar's width, unless `autoWidth` leaves each tab as wide as its label. */
  visibleTabsCount?: number;
  autoWidth?: boolean;
  /** Lets the user scroll tabs that don't fit. */
  scrollEnable?: boolean;
  underlineType?: 'underTabItem' | 'underLabel';
  /** 0: as wide as the tab or the label. */
  underlineWidth?: number;
  hideUnderLine?: boolean;
  /** Draws a line below the bar, or the element `seperator`. */
  showSeperator?: boolean;
  seperator?: ReactNode;
  /** Drawn between the label and what `renderExtra` draws. */
  renderIcon?: (index: number, isActive: boolean) => ReactNode;
  styles?: StyleOverrides<typeof stylesDefault>;
}

type Part = 'tab' | 'box' | 'label';

/** A row of tabs with a line under the active one. */
export function UnderlineTabs<Tab extends Labelled>(props: UnderlineTabsProps<Tab>) {
  const { tabs = [], activeTab, visibleTabsCount = 5, underlineWidth = 28 } = props;
  const styles = useStyles(stylesDefault, props.styles);
  const [index, select] = useState(Math.max(activeTab ?? 0, 0));
  // Until the user's choice has been told, the page may still redraw with the old tab.
  const [choosing, setChoosing] = useState(false);
  // Most bars are as wide as the window: their tabs show at once.
  const [room, setRoom] = useState(() => Dimensions.get('window').width);
  const [content, setContent] = useState(0);
  const [spans, setSpans] = useState<Record<Part, Span[]>>({ tab: [], box: [], label: [] });
  const row = useRef<ScrollElement>(null);

  const taken = useRef(props);
  useLayoutEffect(() => {
    // When the bar redraws by itself, its properties are the same record.
    if (choosing || taken.current === props) return;
    taken.current = props;
    if (activeTab !== undefined && activeTab >= 0) select(activeTab);
  });

  useImperativeHandle(props.ref, () => ({
    currentIndex: () => index,
    updateTab(next) {
      setChoosing(false);
      select(next);
    },
  }));

  const press = (tab: Tab, pressed: number) => {
    props.onPress?.(tab, pressed);
    if (pressed === index) return;
    setChoosing(true);
    select(pressed);
    props.onChange?.(tab, pressed);
  };

  const arrive = () => {
    const [before, { x, width }, after] = [index - 1, index, index + 1].map(place => spans.tab[place]);
    const centred = before && after && tabs.length > index + 1 && before.width + width + after.width <= room;
    row.current?.scrollTo({ x: centred ? x + width / 2 - room / 2 : x });
    if (!choosing) return;
    setChoosing(false);
    props.onTabChangeAnimationEnd?.(tabs[index], index);
  };

  const measure =
    (place: number) =>
    (part: Part) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setSpans(known => ({ ...known, [part]: Object.assign([...known[part]], { [place]: layout }) }));

  const underlined = () => {
    const tab = spans.tab[index];
    if (!tab?.width) return undefined;
    const label = props.underlineType === 'underLabel' ? spans.label[index] : undefined;
    const over = label ? { x: tab.x + (spans.box[index]?.x ?? 0) + label.x, width: label.width } : tab;
    const width = underlineWidth || over.width;
    return { x: over.x + (over.width - width) / 2, width };
  };

  const sharing = Math.min(tabs.length, visibleTabsCount);
  const width = sharing > 0 ? room / sharing : 0;

  return (
    <View
      style={[
        styles.container,
        props.backgroundColor && { backgroundColor: props.backgroundColor },
        props.style,
      ]}
    >
      {isValidElement(props.left) && props.left}
      <View
        style={[styles.tabs, !props.renderTab && { minHeight: styles.tab.height }]}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
      >
        <ScrollView
          ref={row}
          horizontal
          showsHorizontalScrollIndicator={false}
          scrollEnabled={props.scrollEnable === true && content - room >= 1}
          onContentSizeChange={setContent}
        >
          {tabs.map((tab, place) => {
            const isActive = place === index;
            return (
              <TouchableOpacity
                // biome-ignore lint/suspicious/noArrayIndexKey: a tab is known by its place
                key={place}
                role="tab"
                aria-selected={isActive}
                activeOpacity={props.activeOpacity}
                onPress={() => press(tab, place)}
                onLayout={measure(place)('tab')}
              >
                {props.renderTab ? (
                  props.renderTab(tab, place, isActive)
                ) : (
                  <TabTitle
                    {...{ tab, isActive, styles }}
                    index={place}
                    width={props.autoWidth ? undefined : width}
                    bar={props}
                    onMeasure={measure(place)}
                  />
                )}
              </TouchableOpacity>
            );
          })}
          <Underline
            index={index}
            span={underlined()}
            hidden={props.hideUnderLine}
            onArrive={arrive}
            style={[{ backgroundColor: props.activeTextColor ?? '$primary_color' }, styles.underline]}
          />
        </ScrollView>
      </View>
      {isValidElement(props.right) && props.right}
      {props.showSeperator &&
        (isValidElement(props.seperator) ? props.seperator : <View style={styles.seperator} />)}
    </View>
  );
}

const stylesDefault = CStyleSheet.create({
  ...titleStyles,
  container: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '$container_bg_color',
  },
  tabs: { flex: 1, flexDirection: 'row' },
  underline: { position: 'absolute', bottom: 10, height: 2, borderRadius: 1 },
  seperator: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: CStyleSheet.hairlineWidth,
    backgroundColor: '$border_color',
  },
});
