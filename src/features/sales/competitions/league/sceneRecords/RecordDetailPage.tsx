import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TabStrip } from '#/features/sales/blocks/TabStrip';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { SortableTable } from '#/ui/common/tables/SortableTable';
import { colors } from '#/ui/common/theme/colors';
import { leagueHomeOperations } from '../operations';
import { LeaguePage } from '../shared/LeaguePage';
import { leagueOf } from '../shared/leagueOf';
import type { OfLeague } from '../shared/leagueOperations';
import type { SceneTable } from '../shared/records';
import { RecordCard } from './RecordCard';
import { TeamRecord } from './TeamRecord';

const { getRecordInfo } = callsOf(leagueHomeOperations);

interface Params extends Partial<OfLeague> {
  sceneId: Id;
}

/** How one scene went, with the figures that decided it. */
export default class RecordDetailPage extends PageBase<Params> {
  private readonly load = () =>
    getRecordInfo({ ...leagueOf(this.params), pk_scene_id: this.params?.sceneId });

  override render() {
    return (
      <LeaguePage title="战绩详情">
        <PageScroll contentContainerStyle={styles.content}>
          <AnswerView load={this.load}>
            {({ scene_name, games_result, games_detail, team_games_detail, button }) => (
              <>
                <RecordCard title={scene_name} result={games_result} sides={games_detail} />
                <TeamRecord members={team_games_detail} />
                <Tables tables={button} />
                {isEmpty(games_detail) && isEmpty(button) && <Text style={styles.empty}>暂无数据</Text>}
              </>
            )}
          </AnswerView>
        </PageScroll>
      </LeaguePage>
    );
  }
}

/** What decided the scene, one table at a time. */
function Tables({ tables = [] }: { tables?: SceneTable[] }) {
  const [tab, setTab] = useState('0');
  if (tables.length === 0) return null;
  return (
    <View style={styles.card}>
      <TabStrip
        tabs={tables.map(({ name = '' }, index) => ({ key: `${index}`, title: name }))}
        activeTab={tab}
        updateTab={setTab}
      />
      <Figures key={tab} {...tables[Number(tab)]} />
    </View>
  );
}

const Figures = ({ table_title = [], table_info = [] }: SceneTable) =>
  table_info.length > 0 ? (
    <SortableTable
      leftColumnNum={1}
      width={DEVICE_WIDTH - 24}
      data={[table_title, ...table_info].map(row => row.map(content => ({ content })))}
      styles={tableTexts}
      renderItemBoxStyle={({ y }) => [styles.cell, y % 2 === 0 && styles.shaded]}
    />
  ) : (
    <Text style={styles.empty}>暂无数据</Text>
  );

const tableTexts = {
  texTitleTop: { flexGrow: 1, textAlign: 'center' },
  textTitleLeft: { fontWeight: 'normal' },
  textContent: { fontWeight: 'bold' },
} as const;

const styles = StyleSheet.create({
  content: { paddingBottom: 35 },
  card: { margin: 12, paddingTop: 8, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.white },
  cell: { justifyContent: 'center' },
  shaded: { backgroundColor: '#F8F8F8' },
  empty: { paddingVertical: 40, fontSize: 14, textAlign: 'center', color: colors.grey },
});
