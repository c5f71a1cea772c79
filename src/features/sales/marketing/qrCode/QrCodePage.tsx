import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { QRCode } from '#/platform/ui/QRCode';
import { useAnswer } from '#/shell/common/useAnswer';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { ActivityIndicator } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';
import { qrCodeOperations } from './operations';

const { getQrcodeValue } = callsOf(qrCodeOperations);

async function loadAddress() {
  const { passoprt_registe_url: address } = await getQrcodeValue();
  if (!address) throw new Error('no address to register at');
  return address;
}

function RegistrationCode() {
  const { value: address, hasFailed, refresh } = useAnswer(loadAddress);
  if (address) return <QRCode value={address} size={QRCODE_SIZE} />;
  return (
    <View style={styles.box}>
      {hasFailed ? (
        <>
          <Text style={styles.failure}>似乎没有网络</Text>
          <TouchableOpacity accessibilityRole="button" hitSlop={12} style={styles.retry} onPress={refresh}>
            <Text style={styles.failure}>加载失败</Text>
            <StaticIcon icon="icon/icon_loading" size={22} accessibilityLabel="重试" />
          </TouchableOpacity>
        </>
      ) : (
        <ActivityIndicator color="$text_color_hint" />
      )}
    </View>
  );
}

/** The code that merchants scan to register with the salesperson. */
export default class QrCodePage extends PageBase {
  override render() {
    const { sales_name, role_name } = sessionInfo.app;
    return (
      <View style={styles.page}>
        <NavigationBar
          title="我的二维码"
          LeftComponent={() => <StaticIcon icon="icon/back_white" size={22} accessibilityLabel="返回" />}
        />
        <View style={styles.card}>
          <Text style={styles.name}>{sales_name}</Text>
          <Text style={styles.role}>Fenmarl网 | {role_name}</Text>
          <RegistrationCode />
          <View style={styles.line} />
          <Text style={styles.tip}>扫描二维码，即可享受Fenmarl商城服务</Text>
        </View>
      </View>
    );
  }
}

const MARGIN = 20;
const PADDING = 32;
const QRCODE_SIZE = deviceWidth - 2 * (MARGIN + PADDING);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.blue },
  card: {
    margin: MARGIN,
    paddingVertical: 24,
    alignItems: 'center',
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  name: { fontSize: 20, color: colors.ink },
  role: { marginTop: 8, marginBottom: 24, fontSize: 16, color: colors.grey },
  box: { width: QRCODE_SIZE, height: QRCODE_SIZE, alignItems: 'center', justifyContent: 'center', gap: 8 },
  failure: { fontSize: 18, color: colors.grey },
  retry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  line: {
    alignSelf: 'stretch',
    height: 1,
    marginTop: 24,
    marginHorizontal: PADDING,
    backgroundColor: '#E5E5E5',
  },
  tip: { marginTop: 24, paddingHorizontal: 8, fontSize: 16, textAlign: 'center', color: colors.ink },
});
