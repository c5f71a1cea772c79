import { isEmpty } from '#/platform/functions';
import { PagedList } from '#/shell/common/PagedList';
import { submitAdditionalTask } from '#/shell/driver/additionalTask/submitAdditionalTask';
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PageBase } from '#/shell/driver/PageBase';
import { ServerFormPage } from '#/shell/driver/ServerFormPage';
import { CStyleSheet, Text } from '#/ui/common/primitives';
import { ChooseQuestion } from './ChooseQuestion';
import { operations } from './operations';
import { choose, type ReasonForm, type ReasonQuestion, reasonResult } from './questions';

const { getLateReasonList, submitLateReason } = callsOf(operations);

/** Asks a late driver for his reasons, before or after he may go on. */
export default class LateReasonPage extends PageBase {
  private readonly list = new PagedList<ReasonQuestion, undefined, ReasonForm>({
    end: 'first answer',
    load: async () => {
      const form = await getLateReasonList(this.params);
      return { rows: form?.questionInformation?.questions, rest: form };
    },
  });

  override componentDidMount() {
    this.keepRows(this.list);
    this.list.refresh();
  }

  // A second press can come before the first one is drawn: questions are found by their places, not by what was drawn.
  private choose(question: number, option: number) {
    const before = this.list.rows;
    choose(before, question, option).forEach((changed, place) => {
      this.list.edit(before[place], changed);
    });
  }

  private type(place: number, value: string) {
    const question = this.list.rows[place];
    this.list.edit(question, { ...question, value });
  }

  private readonly submit = async () => {
    const reasons = reasonResult(this.list.rows);
    if (reasons.length === 0) {
      nativeBridge.showToast('请选择或填写信息再提交。');
      return;
    }
    await submitAdditionalTask({
      params: this.params,
      form: { reasonResult: reasons, business: this.list.rest?.questionInformation?.business },
      position: 'body',
      send: submitLateReason,
      page: this.props.navigation,
    });
  };

  override render() {
    const { notice } = this.list.rest ?? {};
    return (
      <ServerFormPage
        title="晚点原因提报"
        onSubmit={this.submit}
        list={this.list}
        styles={{ itemSeparator: { height: 1 } }}
        // Questions may share their key.
        keyExtractor={(_, place) => String(place)}
        ListHeaderComponent={isEmpty(notice) ? null : <Text style={styles.notice}>{notice}</Text>}
        renderItem={({ item: question, index }) => (
          <ChooseQuestion
            question={question}
            onPress={option => this.choose(index, option)}
            onInput={value => this.type(index, value)}
          />
        )}
      />
    );
  }
}

const styles = CStyleSheet.create({
  notice: { padding: 12, fontSize: '$font_size_sm', color: '$warning_color' },
});
