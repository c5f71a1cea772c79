import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { NavigationIconView } from '#/shell/driver/widgets/NavigationIconView';
import { TaskCard } from '#/shell/driver/widgets/TaskCard';
import { CStyleSheet } from '#/ui/common/primitives';
import { operations } from './operations';
import type { PickUpTask } from './records';
import { transferButton } from './transferButton';

const { getPickUpTaskList } = callsOf(operations);

/** The task bills of pick-ups and returns, newest first. */
export default class PickUpTaskListPage extends PageBase {
  private readonly list = new PagedList<PickUpTask>({
    pageSize: 15,
    load: async ({ pageNum, pageSize }) => {
      const answer = await getPickUpTaskList({ pageNum, pageSize });
      return answer?.taskList;
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    return (
      <DriverPage
        title="取件返仓"
        right={
          <NavigationIconView
            data={[transferButton]}
            styles={{ img: { width: 22, height: 22 } }}
            onPress={this.serverJumpTo}
          />
        }
      >
        <DriverList
          list={this.list}
          contentContainerStyle={styles.cards}
          renderItem={({ item: { header, quotas, op_info } }) => (
            <TaskCard
              data={{ header, quotas: { data: quotas?.data?.map(({ quota }) => quota) }, opInfo: op_info }}
              mostColumns={quotas?.data?.length}
              onButtonPress={this.serverJumpTo}
            />
          )}
        />
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  cards: { paddingTop: 12 },
});
