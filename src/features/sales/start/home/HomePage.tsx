import { isYes } from '#/platform/numbers';
import { statusBarHeight, windowWidth } from '#/platform/screen';
import { Answer } from '#/shell/common/Answer';
import { LoadFailure } from '#/shell/common/LoadFailure';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { HomeLogo, HomeScreen } from '../../blocks/home/HomeScreen';
import { type CardJump, runJump } from '../../blocks/home/runJump';
import { TargetCards } from '../../blocks/home/TargetCards';
import { HomeAdPopup } from './HomeAdPopup';
import { HomeSections, isShown } from './HomeSections';
import { homeOperations } from './operations';
import { forgetPreloaded, preloadedHome } from './shared/preload';

const { homePageHomeIndex, homePageAdInfo } = callsOf(homeOperations);

const scale = windowWidth / 375;

/** A salesperson's home tab, laid out by the service. */
export default class HomePage extends PageBase {
  private readonly home = new Answer(() => homePageHomeIndex());
  private readonly ad = new Answer(() => homePageAdInfo({ scene_key: 'pop_img' }));

  override componentDidMount() {
    this.keepFresh(this.home, this.ad);
    this.home.refresh();
    this.ad.refresh();
    this.untilUnmount(forgetPreloaded);
  }

  private get info() {
    return this.home.value ?? preloadedHome();
  }

  private readonly press = (card: CardJump) => runJump(this.props.navigation, card);

  private get floating() {
    const { floating_window: entry, activity } = this.info ?? {};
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
    const { info, home } = this;
    if (isYes(info?.is_on)) return undefined;
    if (info) return Number(info.is_on) === 0 ? <HomeLogo /> : null;
    return home.hasFailed ? <LoadFailure onRetry={home.refresh} /> : null;
  }

  override render() {
    const { info } = this;
    return (
      <>
        <HomeScreen cover={this.cover} floating={this.floating}>
          <TargetCards card={info?.app_target_card} onPress={this.press} />
          {info && <HomeSections home={info} page={this} />}
        </HomeScreen>
        {info && <HomeAdPopup ad={this.ad.value} />}
      </>
    );
  }
}
