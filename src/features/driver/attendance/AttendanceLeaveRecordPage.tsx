/*
 * Loads the leave requests when the page mounts and draws a card for each. Presses on the cards
 * come back to one handler, which asks for confirmation first and then either cancels the request
 * or follows the button's own action. After a cancellation the list is loaded again, as the cards
 * are drawn from the server's records alone.
 */
import type { PageParams } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PageBase } from '#/shell/driver/PageBase';
import { confirmedButton } from '#/shell/driver/popups/confirmedButton';
import type { ServerButton } from '#/shell/driver/widgets/serverRecords';
import { AttendanceLeaveRecordCard } from './AttendanceLeaveRecordCard';
import { operations } from './operations';
import type { LeaveRecord } from './records';

const { attendanceApplyList, attendanceCancelApply } = callsOf(operations);

/** The driver's leave requests, which he can cancel. */
export default class AttendanceLeaveRecordPage extends PageBase<PageParams> {
  private readonly list = new PagedList<LeaveRecord>({
    end: 'first answer',
    load: async () => (await attendanceApplyList(this.params))?.leaveList,
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private readonly onButtonPress = submitOnce(async (pressed: ServerButton) => {
    const action = await confirmedButton(pressed);
    // An undefined action takes this branch too, so nothing but a confirmed 'cancel' gets to the
    // call below.
    if (action?.actionType !== 'cancel') {
      this.serverJumpTo(action);
      return;
    }
    // If this call rejects, neither the toast nor the reload runs, and the list stays as it was.
    await attendanceCancelApply(action.actionContent);
    nativeBridge.showToast('操作成功');
    await this.list.reload();
  });

  override render() {
    return (
      <DriverPage title="请假记录">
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
