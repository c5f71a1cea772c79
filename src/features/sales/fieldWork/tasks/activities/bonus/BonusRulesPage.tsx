/*
 * Shows the rules of a campaign as scrolling text. The text comes either from the page that opened
 * this one or, failing that, from the service by the campaign's id; AnswerView runs the load and
 * passes its result to the text.
 */
import { StyleSheet, Text } from 'react-native';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { addPageTracer } from '#/telemetry/pageNames';
import { colors } from '#/ui/common/theme/colors';
import { activityOperations } from '../operations';

const { activityRuleInfo } = callsOf(activityOperations);

interface Params {
  contentText?: string;
  pageType?: string;
  activity_rule_id?: Id;
  mock_position_id?: Id;
}

/** The rules of a bonus campaign, which the page gets or asks for. */
export default class BonusRulesPage extends PageBase<Params> {
  override componentDidMount() {
    addPageTracer(this, { page_type: this.getParam('pageType') || 'FoxHunt' });
  }

  /**
   * An arrow property keeps its page when handed over bare, and stays the same function on every
   * render.
   */
  private readonly load = async () => {
    const [given, activity_rule_id] = [this.getParam('contentText'), this.getParam('activity_rule_id')];
    // A given text wins even when an id is there as well. With neither, the result is an empty or
    // undefined text and no request is made, since there is no campaign to ask about.
    if (given || !activity_rule_id) return given;
    const mock_position_id = this.getParam('mock_position_id') || undefined;
    return (await activityRuleInfo({ activity_rule_id, mock_position_id })).rule_desc;
  };

  override render() {
    return (
      <SalesPage title="活动规则">
        <AnswerView load={this.load}>
          {rules => (
            <PageScroll style={styles.page} contentContainerStyle={styles.content}>
              <Text style={styles.rules}>{rules}</Text>
            </PageScroll>
          )}
        </AnswerView>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, marginTop: 8, backgroundColor: colors.white },
  content: { padding: 16 },
  rules: { fontSize: 14, lineHeight: 20, color: colors.ink },
});
