/*
 * Loads one penalty by the page's own parameters and shows it as a list of a single row, so that
 * it gets the list's loading and reloading. Buttons of the case go through onButtonPress, which
 * keeps giving up on this page and hands other actions to serverJumpTo.
 */
import type { PageParams } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import type { ServerButton } from '#/shell/driver/widgets/serverRecords';
import { confirm } from '#/ui/common/popups/confirm';
import { AppealCase } from './AppealCase';
import { operations } from './operations';
import type { AppealDetail } from './records';
import { sendAppeal } from './sendAppeal';

const { getAppealDetail } = callsOf(operations);

/** A penalty with its evidence and its appeal, which the driver can give up. */
export default class PunishmentDetailsPage extends PageBase<PageParams> {
  private readonly list = new PagedList<AppealDetail>({
    end: 'first answer',
    // A missing detail is passed on as it is and not wrapped, since [undefined] would be a row
    // without data.
    load: async () => {
      const detail = await getAppealDetail(this.params);
      return detail && [detail];
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private readonly giveUp = submitOnce(async (button: ServerButton) => {
    // Refusing the question ends it here, before anything is sent.
    if (!(await confirm('放弃申诉后,将直接定为你的责任', { title: '', yes: '放弃' }))) return;
    // The button's content is JSON with the fields of the appeal. sendAppeal throws again after a
    // failure, so the reload below runs only once the service has accepted.
    await sendAppeal(JSON.parse(button.action_content), '认罚');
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
