import { reaction } from 'mobx';
import { on } from '#/platform/events';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { type FunctionModule, ModuleGrid, withCounts } from '#/shell/driver/widgets/ModuleGrid';
import type { ServerActionFields, ServerQuota } from '#/shell/driver/widgets/serverRecords';
import click, { ViewLeaderManager } from '#/telemetry/driver/spms';
import { Filter } from '#/ui/common/filter/Filter';
import type { FilterSelectResult } from '#/ui/common/filter/model/types';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { type Choice, chosenNow, type FilterParams, filterParams, withFilter } from './filterParams';
import { managerOperations } from './operations';
import { QuotaCard } from './QuotaCard';
import type { MonitorQuotaCard } from './records';

const { getFilterData, getTaskMonitor, getChildrenModule, getModuleCornerNum } = callsOf(managerOperations);

/** The home tab of team leaders: their tools, and the figures of the day with a warning when drivers are late. */
export default class LeaderManagerPage extends PageBase {
  private readonly filter = new Answer(async () => (await getFilterData()) ?? {});
  private readonly tiles = new Answer(
    async () => (await getChildrenModule({ mainModuleCode: 'manager' })) ?? [],
  );
  private readonly counts = new Answer(() => getModuleCornerNum({ moduleCodes: ['BZGL', 'FJGL'] }));

  /** Of the filter bar. */
  private choice: Choice = { chosen: {}, usual: {} };
  /** Its own choice is what that asks for, once the filter is known: each day and station has figures of its own. */
  private readonly list = new PagedList<MonitorQuotaCard, FilterParams | undefined>({
    end: 'first answer',
    load: async (_, choice) => {
      if (!choice) await this.filter.known();
      const params = choice ?? this.asked;
      const answer = await getTaskMonitor(params);
      return { rows: answer?.itemList, choice: params };
    },
  });

  override componentDidMount() {
    this.keepFresh(this.filter, this.tiles, this.counts);
    this.pullData();
    this.untilUnmount(
      // The next morning the filter has other days.
      reaction(
        () => this.filter.value,
        () => this.list.choice && this.list.show(this.asked),
      ),
      on('HOME_TAB_EVENT', ({ name }) => {
        if (name === 'manager') this.pullData();
      }),
    );
  }

  private get chosen() {
    return chosenNow(this.choice, this.filter.value);
  }
  private get asked() {
    return filterParams({ serverActive: this.chosen });
  }

  private readonly pullData = () => {
    this.filter.refresh();
    this.tiles.refresh();
    this.counts.refresh();
    this.list.refresh();
  };

  private readonly choose = ({ serverActive: chosen }: FilterSelectResult) => {
    this.choice = { chosen, usual: Filter.getDefaultActive(this.filter.value).serverActive };
    this.list.show(this.asked);
  };

  private readonly openInHost = (action: ServerActionFields) =>
    this.serverJumpTo({ ...action, useNativeRouter: true });

  private readonly openTile = ({ moduleCode = '', moduleUrl }: FunctionModule) => {
    click(ViewLeaderManager.clickFunction, { action_content: moduleCode });
    this.openInHost({ actionType: 'page', actionContent: moduleUrl });
  };

  private readonly openRoutes = () => {
    click(ViewLeaderManager.clickMapSend);
    this.openInHost({ actionType: 'page', actionContent: 'kzapp://driver/ViewOperateSiteData' });
  };

  private readonly openQuota = (quota: ServerQuota) => {
    click(ViewLeaderManager.clickWarningMoniotr, { action_content: quota.name });
    this.openInHost(withFilter(quota, this.list.choice ?? {}));
  };

  private renderHead() {
    const counts = this.counts.value ?? [];
    const [{ childModule: tiles = [] }] = withCounts([{ childModule: this.tiles.value }], counts);
    return (
      <>
        {tiles.length > 0 && (
          <View>
            <View style={styles.band} />
            <View style={styles.tools}>
              <ModuleGrid data={tiles} styles={tileStyles} onPress={this.openTile} />
            </View>
          </View>
        )}
        <Filter
          data={this.filter.value}
          modalMode="drop"
          headerType="ellipse"
          style={styles.filter}
          resetType="default"
          serverActive={this.chosen}
          onSelect={this.choose}
        />
      </>
    );
  }

  override render() {
    const params = this.list.choice ?? {};
    return (
      <DriverPage
        showLeft={false}
        title="班长管理"
        right={<Text style={styles.link}>排线</Text>}
        onPressRight={this.openRoutes}
      >
        <DriverList
          list={this.list}
          onRefresh={this.pullData}
          ListHeaderComponent={this.renderHead()}
          ItemSeparatorComponent={null}
          renderItem={({ item }) => (
            <QuotaCard
              data={{ ...item, tips: item.tips?.map(tip => ({ ...tip, ...withFilter(tip, params) })) }}
              onHeaderPress={header => this.openInHost(withFilter(header, params))}
              onQuotaPress={this.openQuota}
            />
          )}
        />
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  filter: { paddingHorizontal: 12 },
  link: { fontSize: '$font_size_md', color: '$text_color_revert' },
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: 48, backgroundColor: '$primary_color' },
  tools: { marginHorizontal: 12, marginBottom: 4, borderRadius: 8, overflow: 'hidden' },
});

const tileStyles = CStyleSheet.create({
  tile: { minHeight: 60 },
  icon: { width: 32, height: 32 },
  name: { fontSize: '$font_size_hint' },
});
