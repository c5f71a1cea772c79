import { Image, Platform, StatusBar, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { on } from '#/platform/events';
import { isYes } from '#/platform/numbers';
import { statusBarHeight, windowHeight, windowWidth } from '#/platform/screen';
import { leavePage } from '#/shell/common/pageNavigation';
import { reportFault } from '#/shell/common/reportFault';
import { PageBase } from '#/shell/sales/PageBase';
import { isLogin } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { page } from '#/telemetry/sales/tracerEvents';
import { colors } from '#/ui/common/theme/colors';
import { followAdvertisement } from '../../blocks/advertisement';
import { dissmissAdvertise, executeAdvertiseQueue, fetchAdData, period } from './advertisement';
import type { FullScreenAdvertisement } from './operations';

const onIPhone = Platform.OS === 'ios';
const HIDE_STATUS_BAR_MS = 500;
const LOAD_MS = 1000;

/** The pictures that iPhones show while an app starts, by the size of their window. */
const launchImages: Record<string, string> = {
  '375x812': 'LaunchImage-1100-Portrait-2436h',
  '414x736': 'LaunchImage-800-Portrait-736h',
  '375x667': 'LaunchImage-800-667h',
  '320x480': 'LaunchImage-700',
  '320x568': 'LaunchImage-700-568h',
};
const launchImage = onIPhone ? launchImages[`${windowWidth}x${windowHeight}`] : undefined;

interface Params {
  jumpToModule?: boolean;
}

interface State {
  advertisement?: FullScreenAdvertisement;
  /** Seconds that it still stays. */
  rest: number;
  isLoaded: boolean;
}

/** A full-screen advertisement, which leaves by itself. */
export default class LaunchPage extends PageBase<Params, State> {
  override state: State = { rest: 5, isLoaded: false };

  private isOpen = true;
  private wasCovered = false;
  private countdown: ReturnType<typeof setInterval> | undefined;
  private loadLimit: ReturnType<typeof setTimeout> | undefined;
  private hideBar: ReturnType<typeof setTimeout> | undefined;

  override componentDidMount() {
    if (onIPhone) {
      this.hideBar = setTimeout(() => StatusBar.setHidden(true), HIDE_STATUS_BAR_MS);
      this.untilUnmount(on('RESET_TO_LOGIN', this.dismiss));
    }
    this.whenCovered(() => {
      this.wasCovered = true;
      this.stopTimers();
    });
    this.whenShown(() => {
      if (this.wasCovered) this.dismiss();
    });
    this.untilUnmount(() => {
      this.isOpen = false;
      this.stopTimers();
      this.showStatusBar();
      // The back key closes the page as well.
      dissmissAdvertise();
      executeAdvertiseQueue();
    });
    this.begin().catch(reportFault);
  }

  private async begin() {
    const advertisement = (await isLogin()) ? await fetchAdData() : undefined;
    const isWanted = advertisement?.is_on && advertisement.ad_img;
    const isNew = isWanted && !(await period.isShown(advertisement));
    if (!this.isOpen || this.wasCovered) return;
    if (isNew) this.show(advertisement);
    else this.dismiss();
  }

  private show(advertisement: FullScreenAdvertisement) {
    const seconds = Number(advertisement.ad_time) || 0;
    const end = Date.now() + seconds * 1000;
    this.setState({ advertisement, rest: seconds });
    // Phones hold timers back while the app is in the background.
    this.countdown = setInterval(() => {
      const rest = Math.round((end - Date.now()) / 1000);
      if (rest > 0) this.setState({ rest });
      else this.dismiss();
    }, 1000);
  }

  private stopTimers() {
    clearInterval(this.countdown);
    clearTimeout(this.loadLimit);
  }

  private showStatusBar() {
    clearTimeout(this.hideBar);
    StatusBar.setHidden(false);
  }

  private readonly dismiss = () => {
    this.stopTimers();
    this.showStatusBar();
    dissmissAdvertise();
    // Where the host has opened the page, it closes it as well.
    if (this.params?.jumpToModule) leavePage(this.props.navigation);
  };

  private readonly limitLoading = () => {
    this.loadLimit = setTimeout(this.dismiss, LOAD_MS);
  };

  private readonly endLoading = () => {
    clearTimeout(this.loadLimit);
    this.setState({ isLoaded: true });
    period.record(this.state.advertisement ?? {}).catch(reportFault);
    page('ViewLaunch');
  };

  private readonly skip = () => {
    const { advertisement, rest } = this.state;
    this.dismiss();
    this.clickTrace(salesClickIds.Launch.skip, {
      browse_time: String(Number(advertisement?.ad_time) - rest),
    });
  };

  private readonly follow = () => {
    const { advertisement } = this.state;
    if (!advertisement?.click_url) return;
    this.showStatusBar();
    followAdvertisement(this.props.navigation, advertisement);
  };

  override render() {
    const { advertisement, rest, isLoaded } = this.state;
    const canSkip = isYes(advertisement?.can_skip);
    return (
      <View style={StyleSheet.absoluteFill}>
        {launchImage && <Image source={{ uri: launchImage }} style={StyleSheet.absoluteFill} />}
        {advertisement && (
          <Image
            source={{ uri: advertisement.ad_img }}
            resizeMode="cover"
            style={StyleSheet.absoluteFill}
            onLoadStart={this.limitLoading}
            onLoadEnd={this.endLoading}
          />
        )}
        {isLoaded && (
          <TouchableOpacity
            accessibilityRole="link"
            accessibilityLabel="广告"
            style={StyleSheet.absoluteFill}
            onPress={this.follow}
          />
        )}
        {isLoaded && (
          <TouchableOpacity
            accessibilityRole="button"
            disabled={!canSkip}
            style={styles.skip}
            onPress={this.skip}
          >
            <Text style={styles.skipText}>{canSkip ? `${rest} 跳过` : rest}</Text>
          </TouchableOpacity>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  skip: {
    position: 'absolute',
    top: statusBarHeight + 12,
    right: 16,
    minWidth: 36,
    height: 30,
    paddingHorizontal: 12,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  skipText: { fontSize: 13, color: colors.white },
});
