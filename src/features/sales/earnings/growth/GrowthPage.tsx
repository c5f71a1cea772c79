/*
 * Shows the user's level and what is needed for the next one, and tells once of a change of level.
 * Two separate answers, the user and the promotion, fill their own parts of the page. The notice
 * needs both: the promotion says that there is one, the user supplies the level to show. Once it
 * is on screen, noticeShown holds it in the state, clears it from the remembered promotion and
 * reports it to the service; closing it sets a flag that hides it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { lastSeen } from '#/features/sales/blocks/lastSeen';
import { blockOperations } from '#/features/sales/blocks/operations';
import { missingPoints, shownLevel, type UserInfo } from '#/features/sales/blocks/userLevel';
import { isEmpty } from '#/platform/functions';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { PageHeader } from '#/ui/sales/titleBars/PageHeader';
import { LevelNotice } from './LevelNotice';
import { nameForManagers } from './managerPageName';
import { growthOperations } from './operations';
import { PromotionTargets } from './PromotionTargets';
import type { PromotionNotice } from './records';
import { SequenceCard } from './SequenceCard';
import { UserSummary } from './UserSummary';

const { getUserInfo } = callsOf(blockOperations);
const { getPromoteList, levelHasNotice } = callsOf(growthOperations);
const clicks = salesClickIds.Growth;

/**
 * These two stand outside the class, so what they hold outlasts a single visit to the page.
 */
const seenUser = lastSeen();
const seenPromotion = lastSeen();

interface State {
  /** The notice on show: the next answer has none any more. */
  notice?: PromotionNotice;
  /**
   * Set on closing. The notice held in the state still has need_notice 1, so this flag is what
   * takes it off the screen.
   */
  hasSeenNotice: boolean;
}

/** The user's salary level, his way to the next one, and what he needs for it. */
export default class GrowthPage extends PageBase<object, State> {
  override state: State = { hasSeenNotice: false };

  private readonly user = new Answer(() => getUserInfo(), false, seenUser);
  private readonly promotion = new Answer(() => getPromoteList(), false, seenPromotion);

  override componentDidMount() {
    nameForManagers(this);
    this.user.refresh();
    this.promotion.refresh();
  }

  private trace(click: number) {
    this.clickTrace(click, { sale_id: sessionInfo.app.sales_id });
  }

  /**
   * The tap is traced even when there is no address yet; in that case no page opens.
   */
  private readonly openRules = () => {
    const webUrl = this.promotion.value?.info?.rule_knowledge_url;
    this.trace(clicks.rule);
    if (!isEmpty(webUrl)) this.goPage('RNWebView', { title: '积分规则', webUrl });
  };

  private readonly openLadder = () => {
    this.trace(clicks.showDetail);
    this.goPage('ViewGrowthDetailed');
  };

  /**
   * Called by LevelNotice when it mounts. The empty defaults let both values be taken apart even
   * if the promotion has no info.
   */
  private readonly noticeShown = () => {
    const { info: notice = {}, ...promotion } = this.promotion.value ?? {};
    const { promote_level_id, ...info } = notice;
    // Holding the notice here keeps it on show: render prefers it to the promotion's info, so a
    // newer answer without a notice cannot remove it before the user closes it.
    this.setState({ notice });
    // It is told once, and not again from memory.
    seenPromotion.keep(undefined, { ...promotion, info: { ...info, need_notice: 0 } });
    // A failure is just reported; the notice stays open and the user sees nothing of it.
    levelHasNotice({ promote_level_id }).catch(reportFault);
  };

  /**
   * The level falls back to an empty object, so the parts below are rendered even when the answer
   * carries no level_info. The notice in render is stricter and waits for a real one.
   */
  private readonly renderUser = ({ level_info: level = {}, user_info }: UserInfo) => {
    const { name, isDraft } = shownLevel(level);
    return (
      <View style={styles.head}>
        <UserSummary level={level} picture={user_info?.head_img} onPress={this.openLadder} />
        <SequenceCard level={level} />
        <Text style={styles.tip}>
          {`当前序列${name}${isDraft ? '(拟定)' : ''}，距离下一序列积分还差 ${missingPoints(level)}`}
        </Text>
      </View>
    );
  };

  override render() {
    const { level_info: level } = this.user.value ?? {};
    // need_notice and notice_type pass through Number further down, so 1 and '1' count alike.
    const { notice = this.promotion.value?.info ?? {} } = this.state;
    return (
      <View style={styles.page}>
        <PageHeader dark title="成长专区" right="积分规则" onPressRight={this.openRules} />
        <PageScroll>
          <AnswerView answer={this.user}>{this.renderUser}</AnswerView>
          <AnswerView answer={this.promotion}>
            {({ quota_list }) => <PromotionTargets targets={quota_list} />}
          </AnswerView>
        </PageScroll>
        {/* Without the level there is nothing to tell yet. */}
        {Number(notice.need_notice) === 1 && level && !this.state.hasSeenNotice && (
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
  head: { gap: 16, paddingBottom: 16, backgroundColor: colors.night },
  tip: { paddingHorizontal: 16, fontSize: 12, textAlign: 'center', color: '#FFFFFFB3' },
});
