import { StyleSheet, View } from 'react-native';
import { PosterPage } from '#/features/sales/blocks/poster/PosterPage';
import { ShareablePoster } from '#/features/sales/blocks/poster/ShareablePoster';
import { items, onPress } from '#/shell/common/share/popupBottomToShare';
import { PageBase } from '#/shell/sales/PageBase';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';

interface Params {
  bgImgUrl?: string;
  qrCodeUrl?: string;
}

/** A picture with a code on it that invites whoever scans it. */
export default class InvitationPosterPage extends PageBase<Params> {
  override render() {
    const [bgImgUrl, qrCodeUrl] = this.getParam(['bgImgUrl', 'qrCodeUrl']);
    return (
      <PosterPage title="生成海报" color={colors.night} onClose={this.goBack}>
        <ShareablePoster ways={items} share={onPress}>
          <View style={styles.poster}>
            <FastImage source={{ uri: bgImgUrl }} resizeMode="stretch" style={StyleSheet.absoluteFill} />
            <FastImage source={{ uri: qrCodeUrl }} style={styles.code} />
          </View>
        </ShareablePoster>
      </PosterPage>
    );
  }
}

const height = (deviceWidth * 1334) / 750;
const codeSize = 0.616 * deviceWidth;

const styles = StyleSheet.create({
  poster: { width: deviceWidth, height },
  code: {
    position: 'absolute',
    bottom: (height * 105) / 1334,
    alignSelf: 'center',
    width: codeSize,
    height: codeSize,
  },
});
