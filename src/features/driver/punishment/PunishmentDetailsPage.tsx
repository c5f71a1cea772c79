import type { PageParams } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { Unanswered } from '#/shell/common/sendOnce';
import { submitOnce } from '#/shell/common/submitOnce';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PageBase } from '#/shell/driver/PageBase';
import type { ServerButton } from '#/shell/driver/widgets/serverRecords';
import { confirm } from '#/ui/common/popups/confirm';
import { AppealCase } from './AppealCase';
import { operations } from './operations';
import type { AppealDetail } from './records';

const { getAppealDetail, getAppeal } = callsOf(operations);

/** A penalty with its evidence and its appeal, which the driver can give up. */
export default class PunishmentDetailsPage extends PageBase<PageParams> {
  private readonly list = new PagedList<AppealDetail>({
    end: 'first answer',
    load: async () => {
      const detail = await getAppealDetail(this.params);
      return detail && [detail];
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private readonly giveUp = submitOnce(async (button: ServerButton) => {
    if (!(await confirm('放弃申诉后,将直接定为你的责任', { title: '', yes: '放弃' }))) return;
    try {
      await getAppeal(JSON.parse(button.action_content));
    } catch (failure) {
      if (!(failure instanceof Unanswered)) nativeBridge.showToast('认罚失败，请稍后再试');
      throw failure;
    }
    nativeBridge.showToast('认罚成功');
    await this.list.reload();
  });

  private readonly onButtonPress = (button: ServerButton) => {
    if (button.action_type === 'noAppeal') this.giveUp(button);
    else this.serverJumpTo(button);
  };

  override render() {
    return (
      <DriverPage title="奖惩详情">
        <DriverList
          list={this.list}
          loadAllText=""
          renderItem={({ item }) => (
            <AppealCase data={item} onStepPress={this.serverJumpTo} onButtonPress={this.onButtonPress} />
          )}
        />
      </DriverPage>
    );
  }
}
