import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { DriverExperienceHistoryItem } from './DriverExperienceHistoryItem';
import { operations } from './operations';
import type { PortraitChange } from './records';

const { getExperienceHistory } = callsOf(operations);

/** The changes that the driver has proposed. */
export default class PortraitHistoryPage extends PageBase {
  private readonly list = new PagedList<PortraitChange>({
    end: 'first answer',
    load: async () => (await getExperienceHistory())?.taskList,
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    return (
      <DriverPage title="修改记录">
        <DriverList list={this.list} renderItem={({ item }) => <DriverExperienceHistoryItem data={item} />} />
      </DriverPage>
    );
  }
}
