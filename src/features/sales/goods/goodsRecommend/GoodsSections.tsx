/*
 * Shows goods in a sectioned list and keeps a row of tabs in step with it, in both directions.
 * Scrolling works out the section at the top and moves the tab; choosing a tab or an entry of the
 * panel scrolls the list. The chosen index lives in the tabs component and is read through a ref,
 * so that moving it doesn't redraw the list. All positions are calculated beforehand from known
 * heights, so what is drawn has to have exactly those heights.
 */
import { type ReactElement, type ReactNode, useMemo, useRef, useState } from 'react';
import {
  ScrollView,
  type SectionList as SectionListElement,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
} from 'react-native';
import { DropPanel } from '#/features/sales/blocks/DropPanel';
import { productHeight } from '#/features/sales/blocks/goods/ProductItem';
import type { GoodsSku } from '#/features/sales/blocks/goods/records';
import { useRefresh } from '#/shell/common/keepFresh';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { sectionLayout } from '#/ui/common/list/sectionLayout';
import { RefreshControl, SectionList } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';
import { Tabs, type TabsHandle } from '#/ui/sales/Tabs';
import { bannerHeight } from './CategoryBanner';
import type { GoodsSection } from './records';

const clicks = salesClickIds.ViewGoodRecommend;

interface Section {
  title: string;
  data: GoodsSku[];
}

interface Props {
  /**
   * Gives both the banner's calculated height and the width of the panel's entries. A banner drawn
   * at another width would shift all section positions.
   */
  width: number;
  sections: readonly GoodsSection[];
  /** A `CategoryBanner`, which stands above the goods. */
  banner?: ReactElement;
  report: (click: number, params?: object) => void;
  renderGoods: (goods: GoodsSku, section: string) => ReactNode;
}

