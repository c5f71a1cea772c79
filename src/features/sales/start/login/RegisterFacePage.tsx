/*
 * Takes a photo of the user's face through the host and registers it, so that requests held back
 * for want of a face can go on. Success sends the waiting requests again and closes the page. Any
 * other way out ends in componentWillUnmount, which cancels them. A single flag tells the two
 * apart, so it has to be set before the page closes.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { host } from '#/platform/host';
import { submitOnce } from '#/shell/common/submitOnce';
import { ACCOUNT_BLOCKED, isFaceCode } from '#/shell/sales/face/codes';
import { accountBlocked, cancelFace, resendWaiting } from '#/shell/sales/face/faceQueue';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import type { GatewayError } from '#/shell/sales/request/answers';
import { NavigationBar } from '#/ui/common/layout/NavigationBar';
import { PageView } from '#/ui/common/layout/PageView';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { signInOperations } from './operations';

const { entryFace } = callsOf(signInOperations);

const hints = [
  { icon: 'icon/not_all', text: '不要拍摄不全' },
  { icon: 'icon/not_too_dark', text: '不要光线太暗' },
  { icon: 'icon/not_block', text: '不要遮挡脸部' },
];

/** Registers the face of a user whose requests wait for a face check. */
export default class RegisterFacePage extends PageBase {
  /**
   * An instance field and not state: nothing is drawn from it, and componentWillUnmount needs its
   * latest value at once.
   */
  private isRegistered = false;

  override componentWillUnmount() {
    super.componentWillUnmount();
    // Whichever way he took. Only now is the page that asked on top, and can be left as well.
    if (!this.isRegistered) cancelFace();
  }

  private readonly takePhoto = submitOnce(async () => {
    const { faceImage } = await host.face('entry');
    // Without a photo nothing is sent. The page stays open and the button can be pressed again.
    if (!faceImage) return;
    try {
      await entryFace({ face_image: faceImage });
    } catch (failure) {
      // Not awaited, so this run is over by the time the user answers the dialog, and refused()
      // can start takePhoto anew.
      this.refused(failure as GatewayError);
      return;
    }
    // Has to come before finishPage: an unmount with the flag still false would cancel the
    // requests that were just sent again.
    this.isRegistered = true;
    nativeBridge.showToast('人脸采集成功', 'success');
    resendWaiting();
    this.finishPage();
  });

  /**
   * A blocked account is passed on to the face queue, and a face code offers another try. For
   * other codes nothing happens here and the page stays as it is.
   */
  private async refused({ code, msg }: GatewayError) {
    if (Number(code) === ACCOUNT_BLOCKED) accountBlocked();
    else if (isFaceCode(code)) {
      const key = await nativeBridge.alertInTurn({
        title: '人脸采集失败',
        msg: `${msg ?? '采集失败'}，请重新采集，并严格按照要求操作`,
        buttons: [
          { name: '稍后采集', key: 'cancel' },
          { name: '重新采集', key: 'confirm', textColor: colors.blue },
        ],
      });
      if (key === 'confirm') this.takePhoto();
      else this.finishPage();
    }
  }

  override render() {
    return (
      <PageView safe>
        <NavigationBar title="人脸采集" />
        <ScrollView contentContainerStyle={styles.content}>
          <Text style={styles.title}>请将镜头对准您的正脸</Text>
          <StaticIcon icon="icon/straight_face" size={200} />
          <View style={styles.hints}>
            {hints.map(({ icon, text }) => (
              <View key={icon} style={styles.hint}>
                <StaticIcon icon={icon} size={64} />
                <Text style={styles.caption}>{text}</Text>
              </View>
            ))}
          </View>
        </ScrollView>
        <Button type="primary" style={styles.button} onPress={this.takePhoto}>
          采集本人人脸
        </Button>
      </PageView>
    );
  }
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', paddingVertical: 32, paddingHorizontal: 16 },
  title: { marginBottom: 32, fontSize: 18, color: colors.ink },
  hints: { flexDirection: 'row', alignSelf: 'stretch', marginTop: 40 },
  hint: { flex: 1, alignItems: 'center' },
  caption: { marginTop: 10, fontSize: 12, textAlign: 'center', color: colors.darkGrey },
  button: { margin: 16 },
});
