import { StyleSheet, Text, View } from 'react-native';
import { TabStrip } from '#/features/sales/blocks/TabStrip';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { SortableTable } from '#/ui/common/tables/SortableTable';
import { colors } from '#/ui/common/theme/colors';
import { leagueHomeOperations } from './operations';
import { RecordCard } from './records/RecordCard';
import { TeamRecord } from './records/TeamRecord';
import { LeaguePage } from './shared/LeaguePage';
import { leagueOf, type OfLeague } from './shared/leagueOf';
import type { SceneDetail, SceneTable } from './shared/records';

const { getRecordInfo } = callsOf(leagueHomeOperations);

interface Params extends Partial<OfLeague> {
  sceneId: Id;
}

interface State {
  /** Of the tab whose figures show. */
  tab: number;
}

/** How one scene went, with the figures that decided it. */
export default class RecordDetailPage extends PageBase<Params, State> {
  override state: State = { tab: 0 };

  private readonly load = () =>
    getRecordInfo({ ...leagueOf(this.params), pk_scene_id: this.params?.sceneId });

  private readonly renderScene = ({
    scene_name,
    games_result,
    games_detail,
    team_games_detail,
    button: tables = [],
  }: SceneDetail) => (
    <>
      <RecordCard title={scene_name} result={games_result} sides={games_detail} />
      <TeamRecord members={team_games_detail} />
      {tables.length > 0 && (
        <View style={styles.card}>
          <TabStrip
            tabs={tables.map(({ name = '' }, index) => ({ key: `${index}`, title: name }))}
            activeTab={`${this.state.tab}`}
            updateTab={key => this.setState({ tab: Number(key) })}
          />
          <Figures key={this.state.tab} {...tables[this.state.tab]} />
        </View>
      )}
    </>
  );

  override render() {
    return (
      <LeaguePage title="战绩详情">
        <PageScroll contentContainerStyle={styles.content}>
          <AnswerView load={this.load}>{this.renderScene}</AnswerView>
        </PageScroll>
      </LeaguePage>
    );
  }
}

const Figures = ({ table_title = [], table_info = [] }: SceneTable) =>
  table_info.length > 0 ? (
    <SortableTable
      leftColumnNum={1}
      width={DEVICE_WIDTH - 24}
      data={[table_title, ...table_info].map(row => row.map(content => ({ content })))}
    />
  ) : (
    <Text style={styles.empty}>暂无数据</Text>
  );

const styles = StyleSheet.create({
  content: { paddingBottom: 35 },
  card: { margin: 12, paddingTop: 8, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.white },
  empty: { paddingVertical: 40, fontSize: 14, textAlign: 'center', color: colors.grey },
});
