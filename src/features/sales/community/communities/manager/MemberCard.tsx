import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { FigureTile } from '#/features/sales/blocks/FigureTile';
import { handleFloat } from '#/platform/numbers';
import { colors } from '#/ui/common/theme/colors';
import { RoleTag } from '#/ui/sales/cards/storeFields/RoleTag';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { Member } from './records';

interface Props {
  member: Member;
  isSalesperson: boolean;
  /** The place in the ranking, from 0. */
  index: number;
  onPress: () => void;
}

/** A salesperson or an organisation, and what they have sold. */
export function MemberCard({ member, isSalesperson, index, onPress }: Props) {
  const { bd_name, org_name, role_code, bd_count, all_money, day_live, community_avg } = member;
  const headcount = bd_count === undefined ? '' : `当前销售${bd_count}`;
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.8} style={styles.card} onPress={onPress}>
      <View style={styles.head}>
        {index < 3 && <StaticIcon icon={`icon/tag_top${index + 1}`} size={index === 0 ? 36 : 26} />}
        <View style={styles.names}>
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.name}>
              {isSalesperson ? bd_name : org_name}
            </Text>
            {isSalesperson && <RoleTag roleCode={role_code} />}
          </View>
          <Text style={styles.note}>{isSalesperson ? org_name : headcount}</Text>
        </View>
      </View>
      <View style={styles.line}>
        <FigureTile name="下单额" value={handleFloat(all_money, 2, true)} style={styles.figure} />
        <FigureTile name="下单社群数" value={handleFloat(day_live)} style={[styles.figure, styles.divided]} />
        <FigureTile
          name="社群客单价"
          value={handleFloat(community_avg)}
          style={[styles.figure, styles.divided]}
        />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, marginBottom: 8, padding: 16, backgroundColor: colors.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  names: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  note: { fontSize: 12, color: colors.grey },
  figure: { flex: 1 },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: colors.line },
});
