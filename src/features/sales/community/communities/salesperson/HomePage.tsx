import dayjs from 'dayjs';
import { ImageBackground, StyleSheet, Text, View } from 'react-native';
import { HomeLogo } from '#/features/sales/blocks/home/HomeScreen';
import { LightStatusBar } from '#/platform/ui/LightStatusBar';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { colors } from '#/ui/common/theme/colors';
import { blueGradient, topHeight } from '#/ui/common/theme/palette';
import { commonStyles } from '#/ui/sales/commonStyles';

const weekDays = ['日', '一', '二', '三', '四', '五', '六'];

/** Greets a community salesperson. */
export default class HomePage extends PageBase {
  override componentDidMount() {
    nativeBridge.checkAppUpdate();
    // It may have stayed open overnight.
    this.whenShown(() => this.forceUpdate());
  }

  override render() {
    const today = dayjs();
    return (
      <View style={commonStyles.page}>
        <LightStatusBar />
        <ImageBackground source={blueGradient} resizeMode="stretch" style={styles.head}>
          <Text style={styles.line}>{`Hi ${sessionInfo.app.sales_name ?? ''},`}</Text>
          <Text style={styles.line}>
            {`今天${today.month() + 1}月${today.date()}日 周${weekDays[today.day()]}`}
          </Text>
        </ImageBackground>
        <View style={styles.rest}>
          <HomeLogo />
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  head: { gap: 8, paddingTop: topHeight + 24, paddingHorizontal: 16, paddingBottom: 24 },
  line: { fontSize: 22, fontWeight: 'bold', color: colors.white },
  rest: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
