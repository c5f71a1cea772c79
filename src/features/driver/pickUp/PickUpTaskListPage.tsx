import { NavigationBar, PageView } from '#/common-components/layout';
import { CStyleSheet } from '#/common-components/primitives';
import { inject } from '#/platform/stores';
import { PagedList } from '#/shell/common/PagedList';
import { PagedListView } from '#/shell/common/PagedListView';
import { PageBase } from '#/shell/driver/PageBase';
import { EmptyComponents } from '#/shell/driver/widgets/EmptyComponents';
import { NavigationIconView } from '#/shell/driver/widgets/NavigationIconView';
import type { ServerButtonGrid, ServerQuota } from '#/shell/driver/widgets/serverRecords';
import { TaskCard, type TaskHeaderData } from '#/shell/driver/widgets/TaskCard';
import type { PickUpActions } from './feature';
import { transferButton } from './transferButton';

/** One task bill, whose records stand under other names than those of the other task lists. */
interface PickUpTask {
  header?: TaskHeaderData;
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

  override render() {
    return (
      <PageView>
        <NavigationBar
          title="取件返仓"
          type="primary"
          showBottomBorder={false}
          onPressLeft={this.goBack}
          right={<NavigationIconView data={[transferButton]} onPress={this.serverJumpTo} />}
        />
        <PagedListView
          list={this.list}
          contentContainerStyle={styles.cards}
          emptyText={<EmptyComponents />}
          renderItem={({ item: { header, quotas, op_info } }) => (
            <TaskCard
              data={{ header, quotas: { data: quotas?.data?.map(({ quota }) => quota) }, opInfo: op_info }}
              mostColumns={quotas?.data?.length}
              onButtonPress={this.serverJumpTo}
            />
          )}
        />
      </PageView>
    );
  }
}

export default inject<PickUpActions>('pickUpAction')(PickUpTaskListPage);

const styles = CStyleSheet.create({
  cards: { paddingTop: 12 },
});
