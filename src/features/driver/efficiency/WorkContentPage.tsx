import type { PageParams } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { CStyleSheet } from '#/ui/common/primitives';
import { EfficiencyItem } from './EfficiencyItem';
import { operations, type WorkReportIndex } from './operations';

const { getEfficiencyList } = callsOf(operations);

/** How a driver's working time is made up. */
export default class WorkContentPage extends PageBase<PageParams> {
  private readonly list = new PagedList<WorkReportIndex>({
    end: 'first answer',
    load: async () => (await getEfficiencyList(this.params))?.indexList,
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    return (
      <DriverPage title="工作效率">
        <DriverList
          list={this.list}
          contentContainerStyle={styles.cards}
          renderItem={({ item }) => <EfficiencyItem data={item} />}
        />
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({ cards: { paddingTop: 12 } });
