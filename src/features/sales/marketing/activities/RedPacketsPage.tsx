/*
 * Tells a merchant's red packet rains in the dress of the Spring Festival: a header with the
 * period, a card with the rains and a panel with the rules. The merchant's id from the page
 * parameters goes to getBonusAct, and AnswerView hands the answer to renderPackets. The backdrop
 * and the title don't depend on the answer.
 */
import { Image, ImageBackground, ScrollView, StyleSheet, Text, View } from 'react-native';
import { imgUrl } from '#/platform/images';
import type { Id } from '#/platform/navigation';
import { bottomHeight } from '#/platform/screen';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { activityOperations } from './operations';
import type { RedPackets } from './records';

const { getBonusAct } = callsOf(activityOperations);

interface Params {
  companyId: Id;
}

/** In which rains of red packets a merchant takes part at the Spring Festival. */
export default class RedPacketsPage extends PageBase<Params> {
  /**
   * This only checks the parameter; render has its own guard that keeps the request from starting
   * without a merchant.
   */
  override componentDidMount() {
    this.checkParams(['companyId']);
  }

  private readonly load = () => getBonusAct({ companyId: this.getParam('companyId') });

  /**
   * The period and the rules vanish when they are missing or empty, but the card of rains stays
   * and then counts 0. Each rain's own activityTime is renamed to time, so that it doesn't hide
   * the period of the whole activity. Name and time together make the key, so two rains may share
   * a name as long as their times differ.
   */
  private readonly renderPackets = ({ activityTime, rule = [], list = [] }: RedPackets) => (
    <>
      <ImageBackground
        source={{ uri: imgUrl('icon/icon_newyear_header') }}
        resizeMode="cover"
        style={styles.head}
      >
        {activityTime && (
          <ImageBackground
            source={{ uri: imgUrl('icon/icon_newyear_time') }}
            resizeMode="stretch"
            style={styles.band}
          >
            <Text style={styles.time}>{activityTime}</Text>
          </ImageBackground>
        )}
      </ImageBackground>
      <View style={styles.packets}>
        <View style={styles.cream}>
          <Text style={styles.count}>{` 该商户命中${list.length}场红包雨`}</Text>
          {list.map(({ activityName, activityTime: time = '' }) => (
            <View key={`${activityName}${time}`} style={styles.packet}>
              <Text style={styles.name}>{activityName}</Text>
              <Text style={styles.text}>{`活动时间：${time}`}</Text>
            </View>
          ))}
        </View>
      </View>
      {rule.length > 0 && (
        <ImageBackground
          source={{ uri: imgUrl('icon/icon_newyear_rule') }}
          resizeMode="stretch"
          style={styles.rules}
        >
          <Text style={styles.rulesTitle}>活动规则</Text>
          {rule.map(text => (
            <Text key={text} style={styles.rule}>{` ${text} `}</Text>
          ))}
        </ImageBackground>
      )}
    </>
  );

  /**
   * The backdrop comes first and is laid out absolutely, so the scrolled content is painted over
   * it. Without a companyId the page shows nothing but that backdrop.
   */
  override render() {
    return (
      <SalesPage title="春节不打烊">
        <View style={styles.page}>
          <Image
            source={{ uri: imgUrl('icon/icon_newyear_bg1') }}
            resizeMode="stretch"
            style={StyleSheet.absoluteFill}
          />
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
            {this.params?.companyId && (
              <AnswerView light load={this.load}>
                {this.renderPackets}
              </AnswerView>
            )}
          </ScrollView>
        </View>
      </SalesPage>
    );
  }
}

/**
 * Shared by the light surfaces and by the text on the red rules panel, so a change here touches
 * both.
 */
const CREAM = '#FFF3DC';

/**
 * The header keeps the proportion 245 to 375: a device 375 wide gives a height of 245, one 750
 * wide gives 490. The packets card is pulled up 20 under the header, whose zIndex keeps it on top;
 * the card's paddingTop of 30 leaves 10 clear below the overlap. The bottom padding is at least
 * 20, and a bottomHeight of 34 would make it 34.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#D93A2B' },
  content: { paddingBottom: Math.max(20, bottomHeight) },
  head: {
    zIndex: 1,
    width: deviceWidth,
    height: (245 * deviceWidth) / 375,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 36,
  },
  band: { paddingVertical: 6, paddingHorizontal: 20, borderRadius: 14, backgroundColor: CREAM },
  time: { fontSize: 14, fontWeight: 'bold', color: colors.red },
  packets: {
    marginTop: -20,
    marginHorizontal: 16,
    padding: 10,
    paddingTop: 30,
    borderRadius: 8,
    backgroundColor: colors.red,
  },
  cream: { gap: 10, padding: 12, borderRadius: 4, backgroundColor: CREAM },
  count: { fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: colors.red },
  packet: { gap: 4, padding: 12, borderRadius: 4, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
  name: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  text: { fontSize: 12, color: colors.darkGrey },
  rules: { gap: 6, margin: 16, padding: 16, borderRadius: 8, backgroundColor: colors.red },
  rulesTitle: { fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: CREAM },
  rule: { fontSize: 12, lineHeight: 18, color: CREAM },
});
