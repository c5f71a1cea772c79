/*
 * Shows the price requests of one sale area at a time, split over three tabs. `load` gets the
 * areas and hands over to `showArea`, which empties the cached lists and calls `showTab`, which
 * makes or reuses the list that `render` draws. These lists sit in a map outside the state, so a
 * change to it shows only with the `setState` that comes after. One animated scroll value moves
 * the header and fades its colours, while `isScrolled` switches what can't be blended. The ways to
 * a new or repeated request all end in `goPage` with an area.
 */
import { Animated, type NativeScrollEvent, StyleSheet, Text, View } from 'react-native';
import { AnswerView } from '#/shell/common/AnswerView';
import type { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { addPageTracer } from '#/telemetry/pageNames';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { Good } from '#/ui/common/cards/Good/Good';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { NavigationBar } from '#/ui/common/layout/NavigationBar';
import { DropDownList } from '#/ui/common/menus/DropDownList';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { Tabs } from '#/ui/sales/Tabs';
import { clickFields } from './areaPrices';
import { chooseArea } from './chooseArea';
import { areaPricesOperations } from './operations';
import type { AreaRequest, SaleArea } from './records';
import { requestsOf } from './requestsOf';

const { getDistrictPirceAdjustAreas } = callsOf(areaPricesOperations);
const clicks = salesClickIds.ViewDistrictPriceAdjust;

/** Their places are the kinds of requests that the service knows. */
const tabs = ['全部', '调高', '调低'];
const repeatButton = [{ label: '再次调价' }];

/** The part of the header that the list scrolls away, and the tabs below it, which stay. */
const BANNER_HEIGHT = 80;
/**
 * Both heights also set the space at the top of the list, 80 + 44 + 12 = 136, and the offset of
 * the refresh spinner, 124, so the header and the first card move together when one of them
 * changes.
 */
const TABS_HEIGHT = 44;

interface State {
  /**
   * Empty until `load` has its answer, so `areas[area]` can be undefined.
   */
  areas: readonly SaleArea[];
  /** The place of the one whose requests show. */
  area: number;
  /**
   * A place in `tabs`, which is also the kind given to `requestsOf` and the `tab_id` that is
   * reported.
   */
  tab: number;
  isScrolled: boolean;
  /** The areas are offered under the title. */
  isChoosing: boolean;
}

/** The requests for other prices in a user's sale areas, and the way to new ones. */
export default class AreaRequestsPage extends PageBase<object, State> {
  override state: State = { areas: [], area: 0, tab: 0, isScrolled: false, isChoosing: false };

  /**
   * The offset of the list on show. Scrolling writes it, `showTab` sets it back, and `fading`
   * derives the moving styles from it.
   */
  private readonly scroll = new Animated.Value(0);
  /**
   * The native driver can't animate a background colour, which `render` derives from this value,
   * so the event is handled in JavaScript.
   */
  private readonly followScroll = Animated.event([{ nativeEvent: { contentOffset: { y: this.scroll } } }], {
    useNativeDriver: false,
    listener: ({ nativeEvent }: { nativeEvent: NativeScrollEvent }) => {
      // The switch is at half the banner: at an offset of 40 the page still counts as unscrolled,
      // at 41 it is scrolled.
      const isScrolled = nativeEvent.contentOffset.y > BANNER_HEIGHT / 2;
      // Scroll events come many times a second; setting the state only when the answer flips
      // spares a render for the others.
      if (isScrolled !== this.state.isScrolled) this.setState({ isScrolled });
    },
  });

  /** What the tabs have shown of the area. */
  private lists = new Map<number, PagedList<AreaRequest>>();

  /**
   * True while the choice of an area is open. A plain field changes at once, so a second press
   * sees it even before a render.
   */
  private isAsking = false;

  override componentDidMount() {
    addPageTracer(this, clickFields());
    // A request that was made meanwhile may belong to any tab; the one on show asks by itself.
    this.whenShown(() => {
      // With tabs 0, 1 and 2 visited and 1 on show, only 1 stays; `showTab` makes the others anew
      // when they are next opened. The list on show is the same object, so no render is needed
      // here.
      this.lists = new Map([...this.lists].filter(([tab]) => tab === this.state.tab));
    });
  }

  private report(click: number, fields?: object) {
    this.clickTrace(click, { ...clickFields(), ...fields });
  }

  /**
   * The areas are passed on by hand because `this.state` may still hold the old ones right after
   * `setState`. A new load goes back to the first area.
   */
  private readonly load = async () => {
    const found = await getDistrictPirceAdjustAreas();
    const areas = found.map(area => ({ ...area, label: area.area_name, key: area.area_name }));
    this.setState({ areas });
    this.showArea(0, areas);
  };

  /**
   * The lists are keyed by tab alone, so those of the previous area have to go before `showTab`
   * looks for one. The tab stays: from area 0 on tab 1, choosing area 2 makes the list of
   * `areas[2]` for tab 1.
   */
  private showArea(area: number, areas = this.state.areas) {
    this.lists.clear();
    this.setState({ area });
    this.showTab(this.state.tab, areas[area]);
  }

  /**
   * A tab visited before gets its list back as it was; `requestsOf` is called only for one that
   * isn't in the map. The default area reads the state, so it suits a change of tab but not a
   * change of area that is still under way.
   */
  private showTab(tab: number, area: SaleArea | undefined = this.state.areas[this.state.area]) {
    if (!this.lists.has(tab)) this.lists.set(tab, requestsOf(area, tab));
    // The list of another tab starts at its top, so the header has to come back. Setting the value
    // doesn't call the scroll listener, which is why `isScrolled` is reset by hand as well.
    this.scroll.setValue(0);
    this.setState({ tab, isScrolled: false });
  }

  /**
   * Serves both the banner's button and the link in the navigation bar. A press is reported even
   * when a choice is already open, but only the first opens one.
   */
  private readonly adjust = async () => {
    this.report(clicks.toPriceAdjust);
    if (this.isAsking) return;
    this.isAsking = true;
    const { areas, area } = this.state;
    // Starts as the area on show, so confirming without a choice goes there. With area 0 on show
    // and place 1 chosen, the next page gets `areas[1]`, while this page stays at area 0.
    let target = area;
    const wantsToGo = await chooseArea({
      areas,
      chosen: area,
      onChoose: place => {
        target = place;
        this.report(clicks.popupToPriceAdjust);
      },
    });
    // Released before the answer is looked at, so that backing out also lets the user ask again.
    this.isAsking = false;
    if (!wantsToGo) return;
    this.report(clicks.popupToPriceAdjust);
    this.goPage('ViewDistPriceAdjustList', { areaInfo: areas[target] });
  };

  /**
   * The detail page loads the request by `id` and needs `areaInfo` only to pass it on when the
   * request is repeated.
   */
  private openRequest({ id }: AreaRequest) {
    this.report(clicks.card);
    this.goPage('ViewDistPriceAdjustDetail', { id, areaInfo: this.state.areas[this.state.area] });
  }

  private repeat(item: AreaRequest) {
    this.report(clicks.priceAgain);
    const areaInfo = this.state.areas[this.state.area];
    this.goPage('ViewDistPriceAdjustEdit', { areaInfo, item, fromType: 'history' });
  }

  /**
   * Spreads `from` to `to` over the first 80 points of scrolling. For the header's 0 to -80, an
   * offset of 20 gives -20 and one of 200 still gives -80, which leaves the tabs at the top. Both
   * ends must be numbers or both strings; the cast hides a mix from the compiler.
   */
  private fading(from: number | string, to: number | string) {
    const outputRange = [from, to] as number[] | string[];
    return this.scroll.interpolate({ inputRange: [0, BANNER_HEIGHT], outputRange, extrapolate: 'clamp' });
  }

  private renderTitle() {
    const { areas, area, isScrolled, isChoosing } = this.state;
    const color = isScrolled ? colors.ink : colors.white;
    const title = (
      <Text numberOfLines={1} style={[styles.title, { color }]}>
        {areas[area]?.area_name}
      </Text>
    );
    // With one area or none there is nothing to choose, so the title is plain text.
    if (areas.length < 2) return title;
    return (
      <DropDownList
        data={areas.map(({ area_name = '' }) => area_name)}
        value={area}
        style={styles.areas}
        onShow={() => this.setState({ isChoosing: true })}
        onClose={() => this.setState({ isChoosing: false })}
        onItemPress={(_, place) => {
          this.showArea(place);
          this.report(clicks.areaChange);
        }}
      >
        {title}
        <CommonIcon name={isChoosing ? 'ic_fold' : 'ic_spread'} size={8} color={color} />
      </DropDownList>
    );
  }

  /**
   * The header lies over the list instead of in it, so the list begins with an empty block of the
   * same height plus a gap. The key gives each tab a list component of its own, with its own
   * scroll position.
   */
  private renderRequests(tab: number, list: PagedList<AreaRequest>) {
    return (
      <View style={styles.fill}>
        <SalesList
          key={tab}
          list={list}
          emptyText="暂无调价记录"
          loadAllText="已加载到底"
          scrollEventThrottle={16}
          onScroll={this.followScroll}
          progressViewOffset={BANNER_HEIGHT + TABS_HEIGHT}
          ListHeaderComponent={<View style={styles.underHeader} />}
          ItemSeparatorComponent={null}
          renderItem={({ item }) => (
            <Good
              data={item}
              showType={{ hideTags: true }}
              style={styles.request}
              btns={repeatButton}
              onPress={() => this.openRequest(item)}
              onPressBtn={() => this.repeat(item)}
            />
          )}
        />
        <Animated.View
          style={[styles.header, { transform: [{ translateY: this.fading(0, -BANNER_HEIGHT) }] }]}
        >
          <View style={styles.banner}>
            <Animated.View style={{ opacity: this.fading(1, 0.3) }}>
              <Button type="primary" onPress={this.adjust}>
                去调价
              </Button>
            </Animated.View>
          </View>
          <View style={styles.tabs}>
            <Tabs
              tabs={tabs}
              activeTab={tab}
              visibleTabsCount={tabs.length}
              onChange={(_, place) => {
                this.showTab(place);
                this.report(clicks.tab, { tab_id: place });
              }}
            />
          </View>
        </Animated.View>
      </View>
    );
  }

  override render() {
    const { isScrolled, tab } = this.state;
    // Undefined until `load` has reached `showTab`; nothing is drawn in its place.
    const list = this.lists.get(tab);
    return (
      <View style={styles.page}>
        <Animated.View style={[styles.bar, { backgroundColor: this.fading(colors.night, colors.white) }]}>
          <NavigationBar
            type={isScrolled ? 'default' : 'light'}
            style={styles.clear}
            showBottomBorder={false}
            title={this.renderTitle()}
            right={isScrolled ? <Text style={styles.link}>去调价</Text> : undefined}
            onPressRight={this.adjust}
          />
        </Animated.View>
        <AnswerView isLasting load={this.load}>
          {() => list && this.renderRequests(tab, list)}
        </AnswerView>
      </View>
    );
  }
}

/**
 * `fill` clips the header as it slides up, and `bar` has a higher `zIndex`, so the banner doesn't
 * cover the navigation bar.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  fill: { flex: 1, overflow: 'hidden' },
  bar: { zIndex: 1 },
  clear: { backgroundColor: 'transparent' },
  areas: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, minHeight: 44 },
  title: { flexShrink: 1, fontSize: 18, fontWeight: 'bold' },
  link: { fontSize: 14, color: colors.blue },
  underHeader: { height: BANNER_HEIGHT + TABS_HEIGHT + 12 },
  request: { marginBottom: 12 },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  banner: {
    height: BANNER_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: colors.night,
  },
  tabs: { height: TABS_HEIGHT, backgroundColor: colors.white },
});
