import dayjs from 'dayjs';
import { Animated, StyleSheet } from 'react-native';
import { statusBarHeight } from '#/platform/screen';
import { Answer } from '#/shell/common/Answer';
import { LoadFailure } from '#/shell/common/LoadFailure';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import type { RouteName } from '#/shell/sales/routeNames';
import { addPageTracer } from '#/telemetry/pageNames';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { dayKey } from '#/ui/common/calendar/dates';
import { PageView } from '#/ui/common/layout/PageView';
import { ActivityIndicator, RefreshControl } from '#/ui/common/primitives';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { runJump } from '../../blocks/home/runJump';
import { type PressCard, type TemplateCard, TemplateCards } from '../../blocks/home/TemplateCards';
import { blockOperations } from '../../blocks/operations';
import { countForDistrict } from '../../start/messages/shared/unreadMessages';
import { countTodos } from '../workbench/shared/countTodos';
import { DAY_CARD_HEIGHT } from './cards/DayCard';
import { renderers } from './cards/renderers';
import { districtHomeOperations } from './operations';
import { clickDistrict, reportedManager } from './shared/clickDistrict';
import { HEADER_HEIGHT, HomeHeader } from './user/HomeHeader';
import { SideDrawer } from './user/SideDrawer';
import { UserPanel } from './user/UserPanel';

const { getUserInfo } = callsOf(blockOperations);
const { getDashboard, getCoreData } = callsOf(districtHomeOperations);
const clicks = salesClickIds.ViewDistrictHome;

const LAST_DAYS = 7;
const silently = { isSilent: true };
const asked = (day: string) => ({ date_start: day, date_end: day, date_type: 'day' as const });

/** A district manager's home tab: the figures of one of the last days, and the other cards of the service. */
export default class DistrictHomePage extends PageBase<object, { isDrawerOpen?: boolean }> {
  override state: { isDrawerOpen?: boolean } = {};

  private readonly core = new Answer<TemplateCard[], string>(
    async day => (await getCoreData(asked(day))).card_list ?? [],
  );
  private readonly dashboard = new Answer((day: string) => getDashboard(asked(day)));
  private readonly user = new Answer(() => getUserInfo());
  /** The numbers on the other tabs, whose pages load when they are first opened. Those tell what fails. */
  private readonly waiting = new Answer(() =>
    Promise.all([countTodos(silently), countForDistrict(silently)]),
  );

  private readonly offset = new Animated.Value(0);
  private readonly followScroll = Animated.event([{ nativeEvent: { contentOffset: { y: this.offset } } }], {
    useNativeDriver: false,
  });

  override componentDidMount() {
    addPageTracer(this, reportedManager());
    nativeBridge.checkAppUpdate();
    this.keepFresh(this.core, this.dashboard, this.user, this.waiting);
    // Whoever looked at today's figures still does so the next morning.
    this.whenDayChanges(last => {
      if (this.core.asked === dayKey(last)) this.core.show(dayKey());
      this.dashboard.show(dayKey());
    });
    this.refresh();
    this.waiting.refresh();
  }

  private readonly refresh = async () => {
    // The first day is the one to ask for again, also when it can't be had.
    const ask = this.core.isKnown ? this.core.change : this.core.show;
    await Promise.all([ask(dayKey()), this.dashboard.show(dayKey()), this.user.refresh()]);
    const hasFailed = [this.core, this.dashboard, this.user].some(answer => answer.hasFailed);
    if (!hasFailed) nativeBridge.showToast('刷新成功', 'success');
  };

  /** Goes a day back or on. The day before stays when the figures can't be had. */
  private readonly step = (days: 1 | -1) => {
    const day = dayjs(this.core.asked).add(days, 'day');
    const age = dayjs().startOf('day').diff(day, 'day');
    if (age < 0) nativeBridge.showToast('已经是最新一天了');
    else if (age >= LAST_DAYS) nativeBridge.showToast(`只能查询最近${LAST_DAYS}天的数据`);
    else {
      clickDistrict(clicks.switchDate, { datekey: dayKey(day) });
      this.core.change(dayKey(day));
    }
  };

  /** The day that he has gone to shows at once, its figures as soon as they are known. */
  private get cardsOfDay() {
    const { value, choice, asked: day } = this.core;
    return value?.map(card => ({ ...card, day, isAwaited: day !== choice, onStep: this.step }));
  }

  private readonly press: PressCard = card => {
    const params = { ...card.jump_params, date: this.core.asked ?? dayKey() };
    runJump(this.props.navigation, card, { params });
  };

  private readonly openDrawer = () => {
    clickDistrict(clicks.info);
    this.setState({ isDrawerOpen: true });
  };

  private readonly closeDrawer = () => this.setState({ isDrawerOpen: false });

  private readonly openFromDrawer = (page: RouteName) => {
    this.closeDrawer();
    this.goPage(page);
  };

  /** Until the figures are there, their card has its room: those below must not move under the finger. */
  private renderDay() {
    const cards = this.cardsOfDay;
    if (cards) return <TemplateCards cards={cards} renderers={renderers} onPress={this.press} />;
    if (this.core.hasFailed) return <LoadFailure height={DAY_CARD_HEIGHT} onRetry={this.refresh} />;
    return <ActivityIndicator color="$text_color_hint" style={styles.awaited} />;
  }

  override render() {
    const { isDrawerOpen } = this.state;
    const [core, dashboard, user = {}] = [this.core.value, this.dashboard.value, this.user.value];
    return (
      <PageView>
        <Animated.ScrollView
          onScroll={this.followScroll}
          scrollEventThrottle={16}
          contentContainerStyle={styles.cards}
          refreshControl={
            <RefreshControl progressViewOffset={statusBarHeight + HEADER_HEIGHT} onRefresh={this.refresh} />
          }
        >
          {this.renderDay()}
          {dashboard?.card_list && (
            <TemplateCards cards={dashboard.card_list} renderers={renderers} onPress={this.press} />
          )}
          {core?.length === 0 && dashboard && !dashboard.card_list?.length && <EmptyPlaceholder />}
          {core && !dashboard && this.dashboard.hasFailed && <LoadFailure onRetry={this.refresh} />}
        </Animated.ScrollView>
        <HomeHeader
          user={user}
          offset={this.offset}
          onOpen={this.openDrawer}
          onSearch={() => this.goPage('ViewSearchType')}
        />
        {isDrawerOpen && (
          <SideDrawer onClose={this.closeDrawer}>
            <UserPanel user={user} onOpen={this.openFromDrawer} />
          </SideDrawer>
        )}
      </PageView>
    );
  }
}

const styles = StyleSheet.create({
  cards: { paddingTop: statusBarHeight + HEADER_HEIGHT, paddingBottom: 12 },
  awaited: { height: DAY_CARD_HEIGHT },
});
