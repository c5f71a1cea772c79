/*
 * Collects the kind, the first and last day and a note of an absence, and submits them. `FormPage`
 * loads the configuration, which supplies the kinds and the tips, and learns from the state
 * whether anything was entered and whether the form is complete. Both date pickers go through
 * `chooseDays`, which keeps the end from falling before the start. The personal rows come from the
 * session and are only shown, not sent.
 */
import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { dayText } from '#/ui/common/calendar/dates';
import { DatePicker } from '#/ui/common/pickers/DatePicker';
import { colors } from '#/ui/common/theme/colors';
import { Item } from '#/ui/sales/formRows/Item';
import { List } from '#/ui/sales/formRows/List';
import { FormPage } from '../../blocks/formRows/FormPage';
import { SpeechTextArea } from '../../blocks/formRows/SpeechTextArea';
import { absenceOperations } from './operations';
import type { ReportConfig } from './records';

const { getReportConfig, submitReport } = callsOf(absenceOperations);

interface State {
  /** The code of the kind of absence. */
  reason?: string;
  /** Days as "YYYY-MM-DD", so that they can be compared as texts. */
  start?: string;
  end?: string;
  /**
   * Empty text instead of undefined, so that the text area has a value from the start.
   */
  memo: string;
}

/** Files an absence of the salesperson. */
export default class AbsenceFormPage extends PageBase<object, State> {
  override state: State = { memo: '' };

  /**
   * The Sunday that begins the current week: on a Wednesday, three days back. Both limits are
   * worked out once, when the page is created.
   */
  private readonly earliest = dayjs().day(0).toDate();
  /**
   * The end of the next month, so any day in January allows days up to the end of February.
   */
  private readonly latest = dayjs().add(1, 'month').endOf('month').toDate();

  override componentDidMount() {
    // Lists each field of the state by name; one added later has to be named here too if it is to
    // be kept.
    this.keepState('absence', 'reason', 'start', 'end', 'memo');
  }

  /**
   * Takes one day and checks it against the other before anything is stored. The end picker
   * already begins at the start, but the start can still be moved past a chosen end: with an end
   * on the 8th, a start on the 10th is refused with a message and the old days stay. The same day
   * for both is allowed.
   */
  private chooseDays(change: Pick<State, 'start'> | Pick<State, 'end'>) {
    const { start, end } = { ...this.state, ...change };
    if (start && end && end < start) nativeBridge.showToast('结束日期不能早于开始日期', 'error');
    else this.setState({ start, end });
  }

  private readonly submit = async () => {
    const { reason, start, end, memo } = this.state;
    this.clickTrace(salesClickIds.ViewAskReport.report);
    // An empty note is passed as undefined. If the call fails, the lines below do not run, so
    // there is no word of success and the page stays open.
    await submitReport({ reason, from_dt: start, to_dt: end, memo: memo || undefined });
    await nativeBridge.showToast('提交成功', 'success');
    // Comes last, so that the page closes only after the message has been dealt with.
    this.finishPage();
  };

  private renderDays() {
    const { start, end } = this.state;
    // Both ends count, hence the 1: the 10th to the 12th differ by 2 and make 3 days, and a single
    // day makes 1. Until both are chosen the row shows its placeholder.
    const count = start && end ? dayjs(end).diff(start, 'day') + 1 : undefined;
    return (
      <>
        <DatePicker
          okText="确定"
          initialValue={dayjs(start).toDate()}
          minDate={this.earliest}
          maxDate={this.latest}
          onOk={day => this.chooseDays({ start: dayText(day) })}
        >
          <Item title="开始日期" must showArrow showLine value={start} placeholder="请选择开始日期" />
        </DatePicker>
        <DatePicker
          okText="确定"
          initialValue={dayjs(end ?? start).toDate()}
          minDate={start ? dayjs(start).toDate() : this.earliest}
          maxDate={this.latest}
          onOk={day => this.chooseDays({ end: dayText(day) })}
        >
          <Item title="结束日期" must showArrow showLine value={end} placeholder="请选择结束日期" />
        </DatePicker>
        <Item title="累计天数" value={count} placeholder="请假时间自动计算" />
      </>
    );
  }

  private renderAbsence({ reasons = {}, tips }: ReportConfig) {
    const { reason, memo } = this.state;
    // The keys of `reasons` are the codes that get submitted, the values are what the user reads.
    // The state keeps the code, and the row looks its text up again.
    const kinds = Object.entries(reasons).map(([value, label]) => ({ value, label }));
    return (
      <>
        <List title="报备信息">
          <Item
            title="报备类型"
            must
            showArrow
            showLine
            value={reason && reasons[reason]}
            placeholder="请选择报备类型"
            pickerData={kinds}
            pickerValue={reason}
            onPickerOk={([value]) => this.setState({ reason: value })}
          />
          {this.renderDays()}
        </List>
        <List title="备注信息">
          <View style={styles.memo}>
            <SpeechTextArea value={memo} maxLength={99} onChange={text => this.setState({ memo: text })} />
            {!isEmpty(tips) && <Text style={styles.tips}>{tips}</Text>}
          </View>
        </List>
      </>
    );
  }

  override render() {
    const { sales_name, role_name, sale_code } = sessionInfo.app;
    // One entry is enough to count as input, a note included, but only the kind and both days are
    // needed to complete the form.
    const { reason, start, end, memo } = this.state;
    return (
      <FormPage
        title="发起报备"
        load={getReportConfig}
        hasInput={Boolean(reason || start || end || memo)}
        isComplete={Boolean(reason && start && end)}
        onSubmit={this.submit}
      >
        {config => (
          <>
            <List title="个人信息">
              <Item title="申请人" showLine value={sales_name} />
              <Item title="所在岗位" showLine value={role_name} />
              <Item title="员工编号" value={sale_code} />
            </List>
            {this.renderAbsence(config)}
          </>
        )}
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({
  memo: { gap: 12, padding: 16, backgroundColor: colors.white },
  tips: { fontSize: 12, lineHeight: 18, color: colors.orange },
});