/** Goods in sections, with a tab for each of them, and a panel that shows all tabs at once. */
export function GoodsSections({ width, sections: records, banner, report, renderGoods }: Props) {
  const [isOpen, setOpen] = useState(false);
  const refresh = useRefresh();
  const tabs = useRef<TabsHandle>(null);
  const list = useRef<SectionListElement<GoodsSku, Section>>(null);
  /** While the list goes to a chosen section, those that it passes don't count. */
  const isPassing = useRef(false);
  // Kept between renders, so that opening the panel neither gives the list new sections nor
  // repeats the layout below. Records without a name or goods become an empty title or an empty
  // section, which keeps every index equal to that of its record.
  const sections = useMemo(
    () =>
      records.map(({ category_name_zn = '', sku_list = [] }) => ({
        title: category_name_zn,
        data: sku_list,
      })),
    [records],
  );
  const top = banner ? bannerHeight(width) : 0;
  // `parts` answers the list's question for the place of each element, which lets it jump to
  // sections that haven't been drawn yet. `starts` serves the scroll handler, which looks up the
  // section for an offset.
  const { parts, starts } = useMemo(
    () => sectionLayout(sections, { top, header: HEADER, row: productHeight }),
    [sections, top],
  );
  const titles = sections.map(({ title }) => title);
  // Asked anew at each call, as a change of the ref draws nothing. Before the tabs are mounted it
  // answers 0.
  const current = () => tabs.current?.currentIndex() ?? 0;

  const reportChange = () => report(clicks.recommendSubCatagory, { category2_name: titles[current()] });

  const mark = (index: number) => {
    // Scroll events keep coming within one section; this lets only a change of section be reported
    // and move the tab.
    if (index === current()) return;
    reportChange();
    tabs.current?.updateTab(index);
  };
  // The flag goes up before the scroll starts. Otherwise each section on the way would move the
  // tab and be reported as a choice.
  const goTo = (sectionIndex: number) => {
    isPassing.current = true;
    // The first section begins with the banner.
    const viewOffset = sectionIndex === 0 ? top : 0;
    // The offset is taken off the target. With a banner 150 high, the first section's header lies
    // at 150, and 150 - 150 = 0 brings the banner back into view. Other sections stop with their
    // header at the top.
    list.current?.scrollToLocation({ sectionIndex, itemIndex: 0, viewOffset });
  };
  // Runs when the scroll has come to rest, and also when a finger starts to drag, so that a user
  // who takes hold on the way gets tabs that follow at once.
  const stop = () => {
    isPassing.current = false;
  };
  // Used twice, beside the tabs and in the head of the open panel, so either one closes it.
  const panelButton = (
    <IconButton
      label={isOpen ? '收起分类' : '全部分类'}
      icon="icon/down_arrow"
      size={14}
      style={[styles.more, isOpen && styles.turned]}
      onPress={() => {
        report(clicks.showTabList);
        setOpen(!isOpen);
      }}
    />
  );

  // Each row is forced to `productHeight` and clips what goes beyond, because the positions count
  // on that height.
  return (
    <View style={styles.page}>
      <Tabs
        type="capsule"
        ref={tabs}
        tabs={titles}
        right={panelButton}
        style={styles.tabs}
        styles={{ activeItemBoxStyle: styles.chosen }}
        onPress={(_, index) => goTo(index)}
        onChange={reportChange}
      />
      <SectionList
        ref={list}
        sections={sections}
        keyExtractor={({ sku_id }, index) => String(sku_id ?? index)}
        getItemLayout={(_, index) => parts[index]}
        stickySectionHeadersEnabled
        refreshControl={<RefreshControl onRefresh={refresh} />}
        ListHeaderComponent={banner}
        renderSectionHeader={({ section }) => <Text style={styles.header}>{section.title}</Text>}
        renderItem={({ item, section }) => (
          <View style={[styles.row, { height: productHeight(item) }]}>
            {renderGoods(item, section.title)}
          </View>
        )}
        // The favourites button floats over the end.
        contentContainerStyle={styles.content}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => {
          // The extra 1 forgives a rounded stop: for a section starting at 256, a rest at 255.4
          // gives 256.4 and counts as arrived. Pulled down past the top, y can lie before every
          // start; the search then answers -1, which is raised to 0.
          const y = nativeEvent.contentOffset.y + 1;
          if (!isPassing.current)
            mark(
              Math.max(
                0,
                starts.findLastIndex(start => start <= y),
              ),
            );
        }}
        onScrollBeginDrag={stop}
        onMomentumScrollEnd={stop}
      />
      {isOpen && (
        <DropPanel onClose={() => setOpen(false)}>
          <View style={styles.panelHead}>
            <Text style={styles.panelTitle}>全部分类</Text>
            {panelButton}
          </View>
          <ScrollView contentContainerStyle={styles.grid}>
            {titles.map((title, index) => (
              <TouchableOpacity
                // biome-ignore lint/suspicious/noArrayIndexKey: a section is its place
                key={index}
                accessibilityRole="button"
                style={[styles.pill, { width: (width - 40) / 3 - 1 }, index === current() && styles.chosen]}
                onPress={() => {
                  // The tab is moved by hand first, since the scroll that follows is passing and
                  // won't move it.
                  mark(index);
                  goTo(index);
                  setOpen(false);
                }}
              >
                <Text numberOfLines={1} style={[styles.pillText, index === current() && styles.blue]}>
                  {title}
                </Text>
              </TouchableOpacity>
            ))}
          </ScrollView>
        </DropPanel>
      )}
    </View>
  );
}

/**
 * Used for the calculated layout as well as for the drawn header, so both change together.
 */
const HEADER = 36;

/**
 * The 40 taken from the width for the panel's entries is the grid's padding, 2 × 12, and two gaps
 * of 8. At a width of 375 an entry gets 335 / 3 - 1, about 110.7, so three fit in a line; change
 * these numbers together.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  tabs: {
    height: 44,
    paddingLeft: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  more: { paddingHorizontal: 12 },
  turned: { transform: [{ rotate: '180deg' }] },
  header: {
    height: HEADER,
    paddingHorizontal: 16,
    fontSize: 12,
    lineHeight: HEADER,
    color: colors.grey,
    backgroundColor: colors.white,
  },
  row: {
    overflow: 'hidden',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  content: { paddingBottom: 80 },
  panelHead: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  panelTitle: { marginLeft: 12, fontSize: 14, color: colors.ink },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 12, paddingTop: 4 },
  pill: {
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: 15,
  },
  chosen: { borderColor: colors.blue, backgroundColor: '#EAF1FE' },
  pillText: { fontSize: 12, textAlign: 'center', color: colors.ink },
  blue: { color: colors.blue },
});
