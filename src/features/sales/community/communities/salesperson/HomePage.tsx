/*
 * Greets the salesperson by name above today's date and weekday. Both lines are worked out in
 * render, so a redraw is all it takes to bring them up to date.
 */
import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { colors } from '#/ui/common/theme/colors';
import { topHeight } from '#/ui/common/theme/palette';

/**
 * Sunday comes first because dayjs counts weekdays from 0 for Sunday: day() 3 gives 三.
 */
const weekDays = ['日', '一', '二', '三', '四', '五', '六'];

/** Greets a community salesperson. */
export default class HomePage extends PageBase {
  /**
   * The date is not held in state, so the page has to force a redraw when it is shown.
   */
  override componentDidMount() {
    nativeBridge.checkAppUpdate();
    // It may have stayed open overnight.
    this.whenShown(() => this.forceUpdate());
  }

  override render() {
    // One reading serves month, day and weekday, so they can't disagree around midnight. Months
    // count from 0, hence the + 1 below.
    const today = dayjs();
    return (
      <View style={styles.page}>
        <Text style={styles.line}>{`Hi ${sessionInfo.app.sales_name ?? ''},`}</Text>
        <Text style={styles.line}>
          {`今天${today.month() + 1}月${today.date()}日 周${weekDays[today.day()]}`}
        </Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 8, paddingTop: topHeight + 24, paddingHorizontal: 16, backgroundColor: colors.white },
  line: { fontSize: 22, fontWeight: 'bold', color: colors.ink },
});
