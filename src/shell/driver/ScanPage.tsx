import type { ReactNode } from 'react';
import { Animated, AppState, Easing } from 'react-native';
import { throttle } from '#/platform/functions';
import { ScanView } from '#/platform/scanner';
import { reportFault } from '#/shell/common/reportFault';
import { Unanswered } from '#/shell/common/sendOnce';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { StatusBarHeight } from '#/ui/common/layout/measures';
import { CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { announce, type ScanResult } from './announce';
import { PageBase } from './PageBase';

interface State<Answer> {
  isScan: boolean;
  openCamera: boolean;
  isRenderScanView: boolean;
  scanResultCard: Answer | undefined;
  /** Whether the request after the one that the card answers has failed. */
  isOutdated: boolean;
}

const PAUSE_MS = 2000;
/** What the camera hasn't seen for so long has been taken away. */
const GONE_MS = 3000;
const BLINK_STEP_MS = 200;
const OUTDATED_OPACITY = 0.6;

/** The whole screen is the camera: each code goes to a service, whose answer the driver feels, sees or hears. */
export abstract class ScanPage<Answer extends ScanResult, Params = object> extends PageBase<
  Params,
  State<Answer>
> {
  abstract readonly title: string;
  /** Hands a code to the page's service, with what else `check` was given. Without an answer it has failed. */
  abstract send(code: string, more: object): Promise<Answer | undefined>;
  /** What the page shows of an answer. */
  renderCard?(answer: Answer): ReactNode;
  /** Whether the phone speaks the answer's message. */
  readonly speaks: boolean = false;
  /** Whether the last card stays when a request fails. */
  readonly keepsCard: boolean = false;

  override state: State<Answer> = {
    isScan: true,
    openCamera: true,
    isRenderScanView: true,
    scanResultCard: undefined,
    isOutdated: false,
  };
  private readonly fade = new Animated.Value(1);
  /** The code that needn't be sent again while it stays before the camera, and when the camera last saw it. */
  private settled = '';
  private seenAt = 0;

  override componentDidMount() {
    const appState = AppState.addEventListener('change', status =>
      this.setState({ isRenderScanView: status === 'active' }),
    );
    this.untilUnmount(() => appState.remove());
    this.whenShown(() => this.setState({ openCamera: true }));
    this.whenCovered(() => this.setState({ openCamera: false }));
  }

  private readonly see = (code: string) => {
    const now = performance.now();
    if (now - this.seenAt > GONE_MS) this.settled = '';
    if (code === this.settled) this.seenAt = now;
    else this.take(code);
  };

  private readonly take = throttle((code: string) => this.check(code), PAUSE_MS);

  /** What is sent without a code is about the last one. */
  private settle(code: string) {
    if (code) this.settled = code;
  }

  /** Goes on scanning. What lay before the camera when it paused may still be there. */
  protected readonly scanOn = () => {
    this.seenAt = performance.now();
    this.setState({ isScan: true });
  };

  /** Sends a code and shows what came of it. */
  async check(code: string, more: object = {}) {
    this.setState({ isScan: false });
    let answer: Answer | undefined;
    try {
      answer = await this.send(code, more);
      if (answer) this.settle(code);
      this.setState({ scanResultCard: answer, isOutdated: false });
    } catch (failure) {
      reportFault(failure);
      // The driver would be asked about it again and again.
      if (failure instanceof Unanswered) this.settle(code);
      this.setState({ isOutdated: true });
      if (!this.keepsCard) this.setState({ scanResultCard: undefined });
    }
    this.scanOn();
    this.tell(answer);
  }

  /** Lets the driver know without looking. There is no answer when the request has failed. */
  tell(answer?: Answer) {
    if (answer) this.blink();
    announce(answer, this.speaks);
  }

  private blink() {
    const steps = [0, 1, 0, 1].map(toValue =>
      Animated.timing(this.fade, {
        toValue,
        duration: BLINK_STEP_MS,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    Animated.sequence(steps).start();
  }

  override render() {
    const { isScan, openCamera, isRenderScanView, scanResultCard, isOutdated } = this.state;
    const card = scanResultCard && this.renderCard?.(scanResultCard);
    return (
      <View style={styles.page}>
        <ScanView
          isActive={isRenderScanView}
          style={styles.camera}
          openCamera={openCamera}
          isScanning={isScan}
          onScanValue={({ nativeEvent }) => this.see(nativeEvent.value)}
        />
        <Text style={styles.title}>{this.title}</Text>
        <TouchableOpacity hitSlop={7} style={styles.back} accessibilityLabel="返回" onPress={this.goBack}>
          <CommonIcon name="ic_arrow_left" size={18} color={colors.white} />
        </TouchableOpacity>
        {card && (
          <Animated.View style={{ opacity: isOutdated ? OUTDATED_OPACITY : this.fade }}>
            {isOutdated && <Text style={styles.outdated}>上次扫码结果</Text>}
            {card}
          </Animated.View>
        )}
      </View>
    );
  }
}

const styles = CStyleSheet.create({
  page: { flex: 1, paddingTop: StatusBarHeight },
  camera: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 },
  title: { lineHeight: 44, textAlign: 'center', fontSize: '$font_size_xl', color: colors.white },
  outdated: { marginBottom: 4, textAlign: 'center', fontSize: '$font_size_sm', color: colors.white },
  back: {
    position: 'absolute',
    top: StatusBarHeight + 7,
    left: 16,
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.black,
  },
});
