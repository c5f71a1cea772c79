import { StyleSheet, Text, View } from 'react-native';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { getImageUrl } from '#/ui/sales/StaticIcon';
import { ProcessQuotaStrip } from './ProcessQuotaStrip';
import type { LeagueRankRow } from './records';

const medals: Record<string, string | undefined> = {
  1: 'icon/icon_top_one',
  2: 'icon/icon_top_two',
  3: 'icon/icon_top_three',
};

interface Props {
  row: LeagueRankRow;
  /** Whether it is the user's own: it stands out, with the figures behind it. */
  isOwn?: boolean;
}

/** A salesperson's place in the team. */
export function CoinItem({ row, isOwn }: Props) {
  const { num = '', sale_name, role = '', org_name = '', coin = 0 } = row;
  const { season_process_quota_value: tiles = [] } = row;
  const medal = medals[num];
  const place = (
    <View style={styles.row}>
      <View style={styles.place}>
        {medal ? (
          <FastImage source={{ uri: getImageUrl(medal) }} style={styles.medal} />
        ) : (
          <Text style={[styles.number, isOwn && styles.blue]}>{num}</Text>
        )}
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.name, isOwn && styles.blue]}>
          {sale_name || '--'}
        </Text>
        <Text numberOfLines={1} style={styles.area}>{`${role} ${org_name}`}</Text>
      </View>
      <Text style={[styles.coin, medal && styles.blue]}>{`${coin}贡献值`}</Text>
    </View>
  );
  if (!isOwn || tiles.length === 0) return place;
  return (
    <View style={styles.own}>
      {place}
      <ProcessQuotaStrip info={tiles} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderRadius: 4,
    backgroundColor: colors.white,
  },
  own: { paddingBottom: 12, borderRadius: 4, backgroundColor: colors.white },
  place: { minWidth: 20, alignItems: 'center' },
  medal: { width: 16, height: 27 },
  number: { fontSize: 14, color: colors.grey },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  area: { fontSize: 12, color: colors.grey },
  coin: { fontSize: 14, color: colors.ink },
  blue: { color: colors.blue },
});
