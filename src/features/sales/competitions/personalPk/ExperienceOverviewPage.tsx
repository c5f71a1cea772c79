import { ImageBackground, StyleSheet, Text, View } from 'react-native';
import { imgUrl } from '#/platform/images';
import { Answer } from '#/shell/common/Answer';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';
import { personalPkOperations } from './operations';

const { getUserCurrentPkAmount } = callsOf(personalPkOperations);

/** What the salesperson's battles have brought him, and how many still run. */
export default class ExperienceOverviewPage extends PageBase {
  private readonly growth = new Answer(() => getUserCurrentPkAmount());

  override componentDidMount() {
    this.keepFresh(this.growth);
    this.growth.refresh();
  }

  override render() {
    const { user_exp = '-', current_pk_amount = '-' } = this.growth.value ?? {};
    return (
      <View style={styles.page}>
        <View style={styles.top}>
          <NavigationBar title="成长中心" />
          <ImageBackground
            source={{ uri: imgUrl('icon/pk_card1@3x', false) }}
            imageStyle={styles.rounded}
            style={styles.experience}
          >
            <View style={styles.row}>
              <Text style={styles.dark}>我的经验值</Text>
              <Text
                accessibilityRole="button"
                style={styles.details}
                onPress={() => this.goPage('ViewPkExperienceDetail')}
              >
                查看明细
              </Text>
              <StaticIcon icon="icon/iOS-arrow/arrow_right_black_small" size={10} />
            </View>
            <Text style={styles.points}>{user_exp}</Text>
          </ImageBackground>
        </View>
        <PageScroll>
          <View style={styles.block}>
            <Text style={styles.title}>活动</Text>
            <ImageBackground
              source={{ uri: imgUrl('icon/pk_card2@3x', false) }}
              imageStyle={styles.rounded}
              style={styles.battles}
            >
              <Text style={styles.white}>个人PK</Text>
              <Text style={styles.white}>
                <Text style={styles.count}>{current_pk_amount}</Text>场pk进行中
              </Text>
              <Text
                accessibilityRole="button"
                style={styles.button}
                onPress={() => this.goPage('ViewPersonalPk')}
              >
                立即查看
              </Text>
            </ImageBackground>
          </View>
          <View style={styles.block}>
            <Text style={styles.title}>经验兑换</Text>
            <Text style={styles.coming}>经验兑换即将到来，敬请期待～</Text>
          </View>
        </PageScroll>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  top: { paddingBottom: 16, backgroundColor: '#212128' },
  rounded: { borderRadius: 8 },
  experience: { height: 96, justifyContent: 'space-between', margin: 16, marginBottom: 0, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  dark: { flex: 1, fontSize: 14, color: colors.ink },
  details: { paddingVertical: 4, paddingRight: 4, fontSize: 12, color: colors.ink },
  points: { fontSize: 32, fontWeight: 'bold', color: colors.ink },
  block: { gap: 12, marginBottom: 8, padding: 16, backgroundColor: colors.white },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  battles: { height: 120, alignItems: 'flex-start', justifyContent: 'space-between', padding: 16 },
  white: { fontSize: 14, color: colors.white },
  count: { fontSize: 24, fontWeight: 'bold' },
  button: {
    paddingHorizontal: 12,
    borderRadius: 12,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 24,
    color: '#7B5CC4',
    backgroundColor: colors.white,
  },
  coming: { paddingVertical: 24, fontSize: 14, textAlign: 'center', color: colors.grey },
});
