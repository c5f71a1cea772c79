/*
 * Builds the user's own tab as one scrolling column of cards under a head, with a title bar that
 * fades in as the head scrolls away. Three requests run side by side: the layout decides which of
 * several cards show, the ranking fills its own card, and the user's data fills the head. Some
 * cards fetch for themselves and may show nothing. The scroll offset drives the fading without a
 * render, while a separate flag switches the status bar and the touches. Each block reports its
 * place to useNamedCard, which also gets the name of a card that the opener may pass.
 */
import { useEffect, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { SuperLeagueMineCard } from '#/features/sales/competitions/seasonLeague/shared/SuperLeagueMineCard';
import type { PageProps } from '#/platform/navigation';
import { isYes } from '#/platform/numbers';
import { statusBarHeight } from '#/platform/screen';
import { LightStatusBar } from '#/platform/ui/LightStatusBar';
import { useRefresh } from '#/shell/common/keepFresh';
import { LoadFailure } from '#/shell/common/LoadFailure';
import { getParam } from '#/shell/common/pageNavigation';
import { useAnswer } from '#/shell/common/useAnswer';
import { CRM_MOBILE } from '#/shell/sales/environment';
import { callsOf } from '#/shell/sales/feature';
import { sessionInfo } from '#/shell/sales/session';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { addPageTracer } from '#/telemetry/pageNames';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { PageView } from '#/ui/common/layout/PageView';
import { RefreshControl } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { Header } from '#/ui/sales/dataCards/Header';
import { RankHeader } from '#/ui/sales/dataCards/RankHeader';
import { blockOperations } from '../../blocks/operations';
import { CouponCard } from './cards/CouponCard';
import { FundsCard } from './cards/FundsCard';
import { PayCard } from './cards/PayCard';
import { ViolationCard } from './cards/ViolationCard';
import { FiguresCard } from './figures/FiguresCard';
import { MoreMenu } from './MoreMenu';
import { mineOperations } from './operations';
import { isOn } from './records';
import { UserHeader } from './UserHeader';
import { useNamedCard } from './useNamedCard';

/**
 * Bound once for the module, so that the hooks below only call them.
 */
const { userCenterLayout, rankingEntry } = callsOf(mineOperations);
const { getUserInfo } = callsOf(blockOperations);

/**
 * Height of the white bar that lies over the top of the scroll view: the status bar and 44 for the
 * title. useNamedCard gets the same number, so the two have to change together.
 */
const BAR_HEIGHT = statusBarHeight + 44;
/** From here on, clock and battery stand over white. */
const DARK_TEXTS = 70;

/** The tab about the user himself: who he is, what he earns, and his figures. */
export default function MinePage(props: PageProps) {
  const { goPage, clickTrace } = usePageMoves();
  // The initializer runs once, so the same animated value lasts for as long as the page is
  // mounted; a new one on each render would lose the offset.
  const [offset] = useState(() => new Animated.Value(0));
  // Tells that the backdrop is dark, not the texts: true at the top, where clock and battery are
  // light over the blue head.
  const [isDark, setDark] = useState(true);
  const cardName = getParam(props.navigation.state.params, 'personCenterCardName');
  // What comes back as "scrolled" is spread into the scroll view, and placeOf makes the layout
  // handler for each named block.
  const { scrolled, placeOf } = useNamedCard(cardName, BAR_HEIGHT);

  const refresh = useRefresh();
  // Only this answer has a visible failure, with a retry, and only while there is no layout to
  // show. A failed refresh therefore doesn't push out cards that are already there.
  const answered = useAnswer(() => userCenterLayout());
  const layout = answered.value;
  // Without an answer the ranking card is left out.
  const ranking = useAnswer(() => rankingEntry()).value;
  // Until this has come the head gets an empty object and shows what the session knows.
  const user = useAnswer(() => getUserInfo()).value;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the tracer keeps the page until it closes
  useEffect(() => addPageTracer({ props }, { crm_stay_duration: 0 }), []);

  // Maps the scroll offset to an opacity and holds the end values outside the range. For the bar,
  // fade(0, 1, [20, 100]) gives 0 up to 20, 0.5 at 60 and 1 from 100 on; the white menu is gone at
  // 30 already.
  const fade = (from: number, to: number, range: [number, number]) =>
    offset.interpolate({ inputRange: range, outputRange: [from, to], extrapolate: 'clamp' });
  // Runs for each scroll event. Setting the animated value doesn't render the page, and setDark
  // with an unchanged value doesn't either, so the cards render again only when the threshold is
  // crossed.
  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    offset.setValue(y);
    // Exactly at the threshold the flag keeps its value, so a scroll that rests there doesn't
    // switch it.
    if (y !== DARK_TEXTS) setDark(y < DARK_TEXTS);
  };

  // The web page opens without the app's own header.
  function openCommandSystem() {
    clickTrace(salesClickIds.Mine.commandSystem);
    goPage('RNWebView', { webUrl: `${CRM_MOBILE}/command/pagesIndex`, hideHeader: true });
  }

  // The empty object lets the names be taken apart before the layout has come; they are undefined
  // then, which is why the titles below are read with "?.".
  const { command_entry: command, break_rule_punish: violations, expenses } = layout ?? {};
  // The bar comes after the scroll view and so lies over it. While the backdrop is dark it lets
  // touches through, or the still transparent bar would catch those meant for the white menu
  // beneath. A layout event gives a place relative to the parent, so the groups inside the figures
  // card also pass "edit", the name of the card around them.
  return (
    <PageView>
      {isDark && <LightStatusBar />}
      <Animated.ScrollView
        {...scrolled}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={5}
        onScroll={followScroll}
        refreshControl={<RefreshControl onRefresh={refresh} />}
      >
        <View onLayout={placeOf('head')}>
          <UserHeader user={user ?? {}} onPressImage={() => goPage('ViewHeadPortraitSet')} />
          <Animated.View style={[styles.more, { opacity: fade(1, 0, [0, 30]) }]}>
            <MoreMenu color={colors.white} />
          </Animated.View>
        </View>
        <View style={styles.side} onLayout={placeOf('score-commission')}>
          {layout && <PayCard layout={layout} />}
          {answered.hasFailed && !layout && <LoadFailure height={60} onRetry={answered.refresh} />}
        </View>
        <View style={styles.side} onLayout={placeOf('superLeague')}>
          <SuperLeagueMineCard />
        </View>
        {ranking && isYes(ranking.entry_is_show) && (
          <View style={styles.card} onLayout={placeOf('rank')}>
            <RankHeader
              data={ranking.entry_list}
              onPress={({ id }) => goPage('ViewRankList', { rankingId: id })}
            />
          </View>
        )}
        {isOn(violations) && (
          <View style={styles.card} onLayout={placeOf('violation')}>
            <ViolationCard title={violations?.title} />
          </View>
        )}
        <View style={[styles.card, styles.figures]} onLayout={placeOf('edit')}>
          <FiguresCard placeOf={group => placeOf(group, 'edit')} />
        </View>
        {isOn(command) && (
          <View style={styles.card} onLayout={placeOf('command')}>
            <Header
              icon="icon/area_sys"
              title={command?.title}
              extra={command?.desc_info}
              extraStyle={styles.normal}
              showArrow
              onPress={openCommandSystem}
            />
          </View>
        )}
        <View style={styles.side} onLayout={placeOf('coupon')}>
          <CouponCard />
        </View>
        {isOn(expenses) && !sessionInfo.app.isManager && (
          <View style={styles.card} onLayout={placeOf('expenses')}>
            <FundsCard title={expenses?.title} />
          </View>
        )}
      </Animated.ScrollView>
      <Animated.View
        pointerEvents={isDark ? 'none' : 'auto'}
        style={[styles.bar, { opacity: fade(0, 1, [20, 100]) }]}
      >
        <Animated.Text style={styles.title}>我的</Animated.Text>
        <View style={styles.more}>
          <MoreMenu color={colors.ink} />
        </View>
      </Animated.View>
    </PageView>
  );
}

/**
 * "card" has a top margin and is used where this page decides whether the block shows. "side" has
 * none, so a card that renders nothing leaves no gap; such a card brings its own margin, as
 * CouponCard does.
 */
const styles = StyleSheet.create({
  more: { position: 'absolute', top: statusBarHeight, right: 6 },
  card: { marginTop: 12, marginHorizontal: 12 },
  /** Around cards that decide themselves whether they show. */
  side: { marginHorizontal: 12 },
  figures: { gap: 8 },
  normal: { fontWeight: 'normal' },
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: BAR_HEIGHT,
    paddingTop: statusBarHeight,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  title: { fontSize: 18, fontWeight: 'bold', color: colors.ink },
});
