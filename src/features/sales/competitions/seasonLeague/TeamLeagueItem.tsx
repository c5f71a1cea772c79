/*
 * Draws one row of the manager's ranking: name and role on the left, contribution and league place
 * on the right, and below them a strip of figures that can be unfolded. The row keeps no state;
 * the parent says whether it is open and changes that in onToggle.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';
import { ProcessQuotaStrip } from './ProcessQuotaStrip';
import type { LeagueRankRow } from './records';

interface Props {
  row: LeagueRankRow;
  /** Whether the figures behind the contribution can be opened. */
  hasFigures: boolean;
  /**
   * Has an effect only while the row can open at all; a row without tiles stays folded even when
   * this is true.
   */
  isOpen: boolean;
  onToggle: () => void;
}

/** A salesperson as his manager sees him in the league. */
export function TeamLeagueItem({ row, hasFigures, isOpen, onToggle }: Props) {
  const { sale_name, role, coin = 0, season_num = 0, season_process_quota_value: tiles = [] } = row;
  // Both conditions count: with hasFigures true and three tiles the arrow appears, with no tiles
  // or in a scene without figures it doesn't.
  const canOpen = hasFigures && tiles.length > 0;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {sale_name}
          </Text>
          <Text numberOfLines={1} style={styles.text}>
            {role}
          </Text>
        </View>
        <View style={styles.figures}>
          <Text style={styles.text}>
            贡献值：<Text style={styles.coin}>{coin}</Text>
          </Text>
          <Text style={styles.text}>{`联赛排名：${season_num}`}</Text>
        </View>
        {canOpen ? (
          <IconButton
            label={isOpen ? '收起' : '展开'}
            icon={`icon/iOS-arrow/arrow_${isOpen ? 'up' : 'down'}_black_middle`}
            size={16}
            style={styles.toggle}
            onPress={onToggle}
          />
        ) : (
          <View style={hasFigures ? styles.toggle : styles.edge} />
        )}
      </View>
      {canOpen && isOpen && <ProcessQuotaStrip info={tiles} />}
    </View>
  );
}

/**
 * The width of toggle also serves as an empty gap in rows without tiles, so their figures line up
 * with those of rows that have an arrow. Where no row has figures, edge leaves 16 instead, the
 * same as the padding on the left.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 12, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 16 },
  texts: { flex: 1, gap: 6 },
  name: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  text: { fontSize: 12, color: colors.grey },
  figures: { alignItems: 'flex-end', gap: 6 },
  coin: { color: colors.blue },
  toggle: { width: 58, alignItems: 'center' },
  edge: { width: 16 },
});
