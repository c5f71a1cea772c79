import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import click, { ViewDriverExperience } from '#/telemetry/driver/spms';
import { DriverExperienceItem } from './DriverExperienceItem';
import { operations } from './operations';
import type { PortraitEntry, PortraitGroup } from './records';

const { getExperienceList } = callsOf(operations);

/** What drivers know of a store. */
export default class PortraitPage extends PageBase {
  private readonly list = new PagedList<PortraitGroup, undefined, string>({
    end: 'first answer',
    load: async () => {
      const answer = await getExperienceList(this.params);
      return { rows: answer?.taskList, rest: answer?.titleName };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private readonly open = ({ actionType, actionContent }: PortraitEntry) => {
    click(ViewDriverExperience.clickModul);
    this.serverJumpTo({ actionType, actionContent });
  };

  override render() {
    return (
      <DriverPage title={this.list.rest || '当前门店'}>
        <DriverList
          list={this.list}
          renderItem={({ item }) => <DriverExperienceItem data={item} onPress={this.open} />}
        />
      </DriverPage>
    );
  }
}
