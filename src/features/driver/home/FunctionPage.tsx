import { on } from '#/platform/events';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { sessionInfo } from '#/shell/driver/session';
import {
  type CornerCount,
  type FunctionModule,
  ModuleGrid,
  type ModuleGroup,
  withCounts,
} from '#/shell/driver/widgets/ModuleGrid';
import click, { ViewMainFunction } from '#/telemetry/driver/spms';
import { checkContract } from './checkContract';
import { operations } from './operations';
import { mayOpen } from './shared/permissions';

const { getChildrenModule, getModuleCornerNum } = callsOf(operations);

const menu = { mainModuleCode: 'main' };

/** One tile's page asks who the driver is. */
function addressOf({ moduleCode, moduleUrl }: FunctionModule) {
  if (moduleCode !== 'BGJJ' || !moduleUrl) return moduleUrl;
  const { userNo, cityId, userId, clientId } = sessionInfo.userInfo ?? {};
  return `${moduleUrl}?userNo=${userNo}&cityId=${cityId}&userId=${userId}&clientId=${clientId}`;
}

/** The driver's landing page: a tile for each of his tasks. */
export default class FunctionPage extends PageBase {
  /** What the service has counted, the latest first. */
  private readonly counts: Answer<CornerCount[][]> = new Answer(async () => {
    const latest = await getModuleCornerNum(menu);
    return latest?.length ? [latest, ...this.validCounts] : this.validCounts;
  });
  /** The rest is what was counted last when the menu came. */
  private readonly list = new PagedList<ModuleGroup, undefined, CornerCount[]>({
    end: 'first answer',
    load: async () => ({ rows: await getChildrenModule(menu), rest: this.counts.value?.[0] }),
  });

  /** A tile that isn't counted any more keeps its count until the menu comes anew. */
  private get validCounts(): CornerCount[][] {
    const counts = this.counts.value ?? [];
    const { rest } = this.list;
    return rest ? counts.slice(0, counts.indexOf(rest) + 1) : counts;
  }

  override componentDidMount() {
    this.keepFresh(this.counts);
    this.counts.refresh();
    this.list.refresh();
    this.untilUnmount(
      on('HOME_TAB_EVENT', ({ name }) => {
        if (name === 'main') this.counts.refresh();
      }),
    );
  }

  private readonly open = async (tile: FunctionModule) => {
    const { moduleCode = '' } = tile;
    click(ViewMainFunction.clickModule, { action_content: moduleCode });
    if (!checkContract() || !(await mayOpen(moduleCode))) return;
    this.serverJumpTo({ actionType: 'page', actionContent: addressOf(tile), useNativeRouter: true });
  };

  override render() {
    return (
      <DriverPage showLeft={false} title="功能">
        <DriverList
          list={this.list}
          styles={{ itemSeparator: { height: 12 } }}
          renderItem={({ item }) => {
            const [{ moduleName, childModule }] = withCounts([item], this.validCounts.flat());
            if (!childModule?.length) return null;
            return <ModuleGrid name={moduleName} data={childModule} onPress={this.open} />;
          }}
        />
      </DriverPage>
    );
  }
}
