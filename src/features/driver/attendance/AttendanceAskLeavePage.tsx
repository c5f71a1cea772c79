import dayjs from 'dayjs';
import { isEmpty } from '#/platform/functions';
import type { PageParams } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { FormPage } from '#/shell/driver/FormPage';
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PageBase } from '#/shell/driver/PageBase';
import { confirmedButton } from '#/shell/driver/popups/confirmedButton';
import type { ChosenDays } from '#/ui/common/calendar/CalendarList';
import { dayText, getSubDaysCount } from '#/ui/common/calendar/dates';
import { Form } from '#/ui/common/forms';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { KZModal } from '#/ui/common/KZModal';
import { CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { ListItem } from '#/ui/common/rows/ListItem';
import { operations } from './operations';
import type { LeaveForm, LeaveType } from './records';

const { attendanceGetLeaveFormData, attendanceAskForLeave } = callsOf(operations);

interface State {
  isAcknowledged: boolean;
  leaveType?: LeaveType;
  /** The first and the last day, or none yet. */
  days: ChosenDays;
  applyReason?: string;
}

/** Asks for leave. */
export default class AttendanceAskLeavePage extends PageBase<PageParams, State> {
  override state: State = { isAcknowledged: false, days: [] };

  private readonly form = new Answer(async () => (await attendanceGetLeaveFormData(this.params)) ?? {}, true);

  override componentDidMount() {
    this.keepState('leave', 'leaveType', 'days', 'applyReason');
    this.form.refresh();
  }

  private readonly chooseType = async () => {
    const { leaveType } = this.state;
    const { leaveType: types = [] } = this.form.value ?? {};
    const choice = await KZModal.popupPicker({
      title: '请选择请假类型',
      cols: 1,
      data: [types],
      initialValue: [leaveType?.value],
    });
    const chosen = choice?.[1][0];
    if (chosen) this.setState({ leaveType: chosen });
  };

  private readonly chooseDays = async () => {
    const days = await KZModal.popupCalendarList({
      days: this.state.days,
      minDate: dayText(dayjs().subtract(1, 'month')),
      maxDate: dayText(dayjs().add(1, 'month')),
    });
    if (days) this.setState({ days });
  };

  private readonly acknowledge = () =>
    this.setState(({ isAcknowledged }) => ({ isAcknowledged: !isAcknowledged }));

  private readonly submit = async () => {
    const action = await confirmedButton(this.form.value?.submitLeaveButton ?? {});
    if (action?.actionType !== 'submitLeave') {
      this.serverJumpTo(action);
      return;
    }
    const { isAcknowledged, leaveType, days, applyReason } = this.state;
    const [startTime, endTime = startTime] = days;
    if (!isAcknowledged) nativeBridge.showToast('请勾选已读');
    else if (!leaveType) nativeBridge.showToast('请选择假期类型');
    else if (!startTime) nativeBridge.showToast('请选择请假时间');
    else {
      const request = { startTime, endTime, applyReason, leaveType: leaveType.value };
      await attendanceAskForLeave({ ...action.actionContent, ...request });
      await nativeBridge.showToast('请假成功', 'info', 1);
      this.finishPage();
    }
  };

  override render() {
    const { leaveType, days, applyReason } = this.state;
    return (
      <FormPage
        title="我要请假"
        hasInput={Boolean(leaveType || days.length || applyReason)}
        canSubmit={!isEmpty(this.form.value?.submitLeaveButton?.name)}
        onSubmit={this.submit}
        answer={this.form}
      >
        {this.renderForm}
      </FormPage>
    );
  }

  private readonly renderForm = (form: LeaveForm) => {
    const { isAcknowledged, leaveType, days, applyReason } = this.state;
    const [first, last = first] = days;
    return (
      <>
        <ListItem title="申请人" value={form.operateUser} />
        <ListItem
          title="请假类型"
          required
          clickable
          value={leaveType?.label}
          placehold="请选择请假类型"
          onPress={this.chooseType}
        />
        <ListItem
          title="请假时间"
          required
          clickable
          value={first && `${first} 到 ${last}`}
          placehold="请选择请假时间"
          onPress={this.chooseDays}
        />
        <ListItem title="累计时间" value={first && getSubDaysCount(first, last) + 1} />
        <ListItem
          title="备注"
          valueSlot={
            <Form.TextArea
              showIcon={false}
              maxLength={50}
              placeholder={form.remarkHint}
              value={applyReason}
              onGetText={applyReason => this.setState({ applyReason })}
              style={styles.remark}
            />
          }
        />
        <View style={styles.notice}>
          <TouchableOpacity
            accessibilityRole="checkbox"
            aria-checked={isAcknowledged}
            style={styles.acknowledgement}
            onPress={this.acknowledge}
          >
            <CommonIcon
              name={isAcknowledged ? 'ic_checkbox' : 'ic_checkbox_unchecked'}
              size={14}
              color="$primary_color"
            />
            <Text style={styles.known}>我已知晓以下内容</Text>
          </TouchableOpacity>
          <Text style={styles.text}>{form.notice}</Text>
        </View>
      </>
    );
  };
}

const styles = CStyleSheet.create({
  remark: { height: 100 },
  notice: { padding: 16 },
  acknowledgement: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 8 },
  known: { fontSize: 14, color: '$text_color' },
  text: { fontSize: 12, lineHeight: 18, color: '$text_color_secondary' },
});
