import { statusBarHeight, windowWidth } from '#/platform/screen';
import { LoadFailure } from '#/shell/common/LoadFailure';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import type { Advertisement } from '../../blocks/advertisement';
import { HomeLogo, HomeScreen } from '../../blocks/home/HomeScreen';
import { type CardJump, runJump } from '../../blocks/home/runJump';
import { TargetCards } from '../../blocks/home/TargetCards';
import { HomeAdPopup } from './HomeAdPopup';
import { HomeSections, isShown } from './HomeSections';
import { homeOperations } from './operations';
import type { HomeInfo } from './records';
import { forgetPreloaded, preloadedHome } from './shared/preload';

const { homePageHomeIndex, homePageAdInfo } = callsOf(homeOperations);

interface State {
  home?: HomeInfo;
  hasFailed?: boolean;
  ad?: Advertisement;
}

const scale = windowWidth / 375;

/** A salesperson's home tab, laid out by the service. */
class HomePage extends PageBase<object, State> {
  override state: State = { home: preloadedHome() };

  override componentDidMount() {
    this.untilUnmount(forgetPreloaded);
  }

  private readonly load = () => {
    homePageHomeIndex().then(
      home => this.setState({ home, hasFailed: false }),
      () => this.setState({ hasFailed: true }),
    );
    homePageAdInfo({ scene_key: 'pop_img' }).then(ad => this.setState({ ad }), reportFault);
  };

  private readonly press = (card: CardJump) => runJump(this.props.navigation, card);

  private get floating() {
    const { floating_window: entry, activity } = this.state.home ?? {};
    if (!entry || !Number(entry.is_show) || !entry.img) return undefined;
    return {
      icon: entry.img,
      place: { top: statusBarHeight + (isShown(activity) ? 227 : 147) * scale },
      onPress: () => {
        this.clickTrace(salesClickIds.HomePage.rightIcon);
        this.press(entry);
      },
    };
  }

  private get cover() {
    const { home, hasFailed } = this.state;
    if (Number(home?.is_on) === 1) return undefined;
    if (home) return Number(home.is_on) === 0 ? <HomeLogo /> : null;
    return hasFailed ? <LoadFailure onRetry={this.load} /> : null;
  }

  override render() {
    const { home, ad } = this.state;
    return (
      <>
        <HomeScreen onLoad={this.load} cover={this.cover} floating={this.floating}>
          <TargetCards card={home?.app_target_card} onPress={this.press} />
          {home && <HomeSections home={home} page={this} />}
        </HomeScreen>
        {home && <HomeAdPopup ad={ad} />}
      </>
    );
  }
}

export default HomePage;
