import dayjs from 'dayjs';
import { Animated, StyleSheet } from 'react-native';
import { on } from '#/platform/events';
import { statusBarHeight } from '#/platform/screen';
import { LoadFailure } from '#/shell/common/LoadFailure';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { openLeague } from '#/shell/sales/request/openedLeague';
import type { RouteName } from '#/shell/sales/routeNames';
import { addPageTracer } from '#/telemetry/pageNames';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { PageView } from '#/ui/common/layout/PageView';
import { RefreshControl } from '#/ui/common/primitives';
import { runJump } from '../../blocks/home/runJump';
import { type PressCard, type TemplateCard, TemplateCards } from '../../blocks/home/TemplateCards';
import { blockOperations } from '../../blocks/operations';
import type { UserInfo } from '../../blocks/userLevel';
import { renderers } from './cards/renderers';
import { districtHomeOperations } from './operations';
import { clickDistrict, reportedManager } from './shared/clickDistrict';
import { HEADER_HEIGHT, HomeHeader } from './user/HomeHeader';
import { SideDrawer } from './user/SideDrawer';
import { UserPanel } from './user/UserPanel';

const { getUserInfo } = callsOf(blockOperations);
const { getDashboard, getCoreData } = callsOf(districtHomeOperations);
const clicks = salesClickIds.ViewDistrictHome;

const DAY = 'YYYYMMDD';
const LAST_DAYS = 7;
const today = () => dayjs().format(DAY);
const asked = (day: string) => ({ date_start: day, date_end: day, date_type: 'day' });

interface State {
  /** The figures of a day, which the manager chooses. */
  core?: { day: string; cards: TemplateCard[] };
  dashboard?: TemplateCard[];
  user?: UserInfo;
  hasFailed?: boolean;
  isDrawerOpen?: boolean;
}

/** A district manager's home tab: the figures of one of the last days, and the other cards of the service. */
export default class DistrictHomePage extends PageBase<object, State> {
  override state: State = {};

  private readonly offset = new Animated.Value(0);
  private readonly followScroll = Animated.event([{ nativeEvent: { contentOffset: { y: this.offset } } }], {
    useNativeDriver: false,
  });
  /** Only the figures of the day that was asked for last are shown. */
  private askedDay = '';

  override componentDidMount() {
    addPageTracer(this, reportedManager());
    nativeBridge.checkAppUpdate();
    this.refresh();
    this.untilUnmount(on('refreshHeadImg', () => void this.loadUser().catch(reportFault)));
  }

  private readonly refresh = async () => {
    this.setState({ core: undefined, dashboard: undefined, user: undefined, hasFailed: false });
    try {
      await Promise.all([this.loadDay(today()), this.loadDashboard(), this.loadUser()]);
      nativeBridge.showToast('刷新成功', 'success');
    } catch {
      this.setState({ hasFailed: true });
    }
  };

  private async loadDay(day: string) {
    this.askedDay = day;
    const { card_list = [] } = await getCoreData(asked(day));
    if (this.askedDay !== day) return;
    const cards = card_list.map(card => ({ ...card, day, onStep: this.step }));
    this.setState({ core: { day, cards } });
  }

  private async loadDashboard() {
    const { card_list = [] } = await getDashboard(asked(today()));
    this.setState({ dashboard: card_list });
  }

  private async loadUser() {
    this.setState({ user: await getUserInfo() });
  }

  /** Goes a day back or on. The day before stays when the figures can't be had. */
  private readonly step = (days: 1 | -1) => {
    const day = dayjs(this.state.core?.day).add(days, 'day');
    const age = dayjs().startOf('day').diff(day, 'day');
    if (age < 0) nativeBridge.showToast('已经是最新一天了');
    else if (age >= LAST_DAYS) nativeBridge.showToast(`只能查询最近${LAST_DAYS}天的数据`);
    else {
      clickDistrict(clicks.switchDate, { datekey: day.format(DAY) });
      this.loadDay(day.format(DAY)).catch(reportFault);
    }
  };

  private readonly press: PressCard = card => {
    if (card.jump_content?.includes('ViewPKLeagueMsgDisplay')) openLeague(card.jump_params?.event_name_en);
    runJump(this.props.navigation, card, { params: { date: this.state.core?.day ?? today() } });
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

  override render() {
    const { core, dashboard, user = {}, hasFailed, isDrawerOpen } = this.state;
    return (
      <PageView>
        <Animated.ScrollView
          onScroll={this.followScroll}
          scrollEventThrottle={16}
          contentContainerStyle={styles.cards}
          refreshControl={
            <RefreshControl
              refreshing={false}
              progressViewOffset={statusBarHeight + HEADER_HEIGHT}
              onRefresh={this.refresh}
            />
          }
        >
          {core && <TemplateCards cards={core.cards} renderers={renderers} onPress={this.press} />}
          {dashboard && <TemplateCards cards={dashboard} renderers={renderers} onPress={this.press} />}
          {hasFailed && !(core && dashboard) && <LoadFailure onRetry={this.refresh} />}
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
});
