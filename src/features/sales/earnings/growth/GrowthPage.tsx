import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { NavigationBar } from '#/ui/sales/district/NavigationBar';
import { blockOperations } from '../../blocks/operations';
import { missingPoints, shownLevel, type UserInfo } from '../../blocks/userLevel';
import { LevelNotice } from './LevelNotice';
import { nameForManagers } from './managerPageName';
import { growthOperations } from './operations';
import { PromotionTargets } from './PromotionTargets';
import type { Promotion } from './records';
import { SequenceCard } from './SequenceCard';
import { UserSummary } from './UserSummary';

const { getUserInfo } = callsOf(blockOperations);
const { getPromoteList, levelHasNotice } = callsOf(growthOperations);
const clicks = salesClickIds.Growth;

interface State {
  user: UserInfo;
  promotion: Promotion;
  hasSeenNotice: boolean;
}

/** The user's salary level, his way to the next one, and what he needs for it. */
export default class GrowthPage extends PageBase<object, State> {
  override state: State = { user: {}, promotion: {}, hasSeenNotice: false };

  override componentDidMount() {
    nameForManagers(this);
    getPromoteList()
      .then(promotion => this.setState({ promotion }))
      .catch(reportFault);
    getUserInfo()
      .then(user => this.setState({ user }))
      .catch(reportFault);
  }

  private trace(click: number) {
    this.clickTrace(click, { sale_id: sessionInfo.app.sales_id });
  }

  private readonly openRules = () => {
    const webUrl = this.state.promotion.info?.rule_knowledge_url;
    this.trace(clicks.rule);
    if (!isEmpty(webUrl)) this.goPage('RNWebView', { title: '积分规则', webUrl });
  };

  private readonly openLadder = () => {
    this.trace(clicks.showDetail);
    this.goPage('ViewGrowthDetailed');
  };

  private readonly noticeShown = () => {
    const { promote_level_id } = this.state.promotion.info ?? {};
    levelHasNotice({ promote_level_id }).catch(reportFault);
  };

  override render() {
    const { user, promotion, hasSeenNotice } = this.state;
    const { level_info: level = {}, user_info } = user;
    const { info: notice = {}, quota_list } = promotion;
    const { name, isDraft } = shownLevel(level);
    return (
      <View style={styles.page}>
        <NavigationBar
          title="成长专区"
          right={
            <Text accessibilityRole="button" style={styles.rules} onPress={this.openRules}>
              积分规则
            </Text>
          }
        />
        <ScrollView>
          <View style={styles.head}>
            <UserSummary level={level} picture={user_info?.head_img} onPress={this.openLadder} />
            <SequenceCard level={level} />
            <Text style={styles.tip}>
              {`当前序列${name}${isDraft ? '(拟定)' : ''}，距离下一序列积分还差 ${missingPoints(level)}`}
            </Text>
          </View>
          <PromotionTargets targets={quota_list} />
        </ScrollView>
        {/* Without the level there is nothing to tell yet. */}
        {Number(notice.need_notice) === 1 && user.level_info && !hasSeenNotice && (
          <LevelNotice
            level={level}
            type={Number(notice.notice_type)}
            onShow={this.noticeShown}
            onClose={() => this.setState({ hasSeenNotice: true })}
          />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  rules: { paddingVertical: 8, fontSize: 14, color: colors.white },
  head: { gap: 16, paddingBottom: 16, backgroundColor: colors.night },
  tip: { paddingHorizontal: 16, fontSize: 12, textAlign: 'center', color: '#FFFFFFB3' },
});
