import { Image, StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { KZModal } from '#/ui/sales/KZModal';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/** Shows the picture of the code that a merchant beside the salesperson scans. */
export function showInvitationCode(address: string) {
  KZModal.popupM({
    closable: true,
    closeIcon: <StaticIcon icon="icon/close_gray" size={14} />,
    closeWrap: { top: 11, right: 5 },
    style: { width: deviceWidth - 64 },
    content: (
      <View style={styles.content}>
        <Text style={styles.title}>面对面扫码邀请</Text>
        <Text style={styles.hint}>打开微信扫一扫</Text>
        <Image source={{ uri: address }} style={styles.code} />
      </View>
    ),
  });
}

const codeSize = deviceWidth - 128;

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingVertical: 8 },
  title: { fontSize: 18, fontWeight: 'bold', color: colors.ink },
  hint: { marginTop: 8, marginBottom: 16, fontSize: 14, color: colors.grey },
  code: { width: codeSize, height: codeSize },
});
