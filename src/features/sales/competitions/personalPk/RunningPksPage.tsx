import { StyleSheet, Text, View } from 'react-native';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { colors } from '#/ui/common/theme/colors';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';
import { personalPkOperations } from './operations';
import { PkPage, pkListStyles } from './PkPage';
import type { PkRecord } from './records';
import { EndTimeCountdown } from './shared/EndTimeCountdown';

const { getUserCurrentPkList } = callsOf(personalPkOperations);

/** The battles with other salespeople that are still to be decided. */
export default class RunningPksPage extends PageBase {
  private readonly list = new PagedList<PkRecord>({
    end: 'first answer',
    idOf: ({ id }) => id,
    load: () => getUserCurrentPkList(),
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    return (
      <PkPage
        bar={
          <NavigationBar
            title="个人PK"
            RightComponent={() => <Text style={styles.history}>历史战绩</Text>}
            rightAction={() => this.goPage('ViewPkHistoryCombatGains')}
          />
        }
      >
        <SalesList
          list={this.list}
          emptyText="暂无记录"
          styles={pkListStyles}
          renderItem={({ item }) => (
            <PkCard pk={item} open={() => this.goPage('ViewPkResult', { type: 0, id: item.id })} />
          )}
        />
      </PkPage>
    );
  }
}

const PkCard = ({ pk, open }: { pk: PkRecord; open: () => void }) => (
  <View style={styles.card}>
    <Text style={styles.rule}>{pk.rule_name}</Text>
    <View style={styles.line}>
      <Player name={pk.promoter_name} team={pk.promoter_org_path_name} />
      <Text style={styles.versus}>vs</Text>
      <Player name={pk.receiver_name} team={pk.receiver_org_path_name} isRight />
    </View>
    <View style={[styles.line, styles.footer]}>
      <EndTimeCountdown endTime={pk.settle_time} />
      <Text accessibilityRole="button" style={styles.details} onPress={open}>
        查看详情
      </Text>
    </View>
  </View>
);

const Player = ({ name, team, isRight }: { name?: string; team?: string; isRight?: boolean }) => (
  <View style={styles.player}>
    <Text numberOfLines={1} style={[styles.name, isRight && styles.right]}>
      {name}
    </Text>
    <Text numberOfLines={1} style={[styles.team, isRight && styles.right]}>
      {team}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  history: { fontSize: 14, color: colors.white },
  card: { gap: 12, marginHorizontal: 12, padding: 16, borderRadius: 8, backgroundColor: colors.white },
  rule: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  player: { flex: 1, gap: 4 },
  name: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  team: { fontSize: 12, color: colors.grey },
  right: { textAlign: 'right' },
  versus: { fontSize: 16, fontWeight: 'bold', fontStyle: 'italic', color: colors.red },
  footer: { alignItems: 'flex-end', borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
  details: { paddingTop: 12, fontSize: 14, color: colors.blue },
});
