import { QRCode } from '#/platform/ui/QRCode';
import { Button } from '#/ui/common/Button';
import { KZModal } from '#/ui/common/KZModal';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';

type QRCodeContent = string | { qrCodeString: string; qrCodeTitle?: string };

const PADDING = 40;
const width = DEVICE_WIDTH - 54;

/** Shows a code for others to scan. */
export function showQRCodeModal(content: QRCodeContent) {
  const { qrCodeString, qrCodeTitle } =
    typeof content === 'string' ? { qrCodeString: content, qrCodeTitle: '' } : content;
  KZModal.popupM({
    closable: true,
    style: { width },
    maskStyle: { backgroundColor: '$mask_color' },
    contentWrapStyle: { padding: 0, marginTop: 0 },
    content: close => (
      <View style={styles.content}>
        {qrCodeTitle ? <Text style={styles.title}>{qrCodeTitle}</Text> : null}
        <View style={styles.code}>
          <QRCode value={qrCodeString} size={width - 2 * PADDING} />
        </View>
        <Button type="normal" style={styles.button} textStyle={styles.label} onPress={() => close()}>
          关闭
        </Button>
      </View>
    ),
  });
}

const styles = CStyleSheet.create({
  content: { width: '100%' },
  title: {
    marginTop: 16,
    marginHorizontal: 12,
    fontSize: 18,
    textAlign: 'center',
    color: '$text_color',
  },
  code: { padding: PADDING, backgroundColor: colors.white },
  button: {
    borderRadius: 0,
    borderColor: '#e5e5e5',
    borderTopWidth: CStyleSheet.hairlineWidth,
    borderRightWidth: CStyleSheet.hairlineWidth,
  },
  label: { fontSize: 17, color: '$text_color' },
});
