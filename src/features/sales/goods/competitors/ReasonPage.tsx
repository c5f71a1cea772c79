/*
 * Asks for the reasons of a report and passes them on to the page that picks the goods. Loading
 * first ticks the service's default reasons, then lets `keepState` work on the state and finally
 * drops ticks that are no longer offered. Submitting checks the choice, opens the goods page and
 * waits for its answer. Nothing is sent to the service from here except the request for the
 * reasons.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { FormCardPage } from '#/features/sales/blocks/formRows/FormCardPage';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { TextInput } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { competitorOperations } from './operations';
import type { ReportReasonRecord } from './records';

const { getSkuReasons } = callsOf(competitorOperations);

/** Has to be put into words. */
const isOther = ({ value }: ReportReasonRecord) => Number(value) === 6;

interface Params {
  companyId: Id;
}

interface State {
  /** In the order in which they were chosen. */
  chosen: ReportReasonRecord[];
  /**
   * Required only while the reason that needs words is ticked; its input is shown only then, too.
   */
  otherReason: string;
}

/** Asks why a merchant is reported as served by the competitor. */
export default class ReasonPage extends PageBase<Params, State> {
  override state: State = { chosen: [], otherReason: '' };

  override componentDidMount() {
    this.checkParams(['companyId']);
  }

  private readonly load = async () => {
    const reasons = await getSkuReasons();
    // The rest runs in the callback of `setState`, so that the defaults are in the state before
    // `keepState` is called. Its key holds the merchant's id, which keeps the merchants apart.
    this.setState({ chosen: reasons.filter(({ is_defaule }) => Number(is_defaule) === 1) }, async () => {
      await this.keepState(`why ${this.getParam('companyId')} is reported`);
      const isOffered = ({ value }: ReportReasonRecord) => reasons.some(reason => reason.value === value);
      // The function form takes the ticks as they are after `keepState`. Without this step a
      // reason missing from the current answer could stay chosen and be submitted without being
      // visible.
      this.setState(({ chosen }) => ({ chosen: chosen.filter(isOffered) }));
    });
    // Returned without waiting for the callback above, so the reasons can show while `keepState`
    // is still at work.
    return reasons;
  };

  /**
   * Reasons are compared by value, since equal ones need not be the same object after another
   * load.
   */
  private isChosen({ value }: ReportReasonRecord) {
    return this.state.chosen.some(reason => reason.value === value);
  }

  /**
   * A reason ticked anew goes to the end. From [1, 3], pressing 1 gives [3], and pressing it again
   * gives [3, 1]; the values are reported in that order.
   */
  private toggle(reason: ReportReasonRecord) {
    const others = this.state.chosen.filter(({ value }) => value !== reason.value);
    this.setState({ chosen: this.isChosen(reason) ? others : [...others, reason] });
  }

  /**
   * The checks run from the general to the particular and show one toast at a time. Only when both
   * pass does the goods page open.
   */
  private readonly submit = async () => {
    const { chosen, otherReason } = this.state;
    if (chosen.length === 0) nativeBridge.showToast('请选择提报理由');
    else if (chosen.some(isOther) && isEmpty(otherReason)) nativeBridge.showToast('请填写其他提报理由');
    else {
      const reasons = chosen.map(({ value }) => value);
      const params = { companyId: this.getParam('companyId'), reasons, otherReason };
      // The answer is true once the goods page has reported the merchant; only then does this page
      // close. Without it the page stays, with the reasons still ticked.
      if (await this.askPage('SearchForQuayloGoods', params)) this.finishPage();
    }
  };

  private readonly renderReasons = (reasons: readonly ReportReasonRecord[]) => (
    <View style={styles.reasons}>
      {reasons.map(reason => {
        const isChosen = this.isChosen(reason);
        return (
          <TouchableOpacity
            key={reason.value}
            accessibilityRole="checkbox"
            aria-checked={isChosen}
            style={[styles.reason, isChosen && styles.chosen]}
            onPress={() => this.toggle(reason)}
          >
            <Text numberOfLines={1} style={[styles.name, isChosen && styles.chosenName]}>
              {reason.name}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );

  override render() {
    // Only text other than spaces counts as input for the form page; ticked reasons alone do not.
    const { chosen, otherReason } = this.state;
    return (
      <FormCardPage hasInput={otherReason.trim() !== ''} onSubmit={this.submit}>
        <Text numberOfLines={1} style={styles.title}>
          选择理由
        </Text>
        <AnswerView isLasting load={this.load}>
          {this.renderReasons}
        </AnswerView>
        {chosen.some(isOther) && (
          <TextInput
            multiline
            maxLength={30}
            placeholder="其他原因"
            value={otherReason}
            onChangeText={text => this.setState({ otherReason: text })}
            style={styles.input}
          />
        )}
      </FormCardPage>
    );
  }
}

const styles = StyleSheet.create({
  title: { margin: 8, marginRight: 40, fontSize: 18, fontWeight: 'bold', color: colors.ink },
  reasons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 8 },
  reason: {
    width: 90,
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 16,
    backgroundColor: '#F3F3F3',
  },
  chosen: { backgroundColor: colors.green },
  name: { fontSize: 12, textAlign: 'center', color: colors.darkGrey },
  chosenName: { color: colors.white },
  input: {
    height: 80,
    marginTop: 12,
    marginHorizontal: 8,
    paddingVertical: 10,
    paddingHorizontal: 0,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.silver,
    fontSize: 14,
    color: colors.ink,
  },
});
