import { inject } from '#/platform/stores';
import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { PageBase } from '#/shell/driver/PageBase';
import { DriverExperienceHistoryItem } from './DriverExperienceHistoryItem';
import type { ExperienceActions } from './feature';
import type { PortraitChange } from './records';

/** The changes that the driver has proposed. */
class PortraitHistoryPage extends PageBase<ExperienceActions> {
  private readonly list = new PagedList<PortraitChange>({
    end: 'first answer',
    load: async () => (await this.props.experienceAction.getExperienceHistory({}))?.taskList,
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    return (
      <DriverPage title="修改记录" onBack={this.goBack}>
        <DriverList list={this.list} renderItem={({ item }) => <DriverExperienceHistoryItem data={item} />} />
      </DriverPage>
    );
  }
}

export default inject<ExperienceActions>('experienceAction')(PortraitHistoryPage);
