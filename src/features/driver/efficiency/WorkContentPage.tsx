import { inject } from '#/platform/stores';
import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { PageBase } from '#/shell/driver/PageBase';
import { CStyleSheet } from '#/ui/common/primitives';
import { EfficiencyItem } from './EfficiencyItem';
import type { EfficiencyActions } from './feature';
import type { WorkReportIndex } from './operations';

/** How a driver's working time is made up. */
class WorkContentPage extends PageBase<EfficiencyActions> {
  private readonly list = new PagedList<WorkReportIndex>({
    end: 'first answer',
    load: async () => (await this.props.efficiencyAction.getEfficiencyList(this.params))?.indexList,
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    return (
      <DriverPage title="工作效率" onBack={this.goBack}>
        <DriverList
          list={this.list}
          contentContainerStyle={styles.cards}
          renderItem={({ item }) => <EfficiencyItem data={item} />}
        />
      </DriverPage>
    );
  }
}

export default inject<EfficiencyActions>('efficiencyAction')(WorkContentPage);

const styles = CStyleSheet.create({ cards: { paddingTop: 12 } });
