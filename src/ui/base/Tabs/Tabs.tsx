import { Children, cloneElement, isValidElement, type ReactNode, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Pager, type PagerHandle } from '#/platform/ui/Pager';
import { useStyleNew } from '../theme/hooks';
import { Column, type ColumnHandle } from './Column';
import { createStyles, type TabsStyles } from './styles';
import { TabContext, type TabContextValue, type TabProps } from './Tab';
import { Titles } from './Titles';

export interface TabsProps extends Omit<TabContextValue, 'activeIndex'> {
  /** The `Tab`s. The children of each are its pane. */
  children?: ReactNode;
  /** Panes lie side by side and can be swiped, or one below the other, or only the active one shows. */
  panes?: 'paged' | 'column' | 'single';
  /** The tab shown at first; later changes don't count. */
  selectedIndex?: number;
  /** Whether a press on a title scrolls to its pane or jumps there. */
  animated?: boolean;
  /** A title was pressed, perhaps the active one, or the user scrolled to another pane. */
  onChange?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  styles?: TabsStyles;
}

/** A row of titles, each with a pane below the row. */
export function Tabs(props: TabsProps) {
  const { panes = 'paged', selectedIndex = 0, animated = true, onChange } = props;
  const { type, isScroll, capsuleWidth, capsuleWidthType, badgeOffset } = props;
  const styles = useStyleNew(createStyles, props.styles);
  const [activeIndex, select] = useState(selectedIndex);
  const reported = useRef(selectedIndex);
  const pager = useRef<PagerHandle>(null);
  const column = useRef<ColumnHandle>(null);
  const [height, setHeight] = useState(0);

  const tabs = Children.toArray(props.children)
    .filter(isValidElement<TabProps>)
    .map((tab, index) => cloneElement(tab, { index }));
  const contents = tabs.map(tab => tab.props.children);
  const hasPanes = contents.some(Boolean);

  const rest = (index: number) => {
    select(index);
    if (index !== reported.current) onChange?.(index);
    reported.current = index;
  };
  const press = (index: number) => {
    reported.current = index;
    // A column selects the tab once it is there.
    if (column.current) column.current.show(index);
    else select(index);
    if (animated) pager.current?.setPage(index);
    else pager.current?.setPageWithoutAnimation(index);
    onChange?.(index);
  };

  return (
    <TabContext.Provider value={{ type, isScroll, activeIndex, capsuleWidth, capsuleWidthType, badgeOffset }}>
      <View style={props.style}>
        <Titles tabs={tabs} styles={styles} onPress={press} />
        {hasPanes && panes === 'paged' && (
          <View style={fixed.panes} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
            <Pager ref={pager} height={height} initialPage={selectedIndex} onPageSelected={rest}>
              {contents.map((pane, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: a pane belongs to the title at its place
                <View key={index} style={[fixed.page, styles.childWrapper]}>
                  {pane}
                </View>
              ))}
            </Pager>
          </View>
        )}
        {hasPanes && panes === 'column' && (
          <Column
            ref={column}
            panes={contents}
            {...{ activeIndex, animated }}
            paneStyle={styles.childWrapper}
            onRest={rest}
          />
        )}
        {hasPanes && panes === 'single' && (
          <View key={activeIndex} style={[fixed.panes, styles.childWrapper]}>
            {contents[activeIndex]}
          </View>
        )}
      </View>
    </TabContext.Provider>
  );
}

const fixed = StyleSheet.create({
  panes: { flexGrow: 1, flexShrink: 1 },
  page: { flex: 1 },
});
