/*
 * Opens a popup with a QR code that holds a sign-up address for one service. The address is put
 * together on the phone from the environment's settings and the service id, without a request.
 */
import type { Id } from '#/platform/navigation';
import { QRCode } from '#/platform/ui/QRCode';
import { PASSPORT_APP_KEY, PASSPORT_URL } from '#/shell/driver/environment';
import { KZModal } from '#/ui/common/KZModal';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';

/** Shows the code with which a new driver signs up for a road master's service. */
export function inviteDriver(serviceId: Id) {
  // On a screen 390 wide the popup is 336, enough for the code of 200 with its padding of 8 on
  // each side. Service id 12 ends the address with path=12_5.
  KZModal.popupM({
    closable: true,
    buttonText: '',
    style: { width: DEVICE_WIDTH - 54 },
    content: (
      <View style={styles.content}>
        <Text style={styles.title}>邀请新司机</Text>
        <View style={styles.code}>
          <QRCode value={`${PASSPORT_URL}/?app_key=${PASSPORT_APP_KEY}&path=${serviceId}_5`} size={200} />
        </View>
        <Text style={styles.hint}>扫一扫上面的二维码图案邀请成为司机</Text>
      </View>
    ),
  });
}

/**
 * The code lies on plain white whatever the theme, because scanners need the contrast.
 */
const styles = CStyleSheet.create({
  content: { alignItems: 'center', paddingVertical: 16 },
  title: { fontSize: 18, fontWeight: 'bold', color: '$text_color' },
  code: { marginVertical: 16, padding: 8, backgroundColor: colors.white },
  hint: { fontSize: '$font_size_sm', color: '$text_color_secondary', textAlign: 'center' },
});
