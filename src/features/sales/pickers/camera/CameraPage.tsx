/*
 * Shows a full-screen camera that takes one picture and hands its address back to the page that
 * asked. A press on the shutter starts a capture, the camera view then tells that a picture stands
 * on screen, and the address arrives when the capture resolves. The salesperson can use the
 * picture, or return to the live camera and try again. `picture` ties these steps together: it
 * blocks a second capture and tells a current result from an abandoned one.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CameraView } from '#/platform/camera';
import { host } from '#/platform/host';
import type { CameraViewProps } from '#/platform/host/contract';
import type { Answers } from '#/platform/navigation';
import { LightStatusBar } from '#/platform/ui/LightStatusBar';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';

const clickIds = salesClickIds.RNCameraView;

type Flash = CameraViewProps['flash'];

/** As the salesperson chooses them, with their codes in click reports. */
const flashModes: Record<Flash, { name: string; icon: string; code: number }> = {
  auto: { name: '自动', icon: 'icon/flash_icon_auto', code: 2 },
  on: { name: '打开', icon: 'icon/flash_icon_open', code: 1 },
  off: { name: '关闭', icon: 'icon/flash_icon_close', code: 0 },
};

interface Picture {
  address?: string;
}

interface State {
  flash: Flash;
  /**
   * Whether the row of flash modes is unfolded; choosing a mode folds it again.
   */
  isFlashOpen: boolean;
  side: CameraViewProps['side'];
  /** A picture stands on screen. */
  isTaken: boolean;
}

/** Takes one picture and hands back its address. */
export default class CameraPage extends PageBase<Answers<string>, State> {
  override state: State = { flash: 'off', isFlashOpen: false, side: 'back', isTaken: false };

  /**
   * Kept outside the state, as nothing on screen depends on it. Presses on the shutter do nothing
   * before the camera view has reported ready.
   */
  private isReady = false;
  /** The picture that is being taken or stands on screen; its address comes a little later. */
  private picture?: Picture;

  /**
   * Adds the salesperson's id to each click; `params` come last and would win over it.
   */
  private report(click: keyof typeof clickIds, params: object = {}) {
    this.clickTrace(clickIds[click], { sale_id: sessionInfo.app.sales_id, ...params });
  }

  private readonly toggleFlash = () => {
    this.report('flashMode');
    this.setState(({ isFlashOpen }) => ({ isFlashOpen: !isFlashOpen }));
  };

  /**
   * Reports the press first, so presses that are then ignored are reported too. `isTaken` isn't
   * set here but by the camera view's `onPictureTaken`.
   */
  private readonly take = async () => {
    this.report('takePicture', { status: flashModes[this.state.flash].code });
    // A picture in progress or on screen blocks another until `goLive` clears it.
    if (!this.isReady || this.picture) return;
    const picture: Picture = {};
    // Stored before the wait, so that a second press meanwhile is turned away. The object also
    // identifies this attempt.
    this.picture = picture;
    // A missing, zero or non-numeric setting falls back to 0.8; '0.6' gives 0.6.
    const quality = Number(sessionInfo.app.manageModel.image_quality) || 0.8;
    try {
      // Writes to this attempt's own object. If the salesperson has chosen 重拍 meanwhile, the late
      // address can't end up in the newer picture.
      picture.address = await host.camera.capture({ quality, width: 1000 });
    } catch (failure) {
      console.log(failure);
      // The failure of an abandoned picture must not disturb the one that came after it.
      if (this.picture !== picture) return;
      nativeBridge.showToast('拍照失败，请重试');
      this.goLive();
    }
  };

  /**
   * Makes the camera ready for another picture. Without clearing `picture`, `take` would ignore
   * every further press.
   */
  private goLive() {
    this.picture = undefined;
    host.camera.resume();
    this.setState({ isTaken: false });
  }

  private readonly turn = () => {
    this.report('type');
    this.setState(({ side }) => ({ side: side === 'back' ? 'front' : 'back' }));
  };

  /**
   * The picture can be on screen before its address is known. Until then a press only tells the
   * salesperson to wait, and the page stays open.
   */
  private readonly use = () => {
    const address = this.picture?.address;
    if (!address) {
      nativeBridge.alert({ title: '提示', msg: '正在压缩图片...' });
      return;
    }
    this.report('usePicture');
    this.handBack(address);
  };

  private readonly takeAgain = () => {
    this.report('takePictureAgain');
    this.goLive();
  };

  /**
   * Leaves without handing back an address.
   */
  private readonly cancel = () => {
    this.report('cancel');
    this.goBack();
  };

  override render() {
    const { flash, side, isTaken } = this.state;
    return (
      <View style={styles.page}>
        <LightStatusBar />
        <CameraView
          style={styles.camera}
          flash={flash}
          side={side}
          onReady={() => {
            this.isReady = true;
          }}
          onPictureTaken={() => this.setState({ isTaken: true })}
        />
        {this.renderFlash()}
        <View style={styles.bottom}>
          <View style={styles.place}>
            <Text style={styles.text} onPress={isTaken ? this.takeAgain : this.cancel}>
              {isTaken ? ' 重拍 ' : ' 取消 '}
            </Text>
          </View>
          <View style={styles.place}>
            {!isTaken && <IconButton label="拍照" icon="icon/camera_icon" size={72} onPress={this.take} />}
          </View>
          <View style={styles.place}>
            {isTaken ? (
              <Text style={styles.text} onPress={this.use}>
                使用照片
              </Text>
            ) : (
              <IconButton label="切换摄像头" icon="icon/camera_type" size={32} onPress={this.turn} />
            )}
          </View>
        </View>
      </View>
    );
  }

  /**
   * The icon shows the chosen mode even while the row is folded. Modes appear in the order of
   * `flashModes`.
   */
  private renderFlash() {
    const { flash, isFlashOpen } = this.state;
    return (
      <View style={styles.top}>
        <IconButton label="闪光灯" icon={flashModes[flash].icon} size={24} onPress={this.toggleFlash} />
        {isFlashOpen &&
          Object.entries(flashModes).map(([mode, { name }]) => (
            <Text
              key={mode}
              style={[styles.text, mode === flash && styles.chosen]}
              onPress={() => this.setState({ flash: mode as Flash, isFlashOpen: false })}
            >
              {name}
            </Text>
          ))}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between', backgroundColor: colors.black },
  camera: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  top: {
    height: 88,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 24,
    paddingTop: 40,
    paddingHorizontal: 16,
  },
  bottom: { height: 192, flexDirection: 'row' },
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { padding: 8, fontSize: 16, color: colors.white },
  chosen: { color: colors.yellow },
});
