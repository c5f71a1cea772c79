import { imgUrl } from '#/app/driver/images';
import { PageBase } from '#/app/driver/PageBase';
import { ServerCard } from '#/app/driver/widgets/ServerCard';
import type {
  LabelRecord,
  ServerButton,
  ServerButtonGrid,
  ServerQuota,
} from '#/app/driver/widgets/serverRecords';
import { TaskHeader } from '#/app/driver/widgets/TaskCard';
import { PagedList } from '#/app/shell/PagedList';
import { PagedListView } from '#/app/shell/PagedListView';
import { NavigationBar, PageView } from '#/common-components/layout';
import { CStyleSheet, FastImage } from '#/common-components/primitives';
import { inject } from '#/platform/stores';
import type { PickUpActions } from './feature';
import { openTransferPage } from './transferPage';

/** One task bill, whose records stand under other names than those of the other task lists. */
interface PickUpTask {
  header: { taskName: string; labels?: LabelRecord[] };
  quotas?: { data?: { quota: ServerQuota }[] };
  op_info?: ServerButtonGrid;
}

/** The task bills of pick-ups and returns, newest first. */
class PickUpTaskListPage extends PageBase<PickUpActions> {
  private readonly list = new PagedList<PickUpTask>({
    pageSize: 15,
    load: async ({ pageNum, pageSize }) => {
      const { taskList } = await this.props.pickUpAction.getPickUpTaskListPromise({ pageNum, pageSize });
      return taskList;
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private readonly pressButton = ({ actionType, actionContent }: ServerButton) =>
    this.serverJumpTo({ action_type: actionType, action_content: actionContent });

  override render() {
    return (
      <PageView>
        <NavigationBar
          title="取件返仓"
          type="primary"
          showBottomBorder={false}
          onPressLeft={this.goBack}
          right={<FastImage style={styles.icon} source={{ uri: imgUrl('common/icon_transfer_white') }} />}
          onPressRight={openTransferPage}
        />
        <PagedListView
          style={styles.list}
          list={this.list}
          renderItem={({ item: { header, quotas, op_info } }) => (
            <ServerCard
              header={<TaskHeader data={header} />}
              data={{ quotas: { data: quotas?.data?.map(({ quota }) => quota) }, opInfo: op_info }}
              mostColumns={quotas?.data?.length}
              onButtonPress={this.pressButton}
            />
          )}
        />
      </PageView>
    );
  }
}

export default inject<PickUpActions>('pickUpAction')(PickUpTaskListPage);

const styles = CStyleSheet.create({
  icon: { width: 22, height: 22 },
  list: { flex: 1, paddingTop: 12 },
});
