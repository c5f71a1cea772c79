import { StyleSheet, Text, View } from 'react-native';
import { Countdown } from '#/ui/common/Countdown';
import { colors } from '#/ui/common/theme/colors';
import { BackImg } from '../league/shared/BackImg';
import { isTeam } from '../league/shared/PartyInfo';
import type { Standing } from './operations';

/** Who the user fights for in a scene, and how long he can still choose rivals. */
export function StandingCard({ standing }: { standing: Standing }) {
  const forTeam = isTeam(standing);
  const figures = forTeam
    ? { 成员: standing.team_member_nums, 战力值: standing.pk_team_combat_value }
    : { 排名: standing.org_rank, 赛季胜场: standing.win_num };
  return (
    <View style={styles.card}>
      <BackImg icon="icon/chose_pk_card_back" />
      <Text style={styles.label}>{forTeam ? '所在团队' : '所在区政权'}</Text>
      <View style={styles.plate}>
        <BackImg icon="icon/team_name_back" />
        <Text numberOfLines={1} style={styles.name}>
          {forTeam ? standing.object_name : standing.org_name}
        </Text>
      </View>
      <View style={styles.figures}>
        {Object.entries(figures).map(([name, value]) => (
          <View key={name} style={styles.figure}>
            <Text style={styles.label}>{name}</Text>
            <Text style={styles.value}>{value}</Text>
          </View>
        ))}
      </View>
      <View style={styles.band}>
        <Text style={styles.label}>自选对手倒计时</Text>
        <Countdown showOnEnd time={Number(standing.select_rival_end_time) * 1000} styles={countdownStyles} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, margin: 12, paddingTop: 16, alignItems: 'center', borderRadius: 8, overflow: 'hidden' },
  label: { fontSize: 12, color: colors.white },
  plate: { maxWidth: '90%', paddingVertical: 6, paddingHorizontal: 32, borderRadius: 4, overflow: 'hidden' },
  name: { fontSize: 18, fontWeight: 'bold', color: colors.white },
  figures: { alignSelf: 'stretch', flexDirection: 'row' },
  figure: { flex: 1, alignItems: 'center', gap: 4 },
  value: { fontSize: 20, fontWeight: 'bold', color: '#FFDF55' },
  band: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
});

const countdownStyles = {
  commonWrap: { backgroundColor: '#8C1F1F' },
  textStyle: { color: colors.white },
  seperatorText: { color: colors.white },
};
