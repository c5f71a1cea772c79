import { inject } from '#/platform/stores';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PageBase } from '#/shell/driver/PageBase';
import { confirmedButton } from '#/shell/driver/popups/confirmedButton';
import type { ServerButton } from '#/shell/driver/widgets/serverRecords';
import { AttendanceLeaveRecordCard } from './AttendanceLeaveRecordCard';
import type { AttendanceActions } from './feature';
import type { LeaveRecord } from './records';

/** The driver's leave requests, which he can cancel. */
class AttendanceLeaveRecordPage extends PageBase<AttendanceActions> {
  private readonly list = new PagedList<LeaveRecord>({
    end: 'first answer',
    load: async () => (await this.props.attendanceAction.attendanceApplyList(this.params))?.leaveList,
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private readonly onButtonPress = submitOnce(async (pressed: ServerButton) => {
    const action = await confirmedButton(pressed);
    if (action?.actionType !== 'cancel') {
      this.serverJumpTo(action);
      return;
    }
    await this.props.attendanceAction.attendanceCancelApply(action.actionContent);
    nativeBridge.showToast('操作成功');
    await this.list.reload();
  });

  override render() {
    return (
      <DriverPage title="请假记录" onBack={this.goBack}>
        <DriverList
          list={this.list}
          loadAllText="没有更多数据"
          renderItem={({ item }) => (
            <AttendanceLeaveRecordCard data={item} onButtonPress={this.onButtonPress} />
          )}
        />
      </DriverPage>
    );
  }
}

export default inject<AttendanceActions>('attendanceAction')(AttendanceLeaveRecordPage);
